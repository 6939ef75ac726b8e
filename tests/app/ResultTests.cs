using System.Globalization;

namespace Lanterns.Tests.App;

public class ResultTests
{
    /// <summary>The story's next quest, which ends with a scene.</summary>
    private const int Quest = 10236;

    private static KZ_BattleResultClass Log => Game.Current.World.FindAny<KZ_BattleResultClass>()!;

    [Fact]
    public void A_first_clear_is_paid_and_told_once_though_its_reply_was_lost()
    {
        using Port port = Port.InBattle(Quest);
        port.Data.curAssist = null;
        int money = port.Data.playerData.playerMoney, points = Currency.Points.Have();
        port.Server.Mischief.Drop("complete_quest");
        BattleEndTests.Win(port, port.Game.World.FindAny<KZ_BattleMainClass>()!, TryAgain);
        string[] asked = [.. port.Requests.Where(static line => line.Contains(" complete_quest "))];
        Assert.Equal(["ok, then lost", "repeated"], asked.Select(static line => line.Split(" -> ")[1]));
        Assert.Equal(money + port.Data.addMoney, port.Data.playerData.playerMoney);
        Assert.True(port.Data.addExchangePoint > 0);
        Assert.Equal(points + port.Data.addExchangePoint, Currency.Points.Have());

        port.Until(static () => KZ_PresentDialogClass.instance != null);
        Assert.Equal("x 3", KZ_PresentDialogClass.instance!.Node.Find<Text>("Single/Count")!.Words);
        bool isSableAnnounced = false;
        port.Tap(UntilDone(port, () => isSableAnnounced |= SableIsAnnounced()));
        Assert.True(isSableAnnounced);
        port.Until(static () => Game.Current.World.FindAny<KZ_Drama>() != null);
        port.Tap(port.Game.World.FindAny<KZ_Drama>()!.Node.Find<TouchArea>("SkipButton")!);
        port.Until(static () => Game.Current.World.Scene == Scenes.Home);
        Assert.True(port.Data.CheckQuestClear(Quest));

        port.Data.StartTask(new QuickEntry(KZ_QuestInfoTable.Instance.questMap[Quest]).Run());
        int before = port.Requests.Count;
        port.Until(() => port.Requests.Skip(before).Any(static line => line.Contains(" enter_quest ")));
        QuestStart.Fight(Quest);
        port.Until(() => port.Game.World.FindAny<KZ_BattleMainClass>() is { TakesOrders: true });
        port.Data.curAssist = null;
        BattleEndTests.Win(port, port.Game.World.FindAny<KZ_BattleMainClass>()!);
        Assert.Equal(0, port.Data.firstRewardMagicStone);
        port.Tap(UntilDone(port));
        port.Until(static () => Game.Current.World.Scene == Scenes.Home);
    }

    /// <summary>Whether Sable is announced as a new member of the crew.</summary>
    private static bool SableIsAnnounced() =>
        KZ_PresentDialogClass.instance?.Node.Find<Text>("Single/Name")!.Words.Contains(ST.s(ST.CHAR_NAME + 50)) == true;

    /// <summary>The player goes from 450 to 950; ranks begin at 300, 500, 900 and 1500.</summary>
    [Fact]
    public void The_way_to_the_next_rank_is_counted_down_through_every_rank_that_was_gained()
    {
        using Port port = Port.At(HomeTarget.Volume);
        KZ_PlayerRankDefine[] ranks = KZ_PlayerRankTable.Instance.rankTable;
        (ranks[3].exp, ranks[4].exp, ranks[5].exp, ranks[6].exp) = (300, 500, 900, 1500);
        (port.Data.lastPlayerRank, port.Data.lastPlayerExp, port.Data.addPlayerExp) = (3, 450, 500);
        (port.Data.playerData.playerRank, port.Data.playerData.playerExp) = (5, 950);
        port.Game.World.LoadScene(Scenes.Result);
        port.Step();

        RunningNumber missing = Log.Node.Find<RunningNumber>("Middle/Count/Next/Number")!;
        var runs = new List<(int From, int To)>();
        UntilDone(port, () =>
        {
            if (missing.Node.IsActiveInTree)
            {
                int now = missing.Value;
                runs = runs is [.. var done, var last] && now <= last.To ? [.. done, (last.From, now)] : [.. runs, (now, now)];
            }
        });
        Assert.Equal([(50, 0), (400, 0), (600, 550)], runs);
    }

