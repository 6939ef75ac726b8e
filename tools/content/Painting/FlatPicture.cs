namespace Lanterns.Content.Painting;

/// <summary>A single picture without layers.</summary>
/// <param name="Name">folder and file name as the game asks for it</param>
/// <param name="Scale">pixels per unit</param>
internal sealed record FlatPicture(string Name, float Width, float Height, Action<Painter> Draw, float Scale = 1)
{
    public Language Language { get; init; } = Language.English;

    /// <summary>Also shipped with the program.</summary>
    public bool Ships { get; init; }

    public Recipe Recipe => new(Name, "", Bake) { Ships = Ships };

    /// <summary>A picture whose drawing has 0,0 at x, y.</summary>
    public static FlatPicture Around(string name, float width, float height, float x, float y, Action<Painter> draw, float zoom = 1) =>
        new(name, width, height, p =>
        {
            using SKAutoCanvasRestore placed = p.At(x, y, zoom);
            draw(p);
        });

    public void Bake(BundleWriter bundle)
    {
        using SKImage picture = Picture.Draw(Width, Height, Draw, Scale, Language);
        bundle.Picture(picture, Scale);
    }
}
