namespace Lanterns.Content.Sound;

/// <summary>A sound and how to record it.</summary>
/// <param name="Path">its folder and name: "BGM/Title"</param>
/// <param name="Ingredients">everything it depends on besides its book's sources</param>
internal sealed record Piece(string Path, string Ingredients, Func<Tape> Record)
{
    public bool Ships { get; init; }

    /// <summary>Reads the musical key; null for anything but music.</summary>
    public Func<string>? Key { get; init; }

    public string Name => System.IO.Path.GetFileName(Path);
}
