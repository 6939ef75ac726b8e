namespace Lanterns.App;

/// <summary>A light on the button to the quests, until the player has finished the first chapter.</summary>
public sealed class QuestCall : Component
{
    [Child] private readonly Sprite light = null!;

    protected override void OnFrame() =>
        light.Enabled = KZ_MainInfoClass.instance != null
        && !KZ_GlobalData.Instance.CheckQuestClear(KZ_HomeMainClass.EndOfFirstChapter);
}
