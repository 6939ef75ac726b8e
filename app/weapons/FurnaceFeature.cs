namespace Lanterns.App;

/// <summary>What makes weapons.</summary>
internal sealed class FurnaceFeature : Feature
{
    public override string Switch => "smeltingEnabled";

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Smelting, new HomeScreen<JX_SmeltingClass> { Room = HomeRoom.Characters, Account = "armoury", Music = "BGM/Furnace" }),
        (HomeTarget.SmeltingFromShip, new HomeScreen<JX_SmeltingClass>(static screen => screen.ShowFromShip()) { Account = "armoury", Music = "BGM/Furnace" }),
    ];
}
