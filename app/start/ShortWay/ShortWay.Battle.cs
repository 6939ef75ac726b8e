/*
 * Looks the quest up among story quests and freshly fetched events, picks a helper if the quest
 * allows one, and then asks the server to enter with one party after another. The first acceptance
 * leads to Begin, which loads the battle; if there is none, a message with the last refusal leads
 * back to the title.
 */
namespace Lanterns.App;

/// <content>The way into a battle: the first party that the quest admits, and the first who offers help.</content>
public sealed partial class ShortWay
{
    private IEnumerator EnterQuest(Passage passage)
    {
        yield return new Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0)) { IsStep = true }.Run();
        int id = passage.Quest;
        KZ_QuestInfo? quest = KZ_QuestInfoTable.Instance.questMap.GetValueOrDefault(id) ?? Data.eventList.Find(quest => quest.ID == id);
        if (quest?.IsFriendSupportAllowed() == true)
        {
            yield return new Ask<KZ_ClientGetQuestAssist>(static request => request.Execute()) { IsStep = true }.Run();
            Data.curAssist = Data.assistData.FirstOrDefault(static assist => assist.data.UID != 0);
        }
        else
        {
            Data.curAssist = null;
        }

        string refusal = "";
        // Data.curParty is itself the counter, so it still names the accepted party when Begin
        // runs. The first empty party ends the search: if 0 and 1 are filled and 2 is empty, 3
        // isn't tried.
        for (Data.curParty = 0; Data.PartySize(Data.curParty) > 0; Data.curParty++)
        {
            var enter = new Ask<KZ_ClientEnterQuest>(request => request.Execute(id, 0, 0, 0, 0, 0))
            {
                Refused = request => refusal = request.promptMsg,
            };
            yield return enter.Run();
            if (enter.Reply != null)
            {
                Begin(passage);
                yield break;
            }
        }
        KZ_Log.Error($"Quest {id}: {refusal}");
        KZ_MessageDialogClass.Show($"{id}: {refusal}", null, KZ_MessageDialogClass.BackTitleFunc);
    }

    private static void Begin(Passage passage)
    {
        Data.SelectQuest = Data.LastQuest = passage.Quest;
        Data.AddOldQuest(passage.Quest);
        if (passage.Seed is { } seed)
        {
            // Added before the scene loads, since it holds the random state at the seed on the way
            // there.
            new Node("SteadyChance", Game.Current.World.Root).Add<SteadyChance>().Seed = seed;
        }
        Data.nextScene = KZ_NextScene.BATTLE;
        Game.Current.World.LoadScene(KZ_LoadingClass.SceneName);
    }
}
