using Lanterns.Content.Places;

namespace Lanterns.Content.Painting;

/// <summary>Backgrounds: each in layers, those that are asked for as one picture also flat.</summary>
public sealed class SceneryBook : Cookbook
{
    /// <summary>Whoever paints a place or a picture may use any of these.</summary>
    internal static readonly IReadOnlyList<string> Ingredients =
        ["tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places", "content/art/lanterns"];

    public override IReadOnlyList<string> Sources => Ingredients;

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        [.. PlaceBook.All.Select(static place => place.Recipe), .. PictureBook.All.Select(static picture => picture.Recipe)];
}
