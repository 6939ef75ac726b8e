using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Post;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Shore;

/// <summary>Pictures for shore leave: friends are shown on stamps, and write postcards.</summary>
internal sealed class ShoreArt() : FeatureArt("shore")
{
    public override IEnumerable<Part> Parts =>
    [
        .. Element.All.Select(static element => new Part("shore-stamp-" + element.Name, 132, 146, default, (p, box) => Stamp(p, box, element.Colour))),
        new("shore-place", 132, 146, default, (p, box) => StampPlace(p, box, Cream.Fade(.95f), DeepNight.Fade(.42f))),
        new("shore-place-paper", 132, 146, default, (p, box) => StampPlace(p, box, Rgb(0xB99468), Rgb(0xEAD8B2).Fade(.55f))),
        new("shore-card", 90, 90, new(32), (p, box) => Card(p, box)),
    ];

    public override IEnumerable<Icon> Icons => [new("postcard", Postcard)];

    public override IEnumerable<FlatPicture> Pictures => ZoneViews.All;

    /// <summary>
    /// The background of a stamp. The game draws a face on it, 13 inside the edge and slightly above the middle.
    /// </summary>
    private static void Stamp(Painter p, Box box, SKColor colour)
    {
        p.StampRim(box);
        p.Fill(box.Inset(12).Rounded(3), Gradient.Along(box.X, box.Y, box.Right, box.Bottom, colour.Light(.4f), colour, colour.Shade(.12f)));
    }

    private static void StampPlace(Painter p, Box box, SKColor line, SKColor ground)
    {
        SKPath place = box.Inset(5).Rounded(10);
        p.Fill(place, ground);
        p.Dashes(place, line, 4.5f, 12, 11);
    }

    /// <summary>Stiff paper with a visible edge.</summary>
    private static void Card(Painter p, Box box)
    {
        p.Shadow(box.Rounded(14), 12, 14, .45f);
        p.Fill(box.Rounded(14), PaperOutline);
        p.Fill(box.Inset(4).Rounded(10), Rgb(0xE2CC9E));
        p.Fill(box.Inset(4, 4, 4, 9).Rounded(10), Rgb(0xFFFAEC));
        p.Fill(box.Inset(8, 8, 8, 12).Rounded(8), Rgb(0xFDF4DF));
    }

    /// <summary>A postcard with an island on it.</summary>
    private static void Postcard(Painter p)
    {
        using SKAutoCanvasRestore tilted = p.At(50, 50, turn: -8);
        SKPath card = Block(-43, -31, 86, 62, 6);
        p.Solid(card, Rgb(0xFFF8E6), 4.5f, 3);
        SKPath view = Block(-36, -24, 72, 48, 3);
        p.Fill(view, Gradient.Down(-24, 24, Rgb(0x5E6AC8), Rgb(0xE08AA0), Rgb(0xFFC98A)));
        using (p.Inside(view))
        {
            p.Fill(Circle(-18, -8, 9), Rgb(0xFFF3C8));
            p.Solid("M-8 8 C4 -4 30 -4 42 8 L26 16 L16 30 L6 16 Z", Rgb(0x7DBB56), 3, 3);
            p.Solid("M10 2 V-10 H24 V2 Z", Rgb(0xF6E2BC), 2.5f, 1);
            p.Solid("M6 -8 L17 -19 L28 -8 Z", Coral, 2.5f, 1);
        }
        p.Solid(Block(24, -40, 22, 24, 2), Coral, 3.5f, 2);
        p.Fill(Spark(35, -28, 7), Rgb(0xFFE9C8));
    }
}
