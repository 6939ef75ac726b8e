namespace Lanterns.App;

/// <summary>What makes weapons.</summary>
internal sealed class FurnaceFeature : Feature
{
    public override string Switch => "smeltingEnabled";

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Smelting, Screen(HomeRoom.Characters, static screen => screen.Show())),
        (HomeTarget.SmeltingFromShip, Screen(HomeRoom.Home, static screen => screen.ShowFromShip())),
    ];

    private static HomeScreen<JX_SmeltingClass> Screen(HomeRoom room, Action<JX_SmeltingClass> show) =>
        new(show) { Room = room, KeepsIcons = true, Account = "armoury", Music = "BGM/Furnace" };
}
