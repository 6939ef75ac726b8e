namespace Lanterns.Content.Sound;

/// <summary>A sound under the name by which the game asks for it.</summary>
/// <param name="Path">its folder and name: "BGM/Title"</param>
/// <param name="Ingredients">what it is made from beside its book's sources</param>
internal sealed record Piece(string Path, string Ingredients, Func<Tape> Record)
{
    public bool Ships { get; init; }

    /// <summary>Tells the key of a piece of music.</summary>
    public Func<string>? Key { get; init; }

    public string Name => System.IO.Path.GetFileName(Path);
}
