namespace Lanterns.Platform;

/// <summary>How letters look, apart from their size and colour.</summary>
/// <param name="Bold">the strong cut</param>
/// <param name="Serif">for titles and stories</param>
/// <param name="Outline">
/// by how many pixels the letter is drawn thicker, for the dark rim around texts on pictures
/// </param>
/// <param name="Language">"tc", "jp", "sc" or "en": the same character is written differently</param>
public readonly record struct LetterStyle(bool Bold = false, bool Serif = false, float Outline = 0, string Language = "");

/// <summary>One letter in the picture that holds all drawn letters. All lengths are pixels.</summary>
/// <param name="Texture">null for a space</param>
/// <param name="Piece">where it lies in that picture: left, top, right, bottom, each from 0 to 1</param>
/// <param name="Offset">from the pen on the base line to the letter's upper left corner, y downwards</param>
/// <param name="Size">of the piece</param>
/// <param name="Advance">how far the pen moves for the next letter</param>
/// <param name="IsPainted">
/// it has its own colours, as an emoji does, and so no rim, no shadow, and not the text's colour
/// </param>
public sealed record Glyph(
    Texture? Texture, Vector4 Piece, Vector2 Offset, Vector2 Size, float Advance, bool IsPainted = false);

/// <summary>Draws letters at the size in pixels at which they will be seen, so that they are sharp in every window.</summary>
public interface IFonts
{
    /// <summary>Grows when earlier letters are no longer valid.</summary>
    int Version => 0;

    Glyph Letter(int codePoint, float pixels, LetterStyle style);
}

/// <summary>
/// Letters without pictures, which are enough for laying out texts: wide ones take a full square, others half of it.
/// </summary>
public sealed class PlainFonts : IFonts
{
    public Glyph Letter(int codePoint, float pixels, LetterStyle style) =>
        new(null, default, default, default, codePoint < 0x1100 ? pixels / 2 : pixels);
}
