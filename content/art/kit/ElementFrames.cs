/*
 * Produces three frames for each element, numbered 0 to 2 by how special the character is. All
 * works out the part names and defers the drawing to Frame, which paints around a hole for the
 * picture and then adds the ornaments and the element's icon.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>
/// Frames over a character's picture: a rim in the element's colour, with its pin. Special characters have studs, the rarest a
/// golden rim.
/// </summary>
internal static class ElementFrames
{
    private const float Size = 192;

    /// <summary>
    /// Wood goes by "Wind" in the part names, so its rarest frame is "BoxF_Wind_Sp2".
    /// </summary>
    public static IEnumerable<Part> All =>
        from element in Element.All
        from special in new[] { 0, 1, 2 }
        let name = element == Element.Wood ? "Wind" : char.ToUpperInvariant(element.Name[0]) + element.Name[1..]
        select new Part($"BoxF_{name}{special switch { 1 => "_Sp", 2 => "_Sp2", _ => "" }}", Size, (p, box) =>
        {
            using SKAutoCanvasRestore placed = p.At(box.X, box.Y);
            Frame(p, new(0, 0, Size, Size), element, special);
        });

    private static void Frame(Painter p, Box box, Element element, int special)
    {
        // The hole matches the picture area in CharacterCell, so change both together.
        var hole = box.Inset(13).Rounded(17);
        p.Hollow(hole, () =>
        {
            p.Fill(box.Rounded(28), (special == 2 ? Gold : element.Colour).Line());
            p.Fill(box.Inset(4).Rounded(24), Gradient.Along(0, 0, Size * .62f, Size, special == 2
                ? [Rgb(0xFFF3B8), Gold, Rgb(0xC9822E)]
                : [element.Colour.Light(.5f), element.Colour, element.Colour.Shade(.2f)]));
            p.Fill(box.Inset(10).Rounded(19), element.Colour.Shade(.8f));
        });
        if (special > 0)
        {
            // This line lies just inside the hole's edge, so it has to be drawn after Hollow has
            // ended.
            p.Stroke(box.Inset(15).Rounded(15), special == 2 ? element.Colour.Light(.35f) : Gold, 3.5f);
            // The upper left corner has no stud because the element's icon sits there.
            foreach (var (x, y) in new[] { (Size - 15, 15f), (15f, Size - 15), (Size - 15, Size - 15) })
            {
                p.Solid(Spark(x, y, 17, .5f), special == 2 ? element.Colour : Gold, 3, 2);
            }
        }
        p.Icon(element.Name, 27, 27, 54);
    }
}
