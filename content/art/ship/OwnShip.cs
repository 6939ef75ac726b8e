using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Ships;

/// <summary>
/// The Glowworm, the player's ship: a round hull with a glowing paper belly, below a striped balloon. It flies to the right. Its
/// element decides the colours of stripes, sign, bow lantern and belly; each rank adds something visible from afar. In its own
/// units the deck is at y 0, the balloon 560 long, and the keel at y 240.
/// </summary>
/// <param name="Element">null while the devices have different elements</param>
/// <param name="Rank">1 to 4: with patches, lanterns, wings, a crown</param>
internal sealed record OwnShip(Element? Element, int Rank)
{
    private static readonly SKColor Canvas = Rgb(0xFBEBCB);
    private static readonly SKColor Plank = Rgb(0xB97C50);

    public static readonly SKPath HullLine = Shape("""
        M-220 -34 C-230 40 -218 118 -172 180 C-140 222 -70 240 6 240 C96 240 172 206 204 134 C226 82 230 26 250 -44
        C232 -24 214 -8 190 -2 H-180 C-200 -6 -212 -18 -220 -34 Z
        """);

    private static readonly SKPath BalloonLine = Shape("""
        M-276 -214 C-262 -300 -130 -346 24 -346 C176 -346 268 -296 282 -222 C268 -148 170 -112 24 -112 C-130 -112
        -262 -136 -276 -214 Z
        """);

    private SKColor Stripe => Element switch
    {
        null => Rgb(0xE4644C),
        { Name: "fire" } => Rgb(0xD83A34),
        { Name: "light" } => Rgb(0xF2B430),
        _ => Element.Colour,
    };

    /// <summary>The second colour, for fins and wings.</summary>
    private SKColor Trim => Element?.Name switch
    {
        null => Teal,
        "fire" => Rgb(0xF7A23A),
        "water" => Rgb(0x7AD0E8),
        "wood" => Rgb(0xB4D45A),
        "light" => Rgb(0xF7E08A),
        _ => Rgb(0xC79AF0),
    };

    /// <summary>The colour of the light in the bow lantern and the belly.</summary>
    public SKColor Flame => Element?.Name switch
    {
        null => Rgb(0xFFC05A),
        "fire" => Rgb(0xFF8A4A),
        "light" => Rgb(0xFFE06A),
        _ => Stripe.Light(.35f),
    };

    public string Name => $"{Element?.Name ?? "plain"}{Rank}";

    /// <summary>The whole ship with a closed hull. Propellers are separate pictures, because they turn.</summary>
    public void Draw(Painter p)
    {
        Behind(p);
        Hull(p);
    }

    /// <summary>Everything behind the people on deck.</summary>
    public void Behind(Painter p)
    {
        Ropes(p, 0);
        if (Rank >= 3)
        {
            using SKAutoCanvasRestore root = p.At(-190, -18, 1.3f);
            Wings(p);
        }
        Balloon(p);
    }

    /// <param name="deck">the y at which they end</param>
    public static void Ropes(Painter p, float deck)
    {
        foreach ((int top, int foot) in new[] { (-196, -200), (-104, -92), (92, 96), (190, 206) })
        {
            p.Stroke($"M{top} -146 L{foot} {deck}", Rgb(0x6E4438), 4);
            p.Stroke($"M{top} -146 L{foot} {deck}", Rgb(0xD9AC78), 1.8f);
        }
    }

