namespace Lanterns.Logic;

/// <summary>Reads the design of one quest and starts a battle with it, for whoever makes quests.</summary>
public sealed class KZ_QuestDefineTable : Lasting<KZ_QuestDefineTable>
{
    /// <summary>The last one that was read.</summary>
    public KZ_QuestDefine? quest;

    public static string FileOf(int questID) => $"kzdata/KZ_Quest{questID:D5}Define.json";

    public bool GenerateQuestPrediction(int questID, KZ_BattleMainBaseClass? battleMain)
    {
        StartTask(LoadQuestAndGenerate(questID, battleMain));
        return true;
    }

    /// <summary>The same without a battle.</summary>
    public bool GenerateQuestDropList(int questID) => GenerateQuestPrediction(questID, null);

    private IEnumerator LoadQuestAndGenerate(int questID, KZ_BattleMainBaseClass? battleMain)
    {
        string file = FileOf(questID);
        if (Game.Folders.Shipped.ReadText(file) is not { } text)
        {
            KZ_Log.Warning("www fail!\n" + file);
            yield break;
        }
        Json json = Json.Parse(text);
        if (!json.IsObject)
        {
            // Not the last quest once more: whoever asked for this one would look for his mistake in the wrong place.
            KZ_Log.Error("ERROR: Fail to parse JSON file:" + file);
            yield break;
        }
        quest = KZ_QuestDefine.ParseQuestJSONObject(json, questID, 0);
        quest.GeneratePrediction();
        quest.GenerateDropList();
        battleMain?.StartBattle();
        battleMain?.EditorRestartBGM();
    }
}
