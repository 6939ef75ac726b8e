namespace Lanterns.Content.Painting;

/// <summary>A picture that is no collection and has no layers.</summary>
/// <param name="Name">folder and file name as the game asks for it</param>
/// <param name="Scale">pixels a unit</param>
internal sealed record FlatPicture(string Name, float Width, float Height, Action<Painter> Draw, float Scale = 1)
{
    public Language Language { get; init; } = Language.English;

    /// <summary>Comes with the program.</summary>
    public bool Ships { get; init; }

    public Recipe Recipe => new(Name, "", Bake) { Ships = Ships };

    public void Bake(BundleWriter bundle)
    {
        using SKImage picture = Picture.Draw(Width, Height, Draw, Scale, Language);
        bundle.Picture(picture, Scale);
    }
}
