namespace Lanterns.App;

/// <summary>
/// The mode for a machine at a festival. Visitors come one after another, enter their ID, have two minutes to choose a party, and
/// fight. <see cref="KZ_ProjectSetting.liveEventUID"/> turns it on.
/// </summary>
internal sealed class FestivalFeature : Feature
{
    private static bool IsOn => KZ_ProjectSetting.Instance.liveEventUID != 0;

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new LoginStep<KZ_ClientLiveGetQuestID>(LoginTurn.Party, static request => request.Execute()) { IsDue = static _ => IsOn },
        new LoginStep<KZ_ClientLiveGetValidCharList>(LoginTurn.Party, static request => request.Execute()) { IsDue = static _ => IsOn },
    ];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Features, StartCountDown)];

    public override IEnumerable<(string Place, string Layout)> Parts => IsOn ? [("Battle", "Festival/Battle")] : [];

    private static IEnumerator StartCountDown()
    {
        if (IsOn)
        {
            KZ_PartyTimeClass.CreateUI()?.StartCountDown();
        }
        yield break;
    }
}
