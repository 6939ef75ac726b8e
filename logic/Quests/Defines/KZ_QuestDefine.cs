namespace Lanterns.Logic;

/// <summary>
/// The design of one quest, from which its fights are drawn. In play the server does that; this draws by the same rules for
/// whoever makes quests.
/// </summary>
public sealed partial class KZ_QuestDefine
{
    private static readonly JsonFields<KZ_QuestDefine> Fields = new()
    {
        { "bg", static (quest, value) => quest.BGID = value.Int },
        { "BGM", static (quest, value) => quest.BGM = value.Word },
        { "bossBGM", static (quest, value) => quest.bossBGM = value.Word },
        { "exBossBGM", static (quest, value) => quest.exBossBGM = value.Int },
        { "maxSection", static (quest, value) => quest.maxSection = value.Int },
        { "drop", static (quest, value) => quest.drop = KZ_QuestDrop.ParseJSONObject(value) },
        { "enemyPool", static (quest, value) => AddEnemies(quest.enemyPool, value) },
        { "section", static (quest, value) => quest.sectionList.AddRange(Sections(value)) },
        { "sectionPool", static (quest, value) => quest.AddToPool(Sections(value)) },
    };

    public int ID;
    public int stamina;
    public int BGID;
    public string BGM = "";
    public string bossBGM = "";
    public int exBossBGM;
    public int maxSection;
    public KZ_QuestDrop drop = new();

    /// <summary>Whom a wave takes when its own list gives nobody.</summary>
    public List<KZ_QuestEnemyDefine> enemyPool { get; } = [];

    public List<KZ_QuestSectionDefine> sectionList { get; } = [];

    public List<KZ_QuestSectionDefine> sectionPool { get; } = [];

    /// <summary>Everybody whom the quest can bring.</summary>
    public List<int> debugDropIDList { get; } = [];

    public static KZ_QuestDefine ParseQuestJSONObject(Json json, int questID, int stamina)
    {
        KZ_QuestDefine quest = Fields.Read(json, new());
        (quest.ID, quest.stamina) = (questID, stamina);
        return quest;
    }

    /// <summary>Each with the sum of the rates up to it.</summary>
    internal static void AddEnemies(List<KZ_QuestEnemyDefine> list, Json json)
    {
        float sum = list.Count > 0 ? list[^1].accumulatedRate : 0;
        foreach (Json item in json.Objects)
        {
            KZ_QuestEnemyDefine enemy = KZ_QuestEnemyDefine.ParseEnemyJSONObject(item);
            enemy.accumulatedRate = sum += enemy.rate;
            list.Add(enemy);
        }
    }

    private static IEnumerable<KZ_QuestSectionDefine> Sections(Json json) =>
        json.Objects.Select(KZ_QuestSectionDefine.ParseSectionJSONObject);

    private void AddToPool(IEnumerable<KZ_QuestSectionDefine> sections)
    {
        float sum = sectionPool.Count > 0 ? sectionPool[^1].accumulatedRate : 0;
        foreach (KZ_QuestSectionDefine section in sections)
        {
            section.accumulatedRate = sum += section.rate;
            sectionPool.Add(section);
        }
    }
}
