namespace Lanterns.App;

/// <summary>The furnace, which makes weapons.</summary>
internal sealed class FurnaceFeature : Feature
{
    public override string Switch => "smeltingEnabled";

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Smelting, Screen(BarButton.Characters, static screen => screen.Show())),
        (HomeTarget.SmeltingFromShip, Screen(BarButton.Home, static screen => screen.ShowFromShip())),
    ];

    private static HomeScreen<JX_SmeltingClass> Screen(BarButton button, Action<JX_SmeltingClass> show) =>
        new(show) { Button = button, KeepsIcons = true, Account = "armoury", Music = "BGM/Furnace" };
}
