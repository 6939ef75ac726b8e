using Lanterns.Content.Kit;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Painting;

/// <summary>What all sheets share: the evening ground, headings and labels.</summary>
internal static class SheetParts
{
    public const float Width = 1640;
    public const float Side = 48;
    private static readonly Lettering label = new(22, PaleBlue, Bold: false);
    private static readonly Lettering heading = new(32, Rgb(0xF7D98E));

    public static void Save(string folder, string name, (float Width, float Height) size, Action<Painter> draw)
    {
        using SKImage picture = Picture.Draw(size.Width, size.Height, draw);
        using SKData png = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(Path.Combine(folder, name + ".png"), png.AsSpan());
    }

    public static void SheetGround(this Painter p, float height, string title)
    {
        p.Fill(Block(0, 0, Width, height), Gradient.Down(0, height, Rgb(0x252C62), Rgb(0x34408A), Rgb(0x4A4A96)));
        p.Ribbon(title, Width / 2, 92, 60, 620, height: 104);
    }

    public static void Label(this Painter p, string text, float x, float y) => p.Text(text, x, y, label);

    public static void Heading(this Painter p, string text, float x, float y, float width)
    {
        p.Fill(Spark(x + 12, y, 15), Rgb(0xF7D27A));
        float end = x + 56 + p.Text(text, x + 36, y, heading, Align.Left);
        p.Stroke($"M{end} {y} H{x + width}", Rgb(0x8A94D8).Fade(.35f), 2);
    }
}
