using System.Globalization;
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>What the server alone decides, from the files beside this one.</summary>
internal static class Rules
{
    /// <summary>The present of each day of a month on which the player comes.</summary>
    public static IReadOnlyList<Reward> LoginGifts { get; } = Read<List<Reward>>("LoginGifts.json");

    /// <summary>The presents for the first days of somebody who was away for long.</summary>
    public static IReadOnlyList<Reward> WelcomeBackGifts { get; } = Read<List<Reward>>("WelcomeBackGifts.json");

    /// <summary>What new captains get on top, from their second day on.</summary>
    public static IReadOnlyList<Reward> MaidenVoyage { get; } = Read<List<Reward>>("MaidenVoyage.json");

    public static IReadOnlyList<HarbourGift> HarbourGifts { get; } = Read<List<HarbourGift>>("HarbourGifts.json");

    public static IReadOnlyDictionary<string, GiftCode> GiftCodes { get; } =
        Read<Dictionary<string, GiftCode>>("GiftCodes.json");

    public static IReadOnlyList<HouseCaptain> Captains { get; } = Read<List<HouseCaptain>>("Captains.json");

    /// <summary>What the other captains of the house are called, a script each.</summary>
    public static IReadOnlyList<NameParts> CaptainNames { get; } = Read<List<NameParts>>("Names.json");

    public static IReadOnlyList<Draw> Draws { get; } = Read<List<Draw>>("Draws.json");

    private static readonly Dictionary<int, Text> Names =
        new[] { "quests.tsv", "characters.tsv" }.SelectMany(static file => Texts(file, 1)).ToDictionary(static row => int.Parse(row.Key[0], CultureInfo.InvariantCulture), static row => row.Text);

    /// <summary>What a quest or a character is called, by the number of its text.</summary>
    public static Text NameOf(int id) => Names.GetValueOrDefault(id, Text.None);

    /// <summary>A table of texts, a row each: what it is found by, then English, traditional Chinese, Japanese, simplified Chinese.</summary>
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
