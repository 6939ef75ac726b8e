using System.Globalization;

namespace Lanterns.App;

/// <summary>The rewards of a feast: for points, and for places in the final ranking.</summary>
public sealed class KZ_PointEventRewardClass : EventPage
{
    private const int Crowns = 2;

    [Child] private readonly UIFadeInOut popIn = null!;
    [Child("Info/Total")] private readonly Text total = null!;
    [Child("Info2")] private readonly Node place = null!;
    [Child("Info2/Rank")] private readonly Text rank = null!;
    [Child("Info2/Crown")] private readonly Sprite crown = null!;
    [Child] private readonly Tabs tabs = null!;
    [Child("PointList")] private readonly ListView points = null!;
    [Child("RankList")] private readonly ListView places = null!;
    [Child("Tabs")] private readonly Node tabButtons = null!;

    /// <summary>The most valuable things come first.</summary>
    private static readonly KZ_LoginGiftType[] Order =
    [
        KZ_LoginGiftType.CHARACTER, KZ_LoginGiftType.GACHA_TICKET, KZ_LoginGiftType.MAGIC_STONE, KZ_LoginGiftType.STAMINA_TICKET,
        KZ_LoginGiftType.CONTINUE_TICKET, KZ_LoginGiftType.ENERGY_TICKET, KZ_LoginGiftType.QUEST_TICKET, KZ_LoginGiftType.ITEM,
        KZ_LoginGiftType.FRIEND_POINT, KZ_LoginGiftType.MONEY, KZ_LoginGiftType.GACHA_TICKET_EX,
    ];

    private IReadOnlyList<KZ_PointEventGift> gifts = [];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Show(IReadOnlyList<KZ_PointEventGift> giftlist, Action callback)
    {
        IReadOnlyList<KZ_PointEventGiftRank> ranks = KZ_PointEventTableClass.Instance.GiftRankList;
        gifts = giftlist;
        Open(callback);
        total.Write($"{Data.PointEventPoint:#,0}");
        place.Active = tabButtons.Active = ranks.Count > 0;
        rank.Words = FeastTable.PlaceOf(Data.PointEventPoint, Data.PointEventRank);
        FeastTable.Crown(crown, Data.PointEventPoint, Data.PointEventRank, Crowns);
        tabs.Choose(0);
        popIn.ScaleEffect(0.2f, false);
        points.Show(giftlist, (cell, gift) => cell.Get<GiftRow>()!.Show(gift, giftlist[0].ConditionString, Data.PointEventPoint));
        places.Show(ranks, Fill);
    }

    protected override void OnCreated() => points.OnTap("About", i => KZ_CharStatusClass.Explain(gifts[i].Gift));

    private static void Fill(Cell cell, KZ_PointEventGiftRank gift)
    {
        const int Usual = 807;
        bool isOne = gift.RangeBegin == gift.RangeEnd;
        cell.Draw("BG", cell.Index == 0 ? "common_f8_bg" : isOne ? "common_f10_bg" : "common_f9_bg");
        cell.Draw("Icon", $"present-{(cell.Index == 0 ? 1 : isOne ? 2 : 3)}");
        cell.Write("Condition", string.Format(
            CultureInfo.InvariantCulture, gift.ConditionString < 1 ? ST.sys(Usual) : ST.s(gift.ConditionString),
            $"{gift.RangeBegin:#,0}", $"{gift.RangeEnd:#,0}"));
        cell.Show("Only", isOne);
        cell.Write("Only/Words", FeastWords.ForOnePlace);
        (string first, string second) = Wrap(Lines(gift.Gift));
        cell.Write("Name1", first);
        cell.Write("Name2", second);
    }

    /// <summary>Fits everything into two lines; a long entry gets a line to itself.</summary>
    public static (string First, string Second) Wrap(IReadOnlyList<string> lines)
    {
        const int Long = 15;
        return lines switch
        {
            [var one] => (one, ""),
            [var one, var two] => (one, two),
            [{ Length: >= Long } one, var two, var three] => (one, $"{two} , {three}"),
            [var one, { Length: >= Long } two, var three] => (two, $"{one} , {three}"),
            [var one, var two, var three] => ($"{one} , {two}", three),
            [var one, var two, var three, var four] => ($"{one} , {two}", $"{three} , {four}"),
            _ => ("", ""),
        };
    }

    private static string[] Lines(KZ_Gift gift) => [.. gift.Things.OrderBy(static thing => Array.IndexOf(Order, thing.type)).Select(Line)];

    private static string Line(KZ_LoginGiftInfo thing) => thing.type switch
    {
        KZ_LoginGiftType.GACHA_TICKET => ST.Count(1014, thing.number),
        KZ_LoginGiftType.MAGIC_STONE => ST.Count(1011, thing.number),
        KZ_LoginGiftType.STAMINA_TICKET => ST.Count(1012, thing.number),
        KZ_LoginGiftType.CONTINUE_TICKET => ST.Count(1013, thing.number),
        KZ_LoginGiftType.ENERGY_TICKET => ST.Count(1033, thing.number),
        KZ_LoginGiftType.QUEST_TICKET => ST.Count(1030, thing.number),
        KZ_LoginGiftType.FRIEND_POINT => ST.Count(1204, thing.number),
        KZ_LoginGiftType.MONEY => Written.Coins(thing.number),
        _ => $"{KZ_PresentDialogClass.NameOf(thing)} x{thing.count}",
    };
}
