using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>
/// The parts of the interface that several screens use, by the names in the layouts. Parts of a single feature belong to its <see
/// cref="FeatureArt"/>. Parts are drawn as small as their corners allow; the slice says how far these reach in.
/// </summary>
internal static partial class PartBook
{
    private static readonly (string Name, SKColor Colour)[] Enamels =
        [("teal", Teal), ("brown", Brown), ("red", Red), ("gold", Gold), ("indigo", Indigo)];

    public static readonly Part[] All = [.. Sheets, .. Buttons, .. Inputs, .. Cells, .. Marks, .. Lights, .. Stalls];

    /// <summary>Backgrounds of panels, rows, bubbles and the like.</summary>
    private static IEnumerable<Part> Sheets =>
    [
        new("panel", 180, 200, new(60, 60, 60, 84), (p, box) => p.Panel(box)),
        new("panel-plain", 140, 170, new(48, 48, 48, 84), (p, box) => p.Panel(box, framed: false)),
        new("sheet", 180, 200, new(60, 60, 60, 84), (p, box) => p.Panel(box, framed: false, radius: 52)),
        new("well", 60, 60, new(24), (p, box) => p.Well(box)),
        new("well-round", 100, 84, new(44, 41), (p, box) => p.Well(box, 42)),
        new("row", 80, 80, new(30), (p, box) => p.RowSheet(box)),
        .. new[] { ("gold", Rgb(0xFFE39A)), ("tan", Rgb(0xEBD9B4)), ("red", Rgb(0xF8C0A8)), ("grey", Rgb(0xD3C8BA)) }
            .Select(tint => new Part("row-" + tint.Item1, 80, 80, new(30), (p, box) => p.RowSheet(box, tint.Item2))),
        new("ribbon", 200, RibbonParts.Height, new(72, 44), (p, box) => p.RibbonCloth(box, Indigo)),
        new("ribbon-red", 200, RibbonParts.Height, new(72, 44), (p, box) => p.RibbonCloth(box, Rgb(0xB8434E))),
        new("bubble", 220, 120, new(130, 44, 44, 44), (p, box) => p.BubblePaper(box, tail: .3f, tailUp: false)),
        new("bubble-up", 220, 120, new(130, 44, 44, 44), (p, box) => p.BubblePaper(box, tail: .3f, tailUp: true)),
        new("bubble-plain", 100, 100, new(44), (p, box) => p.PlainBubble(box.Rounded(34))),
        new("bubble-tail", 72, 40, default, (p, box) => p.BubbleTail(box, up: false)),
        new("bubble-tail-up", 72, 40, default, (p, box) => p.BubbleTail(box, up: true)),
        new("name-tag", 80, 52, new(30, 25), (p, box) => p.Solid(box.Rounded(26), Teal, 4, 2.5f)),

        new("glass", 72, 72, new(28), (p, box) => p.Pane(box)),
        new("glass-round", 80, 64, new(34, 31), (p, box) => p.Pane(box, 32)),
        new("toast", 104, 84, new(46, 41), (p, box) => p.Pane(box, 42, .93f)),
        new("counter", 72, 56, new(30, 27), (p, box) => p.CounterPill(box)),
        new("top-bar", 40, 172, new(16, 80), (p, box) => p.TopGlass(box)),
        Wood("lower-bar", 232),
        new("brass-edge", 64, 14, new(16, 6), (p, box) => p.BrassEdge(box.X, box.Y + 6, box.Width)),
        new("tray", 72, 80, new(32), (p, box) => p.Tray(box)),
        new("tray-current", 100, 110, new(40, 40, 40, 50), (p, box) => p.CurrentTray(box)),
    ];

