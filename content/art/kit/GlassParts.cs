using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Kit;

/// <summary>Dark glass, through which the sky shows, for the player's numbers and short news.</summary>
internal static class GlassParts
{
    public static void Pane(this Painter p, Box box, float radius = 24, float density = .8f)
    {
        var pane = box.Rounded(radius);
        p.Shadow(pane, 5, 6, .35f);
        p.Fill(pane, Gradient.Down(box.Y, box.Bottom, Rgb(0x2E3670).Fade(density), Rgb(0x1C2150).Fade(density)));
        p.Stroke(box.Inset(1.5f).Rounded(radius - 1.5f),
            Gradient.Down(box.Y, box.Bottom, Rgb(0xA9B4F0).Fade(.75f), Rgb(0x5A66B8).Fade(.35f)), 3);
    }

    /// <summary>A counter: a number on a pill, and an icon slightly larger than it.</summary>
    public static void Counter(this Painter p, string icon, string value, Box box, bool buy = false)
    {
        p.CounterPill(box);
        p.Icon(icon, box.X + 26, box.MidY, box.Height + 10);
        float end = box.Right - (buy ? 54 : 24);
        p.Text(value, end, box.MidY, Letters.OnGlass, Align.Right, end - box.X - 64);
        if (buy)
        {
            p.RoundButton("plus", box.Right - 22, box.MidY, 52, Teal);
        }
    }

    public static void CounterPill(this Painter p, Box box)
    {
        var pill = box.Rounded(box.Height / 2);
        p.Fill(pill, Rgb(0x12153C).Fade(.75f));
        p.Stroke(pill, Rgb(0x8A94D8).Fade(.45f), 2.5f);
    }

    /// <summary>The bar behind the player's name and money, with a brass edge.</summary>
    public static void TopGlass(this Painter p, Box box)
    {
        p.Wash(box, Rgb(0x1B2052).Fade(.96f), Rgb(0x2C3472).Fade(.9f));
        p.Wash(new(box.X, box.Bottom, box.Width, 20), ShadowColour.Fade(.35f), ShadowColour.Fade(0));
        p.BrassEdge(box.X, box.Bottom, box.Width);
    }

    public static void Toast(this Painter p, string text, string icon, float x, float y)
    {
        var box = Box.Around(x, y, p.Measure(text, Letters.OnGlass) + 150, 84);
        p.Pane(box, 42, .93f);
        p.Icon(icon, box.X + 52, y, 58);
        p.Text(text, box.X + 98, y, Letters.OnGlass, Align.Left);
    }
}
