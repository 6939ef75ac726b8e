using System.Collections.Concurrent;

namespace Lanterns.Content.Figures;

/// <summary>The five tones of one material. Shade turns towards violet, light towards yellow, the line keeps the hue.</summary>
public sealed record Tones(SKColor Light, SKColor Base, SKColor Shade, SKColor Deep, SKColor Line)
{
    private const float Yellow = 95, Violet = 300, Plum = 320, Coral = 28, Red = 20;
    private static readonly ConcurrentDictionary<string, Tones> Known = new();

    public static implicit operator Tones(string hex) => Known.GetOrAdd(hex, text => Of(SKColor.Parse(text)));

    public static Tones Of(SKColor colour)
    {
        var (light, strength, hue) = Lch.Of(colour);
        return new(
            new Lch(Math.Min(.985f, light + .075f + (1 - light) * .06f), strength * .86f, hue).Towards(Yellow, 8).ToColour(),
            colour,
            new Lch(light * .86f - .015f, strength * 1.04f + .012f, hue).Towards(Violet, 14).ToColour(),
            new Lch(light * .70f - .02f, strength * 1.02f + .02f, hue).Towards(Violet, 24).ToColour(),
            new Lch(Math.Clamp(light * .40f + .04f, .20f, .42f), Math.Min(strength * .75f + .028f, .12f), hue)
                .Towards(Plum, 30).ToColour());
    }

    /// <summary>Skin stays warm in the shade.</summary>
    public static Tones Skin(SKColor colour)
    {
        var (light, strength, hue) = Lch.Of(colour);
        return new(
            new Lch(Math.Min(.985f, light + .03f), strength * .8f, hue).Towards(Yellow, 8).ToColour(),
            colour,
            new Lch(light * .905f, strength * 1.25f + .022f, hue).Towards(Coral, 26).ToColour(),
            new Lch(light * .80f, strength * 1.2f + .035f, hue).Towards(Red, 34).ToColour(),
            new Lch(light * .17f + .26f, .075f, hue).Towards(Red + 2, 40).ToColour());
    }

    /// <summary>The same material in the shade: the inside of a skirt, the far leg of an animal.</summary>
    public Tones InShade() => new(Base, Shade.Mix(Deep, .4f), Deep, Deep.Mix(Line, .5f), Line);

    public Tones Mix(SKColor other, float share) => Of(Base.Mix(other, share));
}
