using Lanterns.Content.Places;

namespace Lanterns.Content.Painting;

/// <summary>Backgrounds in layers, and single pictures.</summary>
public sealed class SceneryBook : Cookbook
{
    /// <summary>The sources that any place or picture may use.</summary>
    internal static readonly IReadOnlyList<string> Ingredients =
        ["tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places", "content/art/lanterns"];

    public override IReadOnlyList<string> Sources => Ingredients;

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        [.. PlaceBook.All.Select(static place => place.Recipe), .. PictureBook.All.Select(static picture => picture.Recipe)];
}
