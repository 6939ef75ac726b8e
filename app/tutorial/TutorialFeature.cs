namespace Lanterns.App;

internal sealed class TutorialFeature : Feature
{
    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Lessons, Teach)];

    private static IEnumerator Teach()
    {
        KZ_TutorialClass.Home(0);
        yield break;
    }
}
