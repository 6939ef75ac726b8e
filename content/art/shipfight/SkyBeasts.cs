using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;
using Curve = Lanterns.Content.Figures.Curve;

namespace Lanterns.Content.ShipFight;

/// <summary>Wild animals between the islands, which mistake a ship for food or for family.</summary>
internal static class SkyBeasts
{
    /// <summary>Eats lanterns, which shine through its belly.</summary>
    public static void Lanternjaw(Painter p)
    {
        SKColor skin = Rgb(0x5A4A9C), fin = Rgb(0x9A62D0);
        SKPath tail = Shape("M196 10 C250 -10 270 -90 338 -136 C334 -84 320 -60 324 -22 C318 10 340 60 344 118 C286 96 240 70 196 66 Z");
        p.Solid(tail, fin, 5.5f, 7);
        p.Stroke("M226 20 L318 -96 M230 34 L312 -20 M228 50 L322 92", skin.Shade(.5f), 6);
        p.Solid(Shape("M-70 -196 L-40 -286 L6 -216 L60 -290 L88 -200 L142 -258 L154 -160 Z").Softened(12), fin, 5.5f, 6);
        SKPath body = Shape("M-262 -20 C-258 -140 -160 -226 -10 -226 C130 -226 232 -130 240 10 C246 150 130 236 -20 236 C-130 236 -200 200 -240 140 Z");
        p.Solid(body, skin, 5.5f, 10);
        p.Round(body, .45f, .34f);
        using (p.Inside(body))
        {
            foreach ((float x, float y, float r) in new[] { (70f, -150f, 22f), (120, -110, 14), (24, -180, 13), (160, -50, 18), (190, -10, 10) })
            {
                p.Fill(Circle(x, y, r), Rgb(0x3E3278).Fade(.7f));
            }
        }
        // the lanterns it has eaten
        SKPath belly = Oval(70, 94, 134, 104);
        p.Fill(belly, Gradient.Round(70, 100, 150, (0, Rgb(0xFFC46A)), (.45f, Rgb(0xE88A6A)), (.8f, Rgb(0x9A5AA8)), (1, skin)));
        foreach ((float x, float y, float size, float turn) in new[] { (8f, 98f, 78f, -18f), (82, 56, 84, 10), (146, 104, 74, 26), (72, 150, 70, -8) })
        {
            p.HangingLantern(x, y, size, turn, Rgb(0xFF9A4A), 1.3f);
        }
        p.Fill(belly, Rgb(0x7A4AA8).Fade(.12f));
        p.Stroke("M-22 30 C10 0 60 -10 110 0", SKColors.White.Fade(.5f), 8);
        for (int i = 0; i < 4; i++)
        {
            p.Stroke($"M{-6 + i * 48} {22 - (i is 1 or 2 ? 20 : 0)} q-12 70 0 {140 + (i is 1 or 2 ? 34 : 0)}", skin.Shade(.3f).Fade(.4f), 7);
        }
        // mouth
        SKPath throat = Shape("M-288 26 C-220 -30 -90 -36 -18 14 C-30 90 -110 160 -220 156 C-260 130 -282 80 -288 26 Z");
        p.Solid(throat, Rgb(0x4A1840), 5, 0);
        using (p.Inside(throat))
        {
            p.Glow(-60, 80, 150, Rgb(0xFF8A4A), .8f, .5f);
            p.Fill(Oval(-160, 140, 92, 44), Rgb(0xD8587A));
        }
        foreach ((float x, float y, float size, float turn) in new[] { (-238f, -2f, 1f, 4f), (-186, -20, 1.2f, 2), (-130, -24, .9f, 0), (-78, -14, 1.1f, -6) })
        {
            Tooth(p, x, y, size, turn);
        }
        SKPath jaw = Shape("M-314 42 C-322 150 -240 232 -120 222 C-40 216 0 120 -6 26 C-24 100 -90 150 -160 148 C-240 146 -280 100 -288 34 Z");
        p.Solid(jaw, skin.Light(.08f), 5.5f, 8);
        p.Round(jaw, .35f, .2f);
        foreach ((float x, float y, float size, float turn) in new[] { (-292f, 58f, 1.25f, 172f), (-252, 118, 1, 160), (-196, 148, 1.3f, 176), (-130, 148, 1, 186), (-74, 122, 1.2f, 200) })
        {
            Tooth(p, x, y, size, turn);
        }
        p.Eye(-122, -106, 62, Rgb(0xFFC83A), skin.Light(.06f), -14);
        p.Eye(-226, -92, 38, Rgb(0xFFC83A), skin, 18);
        p.Solid(Shape("M172 -46 C220 -50 262 -20 284 30 C254 34 244 28 234 30 C220 48 196 34 190 26 C170 20 160 -20 172 -46 Z"), fin, 5, 6);
        p.Stroke("M186 -30 L258 18 M184 -14 L222 26", skin.Shade(.4f), 5);
        // its own lantern, as bait
        p.Rod("M-96 -206 C-120 -330 -280 -340 -306 -236", skin.Light(.1f), 11, 4.5f);
        p.Glow(-306, -176, 150, Rgb(0xFFC46A), .9f, .45f);
        p.HangingLantern(-306, -180, 100, -4, Rgb(0xFFC05A));
    }

