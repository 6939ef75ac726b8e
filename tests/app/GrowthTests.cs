namespace Lanterns.Tests.App;

/// <summary>
/// The sample account "training": 1 is Starharp Clara, 2 Lamplighter Aidan at the highest level, 3 Mountain-Root Basil, 8 to 13 are
/// elders, of whom 8 is in a party, 9 locked and 10 on the way; 14 to 17 are wicklings of fire.
/// </summary>
public class GrowthTests
{
    [Fact]
    public void Rare_food_is_asked_about_once_and_paid_for_once()
    {
        using Port port = Port.At(HomeTarget.CharUpgrade, "training");
        KZ_CharUpgradeMainClass screen = KZ_CharUpgradeMainClass.instance!;
        Choose(port, 1);
        screen.ExecuteCharUpgrade();
        Assert.Equal(ST.sys(401), Note(port));

        screen.SlotButton();
        port.Wait(1);
        KZ_CharacterListUpgradeClass list = KZ_CharacterListUpgradeClass.instance!;
        Cell(list.Node, 11);
        Cell(list.Node, 14);
        port.Tap(list.Node.Find<TouchArea>("CharListBottomBar/Confirm/OkButton")!);
        port.Wait(1);
        Assert.Equal([11, 14, 0, 0, 0, 0, 0, 0, 0, 0], port.Data.CharUIDsSelect);

        int price = screen.TotalExpense;
        port.Data.playerData.playerMoney = price - 1;
        screen.ExecuteCharUpgrade();
        Assert.Equal(ST.sys(301), Note(port));
        port.Data.playerData.playerMoney = price;
        screen.ExecuteCharUpgrade();
        Assert.Equal(0, Sent(port, "char_composite"));
        port.Server.Mischief.Drop("char_composite");
        KZ_MessageDialogClass.instance!.OKButtonClick();
        port.TryAgain();
        port.Until(() => KZ_CharEffectUpgradeClass.instance != null);
        Assert.Equal((null, 128450 - price), (port.Data.FindCharByUID(11), port.Data.playerData.playerMoney));

        port.Until(() => KZ_CharEffectUpgradeClass.instance!.Node.Find("CloseButton")!.Active);
        KZ_CharEffectUpgradeClass.instance!.CloseButtonClick();
        port.Wait(1);
        Assert.Equal((1, 0), (port.Data.CharUIDSelect, port.Data.CharUIDsSelect.Sum()));
    }

    [Fact]
    public void A_meal_that_was_given_up_too_early_isnt_served_again_with_the_next()
    {
        using Port port = Port.At(HomeTarget.CharUpgrade, "training");
        Choose(port, 1);
        port.Server.Mischief.Drop("char_composite");
        Feed(14);
        port.GiveUp();
        port.Wait(0.5);
        Feed(14, 15);
        port.Until(() => port.Data.FindCharByUID(14) == null);
        port.Wait(0.5);
        Assert.NotNull(port.Data.FindCharByUID(15));
        Assert.Equal((0, true), (port.Data.CharUIDSelect, KZ_CharacterListUpgradeClass.instance!.Node.Active));
        Assert.DoesNotContain(port.Requests, static line => line.Contains("char_composite") && line.Contains("refused"));

        void Feed(params int[] food)
        {
            food.CopyTo(port.Data.CharUIDsSelect, 0);
            KZ_CharUpgradeMainClass.instance!.ExecuteCharUpgrade();
        }
    }

    /// <summary>Sable, as she comes out of a lantern, between an elder and a wickling.</summary>
    [Fact]
    public void A_rare_person_among_the_food_is_asked_about_face_to_face()
    {
        using Port port = Port.At(HomeTarget.CharUpgrade, "training");
        Choose(port, 1);
        port.Data.charData.Add(new() { UID = 900, ID = 50, level = 1, skillLevel = 1 });
        new[] { 11, 900, 14 }.CopyTo(port.Data.CharUIDsSelect, 0);
        KZ_CharUpgradeMainClass.instance!.ExecuteCharUpgrade();
        port.Wait(1);
        Assert.Equal([900], KZ_CharSellDialogClass.instance!.Node.GetAll<KZ_CharacterBoxButtonClass>()
            .Where(static cell => cell.Node.IsActiveInTree).Select(static cell => cell.charUID));
        KZ_CharSellDialogClass.instance.CancelButton();
        Assert.Equal(0, Sent(port, "char_composite"));
    }

