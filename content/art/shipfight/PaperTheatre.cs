using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.ShipFight;

/// <summary>The paper theatre in which a fight is played with ships on sticks.</summary>
internal static class PaperTheatre
{
    /// <summary>
    /// The frame of the stage, 1080 x 1320, with the middle of its opening at 0,0. Everything on the stage is behind it.
    /// </summary>
    public static void Stage(Painter p)
    {
        SKPath opening = Shape("M-440 -330 C-300 -400 300 -400 440 -330 V330 H-440 Z");
        SKPath frame = Block(-520, -560, 1040, 1200, 40).Minus(opening);
        p.Hollow(opening, () => p.Shadow(Block(-520, -560, 1040, 1200, 40), 14, 16, .5f));
        p.Solid(frame, Rgb(0xA8623E), 6, 10);
        using (p.Inside(frame))
        {
            for (int i = 0; i < 13; i++)
            {
                p.Stroke($"M-530 {-500 + i * 92} Q0 {-490 + i * 92} 530 {-500 + i * 92}", Rgb(0x6A3434).Fade(.5f), 4);
            }
        }
        // curtains, drawn aside
        foreach (int side in new[] { -1, 1 })
        {
            using SKAutoCanvasRestore placed = p.At(0, 0, 1, 0, mirrored: side > 0);
            SKPath cloth = Shape("M-462 -400 H-250 C-260 -180 -300 -40 -400 40 C-372 60 -366 200 -362 340 H-462 Z");
            p.Solid(cloth, Rgb(0xC8363E), 5.5f, 8);
            using (p.Inside(cloth))
            {
                foreach ((int top, int knot) in new[] { (-300, -416), (-346, -424), (-392, -434), (-434, -446) })
                {
                    p.Stroke($"M{top} -400 C{top - 8} -180 {top - 30} -40 {knot} 40 C{knot + 14} 80 {knot + 22} 200 {knot + 20} 340", Rgb(0x7A1A3E).Fade(.7f), 9);
                    p.Stroke($"M{top + 14} -400 C{top + 6} -180 {top - 16} -40 {knot + 6} 34", Rgb(0xFF9A7A).Fade(.4f), 6);
                }
            }
            p.Solid(Shape("M-470 20 C-440 44 -410 50 -380 24 L-376 52 C-410 80 -446 72 -470 52 Z"), Gold, 4.5f, 4);
        }
        // valance with a fringe
        for (int i = 0; i < 8; i++)
        {
            float x = -460 + i * 115;
            p.Solid(Shape($"M{x} -440 H{x + 115} V-330 C{x + 96} -268 {x + 19} -268 {x} -330 Z"), i % 2 == 0 ? Rgb(0xD8423C) : Rgb(0xF2B43A), 5, 7);
            p.Dashes(Shape($"M{x + 8} -322 C{x + 24} -280 {x + 91} -280 {x + 107} -322"), Cream, 6, .1f, 13);
        }
        p.Solid(Block(-500, -478, 1000, 48, 14), Gold, 5, 5);
        p.Solid(Block(-520, 322, 1040, 50, 12), Rgb(0xD8945A), 5.5f, 6);
        for (int i = 0; i < 9; i++)
        {
            float x = -416 + i * 104;
            p.Glow(x, 296, 80, LampLight, .8f, .5f);
            p.Solid(Shape($"M{x - 34} 330 C{x - 34} 286 {x + 34} 286 {x + 34} 330 Z"), Gold, 4.5f, 4);
        }
    }

    /// <summary>The back of the stage.</summary>
    public static void Backdrop(Painter p)
    {
        p.Fill(Block(-450, -400, 900, 740), Gradient.Down(-380, 330, Rgb(0x26307A), Rgb(0x4E4598), Rgb(0xB070A8), Rgb(0xF0A08E)));
        foreach ((float x, float y, float size) in new[] { (-250f, -150f, 26f), (-60, -210, 34), (150, -130, 22), (290, -200, 30), (20, -60, 18) })
        {
            p.Stroke($"M{x} -400 V{y - size}", Cream.Fade(.5f), 2.5f);
            p.Solid(Star(x, y, size), Gold, 4, 3);
        }
        foreach ((int row, uint colour) in new[] { (0, 0x9AA8E8u), (1, 0xC4C8F6u), (2, 0xEFEAFFu) })
        {
            SKPath waves = Shape(b =>
            {
                b.MoveTo(-480, 360);
                b.LineTo(-480, 190 + row * 52);
                for (int i = 0; i < 9; i++)
                {
                    float x = -480 + i * 110 + row * 30;
                    b.CubicTo(x + 6, 120 + row * 52, x + 104, 120 + row * 52, x + 110, 190 + row * 52);
                }
                b.LineTo(560, 360);
                b.Close();
            });
            p.Shadow(waves, -5, 6, .25f);
            p.Solid(waves, Rgb(colour), 4, 6);
        }
    }
}
