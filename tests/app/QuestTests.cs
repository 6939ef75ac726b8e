namespace Lanterns.Tests.App;

public class QuestTests
{
    private const string Stages = """
        { "quest": [
          { "id": 101, "chapter": 1, "zone": 1, "stamina": 5, "maxSection": 3 },
          { "id": 102, "chapter": 1, "zone": 1, "stamina": 5, "staminaHalf": 1, "moneyUp": 1,
            "upStartTime": "10-5-2024 12:0:0", "upEndTime": "10-5-2024 13:0:0" },
          { "id": 103, "chapter": 1, "zone": 1, "depend": 102, "dropChar": [54] },
          { "id": 104, "chapter": 1, "zone": 1, "once": 1 },
          { "id": 201, "chapter": 2, "zone": 1 }, { "id": 301, "chapter": 3, "zone": 1, "depend": 103 }
        ] }
        """;

    [Fact]
    public void The_latest_stage_stands_on_top_and_tells_what_it_is()
    {
        using Port port = AtStages();
        port.Data.questClearData.Clear();
        port.Data.questNewData.Clear();
        port.Data.AddClearQuest(104);
        KZ_BattleListStageClass screen = Open(port);

        Assert.Equal([(102, -0.38f), (101, -0.63f)], Rows(screen));
        Assert.Equal(1.03f, ListOf(screen).Area.ContentLength, 0.0001f);
        Assert.Equal(["New", "IconPlaque"], Marks(screen, 102));
        Assert.Equal("3", Cost(102));

        // Like after winning a quest, an hour later.
        port.Data.AddClearQuest(102);
        port.Data.serverTSOffset -= 3601;
        screen = Open(port);
        Assert.Equal([(103, -0.38f), (102, -0.63f), (101, -0.88f)], Rows(screen));
        Assert.Equal(["Clear"], Marks(screen, 102));
        Assert.Equal("5", Cost(102));
        Assert.True(RowOf(screen, 103).Find("InfoButton")!.Active);
        Assert.False(RowOf(screen, 102).Find("InfoButton")!.Active);

        string Cost(int quest) => RowOf(screen, quest).Find<Text>("ButtonGraphic/Point")!.Words;
    }

    [Fact]
    public void A_quest_that_cant_be_started_says_why()
    {
        using Port port = AtStages();
        KZ_PlayerData player = port.Data.playerData;
        KZ_BattleListStageClass screen = Open(port);
        KZ_QuestInfo quest = KZ_QuestInfoTable.Instance.questMap[101];
        (player.maxStamina, player.stamina) = (20, 4.9f);

        screen.ButtonClick(quest);
        Assert.True(UseItemDialog.instance!.Node.Active);
        UseItemDialog.DestroyUI();

        (player.maxStamina, player.stamina) = (4, 30);
        Assert.Equal(ST.sys(7), Toast());
        (player.itemListLimit, player.maxStamina) = (port.Data.GetTotalItemCount() - 1, 20);
        Assert.Equal(ST.sys(130), Toast());
        player.characterListLimit = port.Data.charData.Count - 1;
        screen.ButtonClick(quest);
        Assert.True(KZ_MessageDialog2Class.instance!.Node.Active);

        string Toast()
        {
            screen.ButtonClick(quest);
            return KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words;
        }
    }

    /// <summary>Training, for example, shows its price, but only the top bar has the player's money.</summary>
    [Theory]
    [InlineData("BattleStage")]
    [InlineData("Assist")]
    [InlineData("BattleParty")]
    public void Whoever_turns_back_before_a_quest_sees_the_top_bar_again(string screen)
    {
        using Port port = Port.At(HomeTarget.Parse(screen));
        Assert.False(KZ_TopBarClass.instance!.Node.Active);
        KZ_MainButtonBarClass.ToUpgrade();
        port.Until(static () => KZ_CharacterListUpgradeClass.instance != null);
        Assert.True(KZ_TopBarClass.instance.Node.Active);
    }

