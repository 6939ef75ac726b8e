namespace Lanterns.App;

/// <summary>
/// Counts the event points that a quest has brought, and hands over each reward that they reach. A touch ends
/// the counting; when everything is shown, the next one closes the window.
/// </summary>
public sealed class KZ_PointEventResultClass : Window<KZ_PointEventResultClass>, IWindow
{
    /// <summary>Two lines share the space of three.</summary>
    private const float Nearer = 44;

    private const float BeforePresent = 0.3f;

    private static readonly Vector3 BeforeAll = new(0, 0, -580);

    [Child("Window/Paper")] private readonly UIFadeInOut ResultFade = null!;
    [Child("Window/Paper/Picture")] private readonly Node picture = null!;
    [Child("Window/Paper/Picture/NPC")] private readonly TextureQuad MeshNPC = null!;
    [Child("Window/Paper/Get/Number")] private readonly RunningNumber Get = null!;
    [Child("Window/Paper/OverKill/Number")] private readonly RunningNumber OverKill = null!;
    [Child("Window/Paper/Total/Number")] private readonly RunningNumber Total = null!;
    [Child("Window/Paper/Next")] private readonly Node next = null!;
    [Child("Window/Paper/Next/Reward")] private readonly Node reward = null!;
    [Child("Window/Paper/Next/Reward/Icon")] private readonly RewardIcon icon = null!;
    [Child("Window/Paper/Next/Reward/Name")] private readonly Text name = null!;
    [Child("Window/Paper/Next/Reward/Count")] private readonly Text count = null!;
    [Child("Window/Paper/Next/Reward/Number")] private readonly RunningNumber missing = null!;
    [Child("Window/Paper/Next/Complete")] private readonly Node complete = null!;
    [Child("Window/Paper/Next/Complete/AllReached")] private readonly Text allReached = null!;

    private FeastSteps? steps;
    private Node? light;
    private bool isHurried, isOver;

    public static string Layout => "PointEventResult";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_PointEventTableClass Table => KZ_PointEventTableClass.Instance;

    public static void Show()
    {
        if (CreateUI() is { } window)
        {
            window.Node.Active = true;
            window.Draw();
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

    /// <summary>
    /// Shows the feast's decoration as it was before the quest or, if there is none, the character in the event's data.
    /// </summary>
    private void Draw()
    {
        FeastWords.Write(Node);
        string own = $"Events/Result{Table.EventID}";
        if (Game.Layouts.Has(own))
        {
            Node made = Game.Layouts.Make(own, picture)!;
            (steps, light) = (made.GetAll<FeastSteps>().First(), made.FindDeep("Light"));
            steps.Show(StepsAt(Data.PointEventPoint - Data.PointEventGet - Data.PointEventOverKill));
        }
        else if (Table.EventResultNPC.Length > 0)
        {
            MeshNPC.Texture = Game.Assets.Texture("Event/" + Table.EventResultNPC);
        }
    }

    private int StepsAt(int points) => steps!.For(FeastTable.Reached(points), Table.GiftList.Count);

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

    /// <summary>Counts from reward to reward, up to the first that isn't reached.</summary>
    private IEnumerator GoOn(int before, int total)
    {
        List<KZ_PointEventGift> gifts = Table.GiftList;
        next.Active = gifts.Count > 0;
        foreach (KZ_PointEventGift gift in gifts.Where(gift => gift.Condition > before))
        {
            icon.Show(gift.Gift);
            (name.Words, count.Words) = KZ_PresentDialogClass.IsSum(gift.Gift)
                ? (KZ_PresentDialogClass.CountOf(gift.Gift), "")
                : (KZ_PresentDialogClass.NameOf(gift.Gift), KZ_PresentDialogClass.CountOf(gift.Gift));
            yield return Count(missing, gift.Condition - before, Math.Max(0, gift.Condition - total));
            if (total < gift.Condition)
            {
                yield break;
            }
            int lit = steps?.Lit ?? 0;
            yield return Celebrate(gift.Condition);
            KZ_PresentDialogClass.Show(gift.Gift);
            KZ_PresentDialogClass.SetMsg(gift.ConditionString > 0 ? ST.s(gift.ConditionString) : FeastWords.ForReward(steps?.Lit > lit));
            KZ_PresentDialogClass.SetPos(BeforeAll);
            yield return KZ_PresentDialogClass.IsGone;
            before = gift.Condition;
        }
        reward.Active = false;
        complete.Active = true;
        allReached.Words = FeastWords.ForAll;
    }

    /// <summary>Lets the decoration grow before the reward appears.</summary>
    private IEnumerator Celebrate(int points)
    {
        if (steps != null)
        {
            light!.Active = true;
            yield return steps.Grow(StepsAt(points));
            yield return BeforePresent;
            light.Active = false;
        }
    }

    private IEnumerator Count(RunningNumber number, int from, int to)
    {
        number.Node.Parent!.Active = true;
        number.Show(from);
        number.RunTo(to);
        yield return new Func<bool>(() => isHurried || number.Value == to);
        number.Show(to);
    }
}
