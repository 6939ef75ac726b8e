using System.Globalization;

namespace Lanterns.App;

/// <summary>An article in the store: magic stones or a present. Special offers are shown as a picture.</summary>
public sealed class KZ_ShopGoodsButtonClass : Component
{
    private const int Left = 1035, Restocks = 1036;

    /// <summary>The height of a cell, of each further line about a bonus, and of a cell with a picture.</summary>
    private const float High = 172, BonusLine = 50, Picture = 274;

    private const float BesideNumber = 20, StripEdge = 14;

    private static readonly Color Strong = Color.Parse("A8502A"), Quiet = Color.Parse("8A6A58");

    [Child("ButtonGraphic/BG")] private readonly Sprite paper = null!;
    [Child("ButtonGraphic/Goods")] private readonly Node normal = null!;
    [Child("ButtonGraphic/Goods/Pile")] private readonly StonePile pile = null!;
    [Child("ButtonGraphic/Goods/Present")] private readonly Node present = null!;
    [Child("ButtonGraphic/Goods/Number")] private readonly Text number = null!;
    [Child("ButtonGraphic/Goods/Stones")] private readonly Node stones = null!;
    [Child("ButtonGraphic/Goods/GoodsName")] private readonly Text GoodsName = null!;
    [Child("ButtonGraphic/Goods/BounsBG")] private readonly Sprite strip = null!;
    [Child("ButtonGraphic/Goods/BounsDes")] private readonly Text bonus = null!;
    [Child("ButtonGraphic/Goods/First")] private readonly Node first = null!;
    [Child("ButtonGraphic/Goods/Pay")] private readonly Sprite button = null!;
    [Child("ButtonGraphic/Goods/Price")] private readonly Text price = null!;
    [Child("ButtonGraphic/Goods/SoldOut")] private readonly Node soldOut = null!;
    [Child("ButtonGraphic/Card")] private readonly Node card = null!;
    [Child("ButtonGraphic/Card/Banner")] private readonly TextureQuad banner = null!;
    [Child("ButtonGraphic/Card/Price2")] private readonly Text price2 = null!;
    [Child("ButtonGraphic/Card/Left")] private readonly HowManyLeft howManyLeft = null!;
    [Child("ButtonGraphic/Card/Time")] private readonly Countdown time = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The price as the platform writes it or, if that isn't known, from the table.</summary>
    public static string PriceOf(KZ_GoodsDefine goods) =>
        goods.localizedPriceString.Length > 0
            ? goods.localizedPriceString
            : (KZ_ProjectSetting.Instance.localization == KZ_Localization.Japanese ? "￥ " : "HKD$ ") +
              goods.price.ToString("G7", CultureInfo.InvariantCulture);

    /// <summary>The picture of a special offer; null for other goods.</summary>
    public Texture? GetBanner() => card.Active ? banner.Texture : null;

    public void SetInfo(KZ_GoodsDefine goods)
    {
        bool isCard = goods.banner.name.Length > 0 &&
            (goods.banner.startTime == goods.banner.endTime || Announced.IsOn(goods.banner.startTime, goods.banner.endTime));
        (card.Active, normal.Active) = (isCard, !isCard);
        int left = goods.maxBuy - Data.shopBuyCount.GetValueOrDefault(goods.Key);
        float high = isCard ? FillCard(goods, left) : Fill(goods, left);
        Get<Cell>()!.Length = high;
        paper.Size = paper.Size with { Y = high };
        TouchArea touch = Get<TouchArea>()!;
        (touch.Size, touch.Center) = (touch.Size with { Y = high }, new(0, -high / 2));
    }

    private float Fill(KZ_GoodsDefine goods, int left)
    {
        bool isPresent = goods.type == KZ_GoodsDefine.Present, isGone = goods.maxBuy > 0 && left <= 0;
        (pile.Node.Active, present.Active) = (!isPresent, isPresent);
        pile.Show(goods.count);

        string about = BonusOf(goods, left);
        float more = 0;
        strip.Node.Active = bonus.Node.Active = about.Length > 0;
        if (about.Length > 0)
        {
            bonus.Words = about;
            more = MathF.Round((bonus.Extent.Y - bonus.Size) / (bonus.Size * bonus.LineSpacing)) * BonusLine;
            strip.Size = strip.Size with { Y = BonusLine + more + StripEdge };
            bonus.Color = goods.special ? Strong : Quiet;
        }
        bool isNamed = goods.Name.Length > 0;
        (GoodsName.Node.Active, number.Node.Active, stones.Active) = (isNamed, !isNamed, !isNamed);
        GoodsName.Words = goods.Name;
        number.Write($"{goods.count}");
        number.Node.Y = about.Length > 0 ? -50 : -84;
        stones.Position = new(number.Node.X + number.Extent.X + BesideNumber, number.Node.Y - 7, 0);

        first.Active = goods.OneTime;
        paper.Picture = Game.Layouts.PictureOf(isGone ? "row-grey" : goods.special ? "row-gold" : "row");
        button.Picture = Game.Layouts.PictureOf(isGone ? "button-disabled" : "button-teal");
        (price.Node.Active, soldOut.Active) = (!isGone, isGone);
        price.Words = PriceOf(goods);
        return High + more;
    }

    private float FillCard(KZ_GoodsDefine goods, int left)
    {
        paper.Picture = Game.Layouts.PictureOf("row");
        price2.Words = PriceOf(goods);
        howManyLeft.Show(left, goods.maxBuy);
        DateTime? restocks = RestocksAt(goods);
        time.Around = restocks == null ? "{0}" : Game.Texts.Labels["ShopGoogle/Restocks"]!.In(Game.Texts.Language);
        time.Node.Active = restocks != null || (goods.banner.endTime.Length > 0 && goods.banner.startTime != goods.banner.endTime);
        if (time.Node.Active)
        {
            time.Until(restocks ?? ServerTime.Read(goods.banner.endTime));
        }
        StopTask(nameof(LoadBanner));
        StartTask(LoadBanner(goods.banner.name));
        return Picture;
    }

    /// <summary>The line below an article. How many are left is more important than a temporary bonus.</summary>
    private static string BonusOf(KZ_GoodsDefine goods, int left)
    {
        if (goods.maxBuy > 0 && !goods.OneTime)
        {
            string restocks = RestocksAt(goods) is { } day ? $"\n{ST.sys(Restocks)} {day.DayOfYear()}" : "";
            return $"{ST.sys(Left)} {left}/{goods.maxBuy}{restocks}";
        }
        bool isBonusTime = goods.OneTime || (goods.eventStartTime <= ServerTime.Now && ServerTime.Now <= goods.eventEndTime);
        return isBonusTime ? goods.BonusDes : "";
    }

    private static DateTime? RestocksAt(KZ_GoodsDefine goods) =>
        goods.maxBuy > 0 && (goods.resetCounterWeekly || goods.resetCounterDoubleWeekly)
        && Data.shopBuyResetTime.GetValueOrDefault(goods.Key) is not 0 and int seconds
            ? DateTime.UnixEpoch.AddSeconds(seconds) : null;

    private IEnumerator LoadBanner(string name)
    {
        banner.Texture = null;
        var loader = new KZ_ImageLoader();
        yield return loader.Load(name);
        banner.Texture = loader.texture;
    }
}
