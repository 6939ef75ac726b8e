using System.Globalization;
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>Rules that only the server knows, from the files beside this one.</summary>
internal static class Rules
{
    /// <summary>The presents for the first, second and later logins of a month.</summary>
    public static IReadOnlyList<Reward> LoginGifts { get; } = Read<List<Reward>>("LoginGifts.json");

    /// <summary>The presents for the first days after a long time away.</summary>
    public static IReadOnlyList<Reward> WelcomeBackGifts { get; } = Read<List<Reward>>("WelcomeBackGifts.json");

    /// <summary>Additional presents for new players, from their second day on.</summary>
    public static IReadOnlyList<Reward> MaidenVoyage { get; } = Read<List<Reward>>("MaidenVoyage.json");

    public static IReadOnlyList<HarbourGift> HarbourGifts { get; } = Read<List<HarbourGift>>("HarbourGifts.json");

    public static IReadOnlyDictionary<string, GiftCode> GiftCodes { get; } =
        Read<Dictionary<string, GiftCode>>("GiftCodes.json");

    public static IReadOnlyList<HouseCaptain> Captains { get; } = Read<List<HouseCaptain>>("Captains.json");

    /// <summary>Names for the other captains of the house, one entry for each script.</summary>
    public static IReadOnlyList<NameParts> CaptainNames { get; } = Read<List<NameParts>>("Names.json");

    public static IReadOnlyList<Draw> Draws { get; } = Read<List<Draw>>("Draws.json");

    private static readonly Dictionary<int, Text> Names =
        new[] { "quests.tsv", "characters.tsv" }.SelectMany(static file => Texts(file, 1)).ToDictionary(static row => int.Parse(row.Key[0], CultureInfo.InvariantCulture), static row => row.Text);

    /// <summary>The name of a quest or a character, by the number of its text.</summary>
    public static Text NameOf(int id) => Names.GetValueOrDefault(id, Text.None);

    /// <summary>
    /// Reads a table of texts. Each row has its keys, then English, traditional Chinese, Japanese and simplified
    /// Chinese.
    /// </summary>
    /// <param name="keys">how many columns come before the texts</param>
    public static IEnumerable<(string[] Key, Text Text)> Texts(string file, int keys)
    {
        using Stream stream = typeof(Rules).Assembly.GetManifestResourceStream(file)!;
        using StreamReader reader = new(stream);
        return [.. reader.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(static row => row.Split('\t'))
            .Select(row => (row[..keys], new Text(row[keys + 1], row[keys + 2], row[keys + 3], row[keys])))];
    }

    private static T Read<T>(string file)
    {
        using Stream stream = typeof(Rules).Assembly.GetManifestResourceStream(file)!;
        return JsonSerializer.Deserialize<T>(stream, Json.Tables)!;
    }
}
