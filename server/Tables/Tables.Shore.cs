using System.Text.Json;
using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <content>Far islands, what is lying around there, and who is good at finding it.</content>
internal sealed partial class Tables
{
    /// <summary>By chapter.</summary>
    public IReadOnlyDictionary<int, ShoreRow> Shores => ShoreFile.Explore;

    /// <summary>How often each kind of thing is found, see <see cref="IslandRow.ItemPool"/>.</summary>
    public IReadOnlyDictionary<int, int> ShoreOdds => ShoreFile.Odds;

    public IReadOnlyDictionary<int, Reward[]> ShorePools => Whole<PoolFile>("KZ_ExploreItemPool").Pools;

    public IReadOnlyDictionary<int, KnackRow> Knacks => Whole<KnackFile>("KZ_ExploreSkill").ExploreSkill;

    /// <summary>How many chapters the story has.</summary>
    public int LastChapter => Map<QuestRow>("KZ_QuestInfo", "quest", static row => row.Id).Values
        .Select(static quest => quest.Chapter).DefaultIfEmpty(1).Max();

    private ShoreFile ShoreFile => Whole<ShoreFile>("KZ_Explore2");

    /// <summary>What must be done before anybody goes ashore in a chapter.</summary>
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
    /// <summary>In stones, for one more party at a time.</summary>
    public int TeamLimitPrice { get; init; } = 10;

    public SortedDictionary<int, int> Odds { get; init; } = [];

    public Dictionary<int, ShoreRow> Explore { get; init; } = [];
}

/// <summary>The islands of a chapter. What is told of each stands under its number.</summary>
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

    /// <summary>By kind: what only this island has, things for the bag, wicklings, presents for hearts, something rare.</summary>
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

/// <summary>What somebody is good at ashore, in the place that it belongs to.</summary>
internal sealed record KnackRow
{
    public string Type { get; init; } = "";

    public Gain Modifier { get; init; } = new();

    internal sealed record Gain
    {
        public int MoneyGainUp { get; init; }
    }
}
