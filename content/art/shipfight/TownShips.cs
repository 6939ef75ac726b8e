using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.ShipFight;

/// <summary>Enemy ships from the towns.</summary>
internal static class TownShips
{
    /// <summary>An ironclad kettle that boils over.</summary>
    public static void Kettle(Painter p)
    {
        SKColor copper = Rgb(0xD87A48);
        foreach ((float x, float y, float size) in new[] { (-322f, -170f, .9f), (-336, -226, .7f), (-300, -276, .5f) })
        {
            using SKAutoCanvasRestore steam = p.At(x, y, size);
            p.Fill(Circle(-18, 8, 26).Plus(Circle(16, 10, 24), Circle(0, -10, 29)), Cream.Fade(.85f));
        }
        p.Rod("M-116 -120 C-150 -330 190 -330 150 -120", Rgb(0x5A4A6A), 24, 5);
        p.Stroke("M-66 -262 C-30 -286 70 -286 104 -260", Timber, 30);
        p.Stroke("M-60 -268 C-30 -288 60 -290 96 -268", Timber.Light(.4f), 7);
        // fire below
        for (int i = 0; i < 5; i++)
        {
            float x = -104 + i * 56;
            p.Fill(Emblems.Flame.Placed(x, 196, i % 2 == 0 ? 1.2f : .95f), Rgb(0xF2602E));
            p.Fill(Emblems.Flame.Placed(x, 208, i % 2 == 0 ? .74f : .58f), Rgb(0xFFD45A));
        }
        SKPath spout = Shape("M-146 30 C-232 20 -250 -50 -296 -104 L-344 -92 L-330 -136 L-258 -146 C-226 -96 -210 -62 -150 -56 Z").Softened(6);
        p.Solid(spout, copper.Shade(.08f), 5.5f, 7);
        p.Solid(Shape("M-350 -92 L-334 -148 L-250 -160 L-256 -136 L-320 -126 L-330 -90 Z").Softened(5), Gold, 4.5f, 3);
        SKPath body = Shape("M-202 60 C-214 -66 -110 -140 16 -140 C142 -140 246 -66 234 60 C226 140 150 172 16 172 C-118 172 -194 140 -202 60 Z");
        p.Solid(body, copper, 5.5f, 10);
        using (p.Inside(body))
        {
            p.Fill(Block(-220, 66, 470, 62), Rgb(0x5E6480));
            p.Stroke("M-220 66 H250 M-220 128 H250", Rgb(0x363C5A), 5);
            p.Stroke("M-220 73 H250", Rgb(0xA8B0D0), 4);
            for (int i = 0; i < 9; i++)
            {
                p.Fill(Circle(-190 + i * 52, 97, 8), Rgb(0xB8C0DC));
                p.Stroke(Circle(-190 + i * 52, 97, 8), Rgb(0x363C5A), 3);
            }
            p.Stroke("M-60 -136 C-84 -60 -84 0 -80 62 M96 -136 C120 -60 120 0 116 62", copper.Shade(.7f).Fade(.6f), 4.5f);
        }
        p.Round(body, .5f, .5f);
        p.Stroke("M-150 -52 C-120 -92 -70 -112 -20 -116", SKColors.White.Fade(.75f), 12);
        // two windows and what hangs over them make a face
        foreach ((float x, float turn) in new[] { (-108f, 18f), (8f, -18f) })
        {
            p.Porthole(x, -10, 36);
            p.Stroke($"M{x - 25} -10 h50 M{x} -35 v50", Rgb(0x8A5434), 4);
            using SKAutoCanvasRestore brow = p.At(x, -52, 1, turn);
            p.Solid(Block(-46, -12, 92, 22, 8), Rgb(0x5A4A6A), 4.5f, 4);
        }
        p.Solid(Shape("M-120 -130 C-96 -176 128 -176 152 -130 C120 -118 -88 -118 -120 -130 Z"), copper.Light(.12f), 5, 6);
        p.Solid(Circle(16, -178, 22), Rgb(0x5A4A6A), 4.5f, 4);
        p.Cannon(-150, 128, 100, Rgb(0x5E6480), 4);
        p.Cannon(-40, 142, 92, Rgb(0x5E6480), 4);
        p.Rod("M-150 130 V232 M180 130 V232", Rgb(0x4E546E), 9, 4);
        p.Solid(Block(-168, 226, 366, 26, 9), Rgb(0x4E546E), 5, 4);
        // screw
        p.Solid(Block(226, 20, 44, 28, 6), Gold, 4.5f, 3);
        p.Solid(Oval(276, -14, 15, 46), Rgb(0xE8C08A), 4.5f, 4);
        p.Solid(Oval(276, 82, 15, 46), Rgb(0xE8C08A), 4.5f, 4);
        p.Solid(Circle(276, 34, 16), Gold, 4, 3);
        p.Rod("M150 -128 V-150 M186 -112 V-212", Rgb(0x5A4A6A), 8, 4);
        p.Solid(Shape("M186 -210 C230 -226 250 -196 300 -212 L282 -182 L298 -152 C256 -140 232 -166 186 -154 Z"), Rgb(0xD8423C), 4.5f, 4);
        p.Fill(Emblems.Flame.Placed(230, -182, .34f), Rgb(0xFFE27A));
    }

