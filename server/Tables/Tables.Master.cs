using System.Text.Json;

namespace Lanterns.Server;

internal sealed partial class Tables
{
    public IReadOnlyDictionary<int, CharacterRow> Characters =>
        Map<CharacterRow>("KZ_CharacterDefine", "character", static row => row.Id);

    public IReadOnlyDictionary<int, ItemRow> Items => Map<ItemRow>("KZ_ItemDefine", "item", static row => row.Id);

    /// <summary>A quest of the story, an event or a raid.</summary>
    public QuestRow? Quest(int id) =>
        Map<QuestRow>("KZ_QuestInfo", "quest", static row => row.Id).GetValueOrDefault(id)
        ?? Map<QuestRow>("KZ_EventQuest", "quest", static row => row.Id).GetValueOrDefault(id)
        ?? Raids.GetValueOrDefault(id);

    public IEnumerable<int> StoryQuests => Map<QuestRow>("KZ_QuestInfo", "quest", static row => row.Id).Keys;

    /// <summary>The quests of events, each with its original record, most of which is sent to clients.</summary>
    public IEnumerable<(QuestRow Row, string Written)> EventQuests => List<JsonElement>("KZ_EventQuest", "quest")
        .Select(static quest => (quest.Deserialize<QuestRow>(Json.Tables)!, quest.GetRawText()));

    /// <summary>What the quest shop sells.</summary>
    public IReadOnlyList<PassRow> Passes => List<PassRow>("KZ_ShopQuest", "quest");

    /// <summary>The enemies of each quest.</summary>
    public IReadOnlyDictionary<int, BattlePlan> BattlePlans =>
        Map<BattlePlan>("KZ_QuestContent", "quest", static row => row.Id);

    /// <summary>Fights against bosses, which are only open to players who have met one.</summary>
    public IReadOnlyDictionary<int, RaidRow> Raids => Map<RaidRow>("KZ_RaidQuest", "quest", static row => row.Id);

    private IReadOnlyDictionary<int, RankRow> Ranks =>
        Map<RankRow>("KZ_PlayerRank", "RankTable", static row => row.Rank);

    public RankRow Rank(int rank) => Ranks.GetValueOrDefault(rank) ?? new() { Rank = rank };

    /// <summary>The rank that this much experience gives.</summary>
    public int RankFor(int exp, int rank)
    {
        while (Ranks.TryGetValue(rank + 1, out RankRow? next) && exp >= next.Exp)
        {
            rank++;
        }
        return rank;
    }
}
