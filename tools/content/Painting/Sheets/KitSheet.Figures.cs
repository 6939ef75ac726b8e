using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Painting;

// cells, bars, speech, colours and type
internal partial class KitSheet
{
    private static readonly Card[] Faces =
    [
        new(Element.Fire, 60, 6, "human"), new(Element.Water, 42, 5, "mer"), new(Element.Wood, 60, 4, "elf"),
        new(Element.Light, 33, 3, "beast"), new(Element.Dark, 57, 6, "undead"),
    ];

    private static void Cells(Painter p, float x, float y)
    {
        p.Heading("Character cells 192 x 192, 5 a row, gap 12; item cells 144, colour = grade", x, y, 1544);
        float row = y + 44;
        var shown = new[]
        {
            (CellMark.Locked, "fire, locked"), (CellMark.New, "water, new"), (CellMark.Chosen, "wood, chosen"),
                (CellMark.None, "light"),
            (CellMark.Unavailable, "dark, not available"),
        };
        foreach (var (i, ((mark, label), card)) in shown.Zip(Faces).Index())
        {
            p.CharacterCell(x + i * 204, row, card, mark);
            p.Label(label, x + 96 + i * 204, row + 214);
        }
        foreach (var (i, (icon, count, grade)) in new[] { ("ticket", "x3", 1), ("stone", "x50", 3), ("key", "x1", 4) }.Index())
        {
            p.ItemCell(1104 + i * 162, row, icon, count, grade);
        }
        foreach (var (i, count) in new[] { "3", "12", "99+" }.Index())
        {
            p.Badge(count, 1130 + i * (72 + i * 8), row + 190);
        }
        foreach (var (i, element) in Element.All.Index())
        {
            p.Icon(element.Name, 1376 + i * 50, row + 190, 50);
        }
    }

    private static void StatusBars(Painter p, float x, float y)
    {
        p.Heading("Status bars", x, y, 720);
        float top = y + 40;
        p.Pane(new(x, top, 720, 196));
        p.StaminaBar(new(x + 50, top + 28, 290, 40), 41, 68);
        p.StaminaBar(new(x + 402, top + 28, 290, 40), 84, 68);
        p.Label("over-filled: gold", x + 560, top + 92);
        p.Text("HP", x + 24, top + 130, Letters.Small with { Colour = Rgb(0xFFC9BE) }, Align.Left);
        p.Bar(new(x + 70, top + 116, 274, 28), .8f, BarParts.Health, before: .92f);
        p.Text("SP", x + 24, top + 166, Letters.Small with { Colour = Rgb(0xBFE2FF) }, Align.Left);
        p.Bar(new(x + 70, top + 155, 274, 22), 1, BarParts.Skill);
        p.Bar(new(x + 376, top + 128, 320, 36), .35f, Gold);
        p.Text("35/100", x + 536, top + 145, Letters.Small.Outlined(Rgb(0x2A1B3C), 4));
    }

    private static void Speech(Painter p, float x, float y)
    {
        p.Heading("Speech and toast", x, y, 776);
        p.Bubble("The wind has turned. Shall we sail before the lamps go out?", x, y + 66, 340,
            Letters.Text with { Size = 29 }, "Mirelle", .25f);
        p.Toast("Present received", "present", x + 566, y + 96);
        p.Toast("Party 1 saved", "characters", x + 572, y + 206);
    }

    private static void Colours(Painter p, float x, float y)
    {
        p.Heading("Colours", x, y, 880);
        (string Name, SKColor Colour)[] colours =
        [
            ("paper", Paper), ("line", PaperLine), ("ink", Ink), ("teal", Teal), ("brown", Brown), ("red", Red),
                ("gold", Gold), ("indigo", Indigo),
            .. Element.All.Select(e => (e.Name, e.Colour)), ("night", Night), ("dusk", Rgb(0x7A63A8)), ("peach", Rgb(0xF5AE8C)),
        ];
        foreach (var (i, (name, colour)) in colours.Index())
        {
            float left = x + i % 8 * 110, top = y + 36 + i / 8 * 130;
            p.Solid(Block(left, top, 98, 66, 18), colour, 4);
            p.Label(name, left + 49, top + 86);
            p.Text("#" + colour.ToString()[3..].ToUpperInvariant(), left + 49, top + 108, new(18, PaleBlue, Bold: false));
        }
    }

    private static void Type(Painter p, float x, float y)
    {
        p.Heading("Type", x, y, 632);
        p.Text("Ribbon 54", x, y + 66, Letters.Ribbon(Indigo), Align.Left);
        p.Text("Button 44", x + 320, y + 68, Letters.Button(Teal), Align.Left);
        p.Text("Text 36 reads like a letter.", x, y + 134, Letters.Text with { Colour = Cream }, Align.Left);
        p.Text("Note 28, never smaller than 24.", x, y + 184, Letters.GlassNote, Align.Left);
        var chinese = new Painter(p.Canvas, Language.TraditionalChinese);
        chinese.Text("標題 54", x, y + 244, Letters.Ribbon(Indigo), Align.Left);
        chinese.Text("按鈕 44", x + 240, y + 246, Letters.Button(Teal), Align.Left);
        chinese.Text("內文 34", x + 450, y + 248, Letters.Text with { Colour = Cream }, Align.Left);
    }
}
