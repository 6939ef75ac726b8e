namespace Lanterns.Platform;

/// <summary>
/// One of the few cells of a <see cref="ListView"/>, which shows one entry after another as the list scrolls. Its parts
/// are found by their paths from its face: in a button, that is "ButtonGraphic".
/// </summary>
public sealed class Cell : Component
{
    /// <summary>The entry that it shows; -1 for none.</summary>
    public int Index { get; internal set; } = -1;

    /// <summary>If false, it ignores taps, but not holds. Reset to true each time it is filled.</summary>
    public bool CanTap { get; set; } = true;

    /// <summary>
    /// How much room it takes along the list, in units. To be set while it is filled, if the list is uneven.
    /// </summary>
    public float Length { get; set; }

    public Node Face => Get<Button>()?.Graphic ?? Node;

    /// <summary>The position of the list's first cell.</summary>
    internal Vector3 Home { get; set; }

    /// <summary>How far from there this one stands: across the list, and along it.</summary>
    internal Vector2 Place { get; set; }

    /// <summary>
    /// The entry that it showed when the finger came down. If it shows another one by now, that one isn't tapped.
    /// </summary>
    internal int PressedIndex { get; set; }

    public void Write(string path, string words) => Part<Text>(path).Words = words;

    public void Write(string path, int number) => Part<Text>(path).Write($"{number}");

    /// <param name="picture">a sprite of the kit, an icon, or "Path/OfCollection/name"</param>
    public void Draw(string path, string picture) => Part<Sprite>(path).Picture = Game.Layouts.PictureOf(picture);

    public void Show(string path, bool isShown) => Part(path).Active = isShown;

    /// <summary>
    /// Shows this number in its part "Mark/Count", and also shows its part "Chosen", if there is one. 0 hides both.
    /// </summary>
    public void Mark(int number)
    {
        Face.Find("Chosen")?.Active = number > 0;
        Show("Mark", number > 0);
        Write("Mark/Count", number);
    }

    public T Part<T>(string path)
        where T : Component =>
        Part(path).Get<T>() ?? throw new KeyNotFoundException($"\"{path}\" is no {typeof(T).Name}.");

    public Node Part(string path) =>
        Face.Find(path) ?? Node.Find(path) ?? throw new KeyNotFoundException($"There is nothing at \"{path}\".");
}
