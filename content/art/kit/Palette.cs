using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Kit;

/// <summary>All named colours. Pictures may mix their own; controls and texts only use these.</summary>
internal static class Palette
{
    // paper and text
    public static readonly SKColor Paper = Rgb(0xF8EDD5);
    public static readonly SKColor PaperRim = Rgb(0xFFFAEC);
    public static readonly SKColor PaperLine = Rgb(0xD9BF90);
    public static readonly SKColor PaperOutline = Rgb(0x7A5244);
    public static readonly SKColor Well = Rgb(0xEAD8B2);
    public static readonly SKColor Ink = Rgb(0x5E3F38);
    public static readonly SKColor NoteInk = Rgb(0x8A6A58);

    // buttons
    public static readonly SKColor Teal = Rgb(0x2FA093);
    public static readonly SKColor Brown = Rgb(0xA07350);
    public static readonly SKColor Red = Rgb(0xDE4F3C);
    public static readonly SKColor Gold = Rgb(0xF0B43D);
    public static readonly SKColor Indigo = Rgb(0x4450A0);

    // the night sky in the background
    public static readonly SKColor Night = Rgb(0x232A5A);
    public static readonly SKColor DeepNight = Rgb(0x1A1844);
    public static readonly SKColor ShadowColour = Rgb(0x150E30);
    public static readonly SKColor Cream = Rgb(0xFFF8E6);
    public static readonly SKColor PaleBlue = Rgb(0xC9D0FF);
    public static readonly SKColor LampLight = Rgb(0xFFB95A);

    // materials of icons and props
    public static readonly SKColor Coral = Rgb(0xE8614A);
    public static readonly SKColor Parchment = Rgb(0xF8E8C8);
    public static readonly SKColor Timber = Rgb(0xB07A4C);
    public static readonly SKColor Leaf = Rgb(0x6FBF4F);
    public static readonly SKColor Sea = Rgb(0x4A8FE0);
    public static readonly SKColor Violet = Rgb(0x8F63CC);
    public static readonly SKColor Copper = Rgb(0xD08A5A);
    public static readonly SKColor Silver = Rgb(0xC6D2E8);
    public static readonly SKColor Steel = Rgb(0xC4D0E2);
    public static readonly SKColor Pink = Rgb(0xF0708A);
    public static readonly SKColor Skin = Rgb(0xFBD9B8);
}
