using System.Globalization;
using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>What there is to say of a whole career.</summary>
internal sealed class Chronicle
{
    public const string Head = "player  seed   whale   home  stood   rank  lost  strength  minutes   money   stones a day, by weeks   days without news";

    /// <summary>The quests of the last masters: at the end of the way there, and of the way home.</summary>
    private const int StarWhale = 10236, LongTable = 10372;

    private readonly List<int> dull = [];

    /// <summary>How often the player came, by weeks.</summary>
    private readonly int[] evenings = new int[5];
    private int whale, home, next, since, stood, lost, rank;

    public Ledger Ledger { get; private set; } = new();

    /// <summary>That of the best people, on the last day.</summary>
    public double Strength { get; private set; }

    /// <summary>What was left of it on the last day.</summary>
    public int Money { get; private set; }

    /// <summary>The days on which nothing was new.</summary>
    public int Dull => dull.Count;

    /// <summary>At the end of each day on which the player came.</summary>
    public void Add(int day, Player player)
    {
        KZ_GlobalData data = player.Berth.Data;
        whale = whale == 0 && data.CheckQuestClear(StarWhale) ? day : whale;
        home = home == 0 && data.CheckQuestClear(LongTable) ? day : home;
        if (player.Next?.ID is { } quest && quest == next)
        {
            stood = Math.Max(stood, day - since);
        }
        else
        {
            (next, since) = (player.Next?.ID ?? 0, day);
        }
        if (player.Today.News.Count == 0)
        {
            dull.Add(day);
        }
        evenings[player.Berth.Ledger.Week]++;
        lost += player.Today.Lost;
        (rank, Money) = (data.playerData.playerRank, data.playerData.playerMoney);
        (Ledger, Strength) = (player.Berth.Ledger, Might.Of(data.charData.Where(Crew.IsPerson)));
    }

    public override string ToString()
    {
        string weeks = string.Concat(evenings.Index().Where(static week => week.Item > 0)
            .Select(week => $"{Ledger.Sum(week: week.Index).Gain.StonesWorth / week.Item,5}"));
        return string.Create(CultureInfo.InvariantCulture, $"{Day(whale),8}{Day(home),7}{stood,7}{rank,7}{lost,6}{Strength,10:0}{Ledger.Minutes / evenings.Sum(),9:0.0}"
            + $"{Money,8}  {weeks,-25}   {string.Join(' ', dull)}");

        static string Day(int day) => day > 0 ? $"{day}" : "-";
    }
}