    /// <summary>One wickling is enough for a beginner's last level.</summary>
    [Theory]
    [InlineData(1, 14)]
    [InlineData(0, 14, 15)]
    public void Nobody_is_eaten_for_nothing_without_a_question(int sent, params int[] food)
    {
        using Port port = Port.At(HomeTarget.CharUpgrade, "training");
        port.Data.FindCharByUID(5)!.level = 9;
        port.Data.FindCharByUID(5)!.exp = KZ_CharacterExpTable.Instance.GetExp(KZ_CharacterTable.Instance.GetCharDefine(1).expTableID, 9);
        Choose(port, 5);
        food.CopyTo(port.Data.CharUIDsSelect, 0);
        KZ_CharUpgradeMainClass.instance!.ExecuteCharUpgrade();
        port.Wait(1);
        Assert.Equal(sent, Sent(port, "char_composite"));
    }

    /// <summary>
    /// Three helpers with special effects: a tag on their faces names the effect for as long as it would do anything.
    /// </summary>
    [Theory]
    [InlineData(4, 1303392, 1303393, 1303391)]
    [InlineData(7, 1303392, 1303393, 1303392)]
    public void Food_with_special_effects_is_marked(int skillLevel, params int[] tags)
    {
        using Port port = Port.At(HomeTarget.CharUpgrade, "training");
        port.Data.FindCharByUID(1)!.skillLevel = skillLevel;
        port.Data.charData.AddRange(tags.Select(static (_, i) => new KZ_CharData { UID = 900 + i, ID = 72 + i, level = 1, skillLevel = 1 }));
        Choose(port, 1);
        KZ_CharUpgradeMainClass.instance!.SlotButton();
        port.Wait(1);
        KZ_CharacterListUpgradeClass list = KZ_CharacterListUpgradeClass.instance!;
        list.Node.Find<ListView>("Paper/CharListScrollableArea")!.Area.Value = 1;
        port.Wait(1);
        Assert.Equal(tags.Select(ST.s), list.Node.GetAll<KZ_CharacterBoxButtonClass>().Where(static cell => cell.charUID >= 900 && cell.Node.IsActiveInTree)
            .OrderBy(static cell => cell.charUID).Select(static cell => cell.Node.Find<Text>("ButtonGraphic/Info_Tag/Text")!.Words));
    }