    /// <summary>Captain Sable's. It is never after anybody; it happens to be there.</summary>
    public static void Crescent(Painter p)
    {
        SKColor lacquer = Rgb(0x56449A), violet = Rgb(0xB47AE8);
        // sails like wings of a bat
        SKPath stern = Shape("M120 110 C170 20 210 -90 344 -190 C336 -130 340 -90 326 -50 C300 -56 286 -40 280 -14 C256 -14 240 6 240 30 C214 34 196 60 190 100 Z");
        p.Solid(stern, violet, 5.5f, 7);
        p.Stroke("M140 100 C210 10 260 -90 338 -180 M150 96 C220 40 270 -10 324 -52 M160 98 C200 70 226 50 240 30", lacquer, 7);
        SKPath balloon = Shape("M-262 -196 C-214 -268 -90 -300 30 -298 C150 -296 232 -256 272 -206 C232 -146 140 -116 20 -116 C-100 -116 -216 -138 -262 -196 Z");
        p.Solid(Shape("M210 -240 L318 -300 L300 -206 L250 -196 Z").Softened(8), violet, 5, 5);
        p.Solid(Shape("M210 -170 L308 -122 L300 -206 L250 -210 Z").Softened(8), violet, 5, 5);
        p.Solid(balloon, lacquer, 5.5f, 9);
        using (p.Inside(balloon))
        {
            foreach ((float left, float right, float bow) in new[] { (-178f, -150f, -60f), (-70f, -44f, -24f), (92f, 118f, 26f), (188f, 212f, 50f) })
            {
                p.Fill($"M{left} -310 C{left + bow} -250 {left + bow} -170 {left} -100 H{right} C{right + bow} -170 {right + bow} -250 {right} -310 Z", violet);
            }
        }
        p.Round(balloon, .45f, .32f);
        p.Stroke("M-190 -238 C-120 -276 -20 -284 70 -280 M104 -276 L122 -272", Rgb(0xE8D8FF).Fade(.8f), 10);
        p.Solid(Circle(16, -206, 50), Rgb(0x2E2454), 4.5f, 3);
        p.Solid(Emblems.Moon.Placed(16, -206, .84f), Rgb(0xF7E4A8), 3.5f, 3);
        foreach (string rope in new[] { "M-170 -140 L-196 20", "M-60 -118 L-70 76", "M80 -118 L86 76", "M180 -140 L204 10" })
        {
            p.Stroke(rope, Rgb(0x2E2454), 6);
            p.Stroke(rope, Rgb(0xB8A4E4), 2.4f);
        }
        // the hull is a moon that lies on its back
        SKPath hull = Shape("M-330 -70 C-300 30 -190 84 4 86 C190 84 262 40 322 -62 C330 110 190 236 0 236 C-190 236 -330 110 -330 -70 Z");
        p.Solid(hull, lacquer, 5.5f, 9);
        using (p.Inside(hull))
        {
            p.Stroke("M-340 -10 C-280 110 -160 152 0 154 C170 152 280 100 340 -10", Rgb(0x2E2454), 5);
            p.Stroke("M-330 30 C-260 150 -140 194 0 196 C150 194 260 150 330 30", violet.Fade(.85f), 13);
        }
        p.Round(hull, .4f, .34f);
        p.Rod("M-330 -70 C-300 30 -190 84 4 86 C190 84 262 40 322 -62", Gold, 9, 4);
        foreach ((float x, float y) in new[] { (-186f, 112f), (-96, 130), (0, 134), (96, 130) })
        {
            p.Porthole(x, y, 17, Rgb(0xE8D8FF));
        }
        p.Cannon(-234, 82, 74, Rgb(0x6A5A9E), 22);
        p.Solid(Circle(-330, -80, 13), Gold, 4, 3);
        p.Cord("M-330 -68 V-36", 2);
        p.HangingLantern(-330, -8, 56, paper: Rgb(0xB07AE8));
    }

