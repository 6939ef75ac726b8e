namespace Lanterns.Logic;

/// <summary>What each pool of an exploration may give.</summary>
public sealed class JX_Explore2ItemPoolTable : MasterTable<JX_Explore2ItemPoolTable>
{
    /// <summary>In these files, characters and items are lists with one entry.</summary>
    private static readonly JsonFields<KZ_Gift> Fields = new()
    {
        { "m", static (gift, value) => gift.money = value.Int },
        { "money", static (gift, value) => gift.money = value.Int },
        { "f", static (gift, value) => gift.friendPoint = value.Int },
        { "s", static (gift, value) => gift.magicStone = value.Int },
        { "stone", static (gift, value) => gift.magicStone = value.Int },
        { "magicStone", static (gift, value) => gift.magicStone = value.Int },
        { "c", static (gift, value) => (gift.charID, gift.charCount) = First(value) },
        { "char", static (gift, value) => (gift.charID, gift.charCount) = First(value) },
        { "i", static (gift, value) => (gift.itemID, gift.itemCount) = First(value) },
        { "item", static (gift, value) => (gift.itemID, gift.itemCount) = First(value) },
        { "gacha", static (gift, value) => gift.gachaTicket = value.Int },
        { "stamina", static (gift, value) => gift.staminaTicket = value.Int },
        { "continue", static (gift, value) => gift.continueTicket = value.Int },
        { "energy", static (gift, value) => gift.energyTicket = value.Int },
        { "quest", static (gift, value) => gift.questTicket = value.Int },
        { "gachaEx", static (gift, value) => gift.exTicketID = value.Int },
        { "gachaExCount", static (gift, value) => gift.exTicketCount = value.Int },
    };

    public Dictionary<int, List<KZ_Gift>> table { get; } = [];

    public override string NAME => "KZ_ExploreItemPool";

    protected override bool IsPacked => true;

    /// <summary>Empty for an unknown pool.</summary>
    public List<KZ_Gift> Find(int id) => Found(table, id, "map {0} not find !") ?? [];

    protected override void Clear() => table.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string name, Json pool) in document["exploreItemPool"].Members)
        {
            AddOnce(
                table,
                int.TryParse(name, out int id) ? id : 0,
                [.. pool.Items.Select(static item => Fields.Read(item, new()))]);
        }
    }

    private static (int ID, int Count) First(Json list)
    {
        var one = new JX_IDCount();
        one.ParseJSONObject(list.Items.FirstOrDefault(static item => item.IsObject));
        return (one.id, one.count);
    }
}
