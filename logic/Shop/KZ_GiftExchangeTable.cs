namespace Lanterns.Logic;

/// <summary>The older exchange shop, and what characters are worth there.</summary>
public sealed class KZ_GiftExchangeTable : MasterTable<KZ_GiftExchangeTable>
{
    public List<KZ_GiftExchangeDefine> dataList { get; } = [];

    /// <summary>The exchange points that selling a character brings, by its id. Others bring none.</summary>
    public Dictionary<int, int> charList { get; } = [];

    public List<KZ_BannerDefine> BannerList { get; } = [];

    public override string NAME => "KZ_GiftExchangeDefine";

    protected override void Clear()
    {
        dataList.Clear();
        charList.Clear();
        BannerList.Clear();
    }

    protected override void Parse(Json document)
    {
        foreach ((string name, Json points) in document["recyclePoint"].Members)
        {
            if (!int.TryParse(name, out int id) || id == 0 || !charList.TryAdd(id, points.Int))
            {
                KZ_Log.Error("Error KZ_GiftExchangeDefine , duplicate ID : " + id);
            }
        }
        dataList.AddRange(document["giftExchange"].Items
            .Select(KZ_GiftExchangeDefine.ParseJSONObject).Where(static goods => goods.id > 0));
        BannerList.AddRange(document["banner"].Items.Select(KZ_BannerDefine.Parse));
    }
}
