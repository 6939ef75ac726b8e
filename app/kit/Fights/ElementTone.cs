namespace Lanterns.App;

/// <summary>The colours of an element, and what it throws about.</summary>
/// <param name="Bit">a sprite of the kit</param>
public sealed record ElementTone(string Name, Color Light, Color Deep, string Bit)
{
    /// <summary>By element; the first is for those who have none.</summary>
    public static readonly IReadOnlyList<ElementTone> All =
    [
        new("", Color.Parse("#FFE9C0"), Color.Parse("#F09A4A"), "spark"),
        new("Fire", Color.Parse("#FFC45A"), Color.Parse("#F2602E"), "fx-flame"),
        new("Water", Color.Parse("#A8E8FF"), Color.Parse("#2E86E8"), "fx-drop"),
        new("Wood", Color.Parse("#D8F59A"), Color.Parse("#3FA04A"), "fx-leaf"),
        new("Light", Color.Parse("#FFF2B0"), Color.Parse("#F0A82E"), "spark"),
        new("Dark", Color.Parse("#E8C8FF"), Color.Parse("#8A48D0"), "fx-wisp"),
    ];

    /// <summary>What sparks go through as they cool down.</summary>
    public Color[] Cooling { get; } = [Color.White, Light, Deep];
}
