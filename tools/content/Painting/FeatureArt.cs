using Lanterns.Content.Icons;

namespace Lanterns.Content.Painting;

/// <summary>The art of one feature. Every class that derives from this one is found and baked; there is no list to add it to.</summary>
/// <param name="folder">its folder below "content/art". Any change there bakes this feature's art again</param>
internal abstract class FeatureArt(string folder) : Cookbook
{
    public static IReadOnlyList<FeatureArt> All { get; } = [.. Found.All<FeatureArt>()];

    public string Folder { get; } = "content/art/" + folder;

    public override IReadOnlyList<string> Sources => [.. SceneryBook.Ingredients, .. KitBook.IconSources, Folder];

    /// <summary>
    /// The collection of its parts and icons. Layouts and code refer to them like to those of the kit; the game loads the
    /// collection when the first one is shown.
    /// </summary>
    public virtual string Collection { get; } = $"Kit/{char.ToUpperInvariant(folder[0])}{folder[1..]}SpriteCollection";

    /// <summary>Whether its collection is also shipped with the program, for the time before the first download.</summary>
    protected virtual bool Ships => false;

    public virtual IEnumerable<Part> Parts => [];

    /// <summary>Small pictures that only this feature shows.</summary>
    public virtual IEnumerable<Icon> Icons => [];

    /// <summary>Icons that other features show, too, such as a currency. They are loaded at every start, so keep them few.</summary>
    public virtual IEnumerable<Icon> SharedIcons => [];

    public virtual IEnumerable<PlaceRecipe> Places => [];

    public virtual IEnumerable<FlatPicture> Pictures => [];

    /// <summary>The names of everything in its collection.</summary>
    public IEnumerable<string> Names => [.. Parts.Select(static part => part.Name), .. Icons.Select(static icon => icon.Name)];

    public sealed override IEnumerable<Recipe> Recipes(Larder larder) =>
    [
        .. Places.Select(static place => place.Recipe), .. Pictures.Select(static picture => picture.Recipe),
        .. Names.Any() ? [new Recipe(Collection, "", bundle => bundle.Sprites(Sprites(), KitBook.PartScale)) { Ships = Ships }]
            : Array.Empty<Recipe>(),
    ];

    private IEnumerable<Sprite> Sprites() =>
        [.. Parts.Select(static part => part.Bake(KitBook.PartScale)), .. Icons.Select(static icon => KitBook.Icon(icon.Name, KitBook.PartScale))];
}
