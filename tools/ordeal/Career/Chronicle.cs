using System.Globalization;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>What there is to say of a whole career.</summary>
internal sealed class Chronicle
{
    public const string Head = "player  seed   whale   home  stood   rank  lost  strength  minutes   money   stones a day, by weeks   days without news";

    /// <summary>The quests of the last masters: at the end of the way there, and of the way home.</summary>
    private const int StarWhale = 10236, LongTable = 10372;

    private readonly List<int> dull = [];

    /// <summary>What the stones of each week are worth, and how often the player came.</summary>
    private readonly double[] stones = new double[5];
    private readonly int[] evenings = new int[5];
    private int whale, home, next, since, stood, lost, stonesBefore, rank, money;
    private double minutes;

    public Ledger Ledger { get; private set; } = new();

    /// <summary>That of the best crew, on the last day.</summary>
    public double Strength { get; private set; }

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
        int week = (day - 1) / 7, gain = player.Berth.Ledger.Gain.StonesWorth;
        stones[week] += gain - stonesBefore;
        stonesBefore = gain;
        lost += player.Today.Lost;
        (rank, money) = (data.playerData.playerRank, data.playerData.playerMoney);
        (Ledger, Strength) = (player.Berth.Ledger, Might.Of(data, player.Crew.Choose()));
        evenings[week]++;
        minutes = player.Berth.Ledger.Minutes / evenings.Sum();
    }

    public override string ToString()
    {
        string weeks = string.Concat(stones.Zip(evenings).Where(static week => week.Second > 0)
            .Select(static week => $"{week.First / week.Second,5:0}"));
        return string.Create(CultureInfo.InvariantCulture, $"{Day(whale),8}{Day(home),7}{stood,7}{rank,7}{lost,6}{Strength,10:0}{minutes,9:0.0}"
            + $"{money,8}  {weeks,-25}   {string.Join(' ', dull)}");

        static string Day(int day) => day > 0 ? $"{day}" : "-";
    }
}
