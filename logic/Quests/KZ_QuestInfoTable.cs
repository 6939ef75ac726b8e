/*
 * Builds the lookup of story quests by ID from the "quest" objects of the master document, each of
 * which is read by KZ_QuestInfo.
 */
namespace Lanterns.Logic;

/// <summary>The quests of the story. Those of events come from the server, see <see cref="KZ_GlobalData.eventList"/>.</summary>
public sealed class KZ_QuestInfoTable : MasterTable<KZ_QuestInfoTable>
{
    public Dictionary<int, KZ_QuestInfo> questMap { get; } = [];

    public override string NAME => "KZ_QuestInfo";

    public void ParseQuestInfoJSONObject(Json json, KZ_QuestInfo quest) => quest.ParseJSONObject(json);

    protected override void Clear() => questMap.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json item in document.ObjectsOf("quest"))
        {
            var quest = new KZ_QuestInfo();
            // Has to come before TryAdd, since the key is read from the JSON.
            quest.ParseJSONObject(item);
            // The first quest with an ID stays; a later one is logged and dropped.
            if (!questMap.TryAdd(quest.ID, quest))
            {
                KZ_Log.Log($"KZ_QuestTable : ID={quest.ID}alreadys exists");
            }
        }
    }
}
