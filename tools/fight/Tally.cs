using System.Globalization;
using System.Text.RegularExpressions;
using Lanterns.Logic;

namespace Lanterns.FightTool;

/// <summary>The numbers of a fight that matter for balancing.</summary>
internal sealed partial record Tally
{
    public const string Head =
        "quest  level    won    life   turns a wave, the last   seconds   skills a turn   fallen";

    public const string PaceHead = "                 turns  the last wave's  skills  enemies acted  seconds each    life     won";

    public Tally(QuestPlan quest, Fight fight)
    {
        IsWon = fight.Outcome == FightOutcome.Won;
        Result = IsWon ? fight.HPLeft : 0;
        Seconds = KZ_GlobalData.instance!.timePass;
        Skills = fight.Log!.Lines.Count(static line => line.EndsWith("calls on its skill", StringComparison.Ordinal));
        Turns = fight.Log!.Lines.Count(static line => line.EndsWith(": party", StringComparison.Ordinal));
        Acts = fight.Log!.Lines.Count(static line => EnemyActs().IsMatch(line));
        LastTurns = fight.Log!.Lines.Count(line => line.Contains($"--- wave {quest.Waves}", StringComparison.Ordinal));
        FirstTurns = (Turns - LastTurns) / Math.Max(1f, quest.Waves - 1);
        Fallen = fight.All(KZ_Side.PLAYER_SIDE).Count(static one => one.HP < 1);
        Party = [.. fight.Party.OfType<KZ_CharData>().Select(static one => one.ID)];
    }

    public bool IsWon { get; }

    /// <summary>The party's remaining life, from 0 to 1; 0 after a defeat.</summary>
    public float Result { get; }

    public float Seconds { get; }

    public int Skills { get; }

    /// <summary>The number of the enemies' actions.</summary>
    public int Acts { get; }

    public int Turns { get; }

    public float FirstTurns { get; }

    public int LastTurns { get; }

    public int Fallen { get; }

    public int[] Party { get; }

    /// <summary>The averages over several quests that show how fights feel to a player.</summary>
    public static string Pace(string name, IReadOnlyList<Tally[]> rounds)
    {
        return string.Create(CultureInfo.InvariantCulture, $"{name,-16}{Sum(static one => one.Turns),6:0}{Sum(static one => one.LastTurns),17:0.0}{Sum(static one => one.Skills),8:0}" +
            $"{Sum(static one => one.Acts),15:0}{Each(static one => one.Seconds),15:0}{Each(static one => one.Result * 100),8:0} %" +
            $"{Each(static one => one.IsWon ? 100 : 0),6:0.0} %");

        double Sum(Func<Tally, double> value) => rounds.Average(round => round.Sum(value));
        double Each(Func<Tally, double> value) => rounds.Average(round => round.Average(value));
    }

    public static string Line(QuestPlan quest, IReadOnlyList<Tally> all)
    {
        // The length of lost fights would be misleading.
        Tally[] won = [.. all.Where(static one => one.IsWon).DefaultIfEmpty(all[0])];
        return string.Create(CultureInfo.InvariantCulture,
            $"{quest.Id,5}{quest.Level,7}{all.Average(static one => one.IsWon ? 100 : 0),6:0} %" +
            $"{all.Average(static one => one.Result) * 100,6:0} %{won.Average(static one => one.FirstTurns),15:0.0}" +
            $"{won.Average(static one => one.LastTurns),10:0.0}{all.Average(static one => one.Seconds),10:0}" +
            $"{all.Average(static one => (float)one.Skills / one.Turns),16:0.0}" +
            $"{won.Average(static one => one.Fallen),9:0.0}   {quest.Name}");
    }

    [GeneratedRegex(@"^ *[\d.]+ E\d .* -> ")]
    private static partial Regex EnemyActs();
}
