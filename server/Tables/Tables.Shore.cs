using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <content>Islands for shore leave, what can be found there, and who has a knack for it.</content>
internal sealed partial class Tables
{
    /// <summary>By chapter.</summary>
    public IReadOnlyDictionary<int, ShoreRow> Shores => ShoreFile.Explore;

    /// <summary>The weight of each kind of find, see <see cref="IslandRow.ItemPool"/>.</summary>
    public IReadOnlyDictionary<int, int> ShoreOdds => ShoreFile.Odds;

    public IReadOnlyDictionary<int, Reward[]> ShorePools => Whole<PoolFile>("KZ_ExploreItemPool").Pools;

    public IReadOnlyDictionary<int, KnackRow> Knacks => Whole<KnackFile>("KZ_ExploreSkill").ExploreSkill;

    /// <summary>How many chapters the story has.</summary>
    public int LastChapter => Map<QuestRow>("KZ_QuestInfo", "quest", static row => row.Id).Values
        .Select(static quest => quest.Chapter).DefaultIfEmpty(1).Max();

    private ShoreFile ShoreFile => Whole<ShoreFile>("KZ_Explore2");

    /// <summary>The quests that must be won before characters can go ashore in a chapter.</summary>
    public IEnumerable<int> IslandQuests(int chapter) => Map<QuestRow>("KZ_QuestInfo", "quest", static row => row.Id).Values
        .Where(quest => quest.Chapter == chapter && quest.Stamina >= 2).Select(static quest => quest.Id);

    private sealed record KnackFile
    {
        public Dictionary<int, KnackRow> ExploreSkill { get; init; } = [];
    }

    private sealed record PoolFile
    {
        public Dictionary<int, FindRow[]> ExploreItemPool { get; init; } = [];

        public Dictionary<int, Reward[]> Pools =>
            field ??= ExploreItemPool.ToDictionary(static pool => pool.Key, static pool => pool.Value.Select(static find => find.Reward).ToArray());
    }
}

internal sealed record ShoreFile
{
    /// <summary>The price in magic stones for one more party at a time.</summary>
    public int TeamLimitPrice { get; init; } = 10;

    public SortedDictionary<int, int> Odds { get; init; } = [];

    public Dictionary<int, ShoreRow> Explore { get; init; } = [];
}

/// <summary>The islands of a chapter. The record of each is a member named after its zone.</summary>
internal sealed record ShoreRow
{
    public int[] Zone { get; init; } = [];

    public int LeaderZone { get; init; }

    [JsonExtensionData]
    public Dictionary<string, JsonElement> Islands { get; init; } = [];

    public IslandRow Island(int zone) =>
        Islands.TryGetValue($"{zone}", out JsonElement island) ? island.Deserialize<IslandRow>(Json.Tables)! : new();
}

internal sealed record IslandRow
{
    public int Money { get; init; }

    /// <summary>
    /// The pool for each kind of find: what only this island has, items, wicklings, presents for affection, something
    /// rare.
    /// </summary>
    public Dictionary<int, int> ItemPool { get; init; } = [];
}

internal sealed record FindRow
{
    public Counted[] Char { get; init; } = [];

    public Counted[] Item { get; init; } = [];

    public int Gacha { get; init; }

    public int GachaEx { get; init; }

    public int GachaExCount { get; init; }

    [JsonIgnore]
    public Reward Reward => new()
    {
        Char = Char.FirstOrDefault()?.Id ?? 0,
        Item = Item.FirstOrDefault()?.Id ?? 0,
        SpecialTicket = GachaEx,
        Gacha = Gacha,
        Count = Char.Concat(Item).FirstOrDefault()?.Count ?? Math.Max(1, GachaExCount),
    };

    internal sealed record Counted(int Id, int Count);
}

/// <summary>A knack that a character has ashore, at a certain kind of place.</summary>
internal sealed record KnackRow
{
    public string Type { get; init; } = "";

    public Gain Modifier { get; init; } = new();

    internal sealed record Gain
    {
        public int MoneyGainUp { get; init; }
    }
}
