using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Plays the game for some days, two sittings each, and tells by day how far that led.</summary>
internal static class Log
{
    /// <summary>At noon and after work.</summary>
    private static readonly double[] Sittings = [12.5, 20.5];

    private static readonly DateTime First = new(2026, 6, 1, 0, 0, 0, DateTimeKind.Utc);

    public static int Run(int days)
    {
        using var berth = new Berth(".", First.AddHours(Sittings[0]), seed: 1);
        var player = new Player(berth);
        player.Join();
        Console.WriteLine("day  rank  cost  people  crew                      next   won lost  stones   money  new");
        for (int day = 1; day <= days; day++)
        {
            player.Today = new();
            foreach (double hour in Sittings)
            {
                berth.Game.Clock.SetNow(First.AddDays(day - 1).AddHours(hour));
                player.Sit();
            }
            Console.WriteLine(Line(day, player, berth.Data));
        }
        return 0;
    }

    private static string Line(int day, Player player, KZ_GlobalData data)
    {
        string crew = string.Join(' ', Crew.Choose(data).Select(static one => $"{Crew.Design(one).rare}*{one.level}"));
        return $"{day,3}{data.playerData.playerRank,6}{data.MostPartyCost,6}{data.charData.Count(Crew.IsPerson),8}  {crew,-25}"
            + $"{player.Next?.ID,6}{player.Today.Won,5}{player.Today.Lost,5}{data.playerData.totalMagicStone,8}"
            + $"{data.playerData.playerMoney,8}  {string.Join(", ", player.Today.News)}";
    }
}
