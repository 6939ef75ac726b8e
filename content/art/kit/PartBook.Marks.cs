using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

// cells, marks, light and shade
internal static partial class PartBook
{
    private static IEnumerable<Part> Cells =>
    [
        .. Element.All.Select(e => Cell(e.Name, e.Colour)),
        Cell("plain", Rgb(0xB7A48C)),
        .. Element.All.Select(e => Rim(e.Name, e.Colour)),
        Rim("plain", Rgb(0xB7A48C)),
        new("cell-chosen", 100, 100, new(40), (p, box) => p.Fill(box.Inset(-7).Rounded(34), CellParts.Glowing)),
        new("cell-veil", 80, 80, new(30), (p, box) => p.Fill(box.Rounded(28), DeepNight.Fade(.62f))),
        new("cell-foot", 60, 64, new(22, 4, 22, 22), (p, box) => p.CellFoot(box)),
        .. Enumerable.Range(0, 5).Select(grade =>
            new Part("item-" + grade, 100, 100, new(30), (p, box) => p.ItemFrame(box, grade))),
        new("item-empty", 144, (p, box) => p.EmptyCell(box.X, box.Y)),
        new("frame-gold", 100, 100, new(36), (p, box) => p.Hollow(box.Inset(13).Rounded(18), () => p.GoldFrame(box))),
        new("evening", 100, 100, new(4), (p, box) => p.Fill(box.Rounded(), Gradient.Along(box.X, box.Y, box.Right, box.Bottom,
            Rgb(0x2A2F78), Rgb(0x6A4FA8), Rgb(0xE07F8A)))),
    ];

    private static IEnumerable<Part> Marks =>
    [
        new("badge", 64, 48, new(26, 23), (p, box) => p.BadgePlate(box)),
        new("dot", 36, (p, box) => p.BadgePlate(box)),
        .. Enamels.Select(e => new Part("tag-" + e.Name, 44, 36, new(16, 15),
            (p, box) => p.Solid(box.Rounded(12), e.Colour, 3.5f, 2))),
        new("stamp", 120, (p, box) => p.InkStamp(box.MidX, box.MidY)),
        new("rank-medal", 148, (p, box) => p.Medal(box.MidX, box.MidY)),
        .. new[] { ("done", 104, Teal), ("now", 132, Gold), ("locked", 104, Rgb(0x8C86A8)), ("boss", 124, Red) }
            .Select(m => new Part("marker-" + m.Item1, m.Item2, (p, box) => p.Marker(box, m.Item3))),

        new("rare-star", 62, (p, box) => p.Stars(box.MidX, box.MidY, 1, 56)),
        new("rare-star-empty", 62, (p, box) => p.EmptyStar(box.MidX, box.MidY, 56)),
        new("spark", 52, (p, box) => p.Fill(Spark(box.MidX, box.MidY, 26), Rgb(0xF7D27A))),
        new("button-spark", 30, (p, box) =>
        {
            p.Fill(Spark(box.MidX, box.MidY + 2, 13), Teal.Shade(.8f).Fade(.6f));
            p.Fill(Spark(box.MidX, box.MidY, 13), Rgb(0xFFE9A8));
        }),
        new("arrow", 72, 60, default, (p, box) =>
            p.Solid(Shape("M-36 -30 H36 L0 26 Z").Softened(9).Moved(box.MidX, box.MidY), Gold, 5)),
        new("arrow-flat", 76, 72, default, (p, box) =>
            p.Fill(Shape("M-36 -18 h34 v-16 l36 34 l-36 34 v-16 h-34 Z").Softened(4).Moved(box.MidX, box.MidY), Rgb(0xC79A62))),
        new("page", 18, (p, box) => p.Solid(box.Inset(4).Rounded(5), Rgb(0xF0DCC0), 2)),
        new("page-current", 18, (p, box) => p.Solid(box.Inset(2).Rounded(7), Gold, 2)),
        new("tab-dash", 68, 7, default, (p, box) => p.Fill(box.Rounded(3.5f), Gold)),
        new("cord", 10, 32, new(0, 4), (p, box) => p.Cord(box)),
    ];

    /// <summary>Plain shapes to be tinted and stretched, and glows to be added to what is behind them.</summary>
    private static IEnumerable<Part> Lights =>
    [
        new("white", 8, 8, new(2), (p, box) => p.Fill(box.Rounded(), SKColors.White)),
        new("white-round", 64, 64, new(28), (p, box) => p.Fill(box.Rounded(28), SKColors.White)),
        new("white-disc", 128, (p, box) => p.Fill(box.Rounded(64), SKColors.White)),
        new("dim", 8, 8, new(2), (p, box) => p.Fill(box.Rounded(), Rgb(0x120C30).Fade(.68f))),
        new("fade-paper", 16, 60, new(4, 0), (p, box) => p.Wash(box, Paper.Fade(0), Paper)),
        new("fade-night", 16, 60, new(4, 0), (p, box) => p.Wash(box, ShadowColour.Fade(0), ShadowColour.Fade(.7f))),
        new("foot-shadow", 160, 40, default, (p, box) =>
            p.Blurred(Oval(box.MidX, box.MidY, 72, 14.4f), Rgb(0x1E1238).Fade(.4f), 4.3f)),
        new("glow", 128, (p, box) => p.Fill(box.Rounded(64),
            Gradient.Round(box.MidX, box.MidY, 64, (0, SKColors.White), (.4f, SKColors.White.Fade(.35f)),
                (1, SKColors.White.Fade(0))))),
        new("rays", 256, (p, box) => p.Rays(box.MidX, box.MidY, 128, 26, SKColors.White, 1)),
    ];

    private static Part Cell(string name, SKColor colour) =>
        new("cell-" + name, 100, 100, new(40), (p, box) => p.CellFrame(box, colour));

    /// <summary>A frame without its middle, to cover the corners of a square picture.</summary>
    private static Part Rim(string name, SKColor colour) => new("rim-" + name, 100, 100, new(40),
        (p, box) => p.Hollow(box.Inset(13).Rounded(17), () => p.CellFrame(box, colour)));
}
