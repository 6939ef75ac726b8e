using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using Lanterns.Content.Ships;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.ShipFight;

/// <summary>Lanterns that show skills, the great lantern that protects a ship, and other lights of a fight.</summary>
internal static class FightLights
{
    private const float Window = 76, Groove = 82, GrooveEnd = 103;

    public static SKColor PaperOf(Element? element) => element?.Name switch
    {
        null => Rgb(0xF2A24A),
        "fire" => Rgb(0xEE5A40),
        "light" => Rgb(0xF5C23A),
        _ => element.Colour,
    };

    /// <summary>
    /// A lantern with a round window, around 0,0. The game shows the skill's icon behind the window. The groove around it fills
    /// with light as the skill charges: three quarters of a circle, open at the bottom.
    /// </summary>
    public static void Lamp(Painter p, Element? element, bool lit)
    {
        SKColor paper = lit ? PaperOf(element) : PaperOf(element).Mix(Rgb(0x4A3A5E), .62f);
        SKColor metal = lit ? Gold : Rgb(0xA8805A);
        SKPath hole = Circle(0, 0, Window);
        if (lit)
        {
            p.Hollow(hole, () => p.Glow(0, 0, 148, PaperOf(element).Light(.3f), .9f, .6f));
        }
        p.Solid(Shape("M-40 110 H40 L32 136 H-32 Z").Softened(5), metal, 4.5f, 4);
        foreach (float x in new[] { -14f, 0, 14 })
        {
            p.Stroke($"M{x} 138 v26", metal.Line(), 10);
            p.Stroke($"M{x} 138 v26", lit ? Coral : Coral.Mix(Rgb(0x4A3A5E), .5f), 5.5f);
        }
        SKPath body = Shape("M-58 -116 C-104 -104 -132 -56 -132 0 C-132 56 -104 104 -58 116 H58 C104 104 132 56 132 0 C132 -56 104 -104 58 -116 Z");
        p.Solid(body.Minus(hole), paper, 5, 7, lit ? .6f : .25f);
        using (p.Inside(body.Minus(hole)))
        {
            if (lit)
            {
                p.Fill(Circle(0, 0, 140), Gradient.Round(0, 10, 138, (.5f, Rgb(0xFFF6C8).Fade(.75f)), (.78f, Rgb(0xFFE29A).Fade(.32f)), (1, Rgb(0xFFE29A).Fade(0))));
            }
            foreach (int y in new[] { -84, -44, 0, 44, 84 })
            {
                p.Stroke($"M-140 {y} Q0 {y * 1.34f} 140 {y}", paper.Shade(lit ? .5f : .7f).Fade(.6f), 4);
            }
            p.Fill(Block(-140, 20, 280, 110), Gradient.Down(40, 118, Rgb(0x5A1A4A).Fade(0), Rgb(0x5A1A4A).Fade(.4f)));
        }
        // the groove
        SKPath groove = Circle(0, 0, GrooveEnd + 3).Minus(Circle(0, 0, Groove - 3));
        p.Stroke(Circle(0, 0, GrooveEnd + 2), metal.Line(), 5);
        p.Fill(groove, Rgb(0x2E1B40));
        p.Solid(Circle(0, 0, Groove - 1).Minus(hole), metal, 3, 2);
        p.Solid(Shape("M-62 -110 H62 L48 -138 H-48 Z").Softened(6), metal, 4.5f, 4);
        p.Solid(Circle(0, -152, 17).Minus(Circle(0, -152, 8)), metal, 4, 2);
    }

    /// <summary>The background behind the window.</summary>
    public static void LampGlass(Painter p, Element? element, bool lit)
    {
        SKColor paper = PaperOf(element);
        p.Fill(Circle(0, 0, Window + 4), lit
            ? Gradient.Round(0, 12, Window + 8, (0, Rgb(0xFFFBE8)), (.5f, Rgb(0xFFF0C4)), (1, paper.Light(.45f)))
            : Gradient.Round(0, 12, Window + 8, (0, paper.Mix(Rgb(0x4A3E78), .7f)), (1, Rgb(0x2A2150))));
    }

    /// <summary>
    /// The light in the groove, clockwise from the lower left to the lower right. It is white, to be tinted by the game.
    /// </summary>
    public static void GatheredLight(Painter p)
    {
        SKPath arc = Arc(135, 270);
        p.Fill(arc, SKColors.White);
        p.Stroke(Shape(b => b.AddArc(new SKRect(-96, -96, 96, 96), 140, 258)), Rgb(0xFFFFFF).Fade(.6f), 4);
    }

    /// <summary>One of several covers, 30 degrees wide, that hide the part of the light that is still missing.</summary>
    public static void Cover(Painter p) => p.Fill(Arc(45, 31), Rgb(0x2E1B40));

    private static SKPath Arc(float from, float sweep) => Shape(b =>
    {
        b.MoveTo(Around(0, 0, Groove, from));
        b.LineTo(Around(0, 0, GrooveEnd, from));
        b.ArcTo(new SKRect(-GrooveEnd, -GrooveEnd, GrooveEnd, GrooveEnd), from, sweep, false);
        b.LineTo(Around(0, 0, Groove, from + sweep));
        b.ArcTo(new SKRect(-Groove, -Groove, Groove, Groove), from + sweep, -sweep, false);
        b.Close();
    });

