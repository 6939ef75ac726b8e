using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Post;

/// <summary>Parts for letters, which are folded into gulls and fly by themselves.</summary>
internal static class PostParts
{
    private static readonly SKColor Sheet = Rgb(0xFFF8E8), Fold = Rgb(0xDCCDE0), Deep = Rgb(0xB7A3C8), Beak = Rgb(0xF59A3C);

    /// <summary>A sitting gull, 70 high, with its feet at 0,0. It looks to the right.</summary>
    public static void SittingGull(this Painter p, float x, float y, bool asleep = false, float size = 1, bool mirrored = false)
    {
        using var placed = p.At(x, y, size, mirrored: mirrored);
        p.Stroke("M-6 -8 V2 M8 -8 V2", Beak.Shade(.3f), 3.5f);
        p.Solid(Shape("M-50 -34 L-22 -30 L-20 -12 Z").Softened(2), Fold, 3, 0);
        if (asleep)
        {
            p.Solid(Shape("M30 -28 L24 -54 L0 -56 L-4 -32 Z").Softened(3), Sheet, 3, 0);
        }
        else
        {
            p.Solid(Shape("M32 -66 L52 -57 L31 -54 Z").Softened(1.5f), Beak, 3, 0);
            p.Solid(Shape("M2 -34 L14 -66 L34 -68 L30 -28 Z").Softened(4), Sheet, 3, 0);
            p.Fill(Circle(25, -58, 3.4f), Ink);
        }
        var body = Shape("M-32 -36 L26 -38 L30 -18 L8 -4 L-14 -6 L-34 -20 Z").Softened(3);
        p.Solid(body, Sheet, 3, 0);
        using (p.Inside(body))
        {
            p.Fill("M-40 -22 L4 -20 L32 -30 L34 0 L-30 2 Z", Fold);
            p.Fill("M4 -20 L32 -32 L30 2 L6 0 Z", Deep.Fade(.5f));
        }
        var wing = Shape("M-52 -22 L-16 -42 L16 -36 L-4 -16 Z").Softened(2);
        p.Solid(wing, Sheet, 3, 0);
        using (p.Inside(wing))
        {
            Airmail(p, -50, -30, 3);
        }
        if (asleep)
        {
            p.Stroke("M8 -46 Q13 -41 18 -46", Ink, 3);
        }
    }

    /// <summary>A flying gull that looks to the right.</summary>
    /// <param name="wing">how high the wing tips are, from 1 (up) to -1 (down)</param>
    public static void FlyingGull(this Painter p, float x, float y, float wing, float size = 1)
    {
        using var placed = p.At(x, y, size);
        float tip = -52 * wing;
        p.Solid(Shape($"M2 -6 L{-34 + wing * 4} {tip - 8} L-22 0 Z").Softened(2), Deep, 3, 0);
        p.Solid(Shape("M-58 -8 L-18 -8 L-22 8 Z").Softened(2), Fold, 3, 0);
        p.Solid(Shape("M-26 -10 L20 -12 L44 -24 L50 -6 L14 12 L-24 8 Z").Softened(3), Sheet, 3, 0);
        p.Fill("M-24 2 L14 -2 L46 -8 L14 10 L-22 6 Z", Fold);
        p.Solid(Shape("M46 -23 L66 -12 L48 -8 Z").Softened(1.5f), Beak, 3, 0);
        p.Fill(Circle(39, -14, 3.2f), Ink);
        var near = Shape($"M18 -6 L{-20 + wing * 6} {tip} L-24 -2 Z").Softened(2);
        p.Solid(near, Sheet, 3, 0);
        using (p.Inside(near))
        {
            using var turned = p.At(-20, tip * .62f, turn: 8);
            Airmail(p, -20, -6, 4);
        }
    }

    /// <summary>The edge of a stamp, to be drawn over a picture. Its hole is 26 smaller than its outside.</summary>
    public static void StampRim(this Painter p, Box box)
    {
        var paper = box.Rounded(3);
        const float tooth = 16;
        int across = (int)MathF.Round(box.Width / tooth), down = (int)MathF.Round(box.Height / tooth);
        for (int i = 0; i <= across; i++)
        {
            float x = box.X + box.Width * i / across;
            paper = paper.Minus(Circle(x, box.Y, 4.6f)).Minus(Circle(x, box.Bottom, 4.6f));
        }
        for (int i = 0; i <= down; i++)
        {
            float y = box.Y + box.Height * i / down;
            paper = paper.Minus(Circle(box.X, y, 4.6f)).Minus(Circle(box.Right, y, 4.6f));
        }
        SKPath hole = box.Inset(13).Rounded(4);
        SKPath rim = paper.Minus(hole);
        p.Hollow(hole, () => p.Shadow(paper, 5, 5, .34f));
        p.Stroke(rim, PaperOutline.Fade(.75f), 3);
        p.Fill(rim, Gradient.Down(box.Y, box.Bottom, Rgb(0xFFFDF4), Rgb(0xF4E6CC)));
        p.Stroke(hole, PaperOutline.Fade(.8f), 2.5f);
    }

