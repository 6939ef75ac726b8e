/*
 * Converts screen colours to OKLCH and back, so that hue and strength can be changed separately.
 * Of decodes the bytes to linear light, takes cube roots of three mixed channels and reads
 * strength and hue from a vector. ToColour runs the reverse path through Rgb and Byte. Values are
 * immutable, so Towards returns a changed copy.
 */
namespace Lanterns.Content.Figures;

/// <summary>
/// A colour by lightness (0 to 1), strength and hue in degrees, in the OKLCH space, where equal steps look equal.
/// </summary>
public readonly record struct Lch(float Light, float Strength, float Hue)
{
    public static Lch Of(SKColor colour)
    {
        float r = Linear(colour.Red), g = Linear(colour.Green), b = Linear(colour.Blue);
        float l = MathF.Cbrt(.4122214708f * r + .5363325363f * g + .0514459929f * b);
        float m = MathF.Cbrt(.2119034982f * r + .6806995451f * g + .1073969566f * b);
        float s = MathF.Cbrt(.0883024619f * r + .2817188376f * g + .6299787005f * b);
        float light = .2104542553f * l + .7936177850f * m - .0040720468f * s;
        var hue = new Vector2(
            1.9779984951f * l - 2.4285922050f * m + .4505937099f * s,
            .0259040371f * l + .7827717662f * m - .8086757660f * s);
        // Adding 360 before the remainder turns a negative angle such as -30 into 330.
        return new(light, hue.Length(), (Angle.Of(hue) + 360) % 360);
    }

    /// <summary>Turns the hue towards another one, by no more than the limit.</summary>
    public Lch Towards(float hue, float limit)
    {
        // Finds the shorter way round: from 350 to 10 gives 200 - 180 = 20. With limit 15 the
        // result is 365, which isn't wrapped back. The limit must not be negative, or Clamp
        // throws.
        float way = (hue - Hue + 540) % 360 - 180;
        return this with { Hue = Hue + Math.Clamp(way, -limit, limit) };
    }

    /// <summary>The colour for the screen. If the screen can't show it, it gets weaker until it can.</summary>
    public SKColor ToColour()
    {
        const float tolerance = .002f;
        float strength = Strength;
        Vector3 rgb = Rgb(strength);
        // Twelve cuts leave about 28% of the strength; light and hue stay. Whatever still lies
        // outside is clamped in Byte.
        for (int tries = 0; tries < 12 && !Shown(rgb, tolerance); tries++)
        {
            strength *= .9f;
            rgb = Rgb(strength);
        }
        return new(Byte(rgb.X), Byte(rgb.Y), Byte(rgb.Z));
    }

    private Vector3 Rgb(float strength)
    {
        float a = strength * Angle.Cos(Hue), b = strength * Angle.Sin(Hue);
        // Cubing undoes the cube roots taken in Of.
        float l = MathF.Pow(Light + .3963377774f * a + .2158037573f * b, 3);
        float m = MathF.Pow(Light - .1055613458f * a - .0638541728f * b, 3);
        float s = MathF.Pow(Light - .0894841775f * a - 1.2914855480f * b, 3);
        return new(
            4.0767416621f * l - 3.3077115913f * m + .2309699292f * s,
            -1.2684380046f * l + 2.6097574011f * m - .3413193965f * s,
            -.0041960863f * l - .7034186147f * m + 1.7076147010f * s);
    }

    private static bool Shown(Vector3 rgb, float tolerance) =>
        Math.Min(rgb.X, Math.Min(rgb.Y, rgb.Z)) > -tolerance && Math.Max(rgb.X, Math.Max(rgb.Y, rgb.Z)) < 1 + tolerance;

    private static float Linear(byte channel)
    {
        float value = channel / 255f;
        return value <= .04045f ? value / 12.92f : MathF.Pow((value + .055f) / 1.055f, 2.4f);
    }

    private static byte Byte(float linear)
    {
        float value = Math.Clamp(linear, 0, 1);
        value = value <= .0031308f ? value * 12.92f : 1.055f * MathF.Pow(value, 1 / 2.4f) - .055f;
        // The added half rounds to the nearest step, since the cast cuts off fractions.
        return (byte)(Math.Clamp(value, 0, 1) * 255 + .5f);
    }
}