    public void Balloon(Painter p)
    {
        Fins(p);
        p.Solid(BalloonLine, Canvas, 5, 0);
        using (p.Inside(BalloonLine))
        {
            foreach ((float left, float right, float bow) in new[] { (-196f, -128f, -74f), (-52f, 22f, -22f), (100f, 168f, 44f), (226f, 300f, 80f) })
            {
                p.Fill($"M{left} -360 C{left + bow} -290 {left + bow} -170 {left} -100 H{right} C{right + bow} -170 {right + bow} -290 {right} -360 Z", Stripe);
                p.Stroke($"M{left} -360 C{left + bow} -290 {left + bow} -170 {left} -100", Stripe.Shade(.8f).Fade(.7f), 3);
                p.Stroke($"M{right} -360 C{right + bow} -290 {right + bow} -170 {right} -100", Stripe.Shade(.8f).Fade(.7f), 3);
            }
            p.Fill(Block(-290, -360, 590, 260), Gradient.Along(-60, -346, 30, -100, (0, Rgb(0xFFF8DC).Fade(.6f)),
                (.34f, Rgb(0xFFF8DC).Fade(0)), (.5f, Rgb(0x8A2F5E).Fade(0)), (1, Rgb(0x6A2A62).Fade(.5f))));
            p.Glow(20, -92, 230, LampLight, .7f, .5f);
            p.Stroke("M-190 -284 C-110 -326 30 -336 120 -316 M150 -308 L166 -302", SKColors.White.Fade(.7f), 11);
            if (Rank == 1)
            {
                Patch(p, -150, -196, -12, Rgb(0xF0C27A));
                Patch(p, 196, -184, 14, Rgb(0x8FC0B0));
            }
        }
        if (Rank >= 3)
        {
            p.Rod("M-270 -196 C-150 -156 170 -154 278 -206", Gold, 8);
        }
        if (Rank >= 2)
        {
            foreach ((float x, float y, int i) in new[] { (-232f, -166f, 0), (-91, -116, 1), (81, -116, 2), (240, -164, 3) })
            {
                p.Stroke($"M{x} {y} v9", Rgb(0x5A3A34), 2.4f);
                p.HangingLantern(x, y + 20, 25, paper: i % 2 == 0 ? Rgb(0xF2B24A) : Flame, shine: 2);
            }
        }
        Sign(p);
        if (Rank == 4)
        {
            Crown(p);
        }
    }

    private void Sign(Painter p)
    {
        if (Rank >= 3)
        {
            p.Solid(Circle(24, -232, 61), Gold, 4.5f, 4);
        }
        p.Solid(Circle(24, -232, 52), Rgb(0xFFF6DC), Rank >= 3 ? 3 : 4.5f);
        SKPath sign = Element?.Sign().Placed(24, -232, .86f) ?? Spark(24, -232, 42, .42f);
        p.Solid(sign, Element is null ? Gold : Stripe, 3.4f, 3);
    }

    private void Fins(Painter p)
    {
        p.Solid(Shape("M-212 -262 L-316 -330 L-300 -246 L-256 -216 Z").Softened(14), Trim, 5, 6);
        p.Solid(Shape("M-216 -172 L-312 -112 L-300 -192 L-256 -222 Z").Softened(14), Trim, 5, 6);
        if (Rank >= 2)
        {
            p.Stroke("M-230 -262 L-300 -308 M-234 -176 L-298 -134", Cream.Fade(.85f), 4);
        }
    }

