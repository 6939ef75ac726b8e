/*
 * Draws the pressable plate that the buttons share. Plate lays down shadow, outline and lip, lets
 * Face paint the surface on top, and returns the middle of that surface for the caller's contents.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

internal enum Press { Up, Down, Disabled }

/// <summary>Enamel, for everything that can be pressed: a face on a darker lip. The colour shows what happens.</summary>
internal static class EnamelParts
{
    private const float Lip = 10;
    private const float PressedLip = 3;

    /// <returns>the middle y of the face, for placing words and icons</returns>
    public static float Plate(this Painter p, Box box, SKColor colour, Press press = Press.Up, float radius = 30,
        float lip = Lip)
    {
        bool disabled = press == Press.Disabled, pressed = press == Press.Down;
        // Pressing moves the face without changing its height. In a box 100 high with a lip of 10,
        // it spans 4 to 86 when up and 11 to 93 when down, so the returned middle goes from 45 to
        // 52.
        float sunk = pressed ? lip - PressedLip : 0;
        var whole = box.Inset(0, sunk, 0, 0);
        var face = whole.Inset(4, 4, 4, 4 + lip - sunk);

        if (!disabled)
        {
            p.Shadow(whole.Rounded(radius), pressed ? 2 : 8, pressed ? 3 : 7, pressed ? .25f : .38f);
        }
        p.Fill(whole.Rounded(radius), disabled ? Rgb(0x857868) : colour.Line());
        p.Fill(whole.Inset(4).Rounded(radius - 4), disabled ? Rgb(0xA09383) : colour.Shade(.62f));
        Face(p, face, radius - 4, disabled ? Rgb(0xBFB3A2) : pressed ? colour.Shade(.18f) : colour, press);
        return face.MidY;
    }

    private static void Face(Painter p, Box face, float radius, SKColor colour, Press press)
    {
        var shape = face.Rounded(radius);
        p.Fill(shape, Gradient.Down(face.Y, face.Bottom,
            (0, colour.Light(press == Press.Disabled ? .15f : .34f)), (.55f, colour), (1, colour.Shade(.13f))));
        using var inside = p.Inside(shape);
        if (press == Press.Down)
        {
            // The clip keeps the blurred line within the face, where it darkens the rim as if the
            // face were sunk.
            p.Blurred(shape.Moved(0, -2), colour.Shade(.9f).Fade(.55f), 3, lineWidth: 10);
        }
        if (press != Press.Up)
        {
            return;
        }
        // Taking away a copy that is 5 lower leaves a thin bright strip along the top edge.
        p.Fill(shape.Minus(shape.Moved(0, 5)), SKColors.White.Fade(.5f));
        p.Fill(new Box(face.X + 10, face.Y + 9, face.Width - 20, face.Height * .36f).Rounded(radius * .7f),
            Gradient.Down(face.Y, face.Y + face.Height * .45f, SKColors.White.Fade(.28f), SKColors.White.Fade(.04f)));
    }
}