    [Fact]
    public void A_stone_refills_once_though_the_reply_was_lost()
    {
        using Port port = AtStages();
        KZ_PlayerData player = port.Data.playerData;
        KZ_BattleListStageClass screen = Open(port);
        int stones = player.totalMagicStone;
        Spend(port);

        screen.ShowUseItemDialog();
        UseItemDialog.instance!.StaminaUseMagicStone();
        port.Wait(0.6);
        port.Tap(KZ_MessageDialogClass.instance!.Node.Find<TouchArea>("CancelButton")!);
        port.Wait(0.6);
        Assert.DoesNotContain(port.Requests, static line => line.Contains("recover_stamina"));

        screen.ShowUseItemDialog();
        UseItemDialog.instance!.StaminaUseMagicStone();
        port.Server.Mischief.Drop("recover_stamina");
        KZ_MessageDialogClass.instance!.OKButtonClick();
        port.TryAgain();
        port.Until(() => player.stamina >= player.maxStamina);

        Assert.Equal(stones - 1, player.totalMagicStone);
        string[] asked = [.. port.Requests.Where(static line => line.Contains("recover_stamina"))];
        Assert.Equal(2, asked.Length);
        Assert.Single(asked.Select(static line => line.Split(' ').First(static word => word.StartsWith('#'))).Distinct());

        player.freeMagicStone = player.magicStone = 0;
        screen.ShowUseItemDialog();
        UseItemDialog.instance!.StaminaUseMagicStone();
        Assert.Equal(ST.sys(602), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);
        Assert.True(UseItemDialog.instance!.Node.Active);
    }

    /// <summary>
    /// The third chapter needs a quest to be won first. Data can name the events that have their own chapters in two ways.
    /// </summary>
    [Theory]
    [InlineData(1, false, "1 2")]
    [InlineData(2, false, "1 50 60")]
    [InlineData(2, true, "1 2")]
    public void Each_chapter_that_can_be_played_has_its_island(int world, bool isNewList, string chapters)
    {
        using Port port = AtStages();
        port.Data.newQuestListEnabled = isNewList;
        port.Data.openMainChapter = 3;
        port.Data.eventList = [.. new[] { 1, 2, 50, 60 }.Select(static chapter => new KZ_QuestInfo
        {
            ID = 20000 + chapter, chapter = chapter, zone = 1, Group = chapter > 2,
        })];
        KZ_MainButtonBarClass.ToBattleMain(world);
        port.Until(static () => KZ_BattleListClass.instance != null);
        port.Wait(0.5);

        Node pages = KZ_BattleListClass.instance!.Node.Find("Chapters/Chapter/Content")!;
        Assert.Equal(chapters, string.Join(' ', pages.Children.Select(static page => page.Name)));
        ScrollAreaPage carousel = KZ_BattleListClass.instance.Node.Find<ScrollAreaPage>("Chapters/Chapter")!;
        Assert.Equal(world == 1 ? 2 : 1, carousel.GetCurPageID());
        // Each chapter of the story has its own picture; the events share one.
        Texture?[] islands = [.. pages.Children.Select(static page => page.Find<TextureQuad>("Ball/Picture")!.Texture).Distinct()];
        Assert.DoesNotContain(null, islands);
        Assert.Equal(world == 1 ? 2 : 1, islands.Length);
    }

    [Fact]
    public void A_new_captain_finds_one_island_with_one_place_and_one_stage()
    {
        using Port port = Port.At(HomeTarget.Home);
        port.Data.questClearData.Clear();
        KZ_MainButtonBarClass.ToBattleMain(1);
        port.Until(static () => KZ_BattleListClass.instance != null);
        port.Wait(0.5);
        Assert.False(KZ_BattleListClass.instance!.Node.Find("WorldBar")!.Active);
        KZ_TutorialClass.instance!.Next();
        port.Wait(0.5);

        port.Tap(KZ_BattleListClass.instance.Node.Find<TouchArea>("Chapters/Chapter/DraggableButton")!);
        port.Until(static () => KZ_BattleListMapClass.instance != null);
        port.Wait(0.5);
        ZoneMarker island = Assert.Single(KZ_BattleListMapClass.instance!.Node.GetAll<ZoneMarker>(), static island => island.IsOpen);
        Assert.True(island.Calls);
        port.Tap(island.Node.Find<TouchArea>("Button")!);
        port.Until(static () => KZ_BattleListStageClass.instance != null);
        port.Wait(1);
        Assert.Equal([1000], Rows(KZ_BattleListStageClass.instance!).Select(static row => row.Quest));
    }

