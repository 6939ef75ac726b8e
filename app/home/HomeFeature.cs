namespace Lanterns.App;

internal sealed class HomeFeature : Feature
{
    public override IEnumerable<(HomeTarget, HomeScreen)> Screens =>
    [
        (HomeTarget.Home, new HomeScreen<KZ_MainInfoClass>(static screen => KZ_MainButtonBarClass.instance?.ShowHome(screen))),
        (HomeTarget.Internet, new HomeScreen<KZ_CommunicationClass>()),
        (HomeTarget.Volume, new HomeScreen<KZ_AudioOptionLayer>()),
    ];

    public override IEnumerable<(ResultTurn Turn, Func<QuestOutcome, IEnumerator> Tell)> AfterQuest =>
        [(ResultTurn.Rooms, static _ => RoomDialog.TellOpened())];

    /// <summary>Whoever closed the game at the end of a quest hears of its rooms when they come home.</summary>
    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Rooms, RoomDialog.TellOpened)];
}
