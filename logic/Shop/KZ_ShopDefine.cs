namespace Lanterns.Logic;

/// <summary>The goods of the stone store.</summary>
public sealed class KZ_ShopDefine : MasterTable<KZ_ShopDefine>
{
    public List<KZ_GoodsDefine> GoodsList { get; } = [];

    public override string NAME => "KZ_ShopDefine";

    /// <summary>An empty record for an unknown id.</summary>
    public KZ_GoodsDefine Find(string id) => GoodsList.Find(goods => id.Length > 0 && goods.id == id) ?? new();

    /// <summary>Keeps the price that the platform has told for one of its products.</summary>
    public void UpdateLocalizedPriceString(string id, string priceString) => Find(id).localizedPriceString = priceString;

    protected override void Clear() => GoodsList.Clear();

    protected override void Parse(Json document) =>
        GoodsList.AddRange(document["ShopGoods"].Objects.Select(KZ_GoodsDefine.Parse));
}
