using System.Globalization;

namespace Lanterns.Server;

/// <summary>
/// One of the draws: its price, and the characters who can come. Players are shown the odds of each rarity, not of each
/// character.
/// </summary>
internal sealed record Draw
{
    /// <summary>How many times more often than others of their rarity featured characters come.</summary>
    private const int FeaturedLots = 2;

    /// <summary>The number that clients use for it.</summary>
    public int Type { get; init; }

    public int Id { get; init; }

    public Text Info { get; init; } = Text.None;

    /// <summary>The picture of its tab.</summary>
    public string Tab { get; init; } = "";

    /// <summary>The names of its pictures, without the ending for the language.</summary>
    public string[] Banners { get; init; } = [];

    /// <summary>When it is open; always, if left out.</summary>
    public Rhythm? Runs { get; init; }

    /// <summary>It can also be paid with lantern tickets.</summary>
    public bool TakesTickets { get; init; }

    /// <summary>The price of one in friend points; 0 if it isn't paid with them.</summary>
    public int FriendPoints { get; init; }

    /// <summary>The special ticket that it is paid with; 0 if it is paid with magic stones.</summary>
    public int SpecialTicket { get; init; }

    /// <summary>How many of these tickets one costs.</summary>
    public int SpecialTickets { get; init; }

    /// <summary>Nine at once bring a tenth for free.</summary>
    public bool HasTenth { get; init; }

    public int[] Featured { get; init; } = [];

    /// <summary>The characters of whom the player may choose one after enough draws.</summary>
    public int[] Choice { get; init; } = [];

    /// <summary>How many draws that takes.</summary>
    public int ChoiceNeeds { get; init; }

    public int MostChoices { get; init; }

    /// <summary>The odds of each rarity, in percent.</summary>
    public SortedDictionary<int, double> Rates { get; init; } = [];

    /// <summary>The odds as players read them before they pay.</summary>
    public string Odds => string.Join("   ", Rates.Select(static rate => string.Create(CultureInfo.InvariantCulture, $"★{rate.Key} {rate.Value}%")));

    /// <summary>The characters who can come, by rarity.</summary>
    public SortedDictionary<int, int[]> People { get; init; } = [];

    /// <summary>Draws one character.</summary>
    /// <param name="least">the lowest rarity that can come</param>
    /// <param name="isWanted">who can come, as long as there is anybody like that</param>
    public int Pick(Func<double> chance, int least = 0, Predicate<int>? isWanted = null)
    {
        int[] Candidates(int rare) => [.. People[rare].Where(one => isWanted == null || isWanted(one))];
        KeyValuePair<int, double>[] rates = [.. Rates.Where(rate => rate.Key >= least && Candidates(rate.Key).Length > 0)];
        if (rates.Length == 0 && isWanted != null)
        {
            return Pick(chance, least);
        }
        double lot = chance() * rates.Sum(static rate => rate.Value);
        int rarity = rates[^1].Key;
        foreach ((int rare, double percent) in rates)
        {
            if (lot < percent)
            {
                rarity = rare;
                break;
            }
            lot -= percent;
        }
        int[] lots = [.. Candidates(rarity).SelectMany(one => Enumerable.Repeat(one, Featured.Contains(one) ? FeaturedLots : 1))];
        return lots[(int)(chance() * lots.Length)];
    }
}
