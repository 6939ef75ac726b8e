namespace Lanterns.App;

/// <summary>The colours of an element, and the bits that fly off its hits.</summary>
/// <param name="Bit">a sprite of the kit</param>
public sealed record ElementTone(string Name, Color Light, Color Deep, string Bit)
{
    /// <summary>Indexed by <see cref="KZ_Element"/>; the first is for "no element".</summary>
    public static readonly IReadOnlyList<ElementTone> All =
    [
        new("", Color.Parse("#FFE9C0"), Color.Parse("#F09A4A"), "spark"),
        new("Fire", Color.Parse("#FFC45A"), Color.Parse("#F2602E"), "fx-flame"),
        new("Water", Color.Parse("#A8E8FF"), Color.Parse("#2E86E8"), "fx-drop"),
        new("Wood", Color.Parse("#D8F59A"), Color.Parse("#3FA04A"), "fx-leaf"),
        new("Light", Color.Parse("#FFF2B0"), Color.Parse("#F0A82E"), "spark"),
        new("Dark", Color.Parse("#E8C8FF"), Color.Parse("#8A48D0"), "fx-wisp"),
    ];

    /// <summary>The colours of a spark as it cools down.</summary>
    public Color[] Cooling { get; } = [Color.White, Light, Deep];

    /// <summary>A sprite that exists for each element: "rim" becomes "rim-fire", and "rim-plain" without an element.</summary>
    public static string SpriteOf(string kind, KZ_Element element) =>
        $"{kind}-{(element == KZ_Element.ELE_NONE ? "plain" : All[(int)element].Name.ToLowerInvariant())}";
}