    /// <summary>A reminder from the library. Gulls pull it, and the letter box shoots.</summary>
    public static void Letter(Painter p)
    {
        foreach ((float x, float y, float size, string cord) in new[]
        {
            (-300f, -196f, .9f, "M-282 -186 C-250 -170 -230 -160 -196 -168"), (-246, -296, .8f, "M-232 -286 C-200 -270 -180 -250 -160 -236"),
            (306, -258, .8f, "M290 -246 C270 -230 250 -226 226 -226"),
        })
        {
            p.Cord(cord);
            Gull(p, x, y, size);
        }
        using (p.At(14, -140, 1, -4))
        {
            SKPath letter = Block(-226, -128, 452, 262, 16);
            p.Solid(letter, Rgb(0xFFF6E2), 5.5f, 8);
            using (p.Inside(letter))
            {
                for (int i = -1; i < 34; i++)
                {
                    SKColor ink = i % 2 == 0 ? Rgb(0xD8423C) : Rgb(0x4A6AC0);
                    p.Fill($"M{-236 + i * 32} -130 h16 l-12 20 h-16 Z M{-236 + i * 32} 136 h16 l12 -20 h-16 Z", ink);
                }
                p.Fill(Block(-226, -110, 452, 226), Rgb(0xFFF6E2));
                p.Fill("M-226 -110 L0 40 L226 -110 Z", Rgb(0xFFFDF2));
                p.Stroke("M-226 -112 L0 40 L226 -112 M-222 116 L-64 4 M222 116 L64 4", Rgb(0xC9A88A), 6);
            }
            p.Round(letter, .34f, .2f);
            p.Solid(Shape("M0 -22 C26 -30 40 -10 52 4 C62 26 46 44 40 60 C20 78 -6 68 -24 70 C-46 62 -50 40 -54 24 C-50 0 -26 -8 0 -22 Z"), Rgb(0xC8363A), 4.5f, 6);
            p.Fill(Emblems.Sun.Placed(0, 26, .56f), Rgb(0xFFC8A0));
            using (p.At(168, -66, 1, 8))
            {
                p.Solid(Star(0, 0, 50, 20, .93f), Cream, 3.5f, 0);
                p.Fill(Block(-32, -32, 64, 64, 3), Rgb(0x4A5AB0));
                p.HangingLantern(0, 2, 44, shine: 1);
            }
            p.Stroke("M60 -84 q14 -12 28 0 t28 0 M60 -66 q14 -12 28 0 t28 0 M60 -48 q14 -12 28 0 t28 0", Rgb(0x6A5A88).Fade(.75f), 4.5f);
        }
        foreach (string rope in new[] { "M-120 0 L-72 70", "M120 -14 L84 70", "M0 0 V40" })
        {
            p.Cord(rope);
        }
        // letters still to come
        foreach ((float x, float y, float turn) in new[] { (170f, 130f, 14f), (214, 196, -12), (250, 92, 30) })
        {
            using SKAutoCanvasRestore placed = p.At(x, y, 1, turn);
            p.Solid(Block(-32, -20, 64, 40, 4), Cream, 4, 3);
            p.Stroke("M-30 -18 L0 6 L30 -18", Rgb(0xC9A88A), 4);
        }
        SKPath box = Shape("M-104 236 V104 C-104 28 112 28 112 104 V236 Z");
        p.Solid(box, Rgb(0xD8423C), 5.5f, 9);
        p.Round(box, .45f, .36f);
        p.Solid(Block(-118, 222, 244, 30, 9), Rgb(0x8A2A3A), 5, 4);
        p.Solid(Block(-116, 84, 240, 20, 9), Rgb(0xB8343A), 4.5f, 3);
        p.Solid(Block(-84, 118, 128, 34, 12), Rgb(0x3A1830), 4.5f, 0, line: Gold);
        using (p.At(-66, 136, 1, -10))
        {
            p.Solid(Block(-76, -22, 90, 36, 4), Cream, 4.5f, 3);
            p.Stroke("M-74 -20 L-32 2 L12 -20", Rgb(0xC9A88A), 4);
        }
        p.Fill(Block(-50, 172, 110, 34, 5), Cream);
        p.Stroke("M-38 184 H46 M-38 196 H20", Rgb(0x8A6A68), 5);
    }

