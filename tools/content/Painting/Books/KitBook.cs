using Lanterns.Content.Kit;

namespace Lanterns.Content.Painting;

/// <summary>The parts that every screen is built from, in one collection.</summary>
public sealed class KitBook : Cookbook
{
    /// <summary>Pixels a unit: edges stay sharp in a large window.</summary>
    private const int Scale = 2;

    public override IReadOnlyList<string> Sources =>
        ["tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places/Sky.cs"];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
    [
        new("Kit/KitSpriteCollection", "", bundle => bundle.Sprites(PartBook.All.Select(part => part.Bake(Scale)), Scale))
        {
            Ships = true,
        },
    ];
}
