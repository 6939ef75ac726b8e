namespace Lanterns.App;

internal sealed class QuestFeature : Feature
{
    private static KZ_MainButtonBarClass Place => KZ_MainButtonBarClass.instance!;

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Quest, new HomeScreen<KZ_BattleListClass>
        {
            Button = BarButton.Quest, Opener = static () => Place.QuestButtonClick(),
        }),
        (HomeTarget.BattleMain, Screen<KZ_BattleListClass>(static screen => screen.Show(Place.World), keepsIcons: false)),
        (HomeTarget.BattleMap, new HomeScreen<KZ_BattleListMapClass>(static screen => screen.Show(Place.World, Place.Chapter))
        {
            Button = BarButton.Quest, ShowsQuest = true, KeepsIcons = true,
            ExpectMore = static () => Islands.MapOf(Place.World, Place.Chapter),
        }),
        (HomeTarget.BattleMap2, Screen<KZ_BattleListMap2Class>(static screen => screen.Show(Place.World, Place.Chapter))),
        (HomeTarget.BattleStage, Screen<KZ_BattleListStageClass>(
            static screen => screen.Show(Place.World, Place.Chapter, Place.Zone))),
    ];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Features, SecondHelping.Offer)];

    private static HomeScreen<T> Screen<T>(Action<T> show, bool keepsIcons = true)
        where T : QuestScreen<T>, IWindow => new(show) { Button = BarButton.Quest, ShowsQuest = true, KeepsIcons = keepsIcons };
}
