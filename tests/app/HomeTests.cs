namespace Lanterns.Tests.App;

public class HomeTests
{
    [Fact]
    public void The_top_bar_reads_at_a_glance()
    {
        using Port port = AtHome();
        KZ_PlayerRankTable.Instance.rankTable[4].exp = 1000;
        KZ_PlayerRankTable.Instance.rankTable[5].exp = 1600;
        KZ_PlayerData player = port.Data.playerData;
        (player.playerRank, player.playerExp, player.playerMoney) = (4, 1250, 1234567);
        (player.maxStamina, player.stamina, port.Data.staminaRecoverTime) = (50, 30.25f, 300);
        new KZ_ClientGetGiftCount().Read(KZ_Client.KZ_RESPOND_TAG + """{"result":1}""");
        port.Step();

        Assert.Equal("30 / 50", Reads("TextStamina"));
        Assert.Equal("03:45", Reads("TextStaminaTime"));
        Assert.Equal("250 / 600", Reads("TextExp"));
        Assert.Equal("1,234,567", Reads("TextMoney"));
        KZ_TopBarClass.instance!.Get<RankBar>()!.OnPlayerExpDispStyleChange();
        Assert.Equal("Next: 350", Reads("TextExp"));

        string Reads(string name) => port.Game.World.Find(name)!.Get<Text>()!.Words;
    }

    [Fact]
    public void A_running_raid_shows_its_time_and_pushes_the_shortcuts_down()
    {
        using Port port = AtHome();
        port.Data.raidEventID = 5;
        KZ_RaidEventTableClass raid = KZ_RaidEventTableClass.Instance;
        raid.LoadData();
        DateTime now = ServerTime.Now;
        (raid.EventID, raid.startTime, raid.endTime) = (5, Written(now.AddDays(-1)), Written(now.AddHours(30)));
        KZ_ShortCutClass shortcuts = KZ_ShortCutClass.instance!;
        float before = shortcuts.Node.Find("LoginBonus")!.Y;
        shortcuts.Show();
        port.Until(() => shortcuts.Node.Find("RaidBoss")!.Active);

        Node state = shortcuts.Node.Find("RaidBoss/Button/ButtonGraphic/State")!;
        Assert.Equal(("1", true, false), (state.Find<Text>("Time")!.Words, state.Find("TimeD")!.Active, state.Find("TimeH")!.Active));
        Assert.Equal(before - 300, shortcuts.Node.Find("LoginBonus")!.Y);
        Assert.False(shortcuts.Node.Find("Event")!.Active);

        static string Written(DateTime time) => time.ToString("d-M-yyyy H:m:s", System.Globalization.CultureInfo.InvariantCulture);
    }

    /// <summary>Checks the order in which the screens were open, and that each opened and closed once.</summary>
    [Fact]
    public void Of_two_screens_asked_for_at_once_only_the_last_one_opens()
    {
        using Port port = AtHome();
        var seen = new List<string>();
        Watch(() => true);
        KZ_MainButtonBarClass.To(HomeTarget.Volume);
        Watch(() => KZ_AudioOptionLayer.instance is { } sound && !sound.Get<UIFadeInOut>()!.IsMove);

        KZ_MainButtonBarClass.To(HomeTarget.Internet);
        port.Step();
        KZ_MainButtonBarClass.To(HomeTarget.Home);
        KZ_MainButtonBarClass.To(HomeTarget.Home);
        Watch(() => KZ_MainInfoClass.instance != null);
        for (int i = 0; i < 40; i++)
        {
            port.Step();
            Watch(() => true);
        }

        Assert.Equal(["home", "sound", "home"], seen);
        Assert.False(KZ_BackBarClass.instance!.Node.Active);

        void Watch(Func<bool> until) => port.Until(() =>
        {
            string now = string.Concat(
                KZ_MainInfoClass.instance == null ? "" : "home",
                KZ_AudioOptionLayer.instance == null ? "" : "sound",
                KZ_CommunicationClass.instance == null ? "" : "links");
            if (seen.LastOrDefault() != now)
            {
                seen.Add(now);
            }
            return until();
        });
    }

    [Fact]
    public void A_screen_is_shown_with_what_only_its_caller_knows()
    {
        using Port port = AtHome();
        KZ_MainButtonBarClass.To<KZ_AudioOptionLayer>(HomeTarget.Volume, static sound => sound.Show(new(0, 0, 123)));
        port.Until(() => KZ_AudioOptionLayer.instance != null);
        Assert.Equal(123, KZ_AudioOptionLayer.instance!.Node.Z);
    }

