using Lanterns.FightTool;
using Lanterns.Logic;
using Lanterns.Tests.App;

namespace Lanterns.Ordeal.Career;

/// <summary>Simulates all kinds of players for some days, and shows how far they get.</summary>
internal static class Careers
{
    /// <summary>The hours at which players sit down.</summary>
    private const double Noon = 12.5, Evening = 20.5;

    public static readonly DateTime First = new(2026, 6, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// The number of careers for the file of crews, and the days after which everybody has reached every quest.
    /// </summary>
    private const int Seeds = 8, LongEnough = 24;

    private static readonly int Threads = Math.Max(1, Environment.ProcessorCount - 2);

    /// <param name="words">
    /// the days; then, for one line per career instead of one per day, the number of careers of each kind; <c>--without NAME</c> and
    /// <c>--as KIND</c> any number of times; <c>--keep DIR</c> and <c>--from SEED</c>
    /// </param>
    public static int Run(string[] words)
    {
        int[] numbers = [.. words.TakeWhile(static word => char.IsDigit(word[0])).Select(static word => int.Parse(word, null))];
        string[] without = After("--without"), names = After("--as");
        string? keep = After("--keep").FirstOrDefault();
        int from = int.Parse(After("--from").FirstOrDefault("1"), null);
        Kind[] kinds = [.. Kind.All.Where(one => names is [] || names.Contains(one.Name))];
        if (kinds is [])
        {
            Console.Error.WriteLine($"There are only these kinds of players: {string.Join(", ", Kind.All.Select(static one => one.Name))}.");
            return 1;
        }
        if (keep != null && (kinds.Length != 1 || Path.Exists(keep)))
        {
            Console.Error.WriteLine("--keep needs a single kind of player (--as KIND) and a folder that doesn't exist yet.");
            return 1;
        }
        int days = numbers.FirstOrDefault(14);
        if (numbers.Length > 1)
        {
            Compare(days, numbers[1], kinds, without, from);
            return 0;
        }
        foreach (Kind kind in kinds)
        {
            Console.WriteLine($"{kind.Name}\nday  rank  cost  people  crew                      next   won lost  stones   money  new");
            Play(days, from, kind, without, static (day, player) => Console.WriteLine(Line(day, player)), keep).Session.Ledger.Tell(days);
        }
        return 0;

        string[] After(string option) => [.. words.Zip(words.Skip(1)).Where(pair => pair.First == option).Select(static pair => pair.Second)];
    }

    /// <param name="words">
    /// the days, the number of careers, and the activities to try without: <c>furnace+armoury</c> leaves out both together
    /// </param>
    public static int CompareActivities(string[] words)
    {
        int days = int.Parse(words[0], null);
        ActivityTable.Print(words[2..], activity => [.. InParallel([Kind.Usual], int.Parse(words[1], null),
            (kind, seed) => Recall(days, seed, kind, activity?.Split('+') ?? []))]);
        return 0;
    }

    /// <param name="words">the days, and the number of careers</param>
    public static int TryVoyages(string[] words)
    {
        VoyageTrial.Print(InParallel([Kind.Usual], int.Parse(words[1], null), (kind, seed) =>
        {
            List<VoyageTrial> trials = [];
            Play(int.Parse(words[0], null), seed, kind, [], trials: trials);
            return trials;
        }).SelectMany(static trials => trials));
        return 0;
    }

    /// <summary>Writes the file of crews that players have when they reach each quest, for <c>fight</c>.</summary>
    public static int WriteCrews()
    {
        // Who only treats stones or the ship in another way has the usual player's crews.
        Kind[] kinds = [.. Kind.All.Where(static one => one is { BuysStamina: false, ShipCrewDays: 0 })];
        CrewBook.Write(LocalGame.Root, InParallel(kinds, Seeds, static (kind, seed) => Play(LongEnough, seed, kind, []).Battles.FirstTries)
            .SelectMany(static tries => tries).ToList().OrderBy(static one => one.Quest));
        return 0;
    }

    /// <summary>Prints one line per career.</summary>
    private static void Compare(int days, int seeds, IReadOnlyList<Kind> kinds, string[] without, int from)
    {
        Console.WriteLine(Chronicle.Head);
        foreach (string line in InParallel(kinds, seeds, (kind, seed) => $"{kind.Name,-8}{seed,4}{Recall(days, seed, kind, without)}", from))
        {
            Console.WriteLine(line);
        }
    }

    private static ParallelQuery<T> InParallel<T>(IReadOnlyList<Kind> kinds, int seeds, Func<Kind, int, T> play, int from = 1) =>
        Enumerable.Range(0, kinds.Count * seeds).AsParallel().AsOrdered().WithDegreeOfParallelism(Threads)
            .WithMergeOptions(ParallelMergeOptions.NotBuffered).Select(one => play(kinds[one / seeds], from + (one % seeds)));

    private static Chronicle Recall(int days, int seed, Kind kind, string[] without)
    {
        var chronicle = new Chronicle();
        Play(days, seed, kind, without, chronicle.Add);
        return chronicle;
    }

    private static Player Play(
        int days, int seed, Kind kind, string[] without, Action<int, Player>? tell = null, string? keep = null, List<VoyageTrial>? trials = null)
    {
        using var session = new Session(First.AddHours(Noon), seed, keep);
        var player = new Player(session, kind, without) { Trials = trials };
        player.Join();
        for (int day = 1; day <= days; day += kind.Every)
        {
            (player.Today, session.Ledger.Week) = (new(), (day - 1) / 7);
            foreach (double hour in kind.OnlyEvenings ? [Evening] : new[] { Noon, Evening })
            {
                session.Game.Clock.SetNow(First.AddDays(day - 1).AddHours(hour));
                player.Sit();
            }
            tell?.Invoke(day, player);
        }
        return player;
    }

    private static string Line(int day, Player player)
    {
        KZ_GlobalData data = player.Session.Data;
        string crew = string.Join(' ', player.Crew.Choose().Select(static one => $"{Crew.Design(one).rare}*{one.level}"));
        return $"{day,3}{data.playerData.playerRank,6}{data.MostPartyCost,6}{data.charData.Count(Crew.IsPerson),8}  {crew,-25}"
            + $"{player.Next?.ID,6}{player.Today.Won,5}{player.Today.Lost,5}{data.playerData.totalMagicStone,8}"
            + $"{data.playerData.playerMoney,8}  {string.Join(", ", player.Today.News)}"
            + string.Concat(player.Today.Refusals.Distinct().Select(static words => $"\n        REFUSED {words}"));
    }
}
