namespace Lanterns.Tests.App;

public class WeaponTests
{
    private const string Account = "armoury";

    /// <summary>
    /// Weapons of the sample account: Aidan has a free hand, there are two kites, and nobody carries the last ones.
    /// </summary>
    private const int Aidan = 1, Sword = 2, Kite = 12, OtherKite = 14, Fan = 7, Anchor = 5;

    [Fact]
    public void A_hand_takes_one_weapon_and_nobody_carries_the_same_twice()
    {
        using Port port = Port.At(HomeTarget.EquipWeapon, Account);
        KZ_CharData aidan = port.Data.FindCharByUID(Aidan)!;
        Assert.Equal([Sword, 0], aidan.weaponSlot);
        port.Tap(Cell(KZ_CharacterListWeaponClass.instance!.Node.Find("Paper/CharListScrollableArea")!, 0));
        port.Wait(1);
        port.Tap(JX_CharEquipClass.instance!.Node.Find<TouchArea>("Self/Hands/Slot1")!);
        port.Wait(1);
        Node list = JX_CharEquipClass.instance.Node.Find("WeaponMain/Paper/List")!;

        Give(Kite);
        Assert.Equal([Sword, Kite], aidan.weaponSlot);
        Give(OtherKite);
        Assert.Equal([Sword, OtherKite], aidan.weaponSlot);
        Give(Fan);
        Assert.Equal([Sword, Fan], aidan.weaponSlot);
        Assert.Equal((0, Aidan), (port.Data.GetWeaponData(Kite)!.equipCharUID, port.Data.GetWeaponData(Fan)!.equipCharUID));
        Assert.False(IsMarked(Kite));
        Assert.True(IsMarked(Fan));

        // Another grade of the same weapon is allowed, but not the same grade.
        aidan.weaponSlot[0] = Kite;
        Give(OtherKite);
        Assert.Equal(OtherKite, aidan.weaponSlot[1]);
        Give(Fan);
        aidan.weaponSlot[0] = Kite;
        port.Data.GetWeaponData(OtherKite)!.ID = port.Data.GetWeaponData(Kite)!.ID;
        int asked = port.Requests.Count;
        Give(OtherKite);
        Assert.Equal(asked, port.Requests.Count);
        Assert.Equal(ST.s(2307197), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);

        // An unusable weapon can still be selected, and says why it can't be used.
        port.Data.GetWeaponData(Anchor)!.weaponDefine!.condition.unitElement = KZ_Element.ELE_WATER;
        port.Tap(Cell(list, port.Data.weaponData.FindIndex(static one => one.UID == Anchor)));
        Node dialog = JX_WeaponInfoClass.instance!.Node.Find("Dialog")!;
        Assert.False(dialog.Find("EquipButton")!.Active);
        Assert.Contains("<color=#FF0606FF>" + ST.sys(342), dialog.Find<Text>("Scroll/Content/Info")!.Words);
        Assert.Equal(string.Format(ST.s(2307193), ST.s(ST.CHAR_NAME + aidan.ID)), dialog.Find<Text>("Gain/Text")!.Words);

        port.Data.DeleteCharacter(Aidan);
        Assert.Equal((0, 0), (port.Data.GetWeaponData(Sword)!.equipCharUID, port.Data.GetWeaponData(Fan)!.equipCharUID));

        void Give(int weapon)
        {
            port.Tap(Cell(list, port.Data.weaponData.FindIndex(one => one.UID == weapon)));
            port.Wait(0.5);
            port.Tap(JX_WeaponInfoClass.instance!.Node.Find<TouchArea>("Dialog/EquipButton")!);
            port.Wait(0.5);
            JX_WeaponInfoClass.DestroyUI();
            port.Step();
        }

        bool IsMarked(int weapon) => Cell(list, port.Data.weaponData.FindIndex(one => one.UID == weapon)).Node
            .Find("ButtonGraphic/Equip")!.Active;
    }

    /// <summary>The ship is unlocked much later, but the furnace already uses its table of levels.</summary>
    [Fact]
    public void A_quest_wakes_the_furnace_and_all_that_it_needs_is_there()
    {
        using Port port = Port.At(HomeTarget.Home, "beginner");
        new KZ_ClientCompleteQuest().Read(KZ_Client.KZ_RESPOND_TAG + KZ_Protect.Encrypt(
            """{"result":1,"exGachaTicket":{"1201":1,"1203":1,"1206":1},"opened":["smeltingEnabled","charWeaponEnabled"]}""", port.Data.e1, port.Data.e2));
        port.Data.StartTask(Game.Own<Features>().TellAfterQuest(new(), isLeaving: false));
        port.Until(static () => CharacterDialog.instance?.Node.Find("OKButton") is { IsActiveInTree: true });
        CharacterDialog.instance!.OKButtonClick();
        port.Wait(0.2);

        KZ_MainButtonBarClass.ToSmelting();
        port.Until(static () => JX_SmeltingClass.instance != null);
        port.Wait(1);
        JX_SmeltingClass.instance!.SetItemSlot([1206, 1203, 1201]);
        Assert.Equal((false, 3, 3), (port.Data.airshipEnabled, JX_SmeltingClass.instance.Grade, JX_SmeltingClass.instance.ExpectedGrade));
    }