    [Fact]
    public void Closer_friendships_are_announced_after_a_new_rank()
    {
        using Port port = Port.At(HomeTarget.Volume);
        (port.Data.lastPlayerRank, port.Data.lastPlayerExp) = (port.Data.playerData.playerRank - 1, port.Data.playerData.playerExp - 1);
        port.Data.charAddHeartList = new() { [13] = 8, [20] = 4 };
        port.Game.World.LoadScene(Scenes.Result);
        port.Step();
        Node hearts = Log.Node.Find("Middle/Hearts")!, rank = Log.Node.Find("Middle/RankUp")!;
        port.Until(() => rank.Active);
        port.Until(() => hearts.Active);
        Assert.False(rank.Active);
        Assert.Equal(["+8", "+4"], Enumerable.Range(0, 5).Select(i => hearts.Find($"Fond{i}")!)
            .Where(static place => place.Active).Select(static place => place.Find<Text>("Points")!.Words));
        UntilDone(port);
        Assert.False(hearts.Active);
    }

    [Fact]
    public void A_ticket_that_is_all_a_quest_gives_is_told()
    {
        const int Ticket = 1206;
        using Port port = Port.At(HomeTarget.Volume);
        (port.Data.lastPlayerRank, port.Data.lastPlayerExp) = (port.Data.playerData.playerRank, port.Data.playerData.playerExp);
        (port.Data.rewardExGachaTicketID, port.Data.rewardExGachaTicketCount) = (Ticket, 1);
        port.Game.World.LoadScene(Scenes.Result);
        port.Until(static () => KZ_PresentDialogClass.instance?.Node.Find<Text>("Single/Title")!.Words == ST.s(ST.EXTICKET + Ticket));
    }

    [Fact]
    public void New_people_leave_in_any_number_and_order_unless_the_harbour_says_no()
    {
        using Port port = Port.At(HomeTarget.Volume);
        (port.Data.lastPlayerRank, port.Data.lastPlayerExp) = (port.Data.playerData.playerRank, port.Data.playerData.playerExp);
        KZ_CharData[] found = [.. port.Data.charData.TakeLast(3)];
        port.Data.newCharList.AddRange(found.Select(static one => new KZ_EggDrop { eggID = one.ID, UID = one.UID }));
        port.Game.World.LoadScene(Scenes.Result);
        port.Step();
        UntilDone(port);
        KZ_CharacterBoxButtonClass[] cells =
            [.. Enumerable.Range(0, 3).Select(static i => Log.Node.Find<KZ_CharacterBoxButtonClass>($"Middle/Finds/Person{i}/Cell")!)];
        int[] Marks() => [.. cells.Select(static cell => cell.IsSelectMarked ? cell.SelectMarkCount : 0)];
        KZ_BattleResultCharSell seller = Log.Node.Find<KZ_BattleResultCharSell>("CharSellLayer")!;

        port.Tap(cells[0].Get<TouchArea>()!);
        Assert.Equal([0, 0, 0], Marks());
        KZ_CharStatusClass.instance!.LockButton();
        seller.ToggleSelectAll();
        Assert.Equal([0, 1, 2], Marks());
        KZ_CharStatusClass.instance.LockButton();
        KZ_CharStatusClass.instance.BackButton();
        port.Wait(1);
        seller.ForceSellModeEnd();
        seller.ForceSellModeStart();
        foreach (KZ_CharacterBoxButtonClass cell in cells)
        {
            port.Tap(cell.Get<TouchArea>()!);
        }
        port.Tap(cells[0].Get<TouchArea>()!);
        Assert.Equal([0, 1, 2], Marks());

        port.Server.Mischief.Refuse("sell_char", "They would rather stay.");
        Sell();
        port.Until(static () => KZ_MessageDialogClass.instance?.IsEnable() == true);
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        Assert.Equal([0, 1, 2], Marks());
        // They leave, but the answer is lost. When the player lets go of the first one, too, it is too late to ask for all three.
        port.Server.Mischief.Drop("sell_char");
        Sell();
        port.GiveUp();
        port.Wait(0.5);
        port.Tap(cells[0].Get<TouchArea>()!);
        Sell();
        port.Until(() => port.Data.FindCharByUID(found[2].UID) == null);
        port.Wait(0.5);
        Assert.Equal((true, false, false), (cells[0].CanSelect, cells[1].CanSelect, cells[2].CanSelect));
        Assert.NotNull(port.Data.FindCharByUID(found[0].UID));
        seller.ToggleSelectAll();
        Assert.Equal([1, 0, 0], Marks());

        void Sell()
        {
            seller.OnSellButtonClick();
            port.Step();
            if (KZ_CharSellDialogClass.instance is { } rare)
            {
                rare.OkButton();
            }
            else
            {
                KZ_MessageDialogClass.instance!.OKButtonClick();
            }
        }
    }

