using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using SkiaSharp;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Guide;

/// <summary>The pictures of the guide: darkness with a lit gap, and a match.</summary>
internal sealed class GuideArt() : FeatureArt("guide")
{
    /// <summary>
    /// From the light's edge to that of its picture. <c>LitPlace</c> covers everything around it with the same dark colour.
    /// </summary>
    private const float Edge = 50;

    private static readonly SKColor Night = Rgb(0x120C30);

    public override IEnumerable<Part> Parts =>
    [
        new("guide-light", 300, 300, new(140), (p, box) =>
        {
            using var layer = p.Layer(box);
            p.Fill(box.Rounded(), Night);
            using var rub = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.DstOut };
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 13);
            rub.MaskFilter = soft;
            p.Canvas.DrawPath(box.Inset(Edge).Rounded(56), rub);
        }),
        new("guide-rim", 300, 300, new(140), (p, box) =>
        {
            p.Blurred(box.Inset(Edge - 4).Rounded(60), Rgb(0xFFB04A).Fade(.85f), 14, 22);
            p.Blurred(box.Inset(Edge).Rounded(56), Rgb(0xFFE6A0).Fade(.9f), 3.5f, 7);
        }),
        new("guide-smoke", 150, (p, box) => p.Blurred(
            Circle(box.MidX - 16, box.MidY + 8, 30).Plus(Circle(box.MidX + 18, box.MidY + 14, 24), Circle(box.MidX + 6, box.MidY - 20, 27)),
            Rgb(0xDCE0F0).Fade(.8f), 7)),
    ];

    public override IEnumerable<Icon> Icons => [new("guide-match", Match)];

    /// <summary>A hand with a burning match. The flame is where the tip of a pointing finger would be.</summary>
    private static void Match(Painter p)
    {
        p.Rod("M40 27 L66 64", Rgb(0xE8C48C), 6, 3.5f);
        p.Solid(Shape("M40 2 C50 12 55 20 50 29 C46 36 32 36 28 28 C24 19 33 14 40 2 Z").Softened(2), Rgb(0xFF9A3A), 3.5f, 0, line: Rgb(0xB8502A));
        p.Fill("M40 13 C46 20 47 25 44 29 C41 32 35 31 34 27 C33 22 37 19 40 13 Z", Rgb(0xFFF3B0));
        p.Solid(Shape("M56 78 C46 66 50 54 60 50 C64 44 74 44 78 50 C86 48 92 54 92 62 C97 68 96 80 90 86 L66 94 C60 90 58 84 56 78 Z").Softened(3), Rgb(0xFFF6E0), 4, 5);
        p.Solid(Shape("M54 60 C50 52 58 46 64 52 L74 62 C78 68 70 74 64 70 Z").Softened(3), Rgb(0xFFF6E0), 4, 3);
        p.Stroke("M79 52 L82 60 M90 62 L88 70", Parchment.Line(), 3.2f);
        p.Solid(Shape("M64 92 L92 82 L96 92 L68 101 Z").Softened(3), Gold, 3.5f, 2);
    }
}