    /// <summary>Levels start at 0, 100, 300, 600 and 1000.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_feast_ends_at_the_same_level_whether_it_is_hurried_or_not(bool isHurried)
    {
        using Port port = Port.At(HomeTarget.Volume, "training");
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(40);
        int[] starts = [0, 0, 100, 300, 600, 1000];
        for (int level = 0; level <= KZ_Define.MAX_LEVEL; level++)
        {
            KZ_CharacterExpTable.Instance.ExpTable[design.expTableID].exp[level] = level < starts.Length ? starts[level] : level * 1000;
        }
        design.maxLevel = 50;
        bool isClosed = false;
        KZ_CharEffectUpgradeClass.ShowUpgradeEff(40, [51, 52], 1, 0, 1, 50, 650, false, [0, 5, 0, 2, 0, 0, 0, 0], () => isClosed = true);
        KZ_CharEffectUpgradeClass scene = KZ_CharEffectUpgradeClass.instance!;
        double start = port.Game.Clock.Time;
        port.Wait(1);
        if (isHurried)
        {
            scene.SkipButtonDown();
        }
        port.Until(() => scene.Node.Find("CloseButton")!.Active);
        Assert.Equal(isHurried, port.Game.Clock.Time - start < 6);
        Node success = scene.Node.Find("Stage/Success")!;
        Assert.Equal(["4", "/ 50", "350"], new[] { "Level", "Level/Most", "Exp" }.Select(path => success.Find<Text>("Exp/" + path)!.Words));
        Assert.Equal(0.125f, success.Find<Gauge>("Exp/ExpBar")!.Value, 3);
        Assert.True(success.Find("TextAdd/Add1")!.Active);
        scene.CloseButtonClick();
        Assert.True(isClosed && KZ_CharEffectUpgradeClass.instance == null);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Growing_by_other_means_ends_with_its_figures_too(bool eats)
    {
        using Port port = Port.At(HomeTarget.Volume, "training");
        bool isClosed = false;
        if (eats)
        {
            KZ_CharSpecialEffectClass.ShowUpgradeEff(40, [51, 0, 52], 1, 2, 0, 0, 400, true, [0, 5, 0, 2], () => isClosed = true);
        }
        else
        {
            KZ_CharSpecialEffectClass.ShowEvolveEff(2, [56], 3, () => isClosed = true);
        }
        KZ_CharSpecialEffectClass scene = KZ_CharSpecialEffectClass.instance!;
        port.Until(() => scene.Node.Find("CloseButton")!.Active);
        Assert.True(scene.Node.Find(eats ? "Stage/Success/TextAdd/Add1" : "Stage/Change/Better/Add/Add1")!.IsActiveInTree);
        scene.CloseButtonClick();
        Assert.True(isClosed && KZ_CharSpecialEffectClass.instance == null);
    }

    [Fact]
    public void Free_helpers_stand_ready_and_who_evolves_is_somebody_else_afterwards()
    {
        using Port port = Port.At(HomeTarget.CharEvolve, "training");
        Choose(port, 2);
        KZ_CharEvolveClass screen = KZ_CharEvolveClass.instance!;
        Assert.Equal([11, 12, 14, 15, 16], port.Data.CharUIDsSelect);
        // Other lists warn the player before these are given away.
        Assert.Superset(port.Data.CharUIDsSelect.ToHashSet(), port.Data.FindAwaitedHelp());
        screen.NextPathButtonClick();
        port.Wait(1.5);
        Assert.Equal([11, 12, 13, 0, 0], port.Data.CharUIDsSelect);
        screen.StuffButtonHold(2);
        KZ_CharStatusClass.instance!.LockButton();
        Assert.Equal([11, 12, 0, 0, 0], port.Data.CharUIDsSelect);
        KZ_CharStatusClass.instance.LockButton();
        KZ_CharStatusClass.instance.BackButton();
        Assert.Equal([11, 12, 13, 0, 0], port.Data.CharUIDsSelect);
        port.Data.LockChar(13);
        screen.StuffButtonClick(0);
        port.Wait(1);
        KZ_CharacterListEvolveClass.instance!.ButtonBack();
        screen.EvolveStartClick();
        Assert.Equal(ST.sys(410), Note(port));
        screen.BackPathButtonClick();
        port.Wait(1.5);

        screen.EvolveStartClick();
        port.Until(() => KZ_CharEffectEvolveClass.instance?.Node.Find("CloseButton")!.Active == true);
        Assert.Equal((3, null, true), (port.Data.FindCharByUID(2)!.ID, port.Data.FindCharByUID(11), port.Data.FindCharGain(3)));
        KZ_CharEffectEvolveClass.instance!.CloseButtonClick();
        port.Wait(1);
        Assert.True(KZ_CharacterListEvolveClass.instance!.Node.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_player_takes_an_area_skill_or_keeps_the_old_one(bool takes)
    {
        using Port port = Port.At(HomeTarget.CharTerrainSkill, "training");
        Choose(port, 3);
        KZ_CharTerrainSkillClass screen = KZ_CharTerrainSkillClass.instance!;
        screen.SlotButtonClick();
        port.Wait(1);
        Cell(KZ_CharacterListTnSkillClass.instance!.Node, 14);
        port.Wait(1);
        screen.ExecuteTerrainSkill();
        port.Until(() => KZ_CharEffectTnSkillClass.instance?.Node.Find("Stage/Confirm/Confirm")!.Active == true);
        KZ_CharEffectTnSkillClass scene = KZ_CharEffectTnSkillClass.instance!;
        scene.UseNewSkillButton();
        scene.CancelButton();
        ((Action)(takes ? scene.UseNewSkillButton : scene.UseOldSkillButton))();
        port.Server.Mischief.Drop("char_confirm_terrain_skill");
        scene.ConfirmButton();
        // Without a way to give up: the other choice would be refused, and the player could never leave.
        port.Until(static () => KZ_ConnectingMsgClass.instance!.Node.Find("FailLayer2")!.IsActiveInTree);
        KZ_ConnectingMsgClass.instance!.TryAgainButtonClick();
        port.Until(() => KZ_CharEffectTnSkillClass.instance == null);

        port.Data.FindCharByUID(3)!.terrainSkillID = 0;
        port.Data.StartTask(new Ask<KZ_ClientGetAllChar>(static request => request.Execute()).Run());
        port.Until(() => port.Data.FindCharByUID(3)!.terrainSkillID > 0);
        KZ_CharData self = port.Data.FindCharByUID(3)!;
        Assert.Equal(takes, self.terrainSkillID != 3010);
        Assert.Equal(takes ? 0 : 2, self.terrainSkillLevel);
    }

    [Fact]
    public void Presents_fill_a_heart_and_nothing_is_given_to_a_full_one()
    {
        using Port port = Port.At(HomeTarget.CharList, "training");
        JX_CharHeartSettingTable table = JX_CharHeartSettingTable.Instance;
        table.expTable[2] = 300;
        Array.Clear(table.expTable, 3, table.expTable.Length - 3);
        port.Data.charHeartList[39] = 80;
        KZ_CharStatusClass.Show(1, null);
        port.Wait(1);
        KZ_CharStatusClass.instance!.ShowHeartUI();
        port.Wait(1);
        KZ_CharHeartItemClass presents = KZ_CharHeartItemClass.instance!;
        Text heart = presents.Node.Find<Text>("Foot/HeartPoint")!;
        Assert.Equal("80/100", heart.Words);

        // The server has 180 points.
        port.Data.charHeartList[39] = 180;
        port.Tap(presents.Node.GetAll<KZ_CharHeartItemButtonClass>().Find(static one => one.ItemID == 1101)!.Get<TouchArea>()!);
        Assert.Equal("10/200", heart.Words);
        port.Until(() => port.Data.GetExGachaTicketData(1101).count == 11);
        port.Wait(0.1);
        Assert.Equal("110/200", heart.Words);
        Assert.Contains(ST.s(ST.CHAR_NAME + 40), Note(port));
        Assert.Equal(2, KZ_CharacterListMainClass.instance!.Node.GetAll<KZ_CharacterBoxButtonClass>()
            .Count(static cell => cell.Node.IsActiveInTree && cell.CharDataDefine?.syncGroup == 39 && cell.HeartPresent == 55));

        port.Data.charHeartList[39] = 300;
        presents.Show(1);
        Assert.False(presents.GiveItem(1101, 11, errorMsg: true));
        Assert.Equal(("MAX", ST.s(2305195), 1), (heart.Words, Note(port), Sent(port, "add_char_heart")));
    }

    [Fact]
    public void A_finger_that_stays_gives_on_and_the_server_hears_of_it_once()
    {
        using Port port = Port.At(HomeTarget.CharList, "training");
        KZ_CharStatusClass.Show(1, null);
        port.Wait(1);
        KZ_CharStatusClass.instance!.ShowHeartUI();
        port.Wait(1);
        TouchArea cherries = KZ_CharHeartItemClass.instance!.Node.GetAll<KZ_CharHeartItemButtonClass>()
            .Find(static one => one.ItemID == 1104)!.Get<TouchArea>()!;
        System.Numerics.Vector2 finger = Picker.MiddleOf(cherries)!.Value;
        port.Game.Input.Post(new(InputKind.Down, finger));
        port.Wait(2);
        Assert.Equal((210, 0), (KZ_CharHeartItemClass.instance!.newHeart, Sent(port, "add_char_heart")));
        port.Game.Input.Post(new(InputKind.Up, finger));
        port.Until(() => port.Data.GetExGachaTicketData(1104).count == 18);
        Assert.Equal((210, 1), (port.Data.charHeartList[39], Sent(port, "add_char_heart")));
    }

    /// <summary>Chooses the character to level up, from the open list.</summary>
    private static void Choose(Port port, int uid)
    {
        Cell(port.Game.World.Find("CharListBaseLayer")!, uid);
        port.Wait(1);
    }

    private static void Cell(Node list, int uid) =>
        list.GetAll<KZ_CharacterBoxButtonClass>().Find(cell => cell.charUID == uid && cell.Node.IsActiveInTree)!.Get<Button>()!.Click();

    private static string Note(Port port) => port.Game.World.FindAny<KZ_MessageClass>()!.Node.Find<Text>("Text")!.Words;

    private static int Sent(Port port, string verb) => port.Requests.Count(line => line.Contains(" " + verb + " "));
}