    /// <summary>A postmark, tinted by the game.</summary>
    public static void Postmark(this Painter p, Box box)
    {
        float x = box.X + 62, y = box.MidY;
        SKColor ink = SKColors.White;
        p.Stroke(Circle(x, y, 54), ink, 5);
        p.Stroke(Circle(x, y, 40), ink.Fade(.8f), 2.5f);
        p.Fill(Spark(x, y, 34, .4f), ink.Fade(.9f));
        for (int i = 0; i < 4; i++)
        {
            float wave = y - 33 + i * 22;
            p.Stroke($"M{x + 56} {wave} q15 -13 30 0 t30 0 t30 0 t30 0", ink, 5);
        }
    }

    /// <summary>The striped edge of an airmail letter, as a piece of a longer one.</summary>
    public static void AirmailEdge(this Painter p, Box box)
    {
        using var inside = p.Inside(box.Rounded());
        for (int i = -1; i < 3; i++)
        {
            float x = box.X + i * 60, lean = box.Height * .8f;
            p.Fill($"M{x + lean} {box.Y} h22 L{x + 22} {box.Bottom} h-22 Z", Rgb(0xD9543F));
            p.Fill($"M{x + 30 + lean} {box.Y} h22 L{x + 52} {box.Bottom} h-22 Z", Rgb(0x3E6FB8));
        }
    }

    /// <summary>Red wax with our star in it.</summary>
    public static void WaxSeal(this Painter p, float x, float y, float radius)
    {
        var wax = Shape(b => b.AddPath(Circle(x, y, radius * .9f)));
        for (int i = 0; i < 9; i++)
        {
            SKPoint drop = Around(x, y, radius * .84f, i * 40 + i % 2 * 9);
            wax = wax.Plus(Circle(drop.X, drop.Y, radius * (i % 3 == 0 ? .26f : .19f)));
        }
        p.Shadow(wax, 6, 6, .4f);
        p.Solid(wax, Rgb(0xC93A34), 4, 4);
        p.Stroke(Circle(x, y, radius * .68f), Rgb(0x8A1E2A).Fade(.7f), 4);
        p.Fill(Circle(x, y, radius * .66f), Rgb(0xB22E2E));
        p.Fill(Spark(x, y + 2, radius * .54f, .4f), Rgb(0x7E1A26));
        p.Fill(Spark(x, y - 1, radius * .52f, .4f), Rgb(0xF08A6A));
    }

    /// <summary>The back of a closed letter, without its seal.</summary>
    public static void Envelope(this Painter p, Box box)
    {
        var body = box.Rounded(20);
        p.Shadow(body, 10, 10, .38f);
        p.Fill(body, PaperOutline);
        var sheet = box.Inset(4).Rounded(17);
        p.Fill(sheet, Gradient.Down(box.Y, box.Bottom, Rgb(0xFFF8E6), Rgb(0xF0DDB8)));
        using (p.Inside(sheet))
        {
            float low = box.Y + box.Height * .62f;
            p.Stroke($"M{box.X} {box.Bottom} L{box.X + box.Width * .4f} {box.MidY} M{box.Right} {box.Bottom} L{box.Right - box.Width * .4f} {box.MidY}",
                Rgb(0xC9A878), 4);
            SKPath flap = Shape($"M{box.X - 10} {box.Y - 10} H{box.Right + 10} L{box.MidX + 40} {low - 8} Q{box.MidX} {low + 14} {box.MidX - 40} {low - 8} Z");
            p.Blurred(flap.Moved(0, 9), Rgb(0x7A4A30).Fade(.4f), 6);
            p.Fill(flap, Gradient.Down(box.Y, low, Rgb(0xFFFBF0), Rgb(0xF6E6C6)));
            p.Stroke(flap, Rgb(0xC9A878), 4);
        }
    }