    private static IEnumerable<Part> Buttons =>
    [
        .. from enamel in Enamels
           from press in new[] { Press.Up, Press.Down }
           select Button(enamel.Name + Ending(press), enamel.Colour, press),
        Button("disabled", Brown, Press.Disabled),
        new("price-well", 84, 72, new(38, 35), (p, box) => p.PriceWell(box, disabled: false)),
        new("price-well-disabled", 84, 72, new(38, 35), (p, box) => p.PriceWell(box, disabled: true)),

        .. from round in new[] { ("back", Brown, 104), ("close", Red, 88), ("info", Indigo, 72), ("plus", Teal, 64) }
           from press in new[] { Press.Up, Press.Down }
           select new Part($"round-{round.Item1}{Ending(press)}", round.Item3,
               (p, box) => p.RoundButton(round.Item1, box.MidX, box.MidY, box.Width, round.Item2, press)),
        .. from enamel in Enamels
           from press in new[] { Press.Up, Press.Down }
           select Round(enamel.Name + Ending(press), enamel.Colour, press),
        Round("disabled", Brown, Press.Disabled),
        new("charm", 112, (p, box) => p.CharmDisc(box.MidX, box.MidY)),
        new("tab-open", 100, 98, new(34, 34, 34, 24), (p, box) => p.TabLeaf(box, open: true)),
        new("tab-closed", 100, 98, new(34, 38, 34, 24), (p, box) => p.TabLeaf(box, open: false)),
    ];

    private static IEnumerable<Part> Inputs =>
    [
        new("trough", 80, 40, new(22, 19), (p, box) => p.BarTrough(box, onPaper: false)),
        new("trough-paper", 80, 40, new(22, 19), (p, box) => p.BarTrough(box, onPaper: true)),
        .. from fill in new[]
           {
               ("health", BarParts.Health), ("danger", Rgb(0xF0A030)), ("skill", BarParts.Skill),
               ("stamina", BarParts.Stamina), ("gold", Gold), ("teal", Teal),
           }
           select new Part("fill-" + fill.Item1, 80, 32, new(18, 15), (p, box) => p.BarFill(box, 1, fill.Item2)),
        new("fill-lost", 80, 32, new(18, 15), (p, box) => p.Fill(box.Rounded(16), BarParts.JustLost)),
        new("knob", 60, (p, box) => p.Knob(box.MidX, box.MidY)),
        new("switch-on", 136, 68, default, (p, box) => p.Switch(box.X, box.Y, on: true)),
        new("switch-off", 136, 68, default, (p, box) => p.Switch(box.X, box.Y, on: false)),
        new("check-on", 64, (p, box) => p.CheckBox(box.X, box.Y, ticked: true)),
        new("check-off", 64, (p, box) => p.CheckBox(box.X, box.Y, ticked: false)),
        new("field", 72, 96, new(26), (p, box) => p.FieldBox(box, focused: false)),
        new("field-focus", 72, 96, new(26), (p, box) => p.FieldBox(box, focused: true)),
        new("scroll-groove", 24, 48, new(11, 22), (p, box) => p.ScrollGroove(box)),
        new("scroll-thumb", 24, 96, new(11, 40), (p, box) => p.ScrollThumb(box)),
    ];

    /// <summary>
    /// In the game it is as wide as the screen, but it is baked narrow, because all its lines are horizontal. A lower window
    /// shows less of it.
    /// </summary>
    public static Part Wood(string name, float height)
    {
        const float narrow = .125f;
        return new(name, 1080 * narrow, height, new(0, 1), (p, box) =>
        {
            using SKAutoCanvasRestore squeezed = p.At(box.X, box.Y);
            p.Canvas.Scale(narrow, 1);
            p.Planks(new(0, 0, 1080, height));
        });
    }

    private static Part Button(string name, SKColor colour, Press press) =>
        new("button-" + name, 120, 112, new(44, 36, 44, 42), (p, box) => p.Plate(box, colour, press));

    private static Part Round(string name, SKColor colour, Press press) =>
        new("round-" + name, 104, (p, box) => p.Plate(box, colour, press, box.Width / 2, 8));

    private static string Ending(Press press) => press == Press.Down ? "-pressed" : "";
}
