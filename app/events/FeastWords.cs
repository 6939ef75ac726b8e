using System.Globalization;

namespace Lanterns.App;

/// <summary>
/// Texts that can differ for each feast, since each has its own word for its points. Feasts without them use the general texts.
/// </summary>
internal static class FeastWords
{
    /// <summary>The number of the general texts. Each feast has the next hundred for its own.</summary>
    private const int Usual = 1312000;

    private const int Reached = 819, AllReached = 815, OnlyOne = 822, OpensAt = 809, IsOver = 810;

    private static int Own => Usual + 100 * KZ_PointEventTableClass.Instance.EventID;

    /// <summary>Says that the player has reached a reward, and where it is.</summary>
    /// <param name="hasGrown">the decoration has grown, too</param>
    public static string ForReward(bool hasGrown) => hasGrown ? Get(6, ST.SYSTEM + Reached) : ST.sys(Reached);

    public static string ForAll => Get(7, ST.SYSTEM + AllReached);

    /// <summary>Marks a reward that only one player gets.</summary>
    public static string ForOnePlace => Get(8, ST.SYSTEM + OnlyOne);

    /// <summary>Says when it opens, or that it is over; null while it is open.</summary>
    public static string? WhenClosed(DateTime start, DateTime end) =>
        ServerTime.Now < start ? ST.sys(OpensAt) + start.DayAndTime() : ServerTime.Now > end ? ST.sys(IsOver) : null;

    /// <summary>Says how many points are missing for the next reward.</summary>
    public static string Missing(int points) => string.Format(CultureInfo.InvariantCulture, Get(1, Usual + 1), $"{points:#,0}");

    /// <summary>Fills all texts of a screen whose name is "Words" and a number.</summary>
    public static void Write(Node screen)
    {
        foreach (Text text in screen.GetAll<Text>())
        {
            if (text.Node.Name.StartsWith("Words", StringComparison.Ordinal) && int.TryParse(text.Node.Name[5..], out int line))
            {
                text.Words = Get(line, Usual + line);
            }
        }
    }

    private static string Get(int line, int usual) => ST.s(ST.Has(Own + line) ? Own + line : usual);
}
