namespace Lanterns.App;

/// <summary>The workshop, and the screens for items.</summary>
internal sealed class ItemsFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Alchemy, new HomeScreen<KZ_AlchemyClass>()),
        (HomeTarget.ItemList, new HomeScreen<KZ_ItemListClass>()),
        (HomeTarget.ItemEdit, new HomeScreen<KZ_ItemEditClass>()),
        (HomeTarget.ItemEditFromBattle, new HomeScreen<KZ_ItemEditClass>(static screen => screen.ShowFromBattle()) { Button = BarButton.Quest }),
    ];
}
