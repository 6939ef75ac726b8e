using Lanterns.Content.Painting;

namespace Lanterns.Content.Figures;

/// <summary>
/// The star whale, which swims in its sleep. It can't be defeated, only woken: the more noise, the wider its eyes open.
/// </summary>
internal static class SleepyWhale
{
    public const float Width = 1240, Height = 960;

    private static readonly Tones Cap = "#E8786A", Trim = "#FFF3DC";
    private static readonly SKColor Lash = SKColor.Parse("#241A4E"), Water = SKColor.Parse("#BFE4FF");

    public enum Sleep { Fast, Light, None }

    /// <summary>The whole whale; the middle of its belly is at 600, 800.</summary>
    public static void Draw(Painting.Painter p, Sleep sleep)
    {
        var ink = new Ink(p.Canvas, 4.6f);
        ink.At(600, 900, 0, 1, 1, () => Whole(ink, sleep));
    }

    /// <summary>Its face in a square, for lists.</summary>
    public static void Face(Painting.Painter p, Sleep sleep)
    {
        (SKColor top, SKColor foot) = sleep == Sleep.None
            ? (SKColor.Parse("#F2A06A"), SKColor.Parse("#FFE3A0"))
            : (SKColor.Parse("#232B66"), SKColor.Parse("#8E7CC6"));
        p.Fill(new Box(0, 0, 192, 192).Rounded(), Painting.Gradient.Down(0, 192, top, foot));
        for (int i = 0; i < 9; i++)
        {
            p.Fill(Shapes.Spark(14 + i * 53 % 180, 10 + i * 31 % 70, 4 + i % 3 * 2), Whale.Star.Fade(.8f));
        }
        var ink = new Ink(p.Canvas, 5.6f);
        ink.At(188, 262, 0, .43f, .43f, () => Whole(ink, sleep));
    }

    private static void Whole(Ink ink, Sleep sleep)
    {
        // The lamp goes out when it falls asleep.
        var whale = new Whale(ink, light: sleep switch { Sleep.Fast => 0, Sleep.Light => .4f, _ => 1 });
        whale.Tail();
        whale.FarFin();
        if (sleep == Sleep.None)
        {
            ink.Inside(Shape.Closed("50,-752! -330,-860! -330,-650! 50,-730!"), () => ink.Glow(50, -742, 380, Whale.Lamp, .9f));
            ink.Inside(Shape.Closed("70,-752! 450,-850! 450,-660! 70,-730!"), () => ink.Glow(70, -742, 380, Whale.Lamp, .7f));
        }
        whale.Island();
        whale.Body();
        whale.NearFin();
        Eyes(ink, sleep);
        switch (sleep)
        {
            case Sleep.Fast:
                Nightcap(ink, -214, -464, -14);
                Bubble(ink, -398, -196, 66);
                Zs(ink);
                break;
            case Sleep.Light:
                Nightcap(ink, -120, -486, 16);
                foreach ((float x, float y, float size) in new[] { (-430f, -250f, 13f), (-462f, -196f, 9f), (-420f, -150f, 11f), (-478f, -246f, 7f) })
                {
                    ink.Print(Motif.Drop, x, y, size, Water, x);
                }
                foreach (float turn in new[] { -64f, -84, -104 })
                {
                    ink.At(-300, -470, turn + 74, () => ink.Flat("-7,-84! 7,-84! 4,-44! -4,-44!", Whale.Star));
                }
                break;
            default:
                ink.At(404, -470, 24, .84f, .84f, () => Nightcap(ink, 0, 0, 0));
                Spout(ink);
                break;
        }
    }