    private static void Gull(Painter p, float x, float y, float size)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, size);
        p.Solid(Shape("M4 -6 C20 -60 60 -84 104 -80 C84 -62 70 -30 40 4 Z"), Rgb(0xC8D2E8), 4.5f, 4);
        p.Solid(Shape("M-52 6 C-50 -18 -20 -24 -4 -10 C30 -12 54 -2 76 8 C40 30 -20 34 -52 6 Z"), Rgb(0xFFFDF6), 4.5f, 5);
        p.Solid(Shape("M-6 0 C-30 -50 -70 -74 -110 -66 C-84 -52 -70 -20 -26 10 Z").Moved(30, 0), Rgb(0xE8EEF8), 4.5f, 4);
        p.Solid(Shape("M-50 0 L-78 8 L-50 14 Z").Softened(3), Rgb(0xF2A23A), 4, 2);
        p.Fill(Circle(-36, -2, 5), Rgb(0x2A1840));
        p.Solid(Shape("M-46 -14 C-40 -34 -14 -34 -10 -16 L-54 -12 Z"), Rgb(0x4450A0), 4, 2);
    }

    /// <summary>It is always a quarter past. The bird comes out when it wants to.</summary>
    public static void Clock(Painter p)
    {
        SKColor wood = Rgb(0xB9764A);
        // hands that turn it
        p.Rod("M16 -232 V-300", Rgb(0x6A4A58), 11, 4.5f);
        p.Solid(Shape("M10 -304 C-60 -322 -130 -300 -200 -310 L-230 -296 L-198 -286 C-130 -292 -60 -280 10 -292 Z"), Gold, 4.5f, 3);
        p.Solid(Shape("M20 -304 C80 -322 120 -306 160 -312 L186 -298 L160 -286 C120 -292 80 -280 20 -292 Z"), Gold, 4.5f, 3);
        p.Solid(Circle(16, -298, 15), Gold, 4, 3);
        // wings of carved wood
        foreach ((float turn, float size) in new[] { (-8f, 1f), (22f, .82f) })
        {
            using SKAutoCanvasRestore placed = p.At(150, -20, size, turn);
            p.Solid(Shape("M0 -34 C60 -90 130 -104 206 -92 C196 -72 190 -64 172 -58 C180 -42 164 -30 148 -30 C152 -12 132 -2 112 -6 C100 10 60 16 0 24 Z"), wood.Light(.1f), 5, 6);
            p.Stroke("M20 -20 C80 -60 130 -72 180 -76 M26 -2 C70 -34 110 -44 150 -46 M30 8 C60 -6 90 -14 114 -16", wood.Shade(.8f), 5);
        }
        // the weights
        foreach ((float x, float length) in new[] { (-72f, 92f), (96, 56) })
        {
            p.Dashes(Shape($"M{x} 160 v{length - 20}"), Rgb(0x6A4438), 8, 7, 9);
            p.Solid(Shape($"M{x} {136 + length} C{x + 36} {146 + length} {x + 34} {196 + length} {x} {228 + length} C{x - 34} {196 + length} {x - 36} {146 + length} {x} {136 + length} Z"), Rgb(0x8A5A40), 5, 4);
            for (int i = 0; i < 3; i++)
            {
                float y = 160 + length + i * 17;
                p.Stroke($"M{x - 22 + i * 5} {y} q{11 - i * 2} 12 {22 - i * 5} 0 q{11 - i * 2} 12 {22 - i * 5} 0", Rgb(0xD8A068), 4.5f);
            }
        }
        p.Rod("M16 150 V226", Gold, 6, 4);
        p.Solid(Circle(16, 242, 26), Gold, 4.5f, 5);
        SKPath wall = Shape("M-146 -110 H178 L160 164 H-128 Z").Softened(6);
        p.Solid(wall, Rgb(0xE8C08A), 5.5f, 8);
        using (p.Inside(wall))
        {
            p.Stroke("M-160 -60 H190 M-160 -14 H190 M-160 32 H190 M-160 78 H190 M-160 124 H190", Rgb(0xA8704A).Fade(.55f), 4);
        }
        p.Round(wall, .4f, .2f);
        SKPath roof = Shape("M16 -268 L248 -92 L222 -62 L16 -206 L-190 -62 L-216 -92 Z").Softened(8);
        p.Fill("M16 -212 L170 -104 H-138 Z", Rgb(0xC98A58));
        p.Solid(roof, Rgb(0x9A4A48), 5.5f, 8);
        for (int i = 0; i < 6; i++)
        {
            p.Stroke($"M{40 + i * 34} {-232 + i * 25} q-6 18 -20 24 M{-8 - i * 34} {-232 + i * 25} q6 18 20 24", Rgb(0x5E2A3E).Fade(.8f), 5);
        }
        // door and bird
        p.Solid(Shape("M-26 -104 V-150 A42 42 0 0 1 58 -150 V-104 Z"), Rgb(0x4A2A38), 4.5f, 0, line: Rgb(0x7A4A38));
        p.Stroke("M4 -132 l-22 -14 l-18 16 l-24 -16 l-20 18 l-22 -16 l-20 14", Rgb(0x5E6480), 12);
        p.Stroke("M4 -132 l-22 -14 l-18 16 l-24 -16 l-20 18 l-22 -16 l-20 14", Rgb(0xC4D0E8), 5.5f);
        using (p.At(-170, -142, 1.1f))
        {
            p.Solid(Shape("M40 -6 C60 -14 76 -10 86 -24 C84 4 64 22 40 20 Z"), Rgb(0x3A6AC0), 4.5f, 3);
            p.Solid(Shape("M-34 -6 C-34 -46 26 -50 34 -12 C52 0 50 32 18 38 C-14 40 -36 22 -34 -6 Z"), Rgb(0x4A86DC), 5, 6);
            p.Fill(Oval(-2, 20, 22, 13), Rgb(0xFBE0B0));
            p.Solid(Shape("M-28 -20 L-78 -16 L-30 -6 Z").Softened(3), Rgb(0xF2A23A), 4.5f, 2);
            p.Solid(Shape("M-30 -4 L-70 6 L-26 8 Z").Softened(3), Rgb(0xD8742A), 4.5f, 2);
            p.Eye(-10, -18, 17, Rgb(0xE8A02A), Rgb(0x4A86DC), 20);
        }
        // the dial
        p.Solid(Circle(16, 20, 96), Rgb(0x7A4A38), 5, 5);
        p.Solid(Circle(16, 20, 80), Rgb(0xFFF8E4), 3.5f, 5);
        for (int i = 0; i < 12; i++)
        {
            SKPoint outer = Around(16, 20, 70, i * 30), inner = Around(16, 20, i % 3 == 0 ? 52 : 60, i * 30);
            p.Stroke($"M{outer.X} {outer.Y} L{inner.X} {inner.Y}", Ink, i % 3 == 0 ? 8 : 5);
        }
        p.Stroke("M16 20 L66 20 M16 20 L36 -14", Rgb(0x4A2A48), 9);
        p.Solid(Circle(16, 20, 10), Coral, 3.5f, 2);
        p.Solid(Block(-164, 150, 360, 22, 9), Rgb(0x8A5440), 5, 4);
        foreach ((float x, float turn) in new[] { (-148f, -30f), (180f, 30f) })
        {
            p.Solid(Emblems.LeafShape.Turned(turn, 0, 0).Placed(x, 120, 1), Rgb(0x6FAF4F), 4.5f, 4);
        }
    }
}
