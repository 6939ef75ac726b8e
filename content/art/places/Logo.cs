/*
 * Draws the game's title around a given point, in one or two lines depending on the language. Draw
 * picks the lines, and DrawLine paints each letter in several coats, from the shadow up to the
 * golden face. In the line that has a lantern for a letter, LanternRim stands in for the outlined
 * coats and Hang for the last one. A title of one line has no such letter, so Draw hangs a lantern
 * below it instead.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>The game's name, on a shallow arc. One of its letters is a lantern.</summary>
internal static class Logo
{
    private static readonly SKColor Night = Rgb(0x3A1E58);
    private static readonly SKColor Copper = Rgb(0xC9702E);
    public static readonly SKColor[] Golden = [Rgb(0xFFFDF0), Rgb(0xFFE79C), Rgb(0xF5B244)];

    /// <param name="Arc">how much lower the ends are than the middle</param>
    /// <param name="LanternAt">index of the letter that is replaced by a lantern, or -1</param>
    private readonly record struct Line(string Text, float Y, float Size, float Gap, float Arc, int LanternAt);

    public static void Draw(Painter p, float x, float y)
    {
        using var placed = p.At(x, y);
        // Index 2 in ALOFT is the O, which becomes the lantern. Its negative arc puts the ends 14
        // higher than the middle, against 22 lower for the line above, so the two lines curve in
        // opposite ways.
        Line[] lines = p.Language == Language.English
            ? [new("LANTERNS", -92, 158, 3, 22, -1), new("ALOFT", 98, 196, 8, -14, 2)]
            : [new(p.Language == Language.SimplifiedChinese ? "浮灯航路" : "浮燈航路", 0, 216, 12, 16, -1)];
        foreach (var line in lines)
        {
            DrawLine(p, line);
        }
        if (lines.Length == 1)
        {
            Hang(p, 0, 168, 100);
        }
    }

    private static void DrawLine(Painter p, Line line)
    {
        // The coats run from back to front. Rim repeats the width given to Outlined, so that the
        // lantern gets the same border as the letters; a rim of 0 marks the face, which sits 3
        // higher.
        var plain = new Lettering(line.Size, Copper) { Serif = true, Roundness = p.Language == Language.English ? 1 : .25f };
        (Lettering Look, float Rim, float Lower)[] coats =
        [
            (plain.Outlined(ShadowColour.Fade(.35f), 14), 14, 12), (plain.Outlined(Night, 17), 17, 8),
            (plain.Outlined(Copper, 7), 7, 0), (plain with { Sheen = Golden }, 0, -3),
        ];
        using SKAutoCanvasRestore placed = p.At(0, line.Y);
        p.OnArc(line.Text, plain, line.Gap, line.Arc, coats.Length, (letter, coat) =>
        {
            var (look, rim, lower) = coats[coat];
            if (letter != line.LanternAt)
            {
                p.Text(line.Text[letter].ToString(), 0, lower, look);
            }
            else if (rim > 0)
            {
                LanternRim(p, line.Size, look.OutlineColour, rim, lower);
            }
            else
            {
                Hang(p, 0, 0, line.Size * .96f);
            }
        });
    }

    private static void LanternRim(Painter p, float size, SKColor colour, float rim, float lower)
    {
        // This must match the .96 in DrawLine: the shift by 50 centres an outline 100 wide, and
        // 100 * .0096 is .96 of the size. For 196 both come to about 188.
        float scale = size * .0096f;
        var outline = Lantern.Outline.Placed(-50 * scale, -50 * scale + lower, scale);
        // Half of a stroke falls inside the outline, so it is twice as wide as the rim that should
        // show.
        p.Stroke(outline, colour, rim * 2);
        p.Fill(outline, colour);
    }

    private static void Hang(Painter p, float x, float y, float size) => p.HangingLantern(x, y, size, paper: Rgb(0xF0664A), shine: .94f);
}
