namespace Lanterns.Content.Figures;

/// <summary>A figure's silhouette in soft white. The game tints it and lays it flat as a shadow on the ground.</summary>
public static class SoftShadow
{
    private const float Scale = 1 / 8f, Blur = 2.2f;

    public static SKImage Of(SKImage picture) => Canvases.Draw(picture.Width, picture.Height, canvas =>
    {
        using SKColorFilter white = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        using SKImageFilter flat = SKImageFilter.CreateColorFilter(white);
        using SKImageFilter soft = SKImageFilter.CreateBlur(Blur / Scale, Blur / Scale, flat);
        using var paint = new SKPaint { ImageFilter = soft };
        canvas.DrawImage(picture, 0, 0, new SKSamplingOptions(SKCubicResampler.Mitchell), paint);
    }, Scale);
}
