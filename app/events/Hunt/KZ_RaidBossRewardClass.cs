namespace Lanterns.App;

/// <summary>The rewards of the hunt for defeated bosses, and a banner.</summary>
public sealed class KZ_RaidBossRewardClass : EventPage
{
    private const float BannerRoom = 190;

    [Child] private readonly UIFadeInOut popIn = null!;
    [Child("RaidPoint")] private readonly Text RaidPoint = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;
    [Child("Banner")] private readonly OfferBanner banner = null!;

    public void Show(Action callback)
    {
        List<KZ_PointEventGift> gifts = KZ_RaidEventTableClass.Instance.GiftList;
        int kills = KZ_GlobalData.Instance.raidKillCount;
        Open(callback);
        RaidPoint.Write($"{kills}");
        popIn.ScaleEffect(0.2f, false);
        list.Show(gifts, (cell, gift) => cell.Get<GiftRow>()!.Show(gift, gifts[0].ConditionString, kills));
        banner.Show(KZ_RaidEventTableClass.Instance.EventBanner, () =>
        {
            list.Covered = BannerRoom;
            list.Refresh();
        });
    }

    protected override void OnCreated() =>
        list.OnTap("About", static i => KZ_CharStatusClass.Explain(KZ_RaidEventTableClass.Instance.GiftList[i].Gift));
}
