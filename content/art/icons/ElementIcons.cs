using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>The five elements: a sign and a colour each, worn as an enamel pin.</summary>
internal sealed record Element(string Name, SKColor Colour, Func<SKPath> Sign)
{
    public static readonly Element Fire = new("fire", Rgb(0xE8533A), () => Emblems.Flame);
    public static readonly Element Water = new("water", Rgb(0x3A8FE8), () => Emblems.Drop);
    public static readonly Element Wood = new("wood", Rgb(0x4FAE52), () => Emblems.LeafShape);
    public static readonly Element Light = new("light", Rgb(0xF2C533), () => Emblems.Sun);
    public static readonly Element Dark = new("dark", Rgb(0x8B54C4), () => Emblems.Moon);

    public static readonly Element[] All = [Fire, Water, Wood, Light, Dark];

    public Icon Icon => new(Name, DrawPin);

    private void DrawPin(Painter p)
    {
        p.Fill(Circle(50, 50, 47), Rgb(0x3A2440));
        p.Fill(Circle(50, 50, 42.5f), Rgb(0xFFF3D6));
        p.Solid(Circle(50, 50, 36), Colour, 0, 6);
        var sign = Sign().Placed(50, 50, .64f);
        p.Fill(sign.Moved(1.4f, 2.6f), Colour.Shade(.9f).Fade(.55f));
        p.Fill(sign, Rgb(0xFFFBEA));
    }
}

internal static class ElementIcons
{
    public static readonly IconSet Set = new("elements", "Elements", [.. Element.All.Select(e => e.Icon)]);
}
