namespace Lanterns.App;

internal sealed class PartyFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.PartyEdit, new HomeScreen<KZ_PartyEditClass> { Room = HomeRoom.Characters }),
        (HomeTarget.PartyEditFromQuest, new HomeScreen<KZ_PartyEditClass>(static screen => screen.ShowFromQuest()) { Room = HomeRoom.Quest }),
        (HomeTarget.BattleParty, new HomeScreen<KZ_BattleListPartyClass>
        {
            Room = HomeRoom.Quest, ShowsQuest = true, Prepare = QuickEntry.FindHelp,
        }),
    ];
}
