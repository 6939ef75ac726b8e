using Lanterns.Content.Kit;
using static Lanterns.Content.Kit.Palette;

namespace Lanterns.Content.Painting;

/// <summary>Every part of the kit in use and in all its states.</summary>
internal static partial class KitSheet
{
    public static readonly (float Width, float Height) Size = (SheetParts.Width, 2370);
    private const float Left = SheetParts.Side;
    private const float Right = 1080;

    public static void Draw(Painter p)
    {
        p.SheetGround(Size.Height, "Interface kit");
        Buttons(p, Left, 200);
        DialogAndRibbon(p, Right, 200);
        Lists(p, Left, 800);
        Inputs(p, Right, 800);
        Cells(p, Left, 1420);
        StatusBars(p, Left, 1740);
        Speech(p, 816, 1740);
        Colours(p, Left, 2070);
        Type(p, 960, 2070);
    }

    private static void Buttons(Painter p, float x, float y)
    {
        p.Heading("Buttons", x, y, 980);
        float row = y + 42;
        foreach (var (i, (words, colour, label)) in new[] { ("Set sail", Teal, "main 312 x 112"), ("Not now", Brown, "second"),
            ("Let go", Red, "refusing") }.Index())
        {
            p.Button(words, new(x + i * 336, row, 312, 112), colour);
            p.Label(label, x + 156 + i * 336, row + 140);
        }
        row += 176;
        p.Button("Set sail", new(x, row, 312, 112), Teal, Press.Down);
        p.Label("pressed", x + 156, row + 140);
        p.Button("Set sail", new(x + 336, row, 312, 112), Teal, Press.Disabled);
        p.Label("disabled", x + 492, row + 140);
        foreach (var (icon, dx, size, colour) in new[] { ("back", 724f, 104f, Brown), ("close", 826, 88, Red),
            ("plus", 908, 64, Teal), ("info", 976, 72, Indigo) })
        {
            p.RoundButton(icon, x + dx, row + 54, size, colour);
        }
        p.Label("back 104   close 88   plus 64   info 72", x + 828, row + 140);
        row += 176;
        p.PriceButton("Light 10", "stone", "50", new(x, row, 480, 124));
        p.Label("price button 480 x 124, gold: what matters now", x + 240, row + 152);
        p.PriceButton("Refill", "stone", "900", new(x + 504, row, 480, 124), Teal, affordable: false);
        p.Label("too dear: the dialog explains", x + 744, row + 152);
    }

    private static void DialogAndRibbon(Painter p, float x, float y)
    {
        p.Heading("Dialog and ribbon", x, y, 512);
        p.Dialog("Message", "Leave the deck and return to the title?", new(x, y + 110, 512, 430), "Yes", "No");
    }

    private static void Lists(Painter p, float x, float y)
    {
        p.Heading("Panel, tabs, list rows, scroll bar", x, y, 980);
        float panel = y + 128;
        p.Tab("Events", x + 268, panel - ListParts.TabRise, 216, open: false);
        p.Tab("Titles", x + 496, panel - ListParts.TabRise, 216, open: false);
        p.Badge("3", x + 470, panel - 74);
        p.Panel(new(x, panel, 936, 420));
        p.Tab("Daily", x + 40, panel - ListParts.TabRise, 216, open: true);
        p.Row(x + 40, panel + 44, 856, "achievement", "Win 5 battles", "Reward: 2 tickets", "Claim", Gold, progress: 1,
            progressText: "5/5");
        p.Row(x + 40, panel + 208, 856, "heart", "Give a present to a friend", "Reward: 300 money", "Go", Teal, progress: .4f,
            progressText: "2/5");
        p.ScrollBar(x + 956, panel + 4, 412, .04f, .42f);
    }

    private static void Inputs(Painter p, float x, float y)
    {
        p.Heading("Inputs", x, y, 512);
        var box = new Box(x, y + 40, 512, 508);
        p.Panel(box);
        p.Field("Mirelle", new(x + 44, box.Y + 48, 424, 96), count: "7/10");
        p.Slider(new(x + 44, box.Y + 191, 250, 26), .62f);
        p.Switch(x + 332, box.Y + 170, on: true);
        p.CheckBox(x + 44, box.Y + 262, ticked: true);
        p.Text("Auto", x + 126, box.Y + 295, Letters.Heading with { Size = 36 }, Align.Left);
        p.CheckBox(x + 236, box.Y + 262, ticked: false);
        p.Switch(x + 332, box.Y + 262, on: false);
        p.Text("Loading", x + 44, box.Y + 376, Letters.Note, Align.Left);
        p.Text("68%", x + 468, box.Y + 376, Letters.Note, Align.Right);
        p.Bar(new(x + 44, box.Y + 402, 424, 44), .68f, Gold, onPaper: true);
    }
}
