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
        [(ResultTurn.Features, static _ => CharacterDialog.TellOpened())];

    /// <summary>If the game was closed at the end of a quest, home announces what the quest has opened.</summary>
    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Features, CharacterDialog.TellOpened)];
}