    /// <summary>A framed piece of the evening sky, in which the game shows a ship.</summary>
    public static void SkyWindow(this Painter p, Box box)
    {
        var frame = box.Rounded(24);
        p.Fill(frame.Moved(0, 3), SKColors.White.Fade(.7f));
        p.Fill(frame, Rgb(0x6A4A30));
        p.Fill(box.Inset(3).Rounded(21), Gradient.Down(box.Y, box.Bottom, Rgb(0xFFE29A), Rgb(0xD99A3A)));
        SKPath pane = box.Inset(8).Rounded(17);
        p.Fill(box.Inset(7).Rounded(18), Rgb(0x4A2E40));
        using (p.Inside(pane))
        {
            p.Wash(box, Rgb(0x20275E), Rgb(0x3A4594), Rgb(0x7A62B0), Rgb(0xD98AA4), Rgb(0xF9B890));
            var dice = new Dice(12);
            for (int i = 0; i < 16; i++)
            {
                float size = dice.Between(1.2f, 2.8f);
                p.Fill(Circle(box.X + dice.Between(16, box.Width - 16), box.Y + dice.Between(14, box.Height * .5f), size), Cream.Fade(dice.Between(.5f, .95f)));
            }
            p.Fill(Spark(box.X + box.Width * .16f, box.Y + 44, 11), Cream);
            p.Fill(Spark(box.X + box.Width * .7f, box.Y + 30, 8), Cream.Fade(.8f));
            p.Cloud(box.X + box.Width * .2f, box.Bottom + 18, 230, 74, 5, SkyColours.Dusk, .15f);
            p.Cloud(box.X + box.Width * .8f, box.Bottom + 22, 260, 70, 8, SkyColours.Dusk, .1f);
        }
    }

    /// <summary>The evening sky through a spyglass.</summary>
    public static void Spyglass(this Painter p, Box box)
    {
        float x = box.MidX, y = box.MidY, radius = box.Width / 2 - 8;
        p.Shadow(Circle(x, y, radius), 12, 12, .45f);
        p.Fill(Circle(x, y, radius), Rgb(0x5A3418));
        p.Fill(Circle(x, y, radius - 4), Gradient.Along(box.X, box.Y, box.Right, box.Bottom, Rgb(0xFFEBB0), Rgb(0xE0A03A), Rgb(0xA8662A)));
        p.Fill(Circle(x, y, radius - 26), Rgb(0x6E3E1E));
        p.Fill(Circle(x, y, radius - 30), Gradient.Along(box.X, box.Y, box.Right, box.Bottom, Rgb(0xB87A34), Rgb(0xF0C060)));
        SKPath pane = Circle(x, y, radius - 42);
        p.Fill(Circle(x, y, radius - 38), Rgb(0x3A2038));
        using (p.Inside(pane))
        {
            p.Wash(box, Rgb(0x1D2358), Rgb(0x333F8E), Rgb(0x6E5CA8), Rgb(0xD488A6), Rgb(0xF9B08C));
            var dice = new Dice(7);
            for (int i = 0; i < 46; i++)
            {
                p.Fill(Circle(box.X + dice.Between(0, box.Width), box.Y + dice.Between(0, box.Height * .6f), dice.Between(1.2f, 3.2f)), Cream.Fade(dice.Between(.4f, .95f)));
            }
            p.Fill(Spark(x - radius * .42f, y - radius * .46f, 16), Cream);
            p.Fill(Spark(x + radius * .5f, y - radius * .3f, 12), Cream.Fade(.85f));
            p.Cloud(x - radius * .55f, y + radius * .94f, 420, 170, 5, SkyColours.Dusk, .12f);
            p.Cloud(x + radius * .5f, y + radius * .98f, 440, 160, 8, SkyColours.Dusk, .06f);
            p.Stroke(Circle(x, y, radius - 46), ShadowColour.Fade(.5f), 22);
            p.Stroke(Shape($"M{x - radius * .68f} {y - radius * .12f} A{radius * .7f} {radius * .7f} 0 0 1 {x - radius * .2f} {y - radius * .66f}"), SKColors.White.Fade(.35f), 13);
        }
    }

    /// <summary>Three airmail stripes.</summary>
    private static void Airmail(Painter p, float x, float y, float width)
    {
        foreach (var (i, colour) in new[] { (0, Rgb(0xD9543F)), (1, Rgb(0x3E6FB8)), (2, Rgb(0xD9543F)) })
        {
            p.Stroke($"M{x + i * width * 2.6f} {y + 22} l12 -26", colour.Fade(.85f), width);
        }
    }
}
