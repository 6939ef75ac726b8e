namespace Lanterns.App;

/// <summary>A screen on the way into a quest. It covers the top bar, and has a back button of its own.</summary>
public abstract class QuestScreen<TSelf> : FeatureScreen<TSelf>
    where TSelf : QuestScreen<TSelf>, IWindow
{
    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The quest that the player is about to enter.</summary>
    protected static KZ_QuestInfo? ChosenQuest => Data.FindQuest(Data.SelectQuest);

    public override void Show()
    {
        KZ_TopBarClass.instance?.Hide();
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
