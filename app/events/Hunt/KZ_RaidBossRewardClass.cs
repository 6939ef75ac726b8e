namespace Lanterns.App;

/// <summary>What the hunt gives for this many felled bosses, and a banner that leads where more can be had.</summary>
public sealed class KZ_RaidBossRewardClass : Component
{
    [Child] private readonly UIFadeInOut popIn = null!;
    [Child("RaidPoint")] private readonly Text RaidPoint = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;

    private Action? Callback;

    public void Show(Action callback)
    {
        List<KZ_PointEventGift> gifts = KZ_RaidEventTableClass.Instance.GiftList;
        int kills = KZ_GlobalData.Instance.raidKillCount;
        Callback = callback;
        Node.Active = true;
        RaidPoint.Write($"{kills}");
        popIn.ScaleEffect(0.2f, false);
        list.Show(gifts, (cell, gift) => cell.Get<GiftRow>()!.Show(gift, gifts[0].ConditionString, kills));
    }

    public void CloseButton()
    {
        Game.Stage.LetGo(Node);
        Node.Active = false;
        Callback?.Invoke();
    }
}
