using System.Globalization;

namespace Lanterns.App;

/// <summary>Each feast has its own word for what is collected there, and so its own sentences. Without them it has the usual ones.</summary>
internal static class FeastWords
{
    /// <summary>The usual ones. Those of the first feast begin a hundred further on, the next one's another hundred.</summary>
    private const int Usual = 1312000;

    private const int Reached = 819, AllReached = 815, OnlyOne = 822;

    private static int Own => Usual + 100 * KZ_PointEventTableClass.Instance.EventID;

    /// <summary>Says that another reward was reached, and where it is.</summary>
    /// <param name="hasGrown">so has what grows with them</param>
    public static string ForReward(bool hasGrown) => hasGrown ? Get(6, ST.SYSTEM + Reached) : ST.sys(Reached);

    public static string ForAll => Get(7, ST.SYSTEM + AllReached);

    /// <summary>Marks what only one place brings.</summary>
    public static string ForOnePlace => Get(8, ST.SYSTEM + OnlyOne);

    /// <summary>What is missing for the next reward.</summary>
    public static string Missing(int points) => string.Format(CultureInfo.InvariantCulture, Get(1, Usual + 1), $"{points:#,0}");

    /// <summary>Writes the feast's own words wherever a text in here is called "Words" and a number.</summary>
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
