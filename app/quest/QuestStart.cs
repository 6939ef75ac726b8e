namespace Lanterns.App;

/// <summary>What follows once the server has let a party into a quest.</summary>
public static class QuestStart
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The scene before the quest, if it has one that wasn't seen yet, or a tester plays; then the battle.</summary>
    public static void Go(int questID)
    {
        if ((Data.CheckQuestNew(questID) || Data.IsForTester) && QuestStory.Exists(QuestStory.Before, questID))
        {
            QuestStory.Play(QuestStory.Before, questID, () => Fight(questID));
        }
        else
        {
            Fight(questID);
        }
    }

    public static void Fight(int questID)
    {
        Data.SelectQuest = Data.LastQuest = questID;
        Data.AddOldQuest(questID);
        Data.Save();
        Data.nextScene = KZ_NextScene.BATTLE;
        Game.Current.World.LoadScene(Scenes.Loading);
    }
}
