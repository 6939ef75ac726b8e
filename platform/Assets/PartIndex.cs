namespace Lanterns.Platform;

/// <summary>
/// Tells which collection holds a sprite that belongs to one room, so that layouts name it like all others, and nobody reads a
/// room's pictures before they are shown. A line each: <c>fx-star Kit/FightSpriteCollection</c>.
/// </summary>
public sealed class PartIndex
{
    public const string Path = "Kit/PartIndex";

    private readonly Dictionary<string, string> collections;

    private PartIndex(Dictionary<string, string> collections) => this.collections = collections;

    public string? this[string part] => collections.GetValueOrDefault(part);

    public static string Write(IEnumerable<KeyValuePair<string, string>> collections) =>
        string.Concat(collections.Select(static part => $"{part.Key} {part.Value}\n"));

    internal static PartIndex? Read(string? text) => text == null ? null : new(
        text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(static line => line.Split(' '))
            .ToDictionary(static line => line[0], static line => line[1]));
}
