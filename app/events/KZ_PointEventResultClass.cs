namespace Lanterns.App;

/// <summary>
/// Counts the event points that a quest has brought, and hands over each reward that they reach. A touch skips a
/// number; when all are counted, it closes the window.
/// </summary>
public sealed class KZ_PointEventResultClass : Window<KZ_PointEventResultClass>, IWindow
{
    private const int EventReward = 819;

    /// <summary>Two lines share the room of three.</summary>
    private const float Nearer = 35;

    private static readonly Vector3 BeforeAll = new(0, 0, -580);

    [Child] private readonly UIFadeInOut ResultFade = null!;
    [Child("Get/Number")] private readonly RunningNumber Get = null!;
    [Child("OverKill/Number")] private readonly RunningNumber OverKill = null!;
    [Child("Total/Number")] private readonly RunningNumber Total = null!;
    [Child("Next")] private readonly Node next = null!;
    [Child("Next/Reward")] private readonly Node reward = null!;
    [Child("Next/Reward/Icon")] private readonly RewardIcon icon = null!;
    [Child("Next/Reward/Name")] private readonly Text name = null!;
    [Child("Next/Reward/Count")] private readonly Text count = null!;
    [Child("Next/Reward/Number")] private readonly RunningNumber missing = null!;
    [Child("Next/Complete")] private readonly Node allReached = null!;

    private bool isHurried, isOver;

    public static string Layout => "PointEventResult";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static void Show()
    {
        if (CreateUI() is { } window)
        {
            window.Node.Active = true;
            window.ResultFade.ScaleEffect(0.2f, 1.1f, 4, true);
            window.StartTask(window.Tell());
        }
    }

    public void BGButton()
    {
        if (isOver)
        {
            DestroyUI();
        }
        isHurried = true;
    }

    private IEnumerator Tell()
    {
        Get.Tick = OverKill.Tick = Total.Tick = missing.Tick = Game.Assets.Sound("Sound/se_Count_digit");
        yield return new Func<bool>(ResultFade.IsScaleEnd);
        int total = Data.PointEventPoint, before = Math.Max(0, total - Data.PointEventGet - Data.PointEventOverKill);
        bool hasMore = Data.PointEventOverKill > 0;
        if (!hasMore)
        {
            (Get.Node.Parent!.Y, Total.Node.Parent!.Y) = (Get.Node.Parent.Y - Nearer, Total.Node.Parent.Y + Nearer);
        }
        yield return Count(Get, 0, Data.PointEventGet);
        if (hasMore)
        {
            yield return Count(OverKill, 0, Data.PointEventOverKill);
        }
        yield return Count(Total, before, total);
        yield return GoOn(before, total);
        isOver = true;
    }

    /// <summary>From reward to reward, up to the first that is still out of reach.</summary>
    private IEnumerator GoOn(int before, int total)
    {
        List<KZ_PointEventGift> gifts = KZ_PointEventTableClass.Instance.GiftList;
        next.Active = gifts.Count > 0;
        foreach (KZ_PointEventGift gift in gifts.Where(gift => gift.Condition > before))
        {
            icon.Show(gift.Gift);
            (name.Words, count.Words) = (KZ_PresentDialogClass.NameOf(gift.Gift), KZ_PresentDialogClass.CountOf(gift.Gift));
            yield return Count(missing, gift.Condition - before, Math.Max(0, gift.Condition - total));
            if (total < gift.Condition)
            {
                yield break;
            }
            KZ_PresentDialogClass.Show(gift.Gift);
            KZ_PresentDialogClass.SetMsg(ST.sys(EventReward));
            KZ_PresentDialogClass.SetPos(BeforeAll);
            yield return KZ_PresentDialogClass.IsGone;
            before = gift.Condition;
        }
        reward.Active = false;
        allReached.Active = true;
    }

    private IEnumerator Count(RunningNumber number, int from, int to)
    {
        isHurried = false;
        number.Node.Parent!.Active = true;
        number.Show(from);
        number.RunTo(to);
        yield return new Func<bool>(() => isHurried || number.Value == to);
        number.Show(to);
    }
}