    [Fact]
    public void Requests_that_failed_together_are_repeated_together()
    {
        string[] verbs = ["get_gift_count", "get_all_friend_request_count", "get_content_timestamp"];
        using Port port = AtHome(port =>
        {
            foreach (string verb in verbs)
            {
                port.Server.Mischief.Drop(verb);
            }
        });
        port.Until(() => KZ_ConnectingMsgClass.IsConnection() && port.Game.Input.IsOpen);
        for (int i = 0; i < 20; i++)
        {
            port.Step();
        }
        KZ_ConnectingMsgClass.instance!.TryAgainButtonClick();
        port.Until(() => !KZ_ConnectingMsgClass.IsConnection());
        for (int i = 0; i < 20; i++)
        {
            port.Step();
        }

        Assert.All(verbs, verb => Assert.Equal(2, port.Requests.Count(line => line.Contains(verb))));
    }

    [Fact]
    public void Without_the_server_the_player_can_stay_at_home()
    {
        using Port port = Port.At(HomeTarget.Home);
        port.Server.Mischief.IsGone = true;
        KZ_MainButtonBarClass.instance!.QuestButtonClick();
        port.GiveUp();
        port.Wait(1);
        Assert.True(!KZ_ConnectingMsgClass.IsConnection() && KZ_MainInfoClass.instance is { Node.Active: true, WaitFadeOut: false });
    }

    [Theory]
    [InlineData("Home", true)]
    [InlineData("ShopGoogle", false)]
    [InlineData("CharTerrainSkill", false)]
    public void A_new_day_is_told_on_return_but_not_to_who_would_lose_something(string screen, bool isTold)
    {
        using Port port = Port.At(HomeTarget.Parse(screen));
        port.Game.Clock.SetNow(port.Game.Clock.Now.AddDays(1));
        port.Game.Pause(true);
        port.Game.Pause(false);
        Assert.Equal(isTold, KZ_MessageDialogClass.instance is { Node.Active: true });
    }

    [Fact]
    public void A_closed_room_tells_what_opens_it()
    {
        using Port port = Port.At(HomeTarget.Home, "beginner");
        KZ_MainButtonBarClass.To(HomeTarget.Explore);
        port.Wait(1);
        Assert.True(KZ_MessageClass.instance!.Node.Active && KZ_MainInfoClass.instance != null);
    }

    [Fact]
    public void Shortcuts_turn_round_when_the_player_leaves_at_once()
    {
        using Port port = AtHome();
        Node friend = KZ_ShortCutClass.instance!.Node.Find("Friend")!;
        var places = new List<float>();
        KZ_MainButtonBarClass.To(HomeTarget.Volume);
        port.Until(() =>
        {
            places.Add(friend.X);
            return KZ_AudioOptionLayer.instance != null;
        });

        Assert.DoesNotContain(places, static x => x < 1000);
    }

    [Fact]
    public void The_daily_stamp_and_then_the_news_are_shown_once()
    {
        using Port port = AtHome(static port =>
        {
            KZ_LoginGiftTable.Instance.ParseLoginGiftJSONObject(
                Json.Parse("""{"month":5,"1":{"m":100},"2":{"s":3}}"""), KZ_LoginGiftTable.Instance.loginGift);
            (port.Data.monthLoginCount, port.Data.newMonthLoginCount, port.Data.noticeFlag, KZ_NoticeTable.Instance.md5) = (1, 2, false, "new");
            port.Data.AddClearQuest(10115);
            (port.Data.eventLoginGift, port.Data.eventLoginCountNew) = (KZ_LoginGift.Parse(Json.Parse("""[{"gacha":1},{"m":5}]""")), 1);
        });
        port.Until(() => KZ_LoginBonusClass.instance != null);
        Assert.Null(KZ_NoticeMainClass.instance);
        KZ_LoginBonusClass.instance!.OkButtonClick();
        Assert.NotNull(KZ_LoginBonusClass.instance);
        port.Until(() => port.Game.World.Find("OKButton") is { IsActiveInTree: true });
        Assert.Equal([true, true], Stamps());
        KZ_LoginBonusClass.instance.OkButtonClick();

        port.Until(() => KZ_LoginBonusExClass.instance?.Node.Find("OKButton") is { IsActiveInTree: true });
        KZ_LoginBonusExClass.instance!.OkButtonClick();
        Assert.Equal(1, port.Data.eventLoginCount);

        port.Until(() => KZ_NoticeMainClass.instance != null);
        port.Until(() => port.Game.Input.IsOpen && !KZ_ConnectingMsgClass.IsConnection());
        KZ_NoticeMainClass.instance!.CloseButton();
        KZ_MainButtonBarClass.To(HomeTarget.Volume);
        port.Until(() => KZ_AudioOptionLayer.instance != null);
        KZ_MainButtonBarClass.ToHome();
        port.Until(() => KZ_MainInfoClass.instance != null);
        // Not even after a crash and the next start.
        Assert.True(port.Data.Load());
        port.Data.noticeFlag = false;
        for (int i = 0; i < 40; i++)
        {
            port.Step();
            Assert.True(KZ_LoginBonusClass.instance == null && KZ_NoticeMainClass.instance == null);
        }

        IEnumerable<bool> Stamps() => port.Game.World.Find("LoginBonusLayer")!.Find("Stamp")!.Children
            .Where(static slot => slot.Active && slot.Name == "Dummy").Select(static slot => slot.Find("Stamp")!.Active);
    }

