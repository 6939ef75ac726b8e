namespace Lanterns.App;

/// <content>What greets the player, one after another, and how home comes and goes.</content>
public sealed partial class KZ_MainInfoClass
{
    protected override void Enter()
    {
        KZ_BannerClass.CreateUI();
        KZ_ShortCutClass.CreateUI()?.Show();
        if (!KZ_TutorialClass.GoesFirst())
        {
            StartTask(Schedule());
        }
    }

    protected override IEnumerator Leave()
    {
        KZ_ShortCutClass shortcuts = KZ_ShortCutClass.instance!;
        shortcuts.Hide();
        KZ_BannerClass.instance?.Hide();
        while (!shortcuts.IsEffectEnd())
        {
            yield return null;
        }
        shortcuts.Node.Active = false;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        KZ_ShortCutClass.DestroyUI();
        KZ_BannerClass.DestroyUI();
    }

    private IEnumerator Schedule()
    {
        yield return 0.25f;
        yield return Game.Own<Features>().Greet();
    }
}