    /// <summary>
    /// The player goes from 90 points to 190 and earns three rewards at once. The first tap ends all counting, but
    /// never closes a present.
    /// </summary>
    [Fact]
    public void Event_points_hand_over_each_reward_on_their_way()
    {
        using Port port = Port.At(HomeTarget.Event, "hunter");
        (port.Data.lastPlayerRank, port.Data.lastPlayerExp) = (port.Data.playerData.playerRank, port.Data.playerData.playerExp);
        (port.Data.PointEventGet, port.Data.PointEventOverKill, port.Data.PointEventPoint) = (90, 10, 190);
        List<KZ_PointEventGift> gifts = KZ_PointEventTableClass.Instance.GiftList;
        gifts.Clear();
        gifts.AddRange(new[] { 100, 150, 180, 500 }.Select(static points =>
            new KZ_PointEventGift { Condition = points, Gift = new() { type = KZ_LoginGiftType.MONEY, number = points } }));
        port.Game.World.LoadScene(Scenes.Result);
        port.Until(static () =>
        {
            KZ_AchievementResultClass.instance?.CloseButton();
            return KZ_PointEventResultClass.instance != null;
        });
        Node told = KZ_PointEventResultClass.instance!.Node.Find("Window/Paper")!;
        int Shown(string path) => int.Parse(told.Find<Text>(path)!.Words, NumberStyles.AllowLeadingSign | NumberStyles.AllowThousands, CultureInfo.InvariantCulture);
        List<int> Seen(string path, Func<bool> isDone)
        {
            List<int> seen = [];
            port.Until(() =>
            {
                seen.AddRange(told.Find(path)!.IsActiveInTree ? [Shown(path)] : Array.Empty<int>());
                return isDone();
            });
            return seen;
        }

        List<int> totals = Seen("Total/Number", () => told.Find("Next")!.Active);
        Assert.Equal((90, 190, 90, 10), (totals[0], totals[^1], Shown("Get/Number"), Shown("OverKill/Number")));
        foreach (int reward in new[] { 100, 150, 180 })
        {
            List<int> ways = Seen("Next/Reward/Number", static () => KZ_PresentDialogClass.instance != null);
            Assert.Equal((reward == 100, 0, $"{reward} G"), (ways.Distinct().Count() > 2, ways[^1], told.Find<Text>("Next/Reward/Name")!.Words));
            KZ_PointEventResultClass.instance.BGButton();
            KZ_PresentDialogClass.instance!.OKButtonClick();
            port.Until(static () => KZ_PresentDialogClass.instance == null);
        }
        port.Wait(0.2);
        Assert.Equal(310, Shown("Next/Reward/Number"));
        KZ_PointEventResultClass.instance.BGButton();
        Assert.Null(KZ_PointEventResultClass.instance);
        UntilDone(port);
    }

    /// <summary>Closes all messages until the player can leave.</summary>
    internal static TouchArea UntilDone(Port port, Action? look = null)
    {
        TouchArea done = Log.Node.Find<TouchArea>("CharSellLayer/Foot/HomeButton")!;
        port.Until(() =>
        {
            look?.Invoke();
            KZ_PresentDialogClass.instance?.OKButtonClick();
            KZ_AchievementResultClass.instance?.CloseButton();
            KZ_RaidBossResultClass.instance?.CloseButton();
            if (CharacterDialog.instance?.Node.Find("OKButton") is { IsActiveInTree: true })
            {
                CharacterDialog.instance.OKButtonClick();
            }
            return done.Node.Active;
        });
        port.Wait(0.5);
        return done;
    }

    private static void TryAgain()
    {
        if (KZ_ConnectingMsgClass.instance?.Node.Find("FailLayer")!.IsActiveInTree == true)
        {
            KZ_ConnectingMsgClass.instance.TryAgainButtonClick();
        }
    }
}