    private static void Eyes(Ink ink, Sleep sleep)
    {
        var face = new CreatureFace(ink) { Mood = Mood.Own };
        switch (sleep)
        {
            case Sleep.Fast:
                Shut(ink, -304, -296, 24, 15);
                Shut(ink, -152, -296, 34, 20);
                ink.Crease("-372,-246 -330,-232 -290,-236 -262,-246", 9, Whale.Night.Line, fromEdge: true);
                ink.Spot(-352, -236, 13, 9, SKColor.Parse("#7E2A3C"));
                break;
            case Sleep.Light:
                Shut(ink, -304, -298, 24, 12);
                face.SleepyEye(-150, -300, 29, 37, Whale.Iris);
                ink.Cord("-196,-366 -150,-374 -108,-356", 9, Lash);
                ink.Crease("-372,-236 -320,-250 -260,-230 -200,-246 -130,-230", 9, Whale.Night.Line, fromEdge: true);
                break;
            default:
                face.Eye(-302, -306, 25, 35, Whale.Iris);
                face.Eye(-150, -306, 34, 44, Whale.Iris);
                ink.Cord("-334,-372 -306,-384 -280,-376", 8, Lash);
                ink.Cord("-190,-386 -150,-398 -110,-382", 9, Lash);
                ink.Crease("-372,-256 -300,-222 -200,-214 -100,-238", 10, Whale.Night.Line, fromEdge: true);
                break;
        }
        float warm = sleep == Sleep.None ? 1.35f : 1;
        face.Blush(-100, -256, 36 * warm);
        face.Blush(-346, -262, 24 * warm);
    }

    /// <summary>A closed eye: a soft downward arch with lashes and a light edge.</summary>
    private static void Shut(Ink ink, float x, float y, float half, float depth)
    {
        string lid = $"{x - half},{y} {x},{y + depth} {x + half},{y}";
        ink.Cord(lid, 15, SKColor.Parse("#8F8ADB"));
        ink.Cord(lid, 9, Lash);
        foreach (float side in new[] { -1f, 0, 1 })
        {
            float at = x + side * half * .62f, foot = y + depth * (side == 0 ? 1 : .62f);
            ink.Cord($"{at},{foot} {at + side * 6},{foot + 14}", 6, Lash);
        }
    }

    private static void Nightcap(Ink ink, float x, float y, float turn) => ink.At(x, y, turn, () =>
    {
        ink.Patterned("-104,6! -84,-92 -10,-164 90,-176 168,-130 206,-56 178,-36 128,-86 84,-92 104,-30 104,12!", Cap, () =>
        {
            for (int i = 0; i < 4; i++)
            {
                ink.At(i * 66 - 92, 0, 22, () => ink.Flat("0,40! 0,-260! 26,-260! 26,40!", Trim.Base.Fade(.85f)));
            }
        });
        ink.Band("-112,8 0,-14 112,14", Trim, 22, 24, 22);
        ink.Solid(Shape.Oval(196, -26, 32, 32), Trim);
        ink.Crease("180,-40 192,-22 186,-6", 5, Trim.Shade);
    });

    private static void Bubble(Ink ink, float x, float y, float radius)
    {
        ink.Spot(x, y, radius, radius, Water.Fade(.26f));
        ink.Stroke(Shape.Oval(x, y, radius, radius), 5, Water.Fade(.9f));
        ink.Cord($"{x - radius * .62f},{y - radius * .1f} {x - radius * .5f},{y - radius * .5f} {x - radius * .14f},{y - radius * .66f}", 9, SKColors.White.Fade(.95f));
        ink.Spot(x + radius * .42f, y + radius * .46f, 9, 7, SKColors.White.Fade(.7f));
    }

    private static void Zs(Ink ink)
    {
        foreach ((float x, float y, float size) in new[] { (-404f, -408f, 24f), (-452f, -492f, 36f), (-408f, -606f, 52f) })
        {
            ink.At(x, y, -8, size / 50, size / 50, () =>
            {
                SKPath z = Shape.Closed("-46,-50! 46,-50! 46,-26! -8,26! 46,26! 46,50! -46,50! -46,24! 6,-26! -46,-26!");
                ink.Stroke(z, 18, SKColor.Parse("#2A2460"));
                ink.Flat(z, SKColor.Parse("#E9E4FF"));
            });
        }
    }

    private static void Spout(Ink ink)
    {
        ink.Glow(-250, -590, 190, Whale.Star, .6f);
        foreach ((float x, float y, float size) in new[]
        {
            (-240f, -520f, 20f), (-282f, -570f, 26f), (-196f, -574f, 24f), (-330f, -622f, 18f), (-242f, -640f, 34f), (-160f, -630f, 20f),
            (-296f, -694f, 22f), (-190f, -700f, 26f), (-372f, -570f, 14f), (-118f, -570f, 14f),
        })
        {
            ink.Sign(Motif.Star, x, y, size, Materials.Gold, x);
        }
    }
}
