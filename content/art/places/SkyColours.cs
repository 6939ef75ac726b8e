using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Places;

/// <summary>The colours of a sky and its clouds. Distant things are mixed with haze, never transparent.</summary>
internal sealed record SkyColours((float At, SKColor Colour)[] Sky, SKColor Light, SKColor Mid, SKColor Shade, SKColor Deep,
    SKColor Haze, float Stars = 0)
{
    public static readonly SkyColours Dusk = new(
        [(0, Rgb(0x1D2358)), (.24f, Rgb(0x333F8E)), (.44f, Rgb(0x6E5CA8)), (.60f, Rgb(0xC97FA6)), (.74f, Rgb(0xF7A98C)),
            (.90f, Rgb(0xFFD9A0))],
        Rgb(0xFFE9CF), Rgb(0xF5B5A6), Rgb(0xB07FB4), Rgb(0x5F55A4), Rgb(0xF3A697), Stars: 1);

    /// <summary>A dusk that is light enough to read a map by.</summary>
    public static readonly SkyColours Chart = Dusk with
    {
        Sky = [(0, Rgb(0x2A3278)), (.22f, Rgb(0x5A58A8)), (.5f, Rgb(0xB077A8)), (.76f, Rgb(0xF0A08E)), (1, Rgb(0xFFD3A0))],
        Stars = .8f,
    };

    public static readonly SkyColours Night = new(
        [(0, Rgb(0x141A46)), (.3f, Rgb(0x232C6C)), (.55f, Rgb(0x3A4594)), (.78f, Rgb(0x5E5FB4)), (1, Rgb(0x8E7CC6))],
        Rgb(0xDCE2FF), Rgb(0x9FA8E6), Rgb(0x6468BC), Rgb(0x353C8C), Rgb(0x7A78C8), Stars: 1.4f);

    public static readonly SkyColours Day = new(
        [(0, Rgb(0x3E8FD8)), (.3f, Rgb(0x66B4EA)), (.58f, Rgb(0x9AD6F2)), (.8f, Rgb(0xD4F0F0)), (1, Rgb(0xFFF3D0))],
        Rgb(0xFFFFFF), Rgb(0xE8F4FB), Rgb(0xA9CDEA), Rgb(0x7FAEDB), Rgb(0xD8EEF6));

    public static readonly SkyColours Ember = new(
        [(0, Rgb(0x3A1C3E)), (.34f, Rgb(0x7A2F4A)), (.64f, Rgb(0xD45A44)), (.86f, Rgb(0xFFA050)), (1, Rgb(0xFFD070))],
        Rgb(0xFFC08A), Rgb(0xC86A5A), Rgb(0x7E3F5A), Rgb(0x4A2A4A), Rgb(0xE0704A));

    public static readonly SkyColours Forest = new(
        [(0, Rgb(0x2F7A6A)), (.4f, Rgb(0x6DB88A)), (.75f, Rgb(0xC4E8A0)), (1, Rgb(0xF8F6C0))],
        Rgb(0xFFFFF0), Rgb(0xDDF2CC), Rgb(0x9ACCA4), Rgb(0x5A9C84), Rgb(0xC8EAB8));

    public static readonly SkyColours Morning = new(
        [(0, Rgb(0x7A9CE8)), (.4f, Rgb(0xB9C8F6)), (.7f, Rgb(0xFBE3DC)), (1, Rgb(0xFFF2C4))],
        Rgb(0xFFFFFF), Rgb(0xFFEFE0), Rgb(0xE8C4D4), Rgb(0xB4A4DC), Rgb(0xFDE6D8));

    public static readonly SkyColours Gloom = new(
        [(0, Rgb(0x17133A)), (.4f, Rgb(0x3A2A6C)), (.75f, Rgb(0x7A4A9C)), (1, Rgb(0xC07AB4))],
        Rgb(0xC8B4F0), Rgb(0x8A74C4), Rgb(0x584896), Rgb(0x2E2660), Rgb(0x8A60B0), Stars: 1.2f);

    public static readonly SkyColours Sand = new(
        [(0, Rgb(0x4A6AA8)), (.4f, Rgb(0x9AA8C8)), (.72f, Rgb(0xF2CFA4)), (1, Rgb(0xFFE6B0))],
        Rgb(0xFFF6E0), Rgb(0xF6DCC0), Rgb(0xD0A8A4), Rgb(0x9A84A4), Rgb(0xF0D0AC));
}
