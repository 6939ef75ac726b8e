namespace Lanterns.Platform;

/// <summary>How letters look, beside their size and colour.</summary>
/// <param name="Bold">the strong cut</param>
/// <param name="Serif">for titles and stories</param>
/// <param name="Outline">pixels that the letter is drawn thicker by, for the dark rim under a text on a picture</param>
/// <param name="Language">"tc", "jp", "sc" or "en": the same character is written differently</param>
public readonly record struct LetterStyle(bool Bold = false, bool Serif = false, float Outline = 0, string Language = "");

/// <summary>One letter in the renderer's own picture of letters. All lengths are pixels.</summary>
/// <param name="Texture">null for a space</param>
/// <param name="Piece">where it lies in that picture: left, top, right, bottom, each from 0 to 1</param>
/// <param name="Offset">from the pen on the base line to the letter's upper left corner, y downwards</param>
/// <param name="Size">of the piece</param>
/// <param name="Advance">how far the pen goes on</param>
/// <param name="IsPainted">it has colours of its own, as an emoji does: no rim, no shadow, and no text's colour</param>
public sealed record Glyph(
    Texture? Texture, Vector4 Piece, Vector2 Offset, Vector2 Size, float Advance, bool IsPainted = false);

/// <summary>Draws letters at the size in pixels at which they will be seen, so that they are sharp in every window.</summary>
public interface IFonts
{
    /// <summary>Grows when letters that were handed out before have lost their place.</summary>
    int Version => 0;

    Glyph Letter(int codePoint, float pixels, LetterStyle style);
}

/// <summary>Letters without pictures: wide ones a full square, others half of it. Enough to lay texts out.</summary>
public sealed class PlainFonts : IFonts
{
    public Glyph Letter(int codePoint, float pixels, LetterStyle style) =>
        new(null, default, default, default, codePoint < 0x1100 ? pixels / 2 : pixels);
}
