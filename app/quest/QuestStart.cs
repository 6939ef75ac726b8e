namespace Lanterns.App;

/// <summary>Starts a quest after the server has admitted the party.</summary>
public static class QuestStart
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>
    /// Plays the story before the quest if it is new to the player, then starts the battle. Testers always see the story.
    /// </summary>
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
