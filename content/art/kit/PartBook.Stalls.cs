using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Kit;

// for markets and presents
internal static partial class PartBook
{
    private static IEnumerable<Part> Stalls =>
    [
        .. from cloth in new[] { ("teal", Teal), ("red", Rgb(0xD8503E)), ("indigo", Indigo) }
           select new Part("awning-" + cloth.Item1, 216, 96, default, (p, box) => p.AwningPiece(box, cloth.Item2)),
        new("ink-frame", 80, 72, new(26, 26), (p, box) => p.InkFrame(box)),

        new("gift-bow", 104, 68, default, (p, box) => p.Bow(box.MidX, box.MidY)),
        new("band", 40, 40, new(18, 4), (p, box) => p.Band(box)),
        new("bunting", 270, 84, default, (p, box) => p.Bunting(box)),
        .. from cloth in new[] { ("teal", Teal), ("red", Rgb(0xC9483C)), ("indigo", Indigo) }
           select new Part("pennant-" + cloth.Item1, 332, 128, default, (p, box) => p.Pennant(box, cloth.Item2)),
        new("cover", 100, 100, new(36), (p, box) => p.Cover(box)),
    ];
}
