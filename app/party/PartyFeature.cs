namespace Lanterns.App;

internal sealed class PartyFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.PartyEdit, new HomeScreen<KZ_PartyEditClass> { Button = BarButton.Characters }),
        (HomeTarget.PartyEditFromQuest, new HomeScreen<KZ_PartyEditClass>(static screen => screen.ShowFromQuest()) { Button = BarButton.Quest }),
        (HomeTarget.BattleParty, new HomeScreen<KZ_BattleListPartyClass>
        {
            Button = BarButton.Quest, ShowsQuest = true, Prepare = QuickEntry.FindHelp,
        }),
    ];
}