    [Theory]
    [InlineData(101, false, 1, 3, 2)]
    [InlineData(101, true, 1, 3, 0)]
    [InlineData(901, false, 2, 30, 4)]
    [InlineData(901, true, 2, 1, 0)]
    [InlineData(902, true, 2, 50, 0)]
    [InlineData(555, true, 0, 0, 0)]
    public void A_quest_is_found_where_it_lies(int quest, bool toZone, int world, int chapter, int zone)
    {
        using Port port = AtHome();
        KZ_QuestInfoTable.Instance.questMap.Add(101, new() { ID = 101, chapter = 3, zone = 2 });
        port.Data.eventList.AddRange([new() { ID = 901, chapter = 30, zone = 4 }, new() { ID = 902, chapter = 50, zone = 1 }]);

        KZ_MainButtonBarClass.ToQuest(quest, toZone);

        KZ_MainButtonBarClass bar = KZ_MainButtonBarClass.instance!;
        Assert.Equal((world, chapter, zone), (bar.World, bar.Chapter, bar.Zone));
    }

    [Fact]
    public void The_server_learns_how_to_reach_the_device_and_tells_nobody()
    {
        using Port port = AtHome();
        ((NoNotifications)port.Game.Notifications).Registration = ("pigeon", "loft-7");
        KZ_PushMsgManager.Instance.Initialize();
        port.Until(() => port.Requests.Any(static line => line.Contains("set_push_token")));

        string told = port.Requests.Last(static line => line.Contains("set_push_token"));
        Assert.Contains("pigeon", told);
        Assert.DoesNotContain("loft-7", told);
    }

    [Fact]
    public void Each_start_moves_the_reminders_on()
    {
        using Port port = AtHome();
        port.Game.Clock.SetNow(new(2024, 5, 6, 20, 0, 0));
        KZ_PushMsgManager.Instance.Initialize();

        SortedDictionary<int, Reminder> reminders = ((NoNotifications)port.Game.Notifications).Scheduled;
        Assert.Equal(
            ["3 07.05. 18", "5 08.05. 18", "6 10.05. 18", "7 13.05. 12", "8 05.06. 18"],
            reminders.Values.Select(static reminder => $"{reminder.Id} {reminder.Time:dd.MM. HH}"));
        Assert.Equal([0, 0, 0, 7, 14], reminders.Values.Select(static reminder => reminder.Repeat.Days));
    }

    private static Port AtHome(Action<Port>? prepare = null)
    {
        var port = new Port();
        (port.Data.loaded, port.Data.nextScene, port.Data.noticeFlag) = (true, KZ_NextScene.BACK_HOME, true);
        port.Game.Layouts.Make("Start/Tables", new("Tables", port.Game.World.Root));
        port.Step();
        for (int lesson = KZ_Define.TUTORIAL_QUEST_ENTRY; lesson <= KZ_Define.TUTORIAL_HEART2; lesson++)
        {
            port.Data.AddClearQuest(lesson);
        }
        prepare?.Invoke(port);
        port.Game.World.LoadScene(Scenes.Home);
        port.Until(() => KZ_MainInfoClass.instance != null);
        return port;
    }
}