    /// <summary>A transparent lantern around a ship.</summary>
    public static void Barrier(Painter p, bool torn)
    {
        SKColor paper = Rgb(0xFFB95A), rib = Rgb(0xFFF0C0);
        SKPath body = Shape("M-130 -346 C-290 -320 -380 -170 -380 0 C-380 170 -290 320 -130 346 H130 C290 320 380 170 380 0 C380 -170 290 -320 130 -346 Z");
        using (p.Layer(new(-420, -420, 840, 840)))
        {
            p.Fill(body, Gradient.Round(-30, -40, 440, (0, paper.Fade(.08f)), (.5f, paper.Fade(.15f)), (.8f, paper.Fade(.42f)), (1, paper.Fade(.78f))));
            using (p.Inside(body))
            {
                for (int i = -4; i <= 4; i++)
                {
                    p.Stroke($"M-400 {i * 74} Q0 {i * 104} 400 {i * 74}", rib.Fade(.42f), 4.5f);
                }
                p.Stroke("M-296 -150 C-262 -234 -200 -288 -130 -306", SKColors.White.Fade(.9f), 19);
                p.Stroke("M-318 -90 L-312 -108", SKColors.White.Fade(.9f), 17);
                p.Stroke("M300 170 C264 240 220 280 160 300", rib.Fade(.5f), 12);
            }
            p.Stroke(body, Rgb(0xA85A2E).Fade(.8f), 9);
            p.Stroke(body, rib, 4);
            if (torn)
            {
                foreach (string tear in new[]
                {
                    "M400 -60 L300 -40 L330 -10 L250 10 L296 40 L232 78 L310 92 L290 130 L400 120 Z",
                    "M60 -380 L40 -290 L84 -296 L70 -232 L116 -262 L130 -214 L150 -280 L190 -360 Z",
                    "M-250 350 L-206 250 L-180 280 L-150 216 L-122 268 L-90 250 L-96 380 Z",
                })
                {
                    p.Fill(Shape(tear), SKColors.White, SKBlendMode.DstOut);
                    using SKAutoCanvasRestore inside = p.Inside(body);
                    p.Stroke(tear, Rgb(0xA85A2E), 7);
                    p.Stroke(tear, rib, 3.5f);
                }
            }
        }
        foreach (int end in new[] { -1, 1 })
        {
            p.Solid(Shape($"M-142 {338 * end} H142 L112 {376 * end} H-112 Z").Softened(8), Gold, 5, 5);
        }
    }

    /// <summary>The dark belly of the player's ship, drawn over the glowing one. Its middle is 205 below the deck.</summary>
    public static void DarkBelly(Painter p)
    {
        using SKAutoCanvasRestore placed = p.At(0, -205);
        using SKAutoCanvasRestore inside = p.Inside(OwnShip.HullLine);
        p.Fill(Shape("M-260 174 C-90 196 110 196 280 156 V260 H-260 Z"), Gradient.Down(168, 240, Rgb(0x6E5C88), Rgb(0x3E305E)));
        for (int x = -200; x <= 200; x += 40)
        {
            p.Stroke($"M{x} 170 Q{x * .9f} 215 {x * .72f} 244", Rgb(0x2E2250).Fade(.7f), 3.4f);
        }
    }

    public static void DarkLantern(Painter p)
    {
        using SKAutoCanvasRestore placed = p.At(0, 0, .62f);
        p.Canvas.Translate(-50, -50);
        Lantern.Draw(p, Rgb(0x6E5C88));
        p.Fill(Circle(50, 52, 36), Rgb(0x3A2C5E).Fade(.6f));
    }

    /// <summary>A wall of clouds that sweeps across the window and hides a change of scene.</summary>
    public static void CloudWall(Painter p)
    {
        SkyColours sky = Mooring.Gloaming with { Haze = Rgb(0xA884C4) };
        p.Fill(Block(-560, -1120, 1120, 2240), sky.Haze);
        for (int i = 0; i < 27; i++)
        {
            float y = -1060 + i * 92;
            foreach (int side in new[] { -1, 1 })
            {
                p.Cloud(side * (590 - i % 3 * 40), y + side * 30, 480, 250, 90 + i * 2 + side, sky, .08f);
            }
            if (i % 2 == 0)
            {
                p.Cloud(-170 + i % 4 * 90, y, 1000, 420, 40 + i, sky, .08f);
            }
        }
    }

    /// <summary>A beam of light that flies to the right; white, to be tinted by the game.</summary>
    public static void Beam(Painter p, float length, float width)
    {
        foreach ((float part, float alpha) in new[] { (1f, .16f), (.74f, .3f), (.5f, .6f), (.3f, 1f) })
        {
            float half = width * part / 2;
            p.Fill(Shape($"M0 {-half * .55f} C{length * .1f} {-half} {length * .3f} {-half} {length - half} {-half} A{half} {half} 0 0 1 {length - half} {half} C{length * .3f} {half} {length * .1f} {half} 0 {half * .55f} Z"),
                Gradient.Along(0, 0, length, 0, (0, SKColors.White.Fade(alpha * .6f)), (.2f, SKColors.White.Fade(alpha)), (1, SKColors.White.Fade(alpha))));
        }
    }
}
