/*
 * Paints three huge enemies around 0,0: a paper dragon, a kraken and a moth. Foes.Great refers to
 * Parade, Kraken and Moth as draw actions, and the private methods paint parts that these repeat
 * or that are easier to draw in their own coordinates. Long limbs follow a Curve, which gives
 * points and directions along a line or a tapering band. There is no shared state; depth comes
 * only from the order of the calls, so moving a call changes what covers what. The using scopes
 * undo each shift, turn, scale or clip.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;
using Curve = Lanterns.Content.Figures.Curve;

namespace Lanterns.Content.ShipFight;

/// <summary>
/// The great beasts, which all captains fight together for days. They are wider than the window, so some of them is always
/// outside.
/// </summary>
internal static class GreatBeasts
{
    /// <summary>The dancing dragon of the lantern feast. The feast ended years ago; nobody told it.</summary>
    public static void Parade(Painter p)
    {
        using SKAutoCanvasRestore whole = p.At(0, 0, .9f);
        // The spine runs from the tail to the neck. Its first point is also where the tail strips
        // are fixed, so move 640,-330 in both places.
        Curve spine = new(
            new Vector2(640, -330), new Vector2(470, -440), new Vector2(250, -360), new Vector2(240, -170), new Vector2(430, -60),
            new Vector2(600, 60), new Vector2(540, 270), new Vector2(280, 350), new Vector2(20, 270), new Vector2(-110, 90), new Vector2(-190, -60));
        const int Count = 30;
        // tail of paper strips
        for (int i = 0; i < 6; i++)
        {
            using SKAutoCanvasRestore placed = p.At(640, -330, 1, -70 + i * 24);
            // Six strips fan out from -70 to 50 degrees, in steps of 24.
            p.Solid(Shape("M0 -10 C40 -30 70 10 120 -14 C100 10 104 20 124 34 C80 40 40 20 0 12 Z"), i % 2 == 0 ? Rgb(0xF2B430) : Rgb(0xE8533A), 5, 5);
        }
        // Counting from the tail lets each drum overlap the smaller one behind it, like scales
        // that open towards the tail.
        for (int i = 0; i < Count; i++)
        {
            // Dividing by Count - 1 as a float makes the first drum sit at 0 and the last at
            // exactly 1. The size grows from 46 at the tail to 142 at the neck; the power .8 lets
            // it grow faster near the tail.
            float at = i / (Count - 1f), size = 46 + 96 * MathF.Pow(at, .8f);
            // Atan2 turns the spine's direction into an angle, so each drum's own x axis points
            // along the spine to the head.
            Vector2 middle = spine.At(at), along = spine.Along(at);
            using SKAutoCanvasRestore placed = p.At(middle.X, middle.Y, size / 100, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI);
            Segment(p, i);
        }
        // The head comes after the drums and covers the open end of the neck at -190,-60.
        using (p.At(-262, -150, 1.62f, 6))
        {
            DragonsHead(p);
        }
    }

    /// <summary>A paper drum, lit from inside. The head is in the direction of x.</summary>
    private static void Segment(Painter p, int number)
    {
        // Every second drum is red, with yellow and orange taking turns between: 0 yellow, 1 red,
        // 2 orange, 3 red.
        SKColor paper = (number % 4) switch { 0 => Rgb(0xF2B430), 2 => Rgb(0xF07A3A), _ => Rgb(0xDC3F38) };
        p.Glow(0, 0, 170, Rgb(0xFF9A4A), .38f, .5f);
        // Even numbers carry a fin, so fins stand only on yellow and orange drums. The fin comes
        // before the drum, which hides its foot.
        if (number % 2 == 0)
        {
            p.Solid(Shape("M-36 -92 C-50 -130 -30 -150 -52 -176 C-6 -166 34 -130 34 -90 Z"), Rgb(0x2FA093), 6, 5);
        }
        SKPath drum = Shape("M-40 -92 C-10 -104 20 -104 44 -92 C62 -40 62 40 44 92 C20 104 -10 104 -40 92 C-22 40 -22 -40 -40 -92 Z");
        p.Solid(drum, paper, 6, 8);
        using (p.Inside(drum))
        {
            p.Fill(Block(-60, -110, 130, 220), Gradient.Round(14, 4, 96, (0, Rgb(0xFFF2B8).Fade(.95f)), (.45f, Rgb(0xFFC86A).Fade(.6f)), (1, Rgb(0xFFB04A).Fade(0))));
            p.Stroke("M-14 -104 C4 -40 4 40 -14 104 M14 -104 C32 -40 32 40 14 104", paper.Shade(.6f).Fade(.6f), 5);
            p.Fill(Block(-60, 30, 130, 90), Gradient.Down(30, 104, Rgb(0x6A1A4A).Fade(0), Rgb(0x6A1A4A).Fade(.5f)));
            // The gold rims follow the glow and the violet shade so that neither dulls them. The
            // clip cuts these straight blocks to the curved edge of the drum.
            p.Fill(Block(-60, -106, 130, 20), Gold);
            p.Fill(Block(-60, 86, 130, 20), Gold.Shade(.2f));
        }
        p.Stroke("M30 -70 C40 -30 40 20 34 50", SKColors.White.Fade(.55f), 6);
    }

    /// <summary>
    /// Painted from back to front: mane, horns, lower jaw, mouth with its glow and tongue, skull,
    /// then teeth and face. The skull has to follow the jaw and tongue, as it covers their upper
    /// ends.
    /// </summary>
    private static void DragonsHead(Painter p)
    {
        SKColor red = Rgb(0xDC3F38), gold = Rgb(0xF5B83A), teal = Rgb(0x2FA093);
        // mane: strips of coloured paper
        for (int i = 0; i < 13; i++)
        {
            using SKAutoCanvasRestore placed = p.At(34, 4, 1 + i % 2 * .14f, -118 + i * 19);
            // The 13 strips fan from -118 to 110 degrees. Odd ones are 1.14 times as large, which
            // makes the edge ragged, and three colours repeat in turn.
            p.Solid(Shape("M40 -18 C90 -40 120 -4 176 -24 C160 0 162 10 182 26 C130 34 90 30 40 18 Z"), (i % 3) switch { 0 => teal, 1 => gold, _ => Rgb(0xF07A3A) }, 4.5f, 5);
        }
        foreach (float x in new[] { -20f, 66f })
        {
            // Five widths go with the five points and shrink to 2, which gives the horn its tip.
            SKPath horn = Curve.Through($"{x},-100 {x + 10},-150 {x + 60},-170 {x + 74},-214 {x + 50},-236").Band([20, 17, 13, 9, 2]);
            p.Solid(horn, Rgb(0xFFE9B0), 5, 5);
            p.Stroke($"M{x - 8} -124 l34 -8 M{x + 18} -152 l24 -18", Rgb(0xC88A3A), 5);
        }
        SKPath jaw = Shape("M-190 62 C-180 120 -120 156 -40 152 C40 148 90 110 100 50 L-20 30 Z").Softened(6);
        p.Solid(jaw, red.Shade(.14f), 5.5f, 7);
        p.Fill(Shape("M-176 50 C-150 100 -60 110 30 70 L10 10 H-160 Z"), Rgb(0x4A1434));
        p.Glow(-40, 50, 110, Rgb(0xFF9A3A), .9f, .5f);
        p.Solid(Shape("M-20 74 C-80 62 -130 70 -176 104 C-196 118 -214 112 -222 96 C-206 98 -196 90 -186 78 C-150 44 -80 34 0 46 Z"), Rgb(0xF0708A), 4.5f, 4);
        SKPath skull = Shape("M-204 -8 C-214 -50 -180 -64 -150 -58 C-140 -120 -60 -142 10 -128 C90 -112 128 -50 118 20 C108 66 60 76 20 60 C-20 44 -60 36 -110 42 C-160 48 -196 30 -204 -8 Z");
        p.Solid(skull, red, 5.5f, 9);
        p.Round(skull, .42f, .4f);
        p.Stroke("M-112 42 C-60 34 -20 44 20 60 C60 76 108 66 118 20", gold.Line(), 15);
        // The gold lip lies on the wider dark stroke painted before it. Where they run together,
        // 15 against 8 leaves a dark edge of 3.5 on both sides.
        p.Stroke("M-196 16 C-180 44 -150 48 -110 42 C-60 34 -20 44 20 60 C60 74 104 64 116 24", gold, 8);
        // teeth: the upper ones, then the lower ones
        foreach ((float x, float y, float size, float turn) in new[]
        {
            (-176f, 36f, .62f, 6f), (-140, 44, .62f, 2), (-98, 40, .62f, 0), (-56, 38, .62f, -4), (-14, 48, .62f, -8),
            (-160, 96, .6f, 186), (-116, 116, .6f, 180), (-62, 118, .6f, 176), (-8, 104, .6f, 170),
        })
        {
            using SKAutoCanvasRestore placed = p.At(x, y, size, turn);
            // The one tooth shape points down. Turns near 0 make upper teeth, and turns from 170
            // to 186 flip it to point up from the lower jaw.
            p.Solid(Shape("M-17 -4 C-14 20 -8 30 0 44 C8 30 14 20 17 -4 Z"), Rgb(0xFFF8E4), 5, 3);
        }
        foreach (float x in new[] { -182f, -146f })
        {
            p.Solid(Circle(x, -42, 19), gold, 4.5f, 4);
            p.Fill(Circle(x - 3, -38, 7), Rgb(0x4A1434));
        }
        foreach (string beard in new[] { "M-198 -14 C-250 -20 -276 -70 -318 -58", "M-180 10 C-240 30 -262 -6 -306 18" })
        {
            p.Rod(beard, gold, 8);
        }
        // Opposite slopes let both lids fall towards the space between the eyes, which gives a
        // stern look. The lids are gold because Eye paints them in the skin colour.
        p.Eye(-92, -84, 47, Rgb(0x3FB85A), gold, 15);
        p.Eye(8, -86, 54, Rgb(0x3FB85A), gold, -15);
        // The brows follow the eyes, as they overlap the upper rims.
        p.Solid(Shape("M-140 -132 C-110 -156 -70 -146 -56 -116 C-80 -128 -110 -130 -140 -118 Z"), teal, 4.5f, 4);
        p.Solid(Shape("M-38 -122 C-10 -164 50 -166 74 -122 C40 -140 0 -136 -38 -108 Z"), teal, 4.5f, 4);
        p.Solid(Circle(-48, -146, 18), Rgb(0x7AD0E8), 4.5f, 4);
        for (int i = 0; i < 5; i++)
        {
            using SKAutoCanvasRestore placed = p.At(-120 + i * 38, 142, .9f, 14 - i * 8);
            // The tufts turn from 14 to -18 degrees between the left and the right, so the beard
            // spreads out downwards.
            p.Solid(Shape("M-14 0 C-20 30 -6 46 -14 74 C10 66 22 30 14 0 Z"), i % 2 == 0 ? Rgb(0xFFF6E4) : gold, 4.5f, 4);
        }
    }

    /// <summary>She likes harbours, so she takes them along. People on the pier have got used to it.</summary>
    public static void Kraken(Painter p)
    {
        // The skin tells near from far: the rearmost arms are shaded by .22, the next pair by .12,
        // and the front ones are slightly lightened. Keep this scale when adding an arm.
        SKColor skin = Rgb(0x2E9C9E), dark = Rgb(0x1F6E86), sucker = Rgb(0xF7B8A0);
        // Each arm has one width for each point of its line. The roots of this pair and the next
        // lie behind the head, which is painted later and hides them.
        Arm(p, skin.Shade(.22f), sucker, "-60,120 -230,60 -420,40 -560,-110 -500,-270 -390,-250", [78, 66, 54, 42, 28, 10]);
        Arm(p, skin.Shade(.22f), sucker, "60,120 260,40 460,20 600,-130 560,-300 450,-290", [78, 66, 54, 42, 28, 10]);
        // her booty
        using (p.At(-452, -238, 1.15f, -10))
        {
            p.Lighthouse(0, 0);
        }
        p.Glow(-470, -340, 180, LampLight, .7f, .4f);
        using (p.At(520, -300, .72f, 12))
        {
            // This is the same drawing as the foe Quarter Past, shrunk to .72, so a change to that
            // ship shows here too. It follows the arm and so lies over its tip.
            TownShips.Clock(p);
        }
        Arm(p, skin.Shade(.12f), sucker, "-120,160 -330,190 -500,250 -640,190 -660,70 -580,50", [80, 70, 56, 42, 26, 9]);
        Arm(p, skin.Shade(.12f), sucker, "120,160 340,170 520,240 650,170 660,50 580,40", [80, 70, 56, 42, 26, 9]);
        using (p.At(-604, 34, .5f, -14))
        {
            p.ShipsBalloon();
            p.ShipsHull();
        }
        using (p.At(590, 20, 1.3f, 8))
        {
            p.Solid(Shape("M-56 -30 H56 C56 30 30 50 0 50 C-30 50 -56 30 -56 -30 Z"), Cream, 5, 5);
            p.Stroke("M56 -14 C92 -14 92 26 46 22", Rgb(0x8A6A68), 13);
            // The same line again, narrower: 13 under 7 leaves a brown edge of 3 on both sides of
            // the handle.
            p.Stroke("M56 -14 C92 -14 92 26 46 22", Cream, 7);
            p.Solid(Oval(0, -30, 56, 13), Rgb(0xB9764A), 5, 2);
            p.Fill(Emblems.Drop.Placed(0, 10, .5f), Rgb(0x3A8FE8));
        }
        SKPath head = Shape("""
            M-250 150 C-300 60 -270 10 -286 -60 C-320 -260 -190 -430 0 -430 C190 -430 320 -260 286 -60 C270 10 300 60 250 150
            C160 220 -160 220 -250 150 Z
            """);
        // The head covers the roots of the four rear arms. The face, the pier and the front arms
        // must come after it.
        p.Solid(head, skin, 7, 14);
        using (p.Inside(head))
        {
            foreach ((float x, float y, float r) in new[] { (-190f, -220f, 34f), (-226, -140, 20), (-130, -300, 22), (196, -200, 38), (232, -110, 20), (130, -306, 24), (0, -340, 18) })
            {
                p.Fill(Oval(x, y, r, r * .8f), dark.Fade(.55f));
                p.Fill(Oval(x - r * .2f, y - r * .2f, r * .5f, r * .35f), skin.Light(.4f).Fade(.7f));
            }
        }
        // The shading follows the spots, so they darken with the skin and don't look pasted on.
        p.Round(head, .5f, .42f);
        p.Stroke("M-216 -252 C-176 -350 -90 -396 -10 -400 M30 -398 L52 -394", SKColors.White.Fade(.6f), 17);
        // the pier is her hat
        p.Solid(Block(-230, -398, 470, 34, 8), Timber, 6, 6);
        for (int i = 0; i < 9; i++)
        {
            p.Stroke($"M{-206 + i * 52} -396 v30", Rgb(0x6A3C34), 5);
        }
        // The posts begin at y -372, above the pier's lower edge at -364, so no gap opens between
        // them.
        foreach (float x in new[] { -200f, -80, 90, 204 })
        {
            p.Solid(Block(x - 13, -372, 26, 74, 6), Timber.Shade(.2f), 5, 4);
        }
        p.House(-120, -394, 2, Rgb(0xE0604A));
        p.House(24, -394, 1.5f, Rgb(0x5A68B8));
        p.Rod("M170 -398 V-520 H110 M170 -500 L136 -520", Rgb(0x8A5A40), 11, 5);
        p.Cord("M112 -516 V-478");
        // The lantern's top must meet the cord, which ends at -478: the middle at -440 less half
        // of 74 gives -477.
        p.HangingLantern(112, -440, 74);
        p.Solid(Block(-206, -428, 34, 34, 4), Rgb(0xD89A5C), 5, 4);
        p.Stroke("M-204 -411 h30 M-189 -426 v30", Rgb(0x7A4A38), 4);
        // her face: she means well
        p.Eye(-108, -40, 84, Rgb(0xF2B430), skin.Light(.1f), 0, -8);
        // A lid of 0 with a non-zero shut still paints a level lid. In the eye's own units its
        // edge lies at -22 - 8 = -30 and the eyeball starts at -48, so only the top 18 of 96 are
        // covered and she looks wide awake.
        p.Eye(110, -40, 84, Rgb(0xF2B430), skin.Light(.1f), 0, -8);
        p.Stroke("M-196 -150 C-160 -176 -110 -176 -70 -156 M70 -156 C110 -176 160 -176 200 -150", dark.Shade(.3f), 15);
        p.Fill(Oval(-188, 46, 44, 24), Rgb(0xF0867A).Fade(.6f));
        p.Fill(Oval(190, 46, 44, 24), Rgb(0xF0867A).Fade(.6f));
        p.Solid(Shape("M-46 60 C-20 76 20 76 46 60 C44 110 20 124 0 124 C-20 124 -44 110 -46 60 Z"), Rgb(0x5A1A48), 5.5f, 0);
        p.Fill(Oval(0, 112, 24, 13), Rgb(0xF0708A));
        // These four arms pass in front of the head. Their roots, at y 150 to 180, stay visible
        // until the collar below covers them, so the collar has to come afterwards.
        foreach ((string through, float[] widths) in new (string, float[])[]
        {
            ("-190,150 -290,280 -250,420 -100,430 -70,340 -140,320", [76, 66, 52, 38, 24, 8]),
            ("190,150 300,270 280,410 140,440 90,360 150,320", [76, 66, 52, 38, 24, 8]),
            ("-70,180 -130,300 -30,400 30,490 -30,540", [74, 62, 46, 28, 9]),
            ("80,180 40,300 70,380 20,460 60,540 130,530", [74, 62, 48, 34, 20, 8]),
        })
        {
            Arm(p, skin.Light(.04f), sucker, through, widths);
        }
        p.Solid(Shape("M-260 118 C-160 190 160 190 260 118 C250 190 160 226 0 226 C-160 226 -250 190 -260 118 Z"), Rgb(0xF5EBDC), 6, 7);
        for (int i = 0; i < 9; i++)
        {
            // The half sine hangs the beads in an arc along the collar: y is 158 at both ends and
            // 192 in the middle. With nine beads, both ends are coral.
            p.Solid(Circle(-212 + i * 53, 158 + 34 * MathF.Sin(i / 8f * MathF.PI), 19), i % 2 == 0 ? Coral : Cream, 4.5f, 4);
        }
    }

    /// <summary>
    /// Paints one tapering arm with suckers along one side. The points run from root to tip, and so
    /// do the widths. Across follows the direction of the line, so reversing the points would move
    /// the suckers to the other side.
    /// </summary>
    private static void Arm(Painter p, SKColor skin, SKColor sucker, string through, float[] widths)
    {
        Curve line = Curve.Through(through);
        SKPath arm = line.Band(widths);
        p.Solid(arm, skin, 6.5f, 9);
        using (p.Inside(arm))
        {
            // The suckers run from .1 to .95 of the line, which leaves the root and the very tip
            // bare.
            for (int i = 2; i < 20; i++)
            {
                float at = i / 20f, width = Width(widths, at);
                // The middle lies .62 of the width off the line and the radius is .34, so a sucker
                // reaches .96 of the width and just stays within the arm.
                Vector2 middle = line.At(at) + line.Across(at) * width * .62f;
                p.Fill(Circle(middle.X, middle.Y, width * .34f), sucker.Shade(.35f));
                p.Fill(Circle(middle.X - 1, middle.Y - 2, width * .27f), sucker);
                p.Fill(Circle(middle.X, middle.Y, width * .12f), sucker.Shade(.5f));
            }
        }
        // Round shades by the bounding box of the whole arm, so a curled arm is lit as one body
        // and not along its length.
        p.Round(arm, .35f, .22f);
    }

    /// <summary>
    /// Finds the width at a place from 0 to 1 by treating the widths as evenly spaced and blending
    /// the two neighbours. For 78, 66, 54, 42, 28, 10 at .5, the place is 2.5, halfway from 54 to
    /// 42, so the result is 48. It needs at least two widths.
    /// </summary>
    private static float Width(float[] widths, float at)
    {
        float place = at * (widths.Length - 1);
        // At exactly 1 the place is the last index, which has no right neighbour. The limit keeps
        // the last pair, and the blend then returns the last width.
        int i = Math.Min((int)place, widths.Length - 2);
        return float.Lerp(widths[i], widths[i + 1], place - i);
    }

    /// <summary>She doesn't eat the lights. She reads by them, and forgets to give them back.</summary>
    public static void Moth(Painter p)
    {
        p.Glow(0, -60, 560, Rgb(0xC8A8FF), .5f, .5f);
        Wing(p);
        // The right wings are the left ones mirrored, so a change to Wing alters both sides. The
        // body follows and hides where the wings meet.
        using (p.At(0, 0, 1, 0, mirrored: true))
        {
            Wing(p);
        }
        // body in fur
        SKPath tail = Shape("M-62 20 C-80 130 -50 240 0 330 C50 240 80 130 62 20 Z");
        p.Solid(tail, Rgb(0xF2DCC0), 6, 9);
        using (p.Inside(tail))
        {
            for (int i = 0; i < 6; i++)
            {
                // Six stripes, 18 high and 48 apart, start at y 60. They are wider than the tail
                // and rely on the clip for their ends.
                p.Fill($"M-100 {60 + i * 48} Q0 {96 + i * 48} 100 {60 + i * 48} V{78 + i * 48} Q0 {114 + i * 48} -100 {78 + i * 48} Z", Rgb(0x6A4A9C));
            }
        }
        p.Round(tail, .45f, .2f);
        // Even points lie at 142 and odd ones at 112, which gives 22 tufts. The number of points
        // must stay even, or two long ones would meet where the ring closes.
        SKPath ruff = Polygon(44, i => Around(0, -20, i % 2 == 0 ? 142 : 112, i * 360f / 44)).Softened(9);
        p.Solid(ruff, Rgb(0xFFF4E0), 6, 9);
        SKPath inner = Polygon(36, i => Around(0, -14, i % 2 == 0 ? 102 : 82, i * 10)).Softened(7);
        p.Fill(inner, Rgb(0xEBD0E0));
        foreach (int side in new[] { -1, 1 })
        {
            Curve feeler = Curve.Through($"{side * 34},-190 {side * 70},-300 {side * 160},-370 {side * 250},-350");
            for (int i = 2; i < 17; i++)
            {
                // The barbs are about 30 long near the head, 58 around the middle and 16 near the
                // tip, which makes the feeler look like a feather.
                float at = i / 17f, length = 58 * MathF.Sin(at * MathF.PI * .9f + .2f);
                Vector2 from = feeler.At(at), across = feeler.Across(at) * length, along = feeler.Along(at) * 20;
                // Both outer ends are moved 20 along the feeler, so each pair forms a V that leans
                // to the tip. The next stroke repeats it in a lighter, narrower line to leave an
                // outline.
                p.Stroke($"M{from.X + across.X + along.X} {from.Y + across.Y + along.Y} L{from.X} {from.Y} L{from.X - across.X + along.X} {from.Y - across.Y + along.Y}", Rgb(0x5A3A7A), 12);
                p.Stroke($"M{from.X + across.X + along.X} {from.Y + across.Y + along.Y} L{from.X} {from.Y} L{from.X - across.X + along.X} {from.Y - across.Y + along.Y}", Rgb(0xF7D08A), 5.5f);
            }
            // The stem covers the points where the barbs meet, and the head, painted later, covers
            // the stem's root.
            p.Solid(feeler.Band([8, 7, 4]), Gold, 5, 3);
        }
        SKPath head = Shape("M-112 -120 C-116 -210 -60 -246 0 -246 C60 -246 116 -210 112 -120 C104 -50 50 -28 0 -28 C-50 -28 -104 -50 -112 -120 Z");
        p.Solid(head, Rgb(0xFFF4E0), 6, 9);
        p.Round(head, .36f, .2f);
        // A shut of 6 puts the lid's edge at -16 in the eye's own units, so the top third is
        // covered and she looks sleepy.
        p.Eye(-54, -124, 56, Rgb(0x9A5AD8), Rgb(0xF2DCE8), 0, 6);
        p.Eye(54, -124, 56, Rgb(0x9A5AD8), Rgb(0xF2DCE8), 0, 6);
        p.Stroke("M-112 -152 L-92 -160 M112 -152 L92 -160", Rgb(0x34203E), 7);
        p.Fill(Oval(-88, -70, 20, 11), Rgb(0xF0867A).Fade(.6f));
        p.Fill(Oval(88, -70, 20, 11), Rgb(0xF0867A).Fade(.6f));
        p.Stroke("M-13 -62 Q0 -50 13 -62", Rgb(0x5A2A58), 6);
        // Each ring is made of two half arcs, because a single arc cannot end where it starts. The
        // rings share their centres with the eyes, so move them together.
        p.Rod("M-54 -124 m-60 0 a60 64 0 1 0 120 0 a60 64 0 1 0 -120 0 M54 -124 m-60 0 a60 64 0 1 0 120 0 a60 64 0 1 0 -120 0", Gold, 5, 2.5f);
        // crown
        p.Solid(Shape("M-74 -226 L-92 -312 L-44 -272 L0 -336 L44 -272 L92 -312 L74 -226 C40 -244 -40 -244 -74 -226 Z").Softened(4), Gold, 5.5f, 6);
        // The gems sit 6 to 8 above the three points of the crown and, with a radius of 15, cover
        // the tips.
        foreach ((float x, float y, SKColor gem) in new[] { (-92f, -318f, Coral), (0, -344, Rgb(0x9A5AD8)), (92, -318, Coral) })
        {
            p.Solid(Circle(x, y, 15), gem, 4.5f, 4);
        }
        // borrowed lanterns
        foreach ((float x, float y, float size) in new[] { (-190f, 176f, 84f), (-96, 262, 66), (110, 258, 72), (204, 170, 80) })
        {
            // The cord ends half a lantern above the lantern's middle, at its top. The first one
            // runs from -57,60 to -190,134.
            p.Cord($"M{x * .3f} 60 Q{x * .8f} {y - 90} {x} {y - size * .5f}", 2.6f);
            p.HangingLantern(x, y, size, x * .03f, x > 0 ? Rgb(0xF2B24A) : null, 1.7f);
        }
    }

    /// <summary>The two left wings.</summary>
    private static void Wing(Painter p)
    {
        // The lower wing comes first, so the upper one overlaps it. Both reach in to x -30, where
        // the body hides their inner edges.
        SKColor pale = Rgb(0xCDB8F2), deep = Rgb(0x5A3F9C), gold = Rgb(0xF7C86A);
        SKPath lower = Shape("""
            M-40 40 C-150 60 -300 80 -390 170 C-440 230 -420 300 -360 320 C-350 390 -390 440 -440 520 C-350 500 -290 430 -276 330
            C-200 340 -90 250 -30 120 Z
            """);
        p.Solid(lower, pale.Shade(.1f), 7, 10);
        using (p.Inside(lower))
        {
            // A stroke lies half outside its path, and the clip removes that half. So 56 and 22
            // leave a violet border 28 wide with a gold rim of 11 along the edge.
            p.Stroke(lower, deep, 56);
            p.Stroke(lower, gold, 22);
            p.Fill(Circle(-280, 216, 62), deep);
            p.Fill(Circle(-280, 216, 46), Rgb(0xFFE9A8));
            // This disc is moved by 18,-14 from the yellow one, which leaves only a crescent of
            // it.
            p.Fill(Circle(-262, 202, 42), deep);
        }
        SKPath upper = Shape("""
            M-30 -30 C-110 -200 -330 -420 -620 -430 C-690 -428 -690 -380 -664 -350 C-690 -290 -660 -250 -640 -230 C-650 -170 -610 -130 -590 -110
            C-580 -50 -520 -20 -480 -10 C-440 60 -340 90 -260 70 C-170 80 -90 60 -30 50 Z
            """);
        p.Solid(upper, pale, 7, 12);
        using (p.Inside(upper))
        {
            // These colours are opaque and replace the pale fill inside the wing: lightest near
            // the body, darkest at the tip. The borders and veins must therefore come later.
            p.Fill(Block(-700, -440, 700, 540), Gradient.Round(-20, 0, 700, (0, Rgb(0xFFF2DC)), (.35f, Rgb(0xE4CCF4)), (.72f, Rgb(0xA888E0)), (1, Rgb(0x7A5AC8))));
            p.Stroke(upper, deep, 72);
            p.Stroke(upper, gold, 26);
            p.Stroke("M-40 -10 C-200 -140 -400 -290 -640 -400 M-40 0 C-220 -90 -430 -170 -640 -210 M-40 10 C-200 -20 -380 -40 -560 -70 M-40 20 C-160 30 -300 40 -420 30", deep.Fade(.5f), 7);
            // a moon on each wing
            p.Glow(-372, -176, 190, Rgb(0xFFE9A8), .7f, .5f);
            p.Solid(Circle(-372, -176, 112), deep, 6, 0);
            p.Fill(Circle(-372, -176, 92), Gradient.Round(-400, -210, 150, Rgb(0xFFFCEA), Rgb(0xFFE9A8), Rgb(0xF2B46A)));
            // The dark disc lies about 43 from the moon's middle and has a radius of 78. It
            // reaches past the moon's edge at 92, so a crescent open to the upper right remains.
            p.Fill(Circle(-334, -196, 78), deep);
            p.Fill(Spark(-322, -188, 30, .4f), Rgb(0xFFE9A8));
            for (int i = 0; i < 9; i++)
            {
                // Nine dots at 40 degrees close the circle exactly. At 146 from the middle they
                // clear the dark disc of 112.
                SKPoint dot = Around(-372, -176, 146, i * 40);
                p.Fill(Circle(dot.X, dot.Y, 9), Rgb(0xFFE9A8));
            }
        }
        p.Stroke("M-120 -150 C-240 -290 -400 -380 -560 -410", SKColors.White.Fade(.5f), 12);
    }
}