    [Fact]
    public void An_event_is_over_when_its_time_is_up()
    {
        using Port port = AtStages();
        port.Data.newQuestListEnabled = false;
        port.Data.eventListTime = port.Game.Clock.Now;
        port.Data.eventList =
        [
            new() { ID = 20121, chapter = 2, zone = 1, timeLeft = 7200 }, new() { ID = 20131, chapter = 3, zone = 2 },
            new() { ID = 20191, chapter = 3, zone = 9 },
        ];
        KZ_MainButtonBarClass.ToBattleMap(2, 1);
        port.Until(static () => KZ_BattleListMapClass.instance != null);
        port.Wait(0.5);
        ZoneMarker[] islands = [.. KZ_BattleListMapClass.instance!.Node.GetAll<ZoneMarker>()];
        Assert.Equal([true, true, false, false, false, false, false], islands.Select(static island => island.IsOpen));

        port.Game.Step(7201);
        port.Step();
        Assert.Equal([false, true], islands.Take(2).Select(static island => island.IsOpen));
    }

    /// <summary>
    /// One chapter can be played, one is still locked, and one has only quests that are done and can't be repeated.
    /// </summary>
    [Fact]
    public void Locked_quests_arent_listed()
    {
        using Port port = AtStages();
        port.Data.newQuestListEnabled = true;
        port.Data.questClearData[20131] = 1;
        port.Data.eventList =
        [
            new() { ID = 20121, chapter = 1, zone = 1 }, new() { ID = 20122, chapter = 1, zone = 2, depend = 99999 },
            new() { ID = 20131, chapter = 1, zone = 3, Once = true },
        ];
        KZ_MainButtonBarClass.ToBattleMap(2, 1);
        port.Until(static () => KZ_BattleListMap2Class.instance != null);
        port.Wait(0.5);
        Assert.Equal(2, KZ_BattleListMap2Class.instance!.Node.GetAll<KZ_BattleListMapButtonClass>().Count(static row => row.Node.IsActiveInTree));
    }

    private static Port AtStages()
    {
        Port port = Port.At(HomeTarget.BattleStage);
        KZ_QuestInfoTable.Instance.questMap.Clear();
        foreach (Json quest in Json.Parse(Stages)["quest"].Items)
        {
            var info = new KZ_QuestInfo();
            info.ParseJSONObject(quest);
            KZ_QuestInfoTable.Instance.questMap.Add(info.ID, info);
        }
        return port;
    }

    private static KZ_BattleListStageClass Open(Port port)
    {
        KZ_BattleListStageClass screen = KZ_BattleListStageClass.instance!;
        screen.Show(1, 1, 1);
        port.Wait(1.5);
        return screen;
    }

    /// <summary>Enters a quest and gives it up.</summary>
    private static void Spend(Port port)
    {
        port.Data.curParty = 0;
        var enter = new Ask<KZ_ClientEnterQuest>(static request => request.Execute(10111, 0, 0, 0, 0, 0));
        port.Data.StartTask(enter.Run());
        port.Until(() => enter.Reply != null);
    }

    private static ListView ListOf(KZ_BattleListStageClass screen) => screen.Node.GetAll<ListView>()[0];

    private static Node RowOf(KZ_BattleListStageClass screen, int quest) =>
        ListOf(screen).Cells.Single(cell => cell.Node.Active && cell.Node.Name == $"{quest}").Node;

    private static IEnumerable<(int Quest, float Y)> Rows(KZ_BattleListStageClass screen) =>
        ListOf(screen).Cells.Where(static cell => cell.Node.Active).OrderBy(static cell => cell.Index)
            .Select(static cell => (int.Parse(cell.Node.Name), MathF.Round(cell.Node.Y, 4)));

    private static IEnumerable<string> Marks(KZ_BattleListStageClass screen, int quest) =>
        new[] { "Clear", "New", "IconPlaque" }.Where(mark => RowOf(screen, quest).Find("ButtonGraphic/" + mark)!.Active);
}
