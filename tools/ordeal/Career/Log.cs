using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Plays the game for some days, two sittings each, and tells by day how far that led.</summary>
internal static class Log
{
    /// <summary>At noon and after work.</summary>
    private static readonly double[] Sittings = [12.5, 20.5];

    private static readonly DateTime First = new(2026, 6, 1, 0, 0, 0, DateTimeKind.Utc);

    private static readonly Habits[] Kinds = [Habits.Thrifty, Habits.Story, Habits.Collector];

    /// <summary>For the book of crews; by then everybody has been everywhere.</summary>
    private const int Careers = 9, LongEnough = 16, Threads = 4;

    /// <summary>The quest of the last master.</summary>
    private const int StarWhale = 10236;

    public static int Run(int days)
    {
        foreach (Habits habits in Kinds)
        {
            Console.WriteLine($"{habits}\nday  rank  cost  people  crew                      next   won lost  stones   money  new");
            Play(days, seed: 1, habits, (day, player, data) => Console.WriteLine(Line(day, player, data))).Ledger.Tell(days);
        }
        return 0;
    }

    /// <summary>One line a career: when the Star Whale fell, who lost how often, and on which days nothing was new.</summary>
    public static int Compare(int days, int seeds)
    {
        Console.WriteLine("player     seed  whale fell  next   rank  lost  money   days without news");
        foreach (string line in Enumerable.Range(0, Kinds.Length * seeds).AsParallel().AsOrdered().WithDegreeOfParallelism(Threads)
            .Select(one => Summary(days, 1 + (one % seeds), Kinds[one / seeds])))
        {
            Console.WriteLine(line);
        }
        return 0;
    }

    /// <summary>Writes down with whom players come to each quest, for <c>fight</c>.</summary>
    public static int WriteCrews()
    {
        CrewBook.Write(".", Enumerable.Range(1, Careers).AsParallel().AsOrdered().WithDegreeOfParallelism(Threads)
            .SelectMany(static seed => Play(LongEnough, seed, Kinds[seed % Kinds.Length]).FirstTries)
            .ToList().OrderBy(static one => one.Quest));
        return 0;
    }

    private static string Summary(int days, int seed, Habits habits)
    {
        int end = 0, next = 0, lost = 0, rank = 0, money = 0;
        List<int> dull = [];
        Play(days, seed, habits, (day, player, data) =>
        {
            next = player.Next?.ID ?? 0;
            end = end == 0 && data.CheckQuestClear(StarWhale) ? day : end;
            lost += player.Today.Lost;
            (rank, money) = (data.playerData.playerRank, data.playerData.playerMoney);
            if (player.Today.News.Count == 0)
            {
                dull.Add(day);
            }
        });
        return $"{habits,-10}{seed,5}{(end > 0 ? $"day {end}" : "no"),12}{next,6}{rank,7}{lost,6}{money,7}   {string.Join(' ', dull)}";
    }

    private static Player Play(int days, int seed, Habits habits, Action<int, Player, KZ_GlobalData>? tell = null)
    {
        using var berth = new Berth(".", First.AddHours(Sittings[0]), seed);
        var player = new Player(berth, habits);
        player.Join();
        for (int day = 1; day <= days; day++)
        {
            player.Today = new();
            foreach (double hour in Sittings)
            {
                berth.Game.Clock.SetNow(First.AddDays(day - 1).AddHours(hour));
                player.Sit();
            }
            tell?.Invoke(day, player, berth.Data);
        }
        return player;
    }

    private static string Line(int day, Player player, KZ_GlobalData data)
    {
        string crew = string.Join(' ', Crew.Choose(data).Select(static one => $"{Crew.Design(one).rare}*{one.level}"));
        return $"{day,3}{data.playerData.playerRank,6}{data.MostPartyCost,6}{data.charData.Count(Crew.IsPerson),8}  {crew,-25}"
            + $"{player.Next?.ID,6}{player.Today.Won,5}{player.Today.Lost,5}{data.playerData.totalMagicStone,8}"
            + $"{data.playerData.playerMoney,8}  {string.Join(", ", player.Today.News)}";
    }
}
