using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>Signs on round buttons, in bars and beside settings.</summary>
internal static partial class ControlIcons
{
    public static readonly IconSet Set = new("controls", "Controls",
        new("back", Back), new("close", Close), new("plus", Plus), new("menu", Menu), new("info", Info),
        new("help", Help), new("search", Search), new("sort", Sort), new("filter", Filter), new("edit", Edit),
        new("trash", Trash), new("settings", Settings), new("sound", Sound), new("language", Languages),
        new("log", Log), new("auto", Auto), new("fast", Fast), new("skip", Skip), new("share", Share),
        new("download", Download), new("cloud", Cloud), new("clock", Clock), new("warning", Warning),
        new("crown", Crown), new("finger", Finger));

    private static readonly SKColor Ivory = Rgb(0xFFF3D8);

    private static void Back(Painter p) =>
        p.Solid(Shape("M6 46 L46 10 L46 31 C76 30 94 48 94 86 C84 68 70 62 46 62 L46 82 Z").Softened(5), Ivory);

    private static void Close(Painter p) => p.Solid(Cross(44, 11).Turned(45), Ivory);

    private static void Plus(Painter p) => p.Solid(Cross(42, 13), Ivory);

    private static SKPath Cross(float reach, float half) =>
        Block(50 - reach, 50 - half, reach * 2, half * 2, 6).Plus(Block(50 - half, 50 - reach, half * 2, reach * 2, 6));

    private static void Menu(Painter p)
    {
        for (int i = 0; i < 3; i++)
        {
            p.Solid(Block(10, 14 + i * 27, 80, 18, 8), Ivory, relief: 3);
        }
    }

    private static void Info(Painter p)
    {
        p.Solid(Circle(50, 50, 42), Sea, relief: 5);
        p.Fill(Circle(50, 28, 7.5f).Plus(Block(43, 42, 14, 34, 6)), SKColors.White);
    }

    private static void Help(Painter p)
    {
        p.Solid("M50 8 C78 8 92 24 92 44 C92 64 76 78 54 79 L34 94 L36 76 C18 72 8 60 8 44 C8 24 22 8 50 8 Z", Violet, relief: 5);
        p.Stroke("M37 34 C37 18 64 18 64 34 C64 44 50 44 50 54", SKColors.White, 9);
        p.Fill(Circle(50, 67, 5.5f), SKColors.White);
    }

    private static void Search(Painter p)
    {
        p.Rod("M62 62 L86 86", Timber, 12, 4.5f);
        p.Solid(Circle(40, 40, 33), Gold, relief: 5);
        p.Solid(Circle(40, 40, 21), Rgb(0xBFE8F2), 3, 3);
        p.Stroke("M28 40 Q28 29 38 27", SKColors.White, 5);
    }

    /// <summary>Bars sorted by length, with an arrow for the direction.</summary>
    private static void Sort(Painter p)
    {
        for (int i = 0; i < 3; i++)
        {
            p.Solid(Block(8, 14 + i * 27, 52 - i * 14, 17, 7), Ivory, relief: 3);
        }
        p.Solid(Shape("M71 12 H85 V58 H96 L78 88 L60 58 H71 Z").Softened(4), Gold);
    }

    private static void Filter(Painter p)
    {
        p.Solid(Shape("M8 12 H92 V24 L60 56 V82 L40 92 V56 L8 24 Z").Softened(5), Teal, relief: 5);
        p.Fill(Oval(50, 20, 33, 5), Teal.Shade(.75f));
    }

    private static void Edit(Painter p)
    {
        using var turned = p.At(50, 50, turn: 45);
        p.Solid("M-12 30 L0 52 L12 30 Z", Skin, relief: 2);
        p.Fill("M-5 43 L0 52 L5 43 Z", Ink);
        p.Solid(Block(-12, -30, 24, 60, 1), Gold, relief: 0);
        p.Fill(Block(-12, -30, 8, 60), Gold.Light(.45f));
        p.Fill(Block(5, -30, 7, 60), Gold.Shade(.28f));
        p.Solid(Block(-12, -50, 24, 18, 7), Pink, relief: 3);
        p.Solid(Block(-13, -36, 26, 9, 2), Steel, 3, 2);
    }

    private static void Trash(Painter p)
    {
        p.Solid("M18 34 H82 L76 86 Q75 93 68 93 H32 Q25 93 24 86 Z", Rgb(0x8FA6C8), relief: 5);
        p.Stroke("M38 48 L40 80 M50 48 V80 M62 48 L60 80", Rgb(0x8FA6C8).Shade(.6f), 5);
        p.Rod("M38 18 Q38 9 50 9 Q62 9 62 18", Steel, 5);
        p.Solid(Block(10, 18, 80, 16, 7), Steel, relief: 3);
    }

    private static void Settings(Painter p)
    {
        var wheel = Circle(50, 50, 31);
        for (int i = 0; i < 4; i++)
        {
            wheel = wheel.Plus(Block(40, 7, 20, 86, 5).Turned(i * 45));
        }
        p.Solid(wheel, Rgb(0xA3B4D2), relief: 5);
        p.Solid(Circle(50, 50, 14), Gold, 4, 3);
    }
}
