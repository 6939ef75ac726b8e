namespace Lanterns.App;

/// <summary>A screen on the way into a quest. It has the top bar's room too, and its own way back.</summary>
public abstract class QuestScreen<TSelf> : FeatureScreen<TSelf>
    where TSelf : QuestScreen<TSelf>, IWindow
{
    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The one that the player is on the way to; null for one that neither the story nor the events know.</summary>
    protected static KZ_QuestInfo? ChosenQuest => KZ_QuestInfoTable.Instance.questMap.GetValueOrDefault(Data.SelectQuest)
        ?? Data.eventList.Find(static quest => quest.ID == Data.SelectQuest);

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
