using Lanterns.Content.Icons;

namespace Lanterns.Content.Painting;

/// <summary>
/// The art that belongs to one room of the game. Every class that derives from this one is found and baked; there is no list
/// to add it to.
/// </summary>
/// <param name="folder">the folder below "content/art" where it stands. Whatever changes there bakes this room again</param>
internal abstract class RoomArt(string folder) : Cookbook
{
    public static IReadOnlyList<RoomArt> All { get; } = [.. Found.All<RoomArt>()];

    public string Folder { get; } = "content/art/" + folder;

    public override IReadOnlyList<string> Sources => [.. SceneryBook.Ingredients, .. KitBook.IconSources, Folder];

    /// <summary>
    /// Where its parts and icons lie. Layouts and code name them like those of the kit, and the game reads them when the first
    /// is shown.
    /// </summary>
    public virtual string Collection { get; } = $"Kit/{char.ToUpperInvariant(folder[0])}{folder[1..]}SpriteCollection";

    /// <summary>Its collection comes with the program, for the time before the first download.</summary>
    protected virtual bool Ships => false;

    public virtual IEnumerable<Part> Parts => [];

    /// <summary>Small pictures that nobody else shows.</summary>
    public virtual IEnumerable<Icon> Icons => [];

    /// <summary>Those that others show, too, such as what one is paid with. Every start waits for them: a few at most.</summary>
    public virtual IEnumerable<Icon> SharedIcons => [];

    public virtual IEnumerable<PlaceRecipe> Places => [];

    public virtual IEnumerable<FlatPicture> Pictures => [];

    /// <summary>Of all that lies in its collection.</summary>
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
