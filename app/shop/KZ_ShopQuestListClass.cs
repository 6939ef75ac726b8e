namespace Lanterns.App;

/// <summary>The quest shop: opens quests that aren't on now, for a magic stone or a ticket.</summary>
public sealed class KZ_ShopQuestListClass : FeatureScreen<KZ_ShopQuestListClass>, IWindow
{
    private const int WayIsOpen = 1021;

    [Child("ScrollableArea")] private readonly ListView list = null!;
    [Child("Purse")] private readonly Purse purse = null!;

    private List<KZ_ShopQuestInfo> QuestInfoList = [];

    /// <summary>The rows of the list. A series has only one.</summary>
    private KZ_ShopQuestInfo[] rows = [];

    private bool fromQuest;

    public static string Layout => "ShopQuestListLayer";

    protected override Action? Back => fromQuest ? static () => KZ_MainButtonBarClass.To(HomeTarget.Quest) : KZ_MainButtonBarClass.ToShop;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public override void Show()
    {
        base.Show();
        purse.Show(Currency.QuestTickets);
        StartTask(GetShopQuestList());
    }

    /// <summary>Opens it from the quests, to which the back button then leads.</summary>
    public void ShowFromQuest()
    {
        fromQuest = true;
        Show();
    }

    public void BuyQuestConfirm(KZ_ShopQuestInfo info)
    {
        if (!info.IsSoldOut)
        {
            ShopQuestPay.CreateUI()?.Show(info, useTicket => StartTask(Buy(info, useTicket)));
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        list.Tapped = i => Tap(rows[i]);
    }

    /// <summary>Opens the events, which now include the new quest.</summary>
    private static IEnumerator ToQuestList()
    {
        Ask<KZ_ClientGetAllEventInfo> ask = KZ_MainButtonBarClass.AskForEvents();
        yield return ask.Run();
        Data.reloadEventList = ask.Reply == null;
        KZ_MainButtonBarClass.ToBattleMap(KZ_MainButtonBarClass.Events, 1);
    }

    private KZ_ShopQuestInfo[] SeriesOf(KZ_ShopQuestInfo info) => [.. QuestInfoList.Where(other => other.group == info.group)];

    private void Tap(KZ_ShopQuestInfo info)
    {
        if (info.group == 0)
        {
            BuyQuestConfirm(info);
        }
        else
        {
            ShopQuestSeries.CreateUI()?.Show(SeriesOf(info), BuyQuestConfirm);
        }
    }

    private void BuildList(bool stays)
    {
        rows = [.. QuestInfoList.Where(info => info.group == 0 || QuestInfoList.Find(other => other.group == info.group) == info)];
        list.Show(rows, Fill, stays);
    }

    private void Fill(Cell cell, KZ_ShopQuestInfo info)
    {
        KZ_ShopQuestButtonClass row = cell.Get<KZ_ShopQuestButtonClass>()!;
        if (info.group == 0)
        {
            row.SetInfo(info);
        }
        else
        {
            row.SetInfo2(info, SeriesOf(info).Length);
        }
    }

    private IEnumerator GetShopQuestList()
    {
        var ask = new Ask<KZ_ClientGetShopQuest>(static request => request.Execute()) { IsStep = true };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            QuestInfoList = ask.Reply.QuestList;
            BuildList(stays: false);
        }
    }

    private IEnumerator Buy(KZ_ShopQuestInfo info, bool useTicket)
    {
        var ask = new Ask<KZ_ClientBuyQuest>(request => request.Execute(info.ID, useTicket))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            if (ask.IsAnswered)
            {
                // It may be open to everybody by now.
                yield return GetShopQuestList();
            }
            yield break;
        }
        Data.reloadEventList = true;
        TradeDialog.Ask(ST.sys(WayIsOpen), "ShopQuest/SailThere", () => StartTask(ToQuestList()))?
            .Shows("quest")
            .Declines("ShopQuest/Later", static () => { });
        info.count = Math.Min(info.count + 1, info.countMax);
        BuildList(stays: true);
        if (Data.achievementEnabled)
        {
            yield return new KZ_AchievementState().Report(group =>
            [
                .. KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.KEY_OPEN_QUEST),
                .. KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.KEY_OPEN_QUEST_ID, info.ID, 1),
            ]);
        }
    }
}
