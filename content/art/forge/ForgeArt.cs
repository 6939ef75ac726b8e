using Lanterns.Content.Painting;

namespace Lanterns.Content.Forge;

/// <summary>The furnace in its room, and what it eats. Weapons are drawn by their records: see WeaponBook.</summary>
internal sealed class ForgeArt() : RoomArt("forge")
{
    public override IEnumerable<PlaceRecipe> Places => [new("Place/Forge", "forge", ForgeRoom.Make)];

    public override IEnumerable<FlatPicture> Pictures =>
    [
        .. Furnace.Pictures,
        .. Materials.All.Select(static thing => new FlatPicture($"Other/Ticket{thing.Number}", 100, 100, thing.Draw, 1.25f)),
    ];
}
