using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Wood with a brass edge, for bars that never leave the screen.</summary>
internal static class WoodParts
{
    private static readonly SKColor LightGrain = Rgb(0xE2AC78);
    private static readonly SKColor DarkGrain = Rgb(0x4A2A28);
    private const float PlankHeight = 77;

    public static void Planks(this Painter p, Box box)
    {
        p.Fill(new Box(box.X, box.Y - 18, box.Width, 22).Rounded(),
            Gradient.Down(box.Y - 18, box.Y + 4, ShadowColour.Fade(0), ShadowColour.Fade(.42f)));
        p.Wash(box, Rgb(0xB67C50), Rgb(0x93603F), Rgb(0x6E4532));
        var dice = new Dice(9);
        using (p.Inside(box.Rounded()))
        {
            for (float y = box.Y; y < box.Bottom; y += PlankHeight)
            {
                p.Fill(Block(box.X, y, box.Width, 3), LightGrain.Fade(.45f));
                p.Fill(Block(box.X, y + PlankHeight - 4, box.Width, 4), DarkGrain.Fade(.45f));
                for (int i = 0; i < 5; i++)
                {
                    float x = box.X + dice.Between(0, box.Width), grain = y + dice.Between(14, PlankHeight - 14);
                    p.Stroke($"M{x} {grain} q60 {dice.Between(-6, 6)} {dice.Between(90, 210)} 0", DarkGrain.Fade(.2f), 3);
                }
            }
        }
        p.BrassEdge(box.X, box.Y, box.Width);
    }

    public static void BrassEdge(this Painter p, float x, float y, float width)
    {
        p.Fill(Block(x, y - 6, width, 14), Rgb(0x6E3E1E));
        p.Fill(Block(x, y - 3, width, 8), Gradient.Down(y - 3, y + 5, Rgb(0xFFE29A), Rgb(0xE0A03A)));
    }

    /// <summary>The tile of the current screen: paper in a gold frame.</summary>
    public static void CurrentTray(this Painter p, Box box)
    {
        p.Plate(box, Gold);
        p.Fill(box.Inset(12, 12, 12, 24).Rounded(22), Gradient.Down(box.Y, box.Y + 190, Rgb(0xFFF9E4), Rgb(0xFFE6A8)));
    }

    /// <summary>A hollow in the wood, for tiles and item cells.</summary>
    public static void Tray(this Painter p, Box box, float radius = 28)
    {
        p.Fill(box.Rounded(radius), DarkGrain.Fade(.55f));
        p.Fill(box.Inset(4, 5, 4, 3).Rounded(radius - 4), Gradient.Down(box.Y, box.Bottom, Rgb(0x8A5A40), Rgb(0xA87350)));
        p.Stroke(box.Rounded(radius).Moved(0, 2), LightGrain.Fade(.35f), 2.5f);
    }
}
