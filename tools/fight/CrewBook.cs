using System.Text.Json;

namespace Lanterns.FightTool;

/// <summary>
/// The crews that simulated players had when they first reached each quest, written by <c>ordeal career crews</c>.
/// </summary>
internal static class CrewBook
{
    /// <summary>IDs from this one on belong to events.</summary>
    private const int Feasts = 20000;

    /// <summary>The crew of a new player: each character with the first and last quest for which they are available.</summary>
    private static readonly (int From, int[] One, int Until)[] FirstHour =
    [
        (1000, [3, 1, 1, 0, 3015], int.MaxValue), (1000, [9, 1, 1], int.MaxValue), (1000, [22, 1, 1], int.MaxValue),
        (10114, [20, 5, 1], int.MaxValue), (10122, [37, 8, 1], int.MaxValue), (1000, [5, 1, 1], 1000), (10111, [6, 14, 1], int.MaxValue),
    ];

    private static readonly JsonSerializerOptions Style = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };

    public static KnownCrew[] Read(string root) => JsonSerializer.Deserialize<KnownCrew[]>(File.ReadAllBytes(PathIn(root)), Style)!;

    /// <summary>Writes one line per crew, so that changes are readable.</summary>
    public static void Write(string root, IEnumerable<KnownCrew> crews) => File.WriteAllText(
        PathIn(root), $"[\n{string.Join(",\n", crews.Select(static one => JsonSerializer.Serialize(one, Style)))}\n]\n");

    /// <summary>
    /// The crews that reached this quest. If there are none, those from the quest of the story that is closest in level,
    /// preferably an easier one.
    /// </summary>
    public static KnownCrew[] For(KnownCrew[] book, int quest, int level)
    {
        KnownCrew[] there = Array.FindAll(book, one => one.Quest == quest);
        KnownCrew near = book.Where(static one => one.Quest < Feasts).OrderBy(one => one.Level > level)
            .ThenBy(one => Math.Abs(one.Level - level)).First();
        return there.Length > 0 ? there : Array.FindAll(book, one => one.Quest == near.Quest);
    }

    /// <summary>
    /// A new player's crew after the tutorial if nobody has been levelled up: the strongest five, and no items.
    /// </summary>
    public static KnownCrew Newcomers(int quest, int level) => new(quest, level, [[2, level + 3, 1]],
        [.. FirstHour.Where(one => one.From <= quest && quest <= one.Until).Select(static one => one.One).OrderByDescending(static one => one[1]).Take(5).Select(static one => new[] { one })],
        [], []);

    private static string PathIn(string root) => Path.Combine(root, "tools", "fight", "crews.json");
}
