/*
 * Draws floating islands in a fixed space 300 wide, which Island scales to the width asked for. A
 * caller passes either a Growth, which Of turns into a Land, or a Land with things of its own;
 * both end in the same Island method. That method paints from back to front: rock, waterfall,
 * meadow, and then the things through the Land's callback. Rock, Turf and Lawn share one
 * coordinate space, so changing one outline can open gaps against the others.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>
/// A new value also needs a case in Grow, or its meadow stays empty. Of decides from the value
/// whether there is a path and a waterfall.
/// </summary>
internal enum Growth { Village, Lake, Forest, Castle, Autumn, Fair, Volcano, Ruin }

/// <summary>What is on an island. It is drawn on a meadow 300 wide, with its middle at 0,0.</summary>
/// <param name="Fall">the colour of the waterfall over its edge; null for none</param>
internal sealed record Land(SKColor Grass, Action<Painter> Things, bool HasPath = true, SKColor? Fall = null);

/// <summary>Floating islands: a meadow, a path, three to five things on it, and a cone of rock below.</summary>
internal static class Islands
{
    private const string Rock = """
        M-146 6 L-128 46 L-98 62 L-86 104 L-52 118 L-34 168 L-6 196 L14 150 L42 138 L58 96 L96 78 L112 44 L146 6 Z
        """;
    private const string Turf = """
        M-150 4 C-148 -26 -70 -42 0 -42 C70 -42 148 -26 150 4 C150 20 132 18 122 26 C112 36 104 20 90 28 C74 40 66 24 50 32
        C34 42 22 26 4 34 C-14 42 -26 26 -44 33 C-60 40 -72 22 -88 28 C-104 34 -112 20 -124 24 C-138 26 -150 18 -150 4 Z
        """;
    /// <summary>
    /// It is 5 narrower than Turf at both ends, so the darker turf shows around it as the edge of
    /// the meadow.
    /// </summary>
    private const string Lawn = "M-145 0 C-140 -24 -70 -38 0 -38 C70 -38 140 -24 145 0 C140 18 70 24 0 24 C-70 24 -140 18 -145 0 Z";
    private static readonly SKColor Green = Rgb(0x7DBB56);

    public static readonly SKColor Water = Rgb(0x9ADCF2);

    /// <param name="x">the middle of the meadow</param>
    /// <param name="haze">how strongly <paramref name="air"/> covers it</param>
    public static void Island(this Painter p, float x, float y, float width, Growth growth, float haze = 0,
        SKColor? air = null, SKColor? grass = null) =>
        p.Island(x, y, width, Of(growth, grass ?? Green), haze, air);

    /// <summary>
    /// Nothing is painted here: the callback keeps the growth and calls Grow when Island draws the
    /// things. The volcano gets no path because its foot, about 241 wide at .56, takes up most of
    /// the meadow.
    /// </summary>
    public static Land Of(Growth growth, SKColor grass) => new(grass, p => Grow(p, growth), HasPath: growth != Growth.Volcano,
        Fall: growth is Growth.Lake or Growth.Castle ? Water : null);

    public static void Island(this Painter p, float x, float y, float width, Land land, float haze = 0, SKColor? air = null)
    {
        // The veil is opened before the scaling, so its box is in the caller's units: a width of
        // 200 gives a box 360 wide and 440 high, from 240 above the middle to 200 below. The rock
        // needs only 196 / 300 of the width below the middle. The usings close in reverse order,
        // so the scaling ends before the veil.
        using (p.Veiled(new(x - width * .9f, y - width * 1.2f, width * 1.8f, width * 2.2f), air ?? Rgb(0xB79AC8), haze))
        using (p.At(x, y, width / 300))
        {
            // The rock and the waterfall must come before the meadow, whose turf hides the rock's
            // flat top and the place where the water begins.
            DrawRock(p);
            if (land.Fall is { } water)
            {
                Waterfall(p, water);
            }
            Meadow(p, land.Grass, land.HasPath);
            land.Things(p);
        }
    }

    private static void DrawRock(Painter p)
    {
        var rock = Shape(Rock).Softened(10);
        p.Solid(rock, Rgb(0xA87C72), relief: 0);
        // From here on the rock's own outline clips the painting, so the facets and shadows below
        // may run past it, as the one that reaches x = 200 does. The clip ends with the method.
        using var inside = p.Inside(rock);
        p.Fill(Block(-150, 0, 300, 200), Gradient.Along(-60, 0, 60, 190, Rgb(0xC99A82), Rgb(0x8F648C), Rgb(0x5C4A8C)));
        p.Fill("M20 0 L42 138 L14 150 L-6 196 L200 196 V0 Z", Rgb(0x5A3F78).Fade(.38f));
        p.Fill("M70 0 L58 96 L112 44 L150 0 Z", Rgb(0x4A3570).Fade(.3f));
        p.Fill("M-120 20 L-86 104 L-60 40 Z", Rgb(0xF0C8A0).Fade(.35f));
        p.Fill("M-40 30 L-34 168 L-10 60 Z", Rgb(0xF0C8A0).Fade(.22f));
        // The shadow under the turf: strongest at the top and gone 34 further down.
        p.Wash(new(-150, 0, 300, 34), Rgb(0x4A2F60).Fade(.55f), Rgb(0x4A2F60).Fade(0));
    }

    private static void Waterfall(Painter p, SKColor water)
    {
        var fall = Shape("M66 -4 C88 6 92 20 92 40 V120 Q80 140 70 118 V40 C70 24 66 16 52 8 Z");
        p.Stroke(fall, water.Shade(.7f).Fade(.8f), 6);
        // The fill covers the inner half of the stroke, which leaves a rim of about 3. The last
        // colour is transparent, so the water dissolves as it falls.
        p.Fill(fall, Gradient.Down(0, 130, water.Light(.8f), water, water.Fade(0)));
        p.Stroke("M78 24 V92 M85 40 V104", SKColors.White.Fade(.8f), 3);
    }

    private static void Meadow(Painter p, SKColor grass, bool path)
    {
        p.Solid(Turf, grass.Shade(.25f), relief: 0);
        p.Fill(Shape(Lawn), Gradient.Along(-100, -40, 80, 24, grass.Light(.42f), grass, grass.Shade(.1f)));
        if (path)
        {
            p.Stroke("M-20 22 C-10 6 30 4 24 -8 C20 -16 0 -16 -6 -24", Rgb(0xF0DDA8).Fade(.9f), 11);
        }
        // The dice are made anew with the same 7 for each meadow. Each tuft takes two throws, x
        // and then y, so an extra throw in the loop would move the later tufts.
        var dice = new Dice(7);
        for (int i = 0; i < 9; i++)
        {
            // Both blades start from one root: after the first, m-5 8 goes back by exactly the
            // distance that the first one covered.
            p.Stroke($"""
                M{dice.Between(-120, 120)} {dice.Between(-20, 14)} q2 -7 5 -8 m-5 8 q-1 -6 -4 -7
                """, grass.Shade(.4f).Fade(.7f), 2.4f);
        }
    }

    /// <summary>
    /// Positions are in the island's 300-wide space, and what is drawn later stands in front. There
    /// is no default case, so an unlisted growth draws nothing.
    /// </summary>
    private static void Grow(Painter p, Growth growth)
    {
        switch (growth)
        {
            case Growth.Village:
                p.Tree(-96, -8, .9f, Rgb(0x5FA84E));
                p.House(-34, -14, 1.05f, Rgb(0xE0604A));
                p.Tower(40, -20, .9f, Teal);
                p.Tree(92, -2, 1, Rgb(0xE8925A));
                p.Tree(66, 8, .6f, Rgb(0x74B850));
                break;
            case Growth.Lake:
                p.Pine(-104, -6, .95f, Rgb(0x3F8F6A));
                p.Pine(-74, -16, 1.2f, Rgb(0x4A9C70));
                p.Tree(-30, -10, 1, Rgb(0x6DB552));
                p.House(22, -14, .9f, Rgb(0x5A68B8));
                p.Pine(112, 0, .7f, Rgb(0x3F8F6A));
                break;
            case Growth.Forest:
                for (int i = 0; i < 6; i++)
                {
                    // The sizes repeat as .8, .95, 1.1, since i * 7 % 3 gives 0, 1, 2, and every
                    // second pine stands 18 lower.
                    p.Pine(-100 + i * 40, -20 + i % 2 * 18, .8f + i * 7 % 3 * .15f, i % 2 == 0 ? Rgb(0x4A9C70) : Rgb(0x5FB07A));
                }
                break;
            case Growth.Castle:
                p.Castle(-4, -6, 1);
                p.Tree(-112, 0, .8f, Rgb(0x6DB552));
                p.Tree(112, 0, .8f, Rgb(0x5FA84E));
                break;
            case Growth.Autumn:
                p.Tree(-90, -4, .8f, Rgb(0xE88A5A));
                p.Tree(80, -6, 1.1f, Rgb(0xF0A85A));
                p.Tree(110, 6, .7f, Rgb(0xE0705A));
                break;
            case Growth.Fair:
                // The fair starts from the autumn trees and puts its stalls in front, so a change
                // to Autumn also changes the fair.
                Grow(p, Growth.Autumn);
                p.Icon("shop", -55, -59, 85);
                p.Icon("shop", 22, -42, 75);
                p.Icon("flowers", 70, -25, 42);
                p.HangingLantern(-14, -108, 33);
                p.HangingLantern(36, -98, 27, paper: Gold);
                p.HangingLantern(-100, -85, 27, paper: Gold);
                break;
            case Growth.Volcano:
                p.Volcano(0, 0, .56f);
                break;
            case Growth.Ruin:
                p.Column(-92, 0, .6f, Parchment, whole: true);
                p.Arch(-6, -10, .62f, Rgb(0xE6C8A8));
                p.Column(70, -6, .7f, Parchment, whole: false);
                p.Crystals(110, 2, .6f);
                break;
        }
    }
}
