/*
 * Blends and fades colours channel by channel, dropping fractions.
 */
namespace Lanterns.Content.Figures;

public static class Colours
{
    public static SKColor Mix(this SKColor from, SKColor to, float share) => new(
        Blend(from.Red, to.Red, share),
        Blend(from.Green, to.Green, share),
        Blend(from.Blue, to.Blue, share),
        Blend(from.Alpha, to.Alpha, share));

    /// <summary>
    /// Replaces the alpha instead of scaling it: .22 becomes 56 of 255, and values outside 0 to 1
    /// are clamped.
    /// </summary>
    public static SKColor Fade(this SKColor colour, float alpha) => colour.WithAlpha((byte)(Math.Clamp(alpha, 0, 1) * 255));

    private static byte Blend(byte from, byte to, float share) => (byte)float.Lerp(from, to, share);
}
