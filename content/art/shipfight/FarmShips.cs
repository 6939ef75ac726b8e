/*
 * Paints four enemy ships, one public method for each, from fixed coordinates around a common
 * origin. A method works mostly from back to front, so later shapes hide the loose ends of ropes,
 * stems and poles painted before them. Patterns on a hull are drawn inside a clip of its outline,
 * and the rounding shade follows after the clip. The private helpers draw smaller parts such as
 * leeks, bubbles and lines of print. Nothing ties the numbers of neighbouring parts together, so
 * moving a hull means moving its ropes, lamps and rims too.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.ShipFight;

/// <summary>Enemy ships that were built from everyday things.</summary>
internal static class FarmShips
{
    /// <summary>First prize at three fairs, then it was drafted. A hay cart full of leeks hangs below.</summary>
    public static void Turnip(Painter p)
    {
        SKColor leaf = Rgb(0x5FAE4A);
        // The blades fan out from one point at (206, -150), two smaller dark ones first and two
        // larger ones over them. The root is painted later and covers their stems. A blade points
        // to the right, so a negative turn raises it.
        foreach ((float turn, float size, SKColor green) in
            new[] { (-52f, 1f, leaf.Shade(.2f)), (34f, .95f, leaf.Shade(.25f)), (-24f, 1.22f, leaf), (12f, 1.12f, leaf.Light(.1f)) })
        {
            using SKAutoCanvasRestore placed = p.At(206, -150, size, turn);
            SKPath blade = Shape("M-20 -12 C30 -20 30 -52 62 -50 C74 -66 104 -58 112 -44 C140 -46 158 -18 146 4 C150 26 118 44 100 34 C80 46 56 36 50 22 C24 26 0 20 -20 14 Z");
            p.Solid(blade, green, 5, 6);
            p.Stroke("M-10 0 C40 -4 80 -4 124 -8 M50 -3 L66 -30 M84 -5 L102 -28 M58 -3 L72 18 M92 -6 L106 14", green.Light(.5f), 5);
        }
        SKPath root = Shape("""
            M-338 -80 C-300 -86 -276 -110 -250 -150 C-206 -236 -100 -292 20 -288 C140 -284 226 -222 232 -142 C236 -60 140 -4 16 -6
            C-100 -8 -200 -36 -244 -66 C-276 -86 -306 -70 -338 -80 Z
            """);
        p.Solid(root, Rgb(0xFBF1DC), 5.5f, 9);
        // The coloured patches run past the root, as far as 280 on the right, and are cut to its
        // outline here. The darker patch lies on top of the lighter one and starts further right.
        using (p.Inside(root))
        {
            p.Fill("M20 -320 C-34 -250 -40 -200 0 -150 C-26 -110 -6 -50 40 10 H280 V-320 Z", Rgb(0xB65A9A));
            p.Fill("M96 -320 C56 -250 60 -200 88 -150 C72 -100 84 -50 110 10 H280 V-320 Z", Rgb(0x8F3F84));
            p.Stroke("M-220 -120 Q-190 -116 -176 -126 M-200 -80 Q-150 -68 -120 -82 M-110 -230 Q-84 -220 -60 -232 M-70 -40 Q-30 -34 -6 -44", Rgb(0xC9A88A).Fade(.8f), 5);
        }
        p.Round(root, .46f, .4f);
        p.Stroke("M-150 -226 C-100 -262 -40 -272 20 -270 M60 -266 L76 -262", SKColors.White.Fade(.75f), 11);
        // the rosette of its first prize
        p.Solid(Shape("M-66 -112 L-84 -52 L-62 -64 L-46 -48 L-38 -108 Z"), Rgb(0xD8423C), 4, 3);
        p.Solid(Star(-56, -134, 40, 10, .82f), Rgb(0xE8533A), 4, 3);
        p.Solid(Circle(-56, -134, 24), Cream, 3, 3);
        p.Fill(Spark(-56, -134, 18, .45f), Gold);

        // The lower ends at 90 to 96 disappear behind the yellow balls and the cart's rail, which
        // are painted later.
        foreach (string rope in new[] { "M-160 -30 L-150 96", "M-60 -12 L-62 90", "M70 -10 L72 90", "M156 -40 L160 96" })
        {
            p.Cord(rope);
        }
        for (int i = 0; i < 5; i++)
        {
            // The balls are 62 apart and 76 wide, so they overlap by 14. Odd ones sit 6 lower and
            // are slightly darker, which tells neighbours apart; the cart then covers their lower
            // parts.
            float x = -120 + i * 62;
            p.Solid(Circle(x, 88 + i % 2 * 6, 38), Rgb(0xF2C45A).Shade(i % 2 * .08f), 4.5f, 5);
            p.Stroke($"M{x - 18} 78 l8 14 M{x} 70 l2 18 M{x + 16} 78 l-6 12", Rgb(0xC08A34), 4);
        }
        SKPath cart = Shape("M-196 102 H206 L178 206 H-160 Z").Softened(10);
        p.Solid(cart, Timber, 5.5f, 7);
        using (p.Inside(cart))
        {
            p.Stroke("M-210 136 H220 M-210 170 H220", Rgb(0x6A3C34).Fade(.6f), 4);
        }
        p.Round(cart, .35f, .2f);
        p.Solid(Block(-210, 94, 430, 18, 8), Rgb(0xE0A868), 4.5f, 3);
        foreach (float x in new[] { -92f, 122f })
        {
            p.Solid(Circle(x, 216, 46), Rgb(0xC98A50), 5, 4);
            p.Solid(Circle(x, 216, 30), Rgb(0x7A4A38), 0, 0);
            // The slanted spokes go 27 along both axes, which is about 38 in length, the same as
            // the straight ones.
            p.Stroke($"M{x} 178 v76 M{x - 38} 216 h76 M{x - 27} 189 l54 54 M{x + 27} 189 l-54 54", Rgb(0xE0A868), 7);
            p.Solid(Circle(x, 216, 10), Gold, 3.5f, 2);
        }
        Leek(p, -168, 124, 3);
        Leek(p, -150, 168, -4);
        // The cord ends 28 above the y given to the lantern, so move the two together. Brolly
        // keeps the same distance.
        p.Cord("M204 104 V128");
        p.HangingLantern(204, 156, 60, paper: Rgb(0xF2A23A));
    }

    private static void Leek(Painter p, float x, float y, float turn)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, 1, turn);
        p.Solid(Shape("M30 -17 H-96 Q-112 0 -96 17 H30 Z"), Rgb(0xF4F6DC), 4.5f, 4);
        p.Fill("M30 -16 H-20 Q-30 0 -20 16 H30 Z", Rgb(0x8CC46A));
        p.Stroke("M-84 -5 H10 M-84 6 H10", Rgb(0xB8CC8A), 3);
        p.Fill(Oval(-100, 0, 6, 12), Rgb(0x3A2438));
    }

    /// <summary>Pirates with one umbrella for all of them. They only attack in the rain.</summary>
    public static void Brolly(Painter p)
    {
        SKColor cloth = Rgb(0x4A4A9E);
        // The pole comes first; the roof hides its top and the tub its lower end.
        p.Rod("M10 -296 V146", Rgb(0xB97A4A), 17, 4.5f);
        SKPath roof = Shape("""
            M10 -300 C-160 -296 -286 -190 -304 -44 C-262 -76 -214 -76 -184 -40 C-142 -78 -78 -78 -44 -40 C-12 -74 40 -74 70 -40
            C104 -78 166 -78 206 -40 C238 -76 286 -74 324 -44 C306 -190 180 -296 10 -300 Z
            """);
        p.Solid(roof, cloth, 5.5f, 9);
        using (p.Inside(roof))
        {
            // The panels share their curved edges with the seams stroked below, and end at the
            // points of the roof's rim at -184, -44, 70 and 206. Change a curve in one place and
            // the colour no longer meets its seam.
            p.Fill("M10 -300 C-90 -250 -160 -150 -184 -36 C-142 -78 -78 -78 -44 -36 C-40 -150 -20 -240 10 -300 Z", cloth.Light(.16f));
            p.Fill("M10 -300 C50 -240 66 -150 70 -36 C104 -78 166 -78 206 -36 C190 -150 110 -250 10 -300 Z", cloth.Shade(.3f));
            p.Stroke("M10 -300 C-90 -250 -160 -150 -184 -36 M10 -300 C-20 -240 -40 -150 -44 -36 M10 -300 C50 -240 66 -150 70 -36 M10 -300 C110 -250 190 -150 206 -36", cloth.Shade(.9f), 5);
        }
        p.Round(roof, .4f, .32f);
        // the sign of the crew: a drop with bones
        using (p.At(-94, -150, 1.05f, -12))
        {
            foreach (int side in new[] { -1, 1 })
            {
                // With side at -1 and then 1, the same line is drawn along both diagonals, giving
                // crossed bones. The drop is painted over the crossing.
                p.Rod($"M{-52 * side} -34 L{52 * side} 40", Cream, 11, 4);
                p.Solid(Circle(-54 * side, -40, 11), Cream, 3.5f, 2);
                p.Solid(Circle(54 * side, 46, 11), Cream, 3.5f, 2);
            }
            p.Solid(Emblems.Drop.Placed(0, -4, 1.16f), Cream, 4.5f, 4);
            p.Fill(Circle(-15, 6, 10), Rgb(0x3A2458));
            p.Fill(Circle(15, 6, 10), Rgb(0x3A2458));
            p.Stroke("M-12 27 H12 M-4 23 V31 M5 23 V31", Rgb(0x3A2458), 4);
        }
        using (p.At(196, -128, 1, 16))
        {
            p.Solid(Block(-28, -22, 56, 44, 6), Rgb(0xE8A04A), 4, 3);
            p.Dashes(Block(-22, -16, 44, 32, 4), Cream, 3, 6, 6);
        }
        p.Solid(Shape("M0 -296 L10 -334 L20 -296 Z").Softened(3), Gold, 4, 3);
        // Drops hang below five of the rim's six points; the one at -44 has none. The f in the
        // first entry makes the numbers of the whole array floats.
        foreach ((float x, float y) in new[] { (-304f, -28f), (-184, -16), (70, -12), (206, -18), (324, -22) })
        {
            p.Solid(Emblems.Drop.Placed(x, y + 16, .28f), Rgb(0x7AC4F4), 3.5f, 2);
        }
        // half a barrel hangs on the stick
        p.Cord("M10 -20 L-190 84 M10 -20 L150 84");
        // The upper edge at y 84 is where the two cords above end. The beam painted later spans 72
        // to 92 and covers both the cord ends and the tub's edge.
        SKPath tub = Shape("M-236 84 H176 C172 170 120 236 30 242 H-104 C-186 236 -232 170 -236 84 Z");
        p.Solid(tub, Rgb(0xA86A48), 5.5f, 8);
        using (p.Inside(tub))
        {
            p.Stroke("M-150 80 Q-156 190 -92 250 M-60 80 Q-62 190 -34 250 M40 80 Q44 180 10 250 M120 80 Q116 190 60 250", Rgb(0x5E3440).Fade(.6f), 4.5f);
            p.Stroke("M-250 132 Q-30 156 190 132", Rgb(0x4E5878), 20);
            p.Stroke("M-250 128 Q-30 152 190 128", Rgb(0x9AA8CC), 6);
        }
        p.Round(tub, .42f, .2f);
        p.Porthole(-104, 188, 22);
        p.Porthole(-30, 194, 22);
        p.Porthole(44, 188, 22);
        p.Cannon(-196, 112, 92, Rgb(0x66708E), 2);
        p.Solid(Block(-248, 72, 436, 20, 9), Rgb(0xD89A5C), 4.5f, 3);
        p.Cord("M186 92 V118");
        p.HangingLantern(186, 146, 58, paper: Rgb(0x7AB4F0));
    }

    /// <summary>Nobody had pulled the plug, so it left. The duck insists on being the captain.</summary>
    public static void Bath(Painter p)
    {
        foreach ((float x, float y, float radius) in new[] { (-214f, -104f, 54f), (222, -130, 66), (-118, -210, 92), (130, -214, 96), (6, -262, 78), (10, -134, 88) })
        {
            // The strings lean inwards to .72 of the bubble's x: the one at -214 starts near y -55
            // and ends at (-154, 20). The tub's rim, painted later, covers the lower ends.
            p.Stroke($"M{x} {y + radius * .9f} Q{x * .9f} {y + radius + 40} {x * .72f} 20", Cream.Fade(.7f), 3.5f);
            Bubble(p, x, y, radius);
        }
        // the brush steers
        p.Rod("M176 20 L306 -66", Rgb(0xD89A5C), 13, 4.5f);
        p.Solid(Shape("M282 -104 L340 -58 L318 -28 L262 -74 Z").Softened(8), Rgb(0xE8B878), 4.5f, 4);
        p.Stroke("M336 -42 l14 10 M326 -30 l14 10 M316 -38 l12 12", Rgb(0xFFF6E0), 7);
        // The duck goes before the foam and the foam before the tub, so that it seems to sit in
        // the water.
        Duck(p, -40, -22);
        foreach ((float x, float y, float radius) in new[] { (-196f, 14f, 34f), (-146, -2, 42), (-88, 12, 38), (-26, 18, 34), (40, 4, 42), (98, -8, 46), (156, 8, 38), (200, 16, 28) })
        {
            p.Solid(Circle(x, y, radius), Rgb(0xF2FAFF), 4.5f, 6, line: Rgb(0x7A9CC8));
        }
        SKPath body = Shape("M-250 30 C-240 142 -190 204 -106 208 H106 C192 204 240 142 252 30 Z");
        p.Solid(body, Rgb(0x3FA8A4), 5.5f, 9);
        using (p.Inside(body))
        {
            for (int i = 0; i < 7; i++)
            {
                p.Fill(Emblems.Drop.Placed(-190 + i * 64, 108 + i % 2 * 40, .34f), Cream.Fade(.5f));
            }
        }
        p.Round(body, .48f, .3f);
        p.Solid(Shape("M-286 8 C-290 -14 -262 -18 -250 4 H240 C258 -26 296 -20 290 4 C284 30 256 36 240 34 H-256 C-276 34 -284 24 -286 8 Z"), Rgb(0xFFFDF6), 5, 6);
        foreach (float x in new[] { -134f, 134f })
        {
            p.Solid(Shape($"M{x - 34} 196 C{x - 44} 232 {x - 26} 240 {x - 20} 254 H{x + 20} C{x + 26} 240 {x + 44} 232 {x + 34} 196 Z"), Gold, 4.5f, 4);
            p.Stroke($"M{x - 9} 238 v14 M{x + 9} 238 v14", Gold.Line(), 4);
        }
        // the tap is a gun
        p.Rod("M-232 8 V-56 C-232 -84 -262 -84 -290 -82", Gold, 22, 5);
        p.Solid(Block(-326, -102, 32, 42, 8), Gold.Light(.15f), 5, 4);
        // Centred on the left edge of the nozzle, so that the gun points left.
        p.Fill(Oval(-326, -81, 6, 14), Rgb(0x3A2440));
        p.Rod("M-258 -116 H-206 M-232 -138 V-94", Gold, 10, 4.5f);
        p.Solid(Circle(-232, -116, 12), Coral, 4, 3);
        p.Solid(Emblems.Drop.Placed(-336, -32, .3f), Rgb(0x7AC4F4), 3.5f, 2);
    }

    private static void Bubble(Painter p, float x, float y, float radius)
    {
        // The fill grows from nearly clear in the middle, .14, to .85 at the edge, so what lies
        // behind shows through while the rim stays visible.
        p.Fill(Circle(x, y, radius), Gradient.Round(x, y, radius, (0, Rgb(0xBFE4FF).Fade(.14f)), (.62f, Rgb(0xD8C4FF).Fade(.26f)),
            (.86f, Rgb(0xFFC4E4).Fade(.5f)), (1, Rgb(0xE8F8FF).Fade(.85f))));
        p.Stroke(Circle(x, y, radius), Rgb(0x8A9ADC), 4);
        p.Stroke(Circle(x, y, radius - 4), SKColors.White.Fade(.7f), 3);
        // The shine scales with the bubble and turns about its own centre, which is why the
        // position is given twice. A radius of 100 puts it 42 left and 46 up, with radii of 24 and
        // 15.
        p.Fill(Oval(x - radius * .42f, y - radius * .46f, radius * .24f, radius * .15f).Turned(-40, x - radius * .42f, y - radius * .46f), SKColors.White.Fade(.95f));
        p.Fill(Circle(x + radius * .46f, y + radius * .44f, radius * .08f), SKColors.White.Fade(.8f));
    }

    private static void Duck(Painter p, float x, float y)
    {
        using SKAutoCanvasRestore placed = p.At(x, y);
        p.Solid(Shape("M-74 20 C-70 -20 -20 -26 20 -18 C54 -14 70 -30 92 -34 C92 20 60 52 0 52 C-50 52 -74 40 -74 20 Z"), Rgb(0xFFD04A), 5, 6);
        p.Solid(Circle(-38, -54, 44), Rgb(0xFFD04A), 5, 6);
        p.Solid(Shape("M-74 -52 C-104 -58 -110 -40 -104 -32 C-94 -24 -78 -28 -66 -34 Z"), Rgb(0xF2843A), 4.5f, 3);
        p.Eye(-52, -62, 17, Rgb(0x3A6AC8), Rgb(0xFFD04A), 16);
        // The hat comes after head and eye. Its brim near -82 covers the top of the head, which
        // reaches up to -98.
        p.Solid(Shape("M-96 -82 C-70 -92 -60 -130 -30 -132 C0 -130 2 -100 22 -88 C-10 -74 -60 -72 -96 -82 Z"), Rgb(0x3A3A7A), 4.5f, 4);
        p.Stroke("M-92 -84 C-60 -76 -16 -78 18 -90", Gold, 6);
        p.Fill(Spark(-32, -108, 12, .45f), Gold);
    }

    /// <summary>Folded from yesterday's news. It still hopes to be read.</summary>
    public static void Newspaper(Painter p)
    {
        SKColor paper = Rgb(0xF4ECD8), shade = Rgb(0xD8C8BC);
        foreach ((float x, float y, float size, float turn) in new[] { (-286f, -206f, .62f, 8f), (262, -262, .5f, -10), (-200, -286, .42f, -4) })
        {
            using SKAutoCanvasRestore placed = p.At(x, y, size, turn);
            // Three folds share the nose at (-90, 0) and the tail at (80, -54). Their different
            // tones make the sheet look folded, and the later ones partly cover the first.
            p.Solid("M-90 0 L80 -54 L20 14 Z", paper, 6, 0);
            p.Solid("M-90 0 L80 -54 L44 44 L10 12 Z", shade, 6, 0);
            p.Solid("M-90 0 L80 -54 L10 12 L0 46 Z", paper.Light(.3f), 6, 0);
        }
        // sail: a hat of paper, the largest page
        p.Rod("M16 -280 V60", Timber, 10, 4);
        p.Solid("M16 -272 L-150 -6 H16 Z", paper, 5.5f, 0);
        p.Solid("M16 -272 L176 -6 H16 Z", shade, 5.5f, 0);
        using (p.Inside(Shape("M16 -272 L-150 -6 H176 Z")))
        {
            // At y -60 the sail's left edge is near -116, so lines that start at -128 are trimmed
            // by the clip to follow the slope.
            Print(p, -128, -60, 120, 4);
            Print(p, 34, -100, 100, 6);
            p.Fill(Block(-58, -122, 60, 44, 3), Rgb(0xA89A9C));
            p.Fill(Circle(-28, -96, 12), Rgb(0xF4ECD8));
            p.Fill(Block(-74, -154, 84, 15, 2), Rgb(0x5A4A58));
        }
        // hull
        p.Solid("M-340 -36 L-196 204 H196 L340 -36 L176 74 H-176 Z", shade, 5.5f, 0);
        p.Solid("M-340 -36 L-196 204 L0 78 L-176 74 Z", paper, 5.5f, 0);
        // The front sheet lies over the raised left and right corners. Its path is repeated for
        // the clip below, so change both together.
        p.Solid("M-176 74 L0 -60 L176 74 L196 204 H-196 Z", paper.Shade(.04f), 5.5f, 0);
        SKPath front = Shape("M-176 74 L0 -60 L176 74 L196 204 H-196 Z");
        using (p.Inside(front))
        {
            // The half to the right of x 0 is darkened to show a fold down the middle.
            p.Fill("M0 -60 L176 74 L196 204 H0 Z", shade.Fade(.55f));
            p.Fill(Block(-150, 84, 300, 26, 3), Rgb(0x5A4A58));
            Print(p, -172, 128, 150, 5);
            Print(p, 14, 128, 160, 5);
            p.Fill(Block(-40, 24, 80, 48, 3), Rgb(0xA89A9C));
            p.Fill(Shape("M-36 70 L-10 40 L8 58 L20 46 L36 70 Z"), Rgb(0x6A5A68));
            p.Fill(Circle(20, 36, 6), paper);
        }
        p.Round(Shape("M-340 -36 L-196 204 H196 L340 -36 L176 74 L0 -60 L-176 74 Z"), .38f, .2f);
        // rolled-up supplements
        foreach ((float x, float y) in new[] { (-208f, 96f), (-182, 146) })
        {
            p.Solid(Block(x - 76, y - 17, 100, 34, 12), paper.Light(.2f), 4.5f, 4);
            p.Fill(Oval(x - 72, y, 9, 14), Rgb(0x5A4458));
            p.Stroke(Oval(x - 72, y, 4, 7), paper, 3);
            p.Stroke($"M{x - 20} {y - 16} v32", Coral, 8);
        }
        p.Solid("M16 -280 L-60 -262 L16 -242 Z", Coral, 4.5f, 3);
        p.Cord("M282 22 V44");
        p.HangingLantern(282, 74, 58, paper: Rgb(0xF7D45A));
    }

    private static void Print(Painter p, float x, float y, float width, int lines)
    {
        // The lines are 14 apart and the last one has .6 of the width, like the end of a
        // paragraph. From (-172, 128) with a width of 150 and 5 lines, the last lies at 184 and
        // ends at -82. A count of 0 prints nothing.
        for (int i = 0; i < lines; i++)
        {
            p.Stroke($"M{x} {y + i * 14} H{x + width * (i == lines - 1 ? .6f : 1)}", Rgb(0x9A8A90), 5);
        }
    }
}
