namespace Lanterns.App;

/// <summary>The Captain's Circle: its benefits, how to join it, and this month's presents.</summary>
public sealed class KZ_VIPServiceClass : FeatureScreen<KZ_VIPServiceClass>, IWindow
{
    /// <summary>The order of the presents that are shown as examples, the best first.</summary>
    private static readonly IReadOnlyList<KZ_LoginGiftType> Best =
    [
        KZ_LoginGiftType.CHARACTER, KZ_LoginGiftType.MAGIC_STONE, KZ_LoginGiftType.GACHA_TICKET, KZ_LoginGiftType.GACHA_TICKET_EX,
        KZ_LoginGiftType.STAMINA_TICKET, KZ_LoginGiftType.ITEM, KZ_LoginGiftType.MONEY,
    ];

    private const float Apart = 0.2f;

    [Child("BG")] private readonly UIFadeInOut BG = null!;
    [Child("BG/Reward{0}")] private readonly RewardIcon[] examples = null!;
    [Child("BG2")] private readonly UIFadeInOut BG2 = null!;
    [Child("BuyButton")] private readonly UIFadeInOut BuyButton = null!;
    [Child("BonusList")] private readonly UIFadeInOut BonusList = null!;
    [Child("BonusList/ScrollableArea")] private readonly ListView days = null!;

    public static string Layout => "VIPServiceLayer";

    protected override Action? Back => BonusList.Node.Active ? BackVIPStatusButton : KZ_MainButtonBarClass.ToShop;

    private static KZ_LoginGiftInfo[] Gifts =>
        [.. KZ_LoginGiftTable.Instance.loginGift.gift.Skip(1).TakeWhile(static gift => gift != null).Select(static gift => gift!)];

    public override void Show()
    {
        BonusList.Node.Active = false;
        base.Show();
        KZ_LoginGiftInfo[] best = [.. Gifts
            .DistinctBy(static gift => gift.type)
            .OrderBy(static gift => Best.TakeWhile(best => best != gift.type).Count())];
        for (int i = 0; i < examples.Length; i++)
        {
            examples[i].Node.Active = i < best.Length;
            if (i < best.Length)
            {
                examples[i].Show(best[i]);
            }
        }
    }

    public void VIPLoginInfoButton() => StartTask(Turn(toDays: true));

    public void BackVIPStatusButton() => StartTask(Turn(toDays: false));

    public void BuyVIPButtonClick()
    {
        if (SpendingRule.LetsIn())
        {
            KZ_MainButtonBarClass.ToShopGoogle();
        }
    }

    protected override void Enter() => StartTask(Come());

    /// <summary>Slides everything out to the right, where it came from.</summary>
    protected override IEnumerator Leave()
    {
        yield return Go();
    }

    /// <summary>The frame's colour shows how good the present is.</summary>
    private static void Fill(Cell cell, KZ_LoginGiftInfo gift)
    {
        cell.Draw("Frame", gift.type switch
        {
            KZ_LoginGiftType.CHARACTER => "item-4",
            KZ_LoginGiftType.MAGIC_STONE => "item-3",
            KZ_LoginGiftType.MONEY or KZ_LoginGiftType.FRIEND_POINT => "item-0",
            KZ_LoginGiftType.ITEM or KZ_LoginGiftType.STAMINA_TICKET or KZ_LoginGiftType.CONTINUE_TICKET => "item-1",
            _ => "item-2",
        });
        cell.Part<RewardIcon>("Reward").Show(gift);
        cell.Write("Day", cell.Index + 1);
    }

    private IEnumerator Turn(bool toDays)
    {
        yield return Go();
        BonusList.Node.Active = toDays;
        KZ_BackBarClass.Show(Back!, TitleLayer!);
        if (toDays)
        {
            days.Show(Gifts, Fill);
            BonusList.MoveEffect(Away, 0, false);
        }
        else
        {
            yield return Come();
        }
    }

    private IEnumerator Come()
    {
        foreach (UIFadeInOut part in new[] { BG, BuyButton, BG2 })
        {
            part.Node.X = Away;
        }
        BG.MoveEffect(Away, 0, false);
        BuyButton.MoveEffect(Away, 0, false);
        yield return Apart;
        BG2.MoveEffect(Away, 0, false);
    }

    private IEnumerator Go()
    {
        foreach (UIFadeInOut part in new[] { BG, BuyButton, BG2, BonusList })
        {
            part.MoveEffect(part.Node.X, Away, false);
        }
        yield return new Func<bool>(BG.IsMoveEnd);
    }
}
