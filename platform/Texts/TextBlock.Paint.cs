/*
 * Hands the letters that Lay has placed to the painter as quads: shadow first, then rim, then
 * text. Paint renews the packed colours if one has changed, then places upright letters in pixels
 * itself and leaves turned ones to the painter's Lay.
 */
namespace Lanterns.Platform;

/// <content>Giving its letters to the painter.</content>
internal sealed partial class TextBlock
{
    /// <param name="shown">how many of the letters</param>
    public void Paint(Painter painter, Color ink, in TextLook look, int shown)
    {
        if (packedFor != (ink, look.OutlineColor, look.ShadowColor))
        {
            Pack(ink, look.OutlineColor, look.ShadowColor);
        }
        // Letters laid out for 40 pixels per unit and painted at 50 are stretched by 1.25.
        float scale = painter.PixelsPerUnit / pixelsPerUnit;
        if (!painter.IsUpright)
        {
            PaintTurned(painter, shown);
            return;
        }
        Vector2 origin = painter.Origin;
        // At their own size, letters start on a whole pixel, or they would blur.
        if (MathF.Abs(scale - 1) < 1e-3f)
        {
            (scale, origin) = (1, new(MathF.Round(origin.X), MathF.Round(origin.Y)));
        }
        foreach (ref Letter letter in letters.AsSpan(0, count))
        {
            if (letter.Index >= shown)
            {
                // Stopping here would lose letters, as the numbers start again for rim and text.
                continue;
            }
            Vector2 a = origin + letter.Place * scale, c = a + letter.Size * scale;
            ref Quad quad = ref painter.AddUnplaced(letter.Texture, letter.Piece, letter.Packed);
            quad.A = a;
            quad.B = new(c.X, a.Y);
            quad.C = c;
            quad.D = new(a.X, c.Y);
        }
    }

    private void PaintTurned(Painter painter, int shown)
    {
        float unit = 1 / pixelsPerUnit;
        foreach (ref Letter letter in letters.AsSpan(0, count))
        {
            if (letter.Index >= shown)
            {
                continue;
            }
            // In units, with y negated below because places count downwards.
            Vector2 from = letter.Place * unit, to = from + letter.Size * unit;
            ref Quad quad = ref painter.AddUnplaced(letter.Texture, letter.Piece, letter.Packed);
            painter.Lay(ref quad, new Vector4(from.X, -to.Y, to.X, -from.Y));
        }
    }

    private void Pack(Color ink, Color rim, Color shadow)
    {
        packedFor = (ink, rim, shadow);
        (uint own, uint around, uint below) =
            (DrawList.Pack(ink), DrawList.Pack(rim.Fade(ink.A)), DrawList.Pack(shadow.Fade(ink.A)));
        for (int i = 0; i < count; i++)
        {
            ref Letter letter = ref letters[i];
            // Three plain letters with shadow and rim: 0 to 2 are shadow, 3 to 5 rim, 6 to 8 text.
            letter.Packed = i < firstOfRim ? below : i < firstOfText ? around
                : letter.Color is { } other ? DrawList.Pack(other.Fade(ink.A)) : own;
        }
    }
}
