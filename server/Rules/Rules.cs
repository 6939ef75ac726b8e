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

    public static IReadOnlyDictionary<string, Reward> GiftCodes { get; } =
        Read<Dictionary<string, Reward>>("GiftCodes.json");

    public static IReadOnlyList<HouseCaptain> Captains { get; } = Read<List<HouseCaptain>>("Captains.json");

    /// <summary>What the other captains of the house are called, a script each.</summary>
    public static IReadOnlyList<NameParts> Names { get; } = Read<List<NameParts>>("Names.json");

    public static IReadOnlyList<Draw> Draws { get; } = Read<List<Draw>>("Draws.json");

    private static T Read<T>(string file)
    {
        using Stream stream = typeof(Rules).Assembly.GetManifestResourceStream(file)!;
        return JsonSerializer.Deserialize<T>(stream, Json.Tables)!;
    }
}
