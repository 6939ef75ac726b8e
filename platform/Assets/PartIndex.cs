namespace Lanterns.Platform;

/// <summary>
/// Says which collection holds a sprite that only one screen uses: so layouts can name it like any other sprite, and a
/// screen's pictures aren't read before it is shown. One line for each sprite: <c>fx-star
/// Kit/FightSpriteCollection</c>.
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
