namespace Lanterns.Tests.App;

public class BattleMenuTests
{
    [Fact]
    public void The_fight_waits_and_the_back_key_closes_one_thing_at_a_time()
    {
        using Port port = Port.InBattle(10111);
        KZ_BattleMainClass battle = port.Game.World.FindAny<KZ_BattleMainClass>()!;
        battle.AddDropItem(31, 1, default, isOverkill: false);
        battle.AddDropItem(31, 2, default, isOverkill: false);
        battle.MenuButton();
        float time = port.Data.timePass;
        KZ_BattleMenuClass menu = KZ_BattleMenuClass.instance!;
        Assert.Equal("3", menu.Node.Find<Text>("Loot/Pages/Content/Item/Slot0/Thing/Count")!.Words);

        menu.SystemButton();
        Back();
        Assert.Null(KZ_AudioOptionLayer.instance);
        menu.HelpButton();
        Back();
        Assert.Null(KZ_BattlePopup.instance);
        menu.BackHomeButton();
        Back();
        Assert.False(KZ_MessageDialogClass.instance!.IsEnable());
        Assert.Equal((false, time), (battle.CanOpenMenu(), port.Data.timePass));
        Back();
        Assert.Null(KZ_BattleMenuClass.instance);
        Assert.True(battle.CanOpenMenu());

        void Back()
        {
            port.Wait(1);
            port.Game.Input.Post(new(InputKind.KeyDown, Text: "Escape"));
            port.Step();
            port.Game.Input.Post(new(InputKind.KeyUp, Text: "Escape"));
            port.Wait(1);
        }
    }

    [Theory]
    [InlineData(KZ_Define.TUTORIAL_QUEST_ENTRY, "newcomer", true)]
    [InlineData(10111, "beginner", false)]
    public void New_players_are_told_how_to_fight(int quest, string account, bool isTold)
    {
        using Port port = Port.InBattle(quest, account);
        port.Step();
        Assert.Equal(isTold, KZ_BattlePopup.instance != null);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Chests_are_explained_when_the_first_one_comes(int chest, bool isTold)
    {
        using Port port = Port.InBattle(10121, "growth");
        KZ_QuestPrediction.Instance.sectionList[1].enemyList[0].overkillDrop = new() { overkillID = chest };
        port.Game.World.FindAny<KZ_BattleMainClass>()!.curBattleSectionIndex = 1;
        port.Step();
        Assert.Equal(isTold, KZ_BattlePopup.instance != null);
        float time = port.Data.timePass;
        port.Wait(1);
        Assert.Equal(isTold, port.Data.timePass == time);
    }

    [Fact]
    public void Without_a_quest_the_battle_shows_the_fight_that_comes_with_the_game()
    {
        using Port port = Port.At(HomeTarget.Volume);
        port.Game.World.LoadScene(Scenes.Battle);
        port.Until(() => port.Game.World.FindAny<KZ_BattleMainClass>() is { IsPlayersTurn: true });
        Assert.Equal([506, 509, 503], KZ_QuestPrediction.Instance.sectionList.Single().enemyList.Select(static enemy => enemy.ID));
    }

    /// <summary>Pages about lessons that are still to come are left out.</summary>
    [Theory]
    [InlineData(8)]
    [InlineData(9, KZ_Define.TUTORIAL_QUEST_2)]
    [InlineData(10, KZ_Define.TUTORIAL_QUEST_2, KZ_Define.TUTORIAL_QUEST_3)]
    [InlineData(11, KZ_Define.TUTORIAL_QUEST_2, KZ_Define.TUTORIAL_QUEST_3, Lessons.FirstChest)]
    public void Help_grows_with_what_the_player_has_seen(int pages, params int[] seen)
    {
        using var hall = new BattleHall();
        new Node("Anchor (MiddleCenter)", hall.Game.World.SceneRoot);
        Array.ForEach(seen, static quest => KZ_GlobalData.Instance.AddOldQuest(quest));
        KZ_BattlePopup.ShowHelp();
        ScrollAreaPage bar = KZ_BattlePopup.instance!.Node.Find<ScrollAreaPage>("TutorialPageBar")!;
        Assert.Equal(pages, bar.GetObjectSize());
        Assert.False(bar.Node.Find("OKButton")!.Active);
        for (int i = 1; i < pages; i++)
        {
            bar.NextButton();
            hall.Until(() => bar.Node.Find<UIFadeInOut>("Content")!.IsMoveEnd());
        }
        Assert.True(bar.Node.Find("OKButton")!.Active);
    }
}
