using System.Text.Json;

namespace Lanterns.FightTool;

/// <summary>The crews with which careers first came to each quest: <c>ordeal career crews</c> writes them down.</summary>
internal static class CrewBook
{
    /// <summary>From here on stand the feasts.</summary>
    private const int Feasts = 20000;

    /// <summary>Who comes aboard in the first hour, with their level, and after which quest.</summary>
    private static readonly (int After, int[] One)[] FirstHour =
        [(0, [3, 1]), (0, [5, 1]), (0, [9, 1]), (0, [22, 1]), (10114, [20, 5]), (10122, [37, 8])];

    private static readonly JsonSerializerOptions Style = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public static KnownCrew[] Read(string root) => JsonSerializer.Deserialize<KnownCrew[]>(File.ReadAllBytes(PathIn(root)), Style)!;

    /// <summary>One line each, so that a change can be read.</summary>
    public static void Write(string root, IEnumerable<KnownCrew> crews) => File.WriteAllText(
        PathIn(root), $"[\n{string.Join(",\n", crews.Select(static one => JsonSerializer.Serialize(one, Style)))}\n]\n");

    /// <summary>Where nobody has been yet, those come who got to the story's last easier quest.</summary>
    public static KnownCrew[] For(KnownCrew[] book, int quest, int level)
    {
        KnownCrew[] there = Array.FindAll(book, one => one.Quest == quest);
        KnownCrew near = book.Where(static one => one.Quest < Feasts).OrderBy(one => one.Level > level)
            .ThenBy(one => Math.Abs(one.Level - level)).First();
        return there.Length > 0 ? there : Array.FindAll(book, one => one.Quest == near.Quest);
    }

    /// <summary>A crew of the first hour as it came aboard: the strongest five, and nothing in the bag.</summary>
    public static KnownCrew Unfed(int quest) => new(quest, 1,
        [.. FirstHour.Where(one => one.After < quest).Select(static one => one.One).OrderByDescending(static one => one[1]).Take(5)], [], []);

    private static string PathIn(string root) => Path.Combine(root, "tools", "fight", "crews.json");
}
