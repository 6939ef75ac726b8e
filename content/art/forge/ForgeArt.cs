using Lanterns.Content.Painting;

namespace Lanterns.Content.Forge;

/// <summary>The furnace, its room, and the materials that it eats. <see cref="Painting.WeaponBook"/> draws the weapons.</summary>
internal sealed class ForgeArt() : FeatureArt("forge")
{
    public override IEnumerable<PlaceRecipe> Places => [new("Place/Forge", "forge", ForgeRoom.Make)];

    public override IEnumerable<FlatPicture> Pictures =>
    [
        .. Furnace.Pictures,
        .. Materials.All.Select(static thing => new FlatPicture($"Other/Ticket{thing.Number}", 100, 100, thing.Draw, 1.25f)),
    ];
}
