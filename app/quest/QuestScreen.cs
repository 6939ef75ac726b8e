namespace Lanterns.App;

/// <summary>A screen on the way into a quest. It has the top bar's room too, and its own way back.</summary>
public abstract class QuestScreen<TSelf> : FeatureScreen<TSelf>
    where TSelf : QuestScreen<TSelf>, IWindow
{
    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public override void Show()
    {
        KZ_TopBarClass.instance?.Node.Active = false;
        KZ_BackBarClass.ShowBattle(BackButton);
        base.Show();
    }

    public abstract void BackButton();

    protected override IEnumerator Leave()
    {
        yield return base.Leave();
        KZ_TopBarClass.instance?.Show();
    }
}
