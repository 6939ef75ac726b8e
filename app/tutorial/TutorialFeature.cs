namespace Lanterns.App;

internal sealed class TutorialFeature : Feature
{
    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Lessons, Teach)];

    private static IEnumerator Teach()
    {
        // Whoever is on their way out would find the words over the next screen, and others over a panel's buttons.
        if (KZ_MainInfoClass.instance is { WaitFadeOut: false } && KZ_MainButtonBarClass.instance is not { HasPanel: true })
        {
            KZ_TutorialClass.Home(0);
        }
        yield break;
    }
}