    private static void Patch(Painter p, float x, float y, float turn, SKColor cloth)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, 1, turn);
        p.Solid(Block(-22, -17, 44, 34, 5), cloth, 2.5f, 2);
        p.Dashes(Block(-17, -12, 34, 24, 3), Cream, 2.4f, 5, 5);
    }

    private static void Crown(Painter p)
    {
        p.Rod("M24 -346 V-358", Gold, 5);
        p.Glow(24, -374, 70, LampLight, .9f, .5f);
        p.Solid(Star(24, -374, 20), Gold, 3.6f, 3);
    }

    /// <summary>Transparent glowing wings, drawn around their hinge.</summary>
    public void Wings(Painter p)
    {
        foreach ((float turn, float scale) in new[] { (24f, .8f), (-14f, 1f) })
        {
            using SKAutoCanvasRestore placed = p.At(0, 0, scale * (Rank == 4 ? 1.15f : 1), turn);
            SKPath wing = Shape("M6 0 C-34 -40 -100 -62 -138 -42 C-160 -24 -132 4 -92 12 C-56 18 -18 14 6 0 Z");
            p.Fill(wing, Gradient.Along(0, 0, -150, -30, Trim.Light(.5f).Fade(.95f), Flame.Light(.5f).Fade(.7f)));
            p.Stroke(wing, Trim.Line().Fade(.85f), 4);
            p.Stroke("M0 0 C-46 -22 -94 -36 -134 -30 M-30 -10 C-60 -10 -90 -6 -112 2", Rank == 4 ? Gold : Cream, 3.4f);
        }
    }

    /// <summary>The closed hull, in front of the crew.</summary>
    public void Hull(Painter p)
    {
        p.Solid(HullLine, Plank, 5.5f, 8);
        using (p.Inside(HullLine))
        {
            Planks(p);
            Belly(p);
        }
        foreach ((float x, float y) in new[] { (-140f, 56f), (-4f, 60f), (132f, 54f), (-74f, 140f), (68f, 140f) })
        {
            Window(p, x, y);
        }
        Trimmings(p);
    }

    private static void Planks(Painter p)
    {
        foreach (int y in new[] { 28, 66, 104, 142 })
        {
            p.Stroke($"M-240 {y - 8} C-90 {y + 10} 100 {y + 10} 270 {y - 22}", Rgb(0x6A3C34).Fade(.6f), 3.5f);
            p.Stroke($"M-240 {y - 4} C-90 {y + 14} 100 {y + 14} 270 {y - 18}", Rgb(0xFFD9A0).Fade(.3f), 2);
        }
        p.Fill(Block(-240, -50, 520, 300), Gradient.Along(-60, -40, 40, 240, (0, Rgb(0xFFE9BE).Fade(.25f)), (.4f, Rgb(0xFFE9BE).Fade(0)),
            (.55f, Rgb(0x4A1F52).Fade(0)), (1, Rgb(0x4A1F52).Fade(.42f))));
    }

    /// <summary>Paper between ribs, lit from inside.</summary>
    private void Belly(Painter p)
    {
        SKPath paper = Shape("M-260 168 C-90 190 110 190 280 150 V260 H-260 Z");
        p.Fill(paper, Gradient.Down(168, 240, Rgb(0xFFF6D0), Flame.Light(.2f), Flame.Shade(.2f)));
        for (int x = -200; x <= 200; x += 40)
        {
            p.Stroke($"M{x} 170 Q{x * .9f} 215 {x * .72f} 244", Flame.Shade(.75f).Fade(.6f), 3.4f);
        }
        p.Stroke("M-260 168 C-90 190 110 190 280 150", Gold.Line(), 13);
        p.Stroke("M-260 168 C-90 190 110 190 280 150", Rank >= 3 ? Gold : Rgb(0xD8A05E), 7);
    }

    private static void Window(Painter p, float x, float y)
    {
        p.Glow(x, y, 62, Rgb(0xFFB050), .6f, .5f);
        p.Solid(Circle(x, y, 24), Gold, 4, 3);
        p.Fill(Circle(x, y, 17), Gradient.Round(x - 4, y + 6, 22, Rgb(0xFFF8D0), Rgb(0xFFD878), Rgb(0xF2A048)));
        p.Stroke($"M{x - 17} {y} H{x + 17} M{x} {y - 17} V{y + 17}", Rgb(0x8A5434), 3.4f);
    }

    /// <summary>The rail, the propeller's shaft and lanterns.</summary>
    private void Trimmings(Painter p)
    {
        p.Solid(Shape("""
            M-228 -46 C-208 -12 -196 -8 -176 -8 H190 C214 -12 234 -30 256 -58 L264 -46 C246 -10 220 8 192 11 H-176
            C-200 10 -224 -6 -238 -40 Z
            """), Rgb(0xE0A868), 4.5f, 4);
        if (Rank >= 3)
        {
            p.Stroke("M-226 -34 C-210 -2 -198 2 -176 2 H190 C218 0 240 -22 258 -48", Gold, 4);
        }
        p.Solid(Block(-256, 88, 48, 20, 8), Gold, 4, 3);
        using (p.At(246, -40))
        {
            BowLantern(p);
        }
        if (Rank >= 2)
        {
            foreach ((float x, int i) in new[] { -192f, -72, 64, 184 }.Select((x, i) => (x, i)))
            {
                p.Stroke($"M{x} 10 v10", Rgb(0x5A3A34), 3);
                p.HangingLantern(x, 38, 42, paper: i % 2 == 0 ? Rgb(0xF2B24A) : Flame);
            }
        }
    }

    /// <summary>The bow lantern on its hook, drawn around the hook's foot. It glows in the colour of the element.</summary>
    public void BowLantern(Painter p)
    {
        p.Rod("M0 0 C-4 -46 10 -92 46 -92 C66 -92 74 -78 74 -64", Gold, 6.5f);
        p.Glow(74, -32, 100, Flame, .85f, .45f);
        p.HangingLantern(74, -32, 60, paper: Flame);
    }

    /// <summary>
    /// Three blades around 0,0. Behind the stern the game shows them squeezed to a third, as seen from the side.
    /// </summary>
    public static void Propeller(Painter p)
    {
        for (int i = 0; i < 3; i++)
        {
            using SKAutoCanvasRestore turned = p.At(0, 0, 1, i * 120);
            p.Solid(Shape("M-7 -6 C-26 -34 -24 -74 -4 -88 C14 -78 20 -34 8 -6 Z"), Rgb(0xE9C08A), 4, 4);
            p.Stroke("M-14 -66 C-8 -76 2 -78 8 -70", Coral, 8);
        }
        p.Solid(Circle(0, 0, 17), Gold, 4, 4);
    }
}