    private static void Tooth(Painter p, float x, float y, float size, float turn)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, size, turn);
        p.Solid(Shape("M-17 -4 C-14 20 -8 36 0 52 C8 36 14 20 17 -4 Z"), Rgb(0xFFF4DC), 4.5f, 3);
    }

    /// <summary>A thunderstorm that has been woken. It doesn't want to fight; it wants your place on the cushion.</summary>
    public static void Thundermog(Painter p)
    {
        SKColor cloud = Rgb(0x8C90CE), bolt = Rgb(0xFFD84A);
        p.Glow(40, 0, 380, Rgb(0xFFE27A), .35f, .5f);
        p.Solid("M190 40 L286 -52 L244 -64 L330 -190 L300 -182 L356 -290 L230 -160 L270 -160 L176 -40 L222 -34 L150 30 Z", bolt, 5.5f, 6);
        SKPath ears = Shape("M-262 -88 L-268 -250 L-140 -186 Z M-52 -190 L62 -262 L66 -100 Z").Softened(16);
        p.Solid(ears, cloud, 5.5f, 7);
        p.Fill(Shape("M-244 -116 L-248 -214 L-176 -176 Z M-20 -172 L44 -222 L46 -128 Z").Softened(12), Rgb(0xE88AB0));
        (float X, float Y, float R)[] puffs =
        [
            (-96, -70, 150), (-210, -20, 78), (20, -10, 118), (96, -76, 78), (130, 20, 112), (212, 56, 82), (-210, 76, 74), (-120, 112, 96),
            (-10, 126, 106), (106, 130, 92), (196, 120, 62),
        ];
        SKPath body = puffs.Select(puff => Circle(puff.X, puff.Y, puff.R)).Aggregate((sum, one) => sum.Plus(one));
        p.Solid(body, cloud, 5.5f, 10, line: Rgb(0x3E3A78));
        using (p.Inside(body))
        {
            foreach ((float x, float y, float r) in puffs.Skip(2))
            {
                p.Fill(Circle(x, y, r), Gradient.Round(x - r * .4f, y - r * .5f, r * 1.5f, (0, Rgb(0xE4E4FF)), (.3f, Rgb(0xB0B2E4)), (.7f, cloud), (1, Rgb(0x5C5CA4))));
            }
            p.Fill(Block(-300, 40, 640, 220), Gradient.Down(50, 230, Rgb(0x3A2E70).Fade(0), Rgb(0x3A2E70).Fade(.62f)));
            p.Fill(Circle(-96, -70, 150), Gradient.Round(-150, -150, 270, (0, Rgb(0xF0EEFF)), (.4f, Rgb(0xBCBEEC)), (1, Rgb(0x7478BC))));
            p.Stroke("M-96 -214 q-6 26 4 46 M-128 -210 q-10 22 -2 44 M-64 -212 q2 26 -4 42", Rgb(0x5C5CA4), 11);
        }
        // face
        p.Eye(-160, -74, 46, Rgb(0xFFC22A), Rgb(0xB4B6E8), 17);
        p.Eye(-46, -74, 46, Rgb(0xFFC22A), Rgb(0xB4B6E8), -17);
        p.Solid(Shape("M-120 -32 H-88 L-104 -14 Z").Softened(4), Rgb(0xE8608A), 4, 2);
        SKPath mouth = Shape("M-146 -6 C-130 12 -114 8 -104 -8 C-94 8 -78 12 -62 -6 C-66 40 -84 52 -104 52 C-124 52 -142 40 -146 -6 Z");
        p.Solid(mouth, Rgb(0x4A1840), 4.5f, 0);
        using (p.Inside(mouth))
        {
            p.Fill(Oval(-104, 48, 30, 20), Rgb(0xE8708A));
            p.Fill("M-140 -6 L-130 20 L-118 0 Z M-90 0 L-78 20 L-68 -6 Z", Cream);
        }
        foreach (string whisker in new[] { "M-190 -22 L-240 -34 L-236 -18 L-310 -32", "M-190 2 L-246 8 L-238 20 L-304 34", "M-18 -22 L34 -38 L32 -20 L96 -36", "M-18 2 L36 4 L30 18 L90 28" })
        {
            p.Stroke(whisker, Rgb(0x8A5A2E), 12);
            p.Stroke(whisker, Rgb(0xFFE47A), 6);
        }
        // paws, with something in them
        foreach (float x in new[] { -176f, -30f })
        {
            p.Solid(Shape($"M{x - 54} 150 C{x - 58} 104 {x + 58} 104 {x + 54} 150 C{x + 58} 196 {x - 58} 196 {x - 54} 150 Z"), Rgb(0xC8CAF4), 5, 6, line: Rgb(0x3E3A78));
            p.Stroke($"M{x - 18} 158 v22 M{x + 18} 158 v22", Rgb(0x5C5CA4), 5.5f);
        }
        foreach ((float x, float y, float size) in new[] { (-200f, 250f, .34f), (-96, 268, .42f), (20, 258, .36f), (112, 270, .4f), (196, 236, .32f) })
        {
            p.Solid(Emblems.Drop.Placed(x, y, size), Rgb(0x7AC4F4), 3.5f, 2);
        }
        p.Solid("M70 200 L32 262 H58 L34 322 L104 244 H78 L104 200 Z", bolt, 5, 4);
    }

    /// <summary>A shooting star that somebody once wished for. It has been looking for them since.</summary>
    public static void Koi(Painter p)
    {
        SKColor ember = Rgb(0xE8482E);
        // flames it swims with
        foreach ((string shape, uint colour) in new[]
        {
            ("M150 -30 C210 -130 260 -150 352 -210 C320 -150 330 -130 306 -96 C330 -96 344 -104 360 -92 C320 -64 306 -30 300 0 C320 10 340 12 356 34 C320 40 300 50 288 70 C310 90 316 120 340 176 C260 140 200 100 150 50 Z", 0xE8482Eu),
            ("M150 -20 C200 -80 250 -110 300 -140 C276 -96 276 -70 264 -44 C280 -36 296 -30 306 -14 C280 0 272 20 262 38 C274 60 280 84 292 112 C240 90 196 70 150 36 Z", 0xFF9A3Au),
            ("M150 -10 C190 -50 220 -60 254 -80 C236 -40 240 -20 226 0 C236 20 240 40 250 66 C210 50 180 40 150 24 Z", 0xFFE07Au),
        })
        {
            SKPath flame = Shape(shape).Softened(6);
            if (colour == 0xE8482E)
            {
                p.Glow(280, -10, 200, Rgb(0xFF8A3A), .6f, .5f);
                p.Stroke(flame, Rgb(0x8A2038), 11);
            }
            p.Fill(flame, Rgb(colour));
        }
        SKPath fin = Shape("M-90 -110 C-60 -190 -10 -230 40 -270 C36 -226 50 -216 66 -200 C86 -216 104 -222 128 -226 C110 -190 120 -170 124 -100 Z").Softened(8);
        p.Solid(fin, Rgb(0xFF8A3A), 5.5f, 7);
        p.Stroke("M-50 -112 L22 -232 M0 -108 L52 -186 M60 -104 L108 -200", Rgb(0xFFD97A), 7);
        SKPath body = Shape("M-336 -6 C-300 -92 -190 -136 -60 -134 C70 -132 160 -84 206 6 C150 86 40 132 -80 130 C-200 128 -300 78 -336 -6 Z");
        p.Solid(body, Rgb(0xFFF6E4), 5.5f, 10);
        using (p.Inside(body))
        {
            p.Fill(Shape("M-200 -150 C-230 -70 -150 -40 -110 -60 C-60 -20 -40 -70 -20 -150 Z M40 -150 C20 -60 60 -10 110 -10 C140 30 190 20 230 -20 V-150 Z M-60 140 C-40 80 20 60 60 90 C90 80 110 100 120 140 Z M-346 -20 C-300 -30 -290 10 -306 40 L-346 30 Z"), ember);
            for (int row = 0; row < 6; row++)
            {
                for (int i = 0; i < 9; i++)
                {
                    float x = -120 + i * 40 + row % 2 * 20, y = -106 + row * 38;
                    p.Stroke($"M{x} {y - 18} q20 18 0 36", Rgb(0xB8484A).Fade(.5f), 4.5f);
                }
            }
            p.Fill("M-346 -130 C-200 -130 -150 -60 -156 0 C-150 60 -190 110 -230 140 H-346 Z", Rgb(0xFFF6E4).Fade(.55f));
        }
        p.Round(body, .42f, .3f);
        p.Stroke("M-156 -84 C-126 -30 -130 40 -166 92", Rgb(0x9A3A48), 7);
        p.Stroke("M-150 -112 C-90 -126 -20 -124 40 -112", SKColors.White.Fade(.8f), 10);
        SKPath side = Shape("M-120 52 C-70 40 -10 80 24 150 C-4 150 -14 144 -30 140 C-36 160 -52 172 -66 186 C-74 160 -90 150 -98 130 C-124 110 -130 70 -120 52 Z").Softened(6);
        p.Solid(side, Rgb(0xFF8A3A), 5.5f, 6);
        p.Stroke("M-106 70 L6 140 M-108 84 L-62 164", Rgb(0xFFD97A), 6);
        p.Eye(-232, -40, 42, Rgb(0xF2A22A), Rgb(0xFFE9D0), 16);
        p.Solid(Shape("M-342 -18 C-362 0 -360 22 -338 28 C-310 34 -288 26 -280 16 C-300 12 -320 4 -342 -18 Z"), Rgb(0xF2A89A), 4.5f, 3);
        foreach (string beard in new[] { "M-318 34 C-344 60 -336 96 -358 116", "M-290 34 C-300 70 -284 100 -300 130" })
        {
            p.Stroke(beard, Rgb(0x8A2038), 13);
            p.Stroke(beard, Rgb(0xFF9A4A), 6.5f);
        }
        p.Solid(Star(-240, -112, 26), Gold, 4, 3);
        foreach ((float x, float y, float size) in new[] { (196f, -262f, 22f), (330, -244, 15), (286, 200, 20), (180, 160, 13), (-190, -226, 15) })
        {
            p.Glow(x, y, size * 3, Rgb(0xFFC46A), .7f, .5f);
            p.Solid(Star(x, y, size), Rgb(0xFFE07A), 3.5f, 2);
        }
    }

    /// <summary>Grandmother's blanket flew away. With the needle.</summary>
    public static void Ray(Painter p)
    {
        Curve thread = Curve.Through("150,60 230,90 270,30 236,-16 290,-60 344,-20");
        p.Stroke(thread.Band([3, 3]), Rgb(0x8A2038), 9);
        p.Fill(thread.Band([4, 4]), Rgb(0xF2706A));
        using (p.At(336, -4, 1, 118))
        {
            p.Solid(Shape("M0 -86 C9 -60 9 40 0 108 C-9 40 -9 -60 0 -86 Z"), Rgb(0xD4DCF0), 4.5f, 3);
            p.Fill(Oval(0, -58, 3, 13), Rgb(0x4A3A68));
        }
        SKPath body = Shape("""
            M-300 30 C-270 -10 -230 -30 -170 -40 C-110 -110 10 -230 156 -292 C140 -220 150 -150 196 -60 C206 -20 200 40 180 70
            C130 130 110 190 130 262 C0 230 -100 170 -170 110 C-220 106 -270 90 -300 30 Z
            """);
        p.Solid(body, Rgb(0x4A8FD0), 5.5f, 0);
        SKColor[] cloths = [Rgb(0x4A8FD0), Rgb(0xF2C86A), Rgb(0x6FC0B4), Rgb(0xF0867A), Rgb(0xFBEBCB), Rgb(0x7A6AC0)];
        using (p.Inside(body))
        {
            using (p.At(-60, 0, 1, 45))
            {
                for (int row = -5; row < 6; row++)
                {
                    for (int column = -5; column < 6; column++)
                    {
                        int one = ((row * 7 + column * 5) % 6 + 6) % 6;
                        float x = column * 78, y = row * 78;
                        p.Fill(Block(x, y, 78, 78), cloths[one]);
                        switch ((row * 3 + column + 30) % 4)
                        {
                            case 0:
                                p.Fill(Spark(x + 39, y + 39, 22, .5f), cloths[(one + 2) % 6]);
                                break;
                            case 1:
                                p.Stroke($"M{x} {y + 20} h78 M{x} {y + 39} h78 M{x} {y + 58} h78", cloths[(one + 3) % 6].Fade(.7f), 7);
                                break;
                            case 2:
                                p.Fill(Circle(x + 24, y + 24, 8).Plus(Circle(x + 54, y + 24, 8), Circle(x + 24, y + 54, 8), Circle(x + 54, y + 54, 8)), Cream.Fade(.8f));
                                break;
                        }
                    }
                }
                for (int i = -5; i < 6; i++)
                {
                    p.Stroke($"M{i * 78} -400 V400 M-400 {i * 78} H400", Rgb(0x3A3070).Fade(.5f), 5);
                    p.Dashes(Shape($"M{i * 78 + 8} -400 V400 M-400 {i * 78 + 8} H400"), Cream, 3.5f, 10, 9);
                }
            }
        }
        p.Round(body, .5f, .34f);
        p.Stroke(body, Rgb(0x3A3E8C), 5);
        using (p.Inside(body))
        {
            p.Dashes(body, Cream, 26, 1, 20);
            p.Stroke(body, Rgb(0xF0867A), 20);
            p.Dashes(body, Cream, 4.5f, 13, 11);
        }
        // a thick back, and horns that catch the wind
        p.Stroke("M-160 20 C-60 -6 60 -6 176 20", Rgb(0x2E2A70).Fade(.3f), 12);
        p.Solid(Shape("M-286 10 C-326 -4 -350 -30 -352 -58 C-320 -62 -276 -44 -250 -12 Z"), Rgb(0x7A6AC0), 5, 5);
        p.Solid(Shape("M-270 76 C-312 92 -336 116 -336 144 C-300 144 -254 122 -232 92 Z"), Rgb(0x6FC0B4), 5, 5);
        SKPath face = Shape("M-306 30 C-280 -22 -230 -46 -166 -44 C-130 -20 -120 90 -160 116 C-220 116 -280 92 -306 30 Z");
        p.Solid(face, Rgb(0xFBEBCB), 4.5f, 5);
        p.Dashes(Shape("M-166 -34 C-134 -10 -126 84 -162 106"), Rgb(0xD8625A), 4.5f, 12, 9);
        Button(p, -196, -2, 33, Coral);
        Button(p, -190, 70, 29, Coral);
        p.Stroke("M-288 42 C-270 62 -250 62 -236 44", Rgb(0x4A1840), 7.5f);
    }

    private static void Button(Painter p, float x, float y, float radius, SKColor colour)
    {
        p.Solid(Circle(x, y, radius), colour, 5, 5);
        p.Stroke(Circle(x, y, radius * .68f), colour.Shade(.6f), 3.5f);
        foreach ((int dx, int dy) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
        {
            p.Fill(Circle(x + dx * radius * .22f, y + dy * radius * .22f, radius * .13f), Rgb(0x4A1830));
        }
        p.Stroke($"M{x - radius * .22f} {y - radius * .22f} l{radius * .44f} {radius * .44f} M{x + radius * .22f} {y - radius * .22f} l{-radius * .44f} {radius * .44f}", Cream, 4);
    }
}
