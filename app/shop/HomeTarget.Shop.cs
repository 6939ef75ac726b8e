namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Shop => new(nameof(Shop));

    public static HomeTarget ShopGoogle => new(nameof(ShopGoogle));

    public static HomeTarget VIPStatus => new(nameof(VIPStatus));

    public static HomeTarget ShopQuest => new(nameof(ShopQuest));

    public static HomeTarget ShopQuestFromQuest => new(nameof(ShopQuestFromQuest));

    public static HomeTarget GiftExchange => new(nameof(GiftExchange));

    public static HomeTarget ItemShop => new(nameof(ItemShop));
}
