namespace Lanterns.Logic;

/// <summary>The exchange shops, a file each. Most files are only there while their shop is open.</summary>
public sealed class JX_GiftExchangeTable : MasterTable<JX_GiftExchangeTable>
{
    /// <summary>In the order in which players see them.</summary>
    public static readonly IReadOnlyList<string> NAME_LIST =
    [
        "KZ_GiftExchangeNormal", "KZ_GiftExchangeTime", "KZ_GiftExchangeVIP", "KZ_GiftExchangePVP", "KZ_GiftExchangeMaze",
        "KZ_GiftExchangeGuild", "KZ_GiftExchangeOther", "KZ_GiftExchangeEvent1", "KZ_GiftExchangeEvent2",
        "KZ_GiftExchangeEvent3", "KZ_GiftExchangeEvent4", "KZ_GiftExchangeEvent5",
    ];

    public List<JX_GiftExchangeDefine> ShopList { get; } = [];

    /// <summary>The shops that other screens open; 0 for none.</summary>
    public int PVPID { get; private set; }

    public int GuildID { get; private set; }

    public override string NAME => "KZ_GiftExchange";

    protected override IEnumerable<string> Documents => NAME_LIST.Where(Document.Exists);

    protected override void Clear()
    {
        ShopList.Clear();
        PVPID = GuildID = 0;
    }

    protected override void Parse(Json document)
    {
        if (!document["giftExchange"].Exists)
        {
            return;
        }
        JX_GiftExchangeDefine shop = JX_GiftExchangeDefine.ParseJson(document["giftExchange"]);
        ShopList.Add(shop);
        PVPID = Reading.Contains("PVP") ? shop.id : PVPID;
        GuildID = Reading.Contains("Guild") ? shop.id : GuildID;
    }
}
