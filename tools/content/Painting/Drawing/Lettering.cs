using static Lanterns.Content.Kit.Palette;

namespace Lanterns.Content.Painting;

internal enum Align { Left, Middle, Right }

/// <summary>The style of a text.</summary>
internal sealed record Lettering(float Size, SKColor Colour, bool Bold = true)
{
    /// <summary>The size for Chinese and Japanese, whose letters look larger.</summary>
    public float? HanSize { get; init; }

    public bool Serif { get; init; }

    /// <summary>Uses the font of the game's own buttons.</summary>
    public bool Round { get; init; }

    /// <summary>Colours from top to bottom instead of the plain one.</summary>
    public SKColor[]? Sheen { get; init; }

    public SKColor OutlineColour { get; init; }
    public float Outline { get; init; }

    /// <summary>Repeats the outline this far below the text, which gives it some thickness.</summary>
    public float Drop { get; init; }

    public float SizeIn(Language language) => language == Language.English ? Size : HanSize ?? Size;

    public Lettering Outlined(SKColor colour, float width, float drop = 0) =>
        this with { OutlineColour = colour, Outline = width, Drop = drop };

    /// <summary>Less than 1 for dense characters, whose small gaps would close.</summary>
    public float Roundness { get; init; } = 1;

    /// <summary>Big bold letters are drawn a little thicker and rounder, which looks friendlier.</summary>
    public float FatAt(float size) => Roundness * (!Bold ? 0 : size >= 40 ? size * .035f : size >= 30 ? size * .02f : 0);
}

/// <summary>Text styles of the interface. On paper, text has no outline; on sky and pictures, it always has one.</summary>
internal static class Letters
{
    public static readonly Lettering Heading = new(40, Ink);
    public static readonly Lettering Text = new(36, Ink, Bold: false) { HanSize = 34 };
    public static readonly Lettering Note = new(28, NoteInk, Bold: false);
    public static readonly Lettering Small = new(24, Cream) { HanSize = 26 };
    public static readonly Lettering OnSky = new Lettering(36, Cream).Outlined(DeepNight, 4.5f);
    public static readonly Lettering OnGlass = new(34, Cream);
    public static readonly Lettering GlassNote = new(28, PaleBlue, Bold: false);

    public static Lettering Button(SKColor face) => new Lettering(44, Cream).Outlined(face.Line(), 3.5f, 3);

    public static Lettering Ribbon(SKColor cloth) => new Lettering(54, Cream).Outlined(cloth.Line(), 4, 4);
}