    /// <summary>The player taps several times; the first answer gets lost, so they cancel and try again, or think better of the sale.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Weapons_are_made_once_however_often_the_player_taps(bool keepsIt)
    {
        using Port port = Port.At(HomeTarget.Smelting, Account);
        int money = port.Data.playerData.playerMoney, weapons = port.Data.weaponData.Count;
        JX_SmeltingClass screen = JX_SmeltingClass.instance!;
        screen.SetItemSlot([1201, 1201, 1202]);
        port.Wait(0.5);
        port.Server.Mischief.Drop("smelt_weapon");
        TouchArea fire = screen.Node.Find<TouchArea>("Foot/StartButton")!;
        port.Tap(fire);
        port.Tap(fire);
        GiveUp();
        port.Tap(fire);
        port.Until(static () => JX_WeaponInfoClass.instance != null);
        JX_WeaponData made = port.Data.weaponData[^1];
        Assert.Equal((money - 1500, weapons + 1, 13), (port.Data.playerData.playerMoney, port.Data.weaponData.Count, Count(1201)));
        Assert.Equal(ST.s(ST.WEAPON + made.ID), JX_WeaponInfoClass.instance!.Node.Find<Text>("Dialog/WeaponName")!.Words);

        port.Wait(0.5);
        JX_WeaponInfoClass.instance.NextLevelButtonClick();
        port.Server.Mischief.Drop("weapon_level_up");
        JX_WeaponInfoClass.instance.UpgreadeButtonClick();
        JX_WeaponInfoClass.instance.UpgreadeButtonClick();
        GiveUp();
        JX_WeaponInfoClass.instance.UpgreadeButtonClick();
        port.Until(() => made.level == 1);
        port.Wait(2);
        Assert.Equal((money - 1500 - (400 * 3), 1), (port.Data.playerData.playerMoney, made.level));

        money = port.Data.playerData.playerMoney;
        port.Server.Mischief.Drop("weapon_sell");
        Sell();
        GiveUp();
        if (keepsIt)
        {
            JX_WeaponInfoClass.instance.NextLevelButtonClick();
            JX_WeaponInfoClass.instance.UpgreadeButtonClick();
        }
        else
        {
            Sell();
        }
        port.Until(static () => JX_WeaponInfoClass.instance == null);
        Assert.Equal((money + 150, weapons), (port.Data.playerData.playerMoney, port.Data.weaponData.Count));

        int Count(int thing) => port.Data.GetExGachaTicketData(thing).count;
        void Sell()
        {
            JX_WeaponInfoClass.instance!.SellButtonClick();
            port.Wait(0.6);
            port.Tap(TradeDialog.instance!.Node.Find<TouchArea>("Buttons/OKButton")!);
        }
        void GiveUp()
        {
            port.GiveUp();
            port.Wait(0.5);
        }
    }

    [Fact]
    public void A_full_rack_is_told_and_three_hundred_weapons_need_no_more_cells_than_thirty()
    {
        using Port port = Port.At(HomeTarget.Smelting, Account);
        int asked = port.Requests.Count;
        for (int i = 0; i < 270; i++)
        {
            port.Data.weaponData.Add(new() { UID = 1000 + i, ID = 2011 + (10 * (i % 20)) });
        }
        JX_SmeltingClass.instance!.SetItemSlot([1201, 1201, 1202]);
        JX_SmeltingClass.instance.SmeltWeaponButtonClick();
        port.Wait(0.5);
        Assert.Equal(asked, port.Requests.Count);
        Assert.Equal(ST.s(2307091), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);

        KZ_MainButtonBarClass.ToWeapon();
        port.Until(static () => KZ_WeaponListClass.instance != null);
        port.Wait(1);
        ListView list = KZ_WeaponListClass.instance!.Node.Find<ListView>("WeaponMain/Paper/List")!;
        Assert.Equal(300, list.Count);
        Assert.InRange(list.Cells.Count, 30, 50);
    }

    /// <summary>A weapon's own figures and the added ones can be the same.</summary>
    [Fact]
    public void No_paragraph_about_a_weapon_names_a_figure_twice()
    {
        using Port port = Port.At(HomeTarget.Weapon, Account);
        foreach (JX_WeaponData weapon in port.Data.weaponData)
        {
            JX_WeaponInfoClass.Open(weapon.UID, null);
            string words = JX_WeaponInfoClass.instance!.Node.Find<Text>("Dialog/Scroll/Content/Info")!.Words;
            Assert.All(words.Split("\n\n"), static paragraph =>
            {
                string[] names = [.. paragraph.Split('\n').Where(static line => line.Contains(" +")).Select(static line => line.Split(" +")[0])];
                Assert.Equal(names.Distinct(), names);
            });
            JX_WeaponInfoClass.DestroyUI();
        }
    }

    private static TouchArea Cell(Node list, int index) =>
        list.Get<ListView>()!.Cells.First(cell => cell.Index == index).Get<Button>()!;
}
