using System.Globalization;

namespace Lanterns.Server;

/// <summary>One kind of lanterns: what lighting them takes, and who may be in them. Clients hear how likely each rarity is, not each of them.</summary>
internal sealed record Draw
{
    /// <summary>How much more often than others of their rarity the featured ones come.</summary>
    private const int FeaturedLots = 2;

    /// <summary>The number by which clients name it.</summary>
    public int Type { get; init; }

    public int Id { get; init; }

    public Text Info { get; init; } = Text.None;

    /// <summary>The picture of its tab.</summary>
    public string Tab { get; init; } = "";

    /// <summary>Pictures that there are in every language, without their endings.</summary>
    public string[] Banners { get; init; } = [];

    /// <summary>Left out, it is always there.</summary>
    public Rhythm? Runs { get; init; }

    /// <summary>Lantern tickets pay for it too.</summary>
    public bool TakesTickets { get; init; }

    /// <summary>Friend points for each; 0: it isn't paid with them.</summary>
    public int FriendPoints { get; init; }

    /// <summary>The only ticket that pays for it, and how many of it; 0: magic stones do.</summary>
    public int SpecialTicket { get; init; }

    public int SpecialTickets { get; init; }

    /// <summary>Whoever lights nine is given a tenth.</summary>
    public bool HasTenth { get; init; }

    public int[] Featured { get; init; } = [];

    /// <summary>Whom the player may choose after this many lanterns, and how often.</summary>
    public int[] Choice { get; init; } = [];

    public int ChoiceNeeds { get; init; }

    public int MostChoices { get; init; }

    /// <summary>Percent by rarity.</summary>
    public SortedDictionary<int, double> Rates { get; init; } = [];

    /// <summary>To be read before anybody pays.</summary>
    public string Odds => string.Join("   ", Rates.Select(static rate => string.Create(CultureInfo.InvariantCulture, $"★{rate.Key} {rate.Value}%")));

    /// <summary>Who may come, by rarity.</summary>
    public SortedDictionary<int, int[]> People { get; init; } = [];

    /// <summary>Somebody steps out.</summary>
    /// <param name="least">nobody of a lower rarity</param>
    public int Light(Func<double> chance, int least = 0)
    {
        KeyValuePair<int, double>[] rates = [.. Rates.Where(rate => rate.Key >= least)];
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
        int[] lots = [.. People[rarity].SelectMany(one => Enumerable.Repeat(one, Featured.Contains(one) ? FeaturedLots : 1))];
        return lots[(int)(chance() * lots.Length)];
    }
}
