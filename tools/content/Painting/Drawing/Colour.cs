namespace Lanterns.Content.Painting;

/// <summary>Our rules for colours: light is warm cream, shade is dusty violet, never white, grey or black.</summary>
internal static class Colour
{
    private static readonly SKColor WarmLight = Rgb(0xFFF7DA);
    private static readonly SKColor CoolLight = Rgb(0xC8DCFF);
    private static readonly SKColor LineOfCreams = Rgb(0x70443A);

    public static SKColor Rgb(uint hex) => new(0xFF000000 | hex);

    public static SKColor Fade(this SKColor c, float alpha) =>
        c.WithAlpha((byte)Math.Clamp(alpha * c.Alpha, 0, 255));

    public static SKColor Mix(this SKColor a, SKColor b, float t)
    {
        byte Between(byte from, byte to) => (byte)(from + (to - from) * t);
        return new(Between(a.Red, b.Red), Between(a.Green, b.Green), Between(a.Blue, b.Blue), Between(a.Alpha, b.Alpha));
    }

    /// <summary>Multiplies by dusty violet: .16 is a soft shade, .6 the lip of a button, 1 an outline.</summary>
    public static SKColor Shade(this SKColor c, float k)
    {
        byte Darker(byte value, float full) => (byte)Math.Clamp(value * (1 + (full - 1) * k), 0, 255);
        return new(Darker(c.Red, .50f), Darker(c.Green, .36f), Darker(c.Blue, .52f), c.Alpha);
    }

    /// <summary>Mixes with cream. Blues and violets get a cool light instead, since cream would turn them grey.</summary>
    public static SKColor Light(this SKColor c, float k)
    {
        float cool = Math.Clamp((c.Blue - c.Red + 10) / 70f, 0, 1);
        return c.Mix(WarmLight.Mix(CoolLight, cool).WithAlpha(c.Alpha), k);
    }

    /// <summary>
    /// The outline for a colour: dark, with the same hue. Creams and skin colours get a warm brown instead of a greyish mauve.
    /// </summary>
    public static SKColor Line(this SKColor c)
    {
        int max = Math.Max(c.Red, Math.Max(c.Green, c.Blue)), min = Math.Min(c.Red, Math.Min(c.Green, c.Blue));
        bool cream = max > 200 && max - min < 85 && c.Red >= c.Blue;
        return cream ? LineOfCreams.WithAlpha(c.Alpha) : c.Shade(1);
    }
}
