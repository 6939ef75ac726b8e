namespace Lanterns.App;

/// <summary>The screen that home opens first. That is home itself, unless the game was started at another one.</summary>
internal sealed class FirstScreen
{
    public HomeTarget LeadsTo { get; set; } = HomeTarget.Home;

    public void Open()
    {
        HomeTarget target = LeadsTo;
        LeadsTo = HomeTarget.Home;
        if (Game.Own<Features>().FindScreen(target) is { ShowsQuest: true } &&
            KZ_QuestInfoTable.Instance.questMap.TryGetValue(KZ_GlobalData.Instance.SelectQuest, out KZ_QuestInfo? quest))
        {
            KZ_MainButtonBarClass.instance?.OpenAt(target, quest);
        }
        else
        {
            KZ_MainButtonBarClass.To(target);
        }
    }
}
