using System.Globalization;
using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>The summary of a whole career.</summary>
internal sealed class Chronicle
{
    public const string Head = "player  seed   whale   home  stood   rank  lost  strength  minutes   money   stones a day, by weeks   days without news";

    /// <summary>The quests with the last bosses: at the end of the outward journey, and of the way home.</summary>
    private const int StarWhale = 10236, LongTable = 10372;

    private readonly List<int> dull = [];

    /// <summary>On how many days the player played, by week.</summary>
    private readonly int[] evenings = new int[5];
    private int whale, home, next, since, stood, lost, rank;

    public Ledger Ledger { get; private set; } = new();

    /// <summary>The strength of the best characters on the last day.</summary>
    public double Strength { get; private set; }

    /// <summary>The money left on the last day.</summary>
    public int Money { get; private set; }

    /// <summary>The number of days without anything new.</summary>
    public int Dull => dull.Count;

    /// <summary>Adds a day on which the player has played.</summary>
    public void Add(int day, Player player)
    {
        KZ_GlobalData data = player.Session.Data;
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
        evenings[player.Session.Ledger.Week]++;
        lost += player.Today.Lost;
        (rank, Money) = (data.playerData.playerRank, data.playerData.playerMoney);
        (Ledger, Strength) = (player.Session.Ledger, Might.Of(data.charData.Where(Crew.IsPerson)));
    }

    public override string ToString()
    {
        string weeks = string.Concat(evenings.Index().Where(static week => week.Item > 0)
            .Select(week => $"{(Ledger.Sum(week: week.Index).Gain.StonesWorth - Ledger.Sum("refills", week.Index).Cost.Stones) / week.Item,5}"));
        return string.Create(CultureInfo.InvariantCulture, $"{Day(whale),8}{Day(home),7}{stood,7}{rank,7}{lost,6}{Strength,10:0}{Ledger.Minutes / evenings.Sum(),9:0.0}"
            + $"{Money,8}  {weeks,-25}   {string.Join(' ', dull)}");

        static string Day(int day) => day > 0 ? $"{day}" : "-";
    }
}
