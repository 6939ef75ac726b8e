namespace Lanterns.App;

/// <summary>A light at the way to the quests. It goes out when the player knows that way: after the first chapter.</summary>
public sealed class QuestCall : Component
{
    private const int EndOfFirstChapter = 10175;

    [Child] private readonly Sprite light = null!;

    protected override void OnFrame() =>
        light.Enabled = KZ_MainInfoClass.instance != null && !KZ_GlobalData.Instance.CheckQuestClear(EndOfFirstChapter);
}
