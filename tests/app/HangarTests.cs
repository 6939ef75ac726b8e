namespace Lanterns.Tests.App;

public class HangarTests
{
    private const int Cogs = 1401, Miles = 1402, Ship = 99;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    [Fact]
    public void Levels_are_listed_up_to_the_first_that_is_too_expensive()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        KZ_AirShipDefine.Instance.levelTable = Levels((0, 0), (100, 500), (300, 1000), (600, 2000));
        KZ_AirShipDeviceTable.Instance.FindDevice(2)!.statTable.RemoveRange(4, KZ_AirShipDeviceTable.Instance.FindDevice(2)!.statTable.Count - 4);
        (Data.airshipData.shipDeviceExp[2], Data.playerData.playerMoney) = (150, 2500);
        Data.UpdateExGachaTicketCount(Cogs, 1000);
        KZ_AirshipDeviceUpgradeDlgClass dialog = KZ_AirshipDeviceUpgradeDlgClass.CreateUI()!;
        dialog.Show(2);
        port.Wait(1);
        Assert.Equal(("Lv 3", "1,000", "150", true), Shown());
        port.Tap(dialog.Node.Find<Button>("LevelText/More")!);
        Assert.Equal(("Lv 4", "3,000", "450", false), Shown());
        Assert.NotEqual(ColorOf("MoneyCount"), ColorOf("ItemCount"));
        port.Tap(dialog.Node.Find<Button>("LevelText/Less")!);
        Assert.Equal((("Lv 3", "1,000", "150", true), 2), (Shown(), dialog.TargetLevelIndex));

        (string, string, string, bool) Shown() =>
            (Words("LevelText/Count"), Words("Order/MoneyCount/Price"), Words("Order/ItemCount/Price"), dialog.Node.Find<Button>("Order/OKButton")!.Enabled);
        string Words(string path) => dialog.Node.Find<Text>(path)!.Words;
        Color ColorOf(string path) => dialog.Node.Find<Text>($"Order/{path}/Price")!.Color;
    }

    [Fact]
    public void A_room_gets_better_once_even_if_the_answer_is_lost()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        int money = Data.playerData.playerMoney, level = AirshipStrength.LevelOf(4);
        port.Tap(ButtonOf("Float/Ship/Device3"));
        port.Wait(0.5);
        port.Tap(KZ_AirshipTeamClass.instance!.Node.Find<Button>("Foot/LevelUpButton")!);
        port.Wait(0.5);
        KZ_AirshipDeviceUpgradeDlgClass dialog = KZ_AirshipDeviceUpgradeDlgClass.instance!;
        int price = dialog.TotalPrice;
        port.Server.Mischief.Drop("airship_device_levelup");
        System.Numerics.Vector2 ok = Picker.MiddleOf(dialog.Node.Find<Button>("Order/OKButton")!)!.Value;
        foreach (InputKind kind in new[] { InputKind.Down, InputKind.Up, InputKind.Down, InputKind.Up })
        {
            port.Game.Input.Post(new(kind, ok));
        }
        port.TryAgain();
        port.Until(static () => KZ_AirshipDeviceUpgradeEffectClass.instance != null);
        port.Wait(3);
        Assert.Equal((money - price, level + 1), (Data.playerData.playerMoney, AirshipStrength.LevelOf(4)));
        port.Tap(KZ_AirshipDeviceUpgradeEffectClass.instance!.Node.Find<Button>("UpEffect/CloseButton")!);
        Assert.Equal($"Lv {level + 2}", KZ_AirshipTeamClass.instance!.Node.Find<Text>("Paper/Value/Level")!.Words);
    }

    [Fact]
    public void What_each_member_adds_is_rounded_down()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        KZ_AirShipDeviceTable.Instance.FindDevice(6)!.charRate[0] = 0.6f;
        Data.airshipData.party[6] = [1, 2];
        foreach ((int uid, int hp) in new[] { (1, 1438), (2, 1001) })
        {
            KZ_CharData one = Data.FindCharByUID(uid)!;
            one.addHp = hp - KZ_LevelTable.Instance.GetLevelTable(one.ID).stat[one.level].HP;
        }
        KZ_AirshipTeamClass room = KZ_AirshipTeamClass.CreateUI()!;
        room.Show(6);
        Assert.Equal("+1,462", room.Node.Find<Text>("Paper/Value/Figure0/Crew")!.Words);
    }

    [Fact]
    public void Somebody_takes_a_post_and_the_lamp_goes_on()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        Node post = KZ_AirshipClass.instance!.Node.Find("Float/Ship/Device3")!;
        Assert.True(post.Find("ButtonGraphic")!.Active);
        port.Tap(post.Get<Button>()!);
        port.Wait(0.5);
        port.Tap(KZ_AirshipTeamClass.instance!.Node.Find<Button>("Paper/Buttons/EditButton")!);
        port.Wait(1);
        KZ_CharacterBoxButtonClass[] cells = [.. PeoplePicker.instance!.Node.GetAll<ListView>().First().Cells
            .Select(static cell => cell.Get<KZ_CharacterBoxButtonClass>()!)];
        Assert.Equal(KZ_AirshipTeamClass.NameOf(2), cells.First(static cell => cell.charUID == 1).Node.Find<Text>("ButtonGraphic/Info_Tag/Text")!.Words);
        KZ_CharacterBoxButtonClass free = cells.First(static cell => cell.CanSelect);
        port.Tap(free.Get<TouchArea>()!);
        port.Tap(PeoplePicker.instance.Node.Find<Button>("Foot/OkButton")!);
        port.Until(static () => KZ_AirshipTeamClass.instance != null);
        Assert.Equal([free.charUID], Data.airshipData.party[4]);
        port.Wait(0.5);
        port.Tap(KZ_AirshipTeamClass.instance!.Node.Find<Button>("Head/BackButton")!);
        port.Wait(2);
        Assert.Equal((false, true), (post.Find("ButtonGraphic")!.Active, post.Find("Who")!.Active));
    }

    [Fact]
    public void A_ship_sets_out_with_a_crew_and_enough_miles()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        KZ_AirshipBattleTeamClass sheet = KZ_AirshipBattleTeamClass.CreateUI()!;
        KZ_AirShipQuestDefine voyage = KZ_AirshipQuestTable.Instance.Find(101)!;
        sheet.Show(voyage);
        port.Wait(0.5);
        Button ok = sheet.Node.Find<Button>("All/Quest/OKButton")!;
        Data.UpdateExGachaTicketCount(Miles, voyage.flightMiles - 1);
        port.Tap(ok);
        Assert.Equal(Currency.Tickets(Miles).TooLittle, KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);
        Dictionary<int, List<int>> crews = new(Data.airshipData.party);
        Data.UpdateExGachaTicketCount(Miles, 94);
        Data.airshipData.party.Clear();
        port.Tap(ok);
        Assert.DoesNotContain(port.Requests, static line => line.Contains("enter_airship_quest"));

        crews.ToList().ForEach(static crew => Data.airshipData.party.Add(crew.Key, crew.Value));
        port.Tap(ok);
        port.Until(static () => KZ_AirshipBattleTeamClass.instance == null);
        Assert.Equal((101, 94 - voyage.flightMiles), (Data.airshipData.QuestID, Data.GetExGachaTicketData(Miles).count));
    }

    [Theory]
    [InlineData(300, 40, "3", "0/300", 0, 0)]
    [InlineData(900, 270, "4", "300/300", 1, 0.5f)]
    public void The_bar_tells_how_far_the_ship_has_come(int exp, int miles, string level, string words, float share, float over)
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        KZ_AirShipDefine.Instance.shipLevelTable = Levels((0, 0), (100, 0), (300, 0), (600, 0));
        Data.airshipData.shipDeviceExp[Ship] = exp;
        Data.UpdateExGachaTicketCount(Miles, miles);
        KZ_AirshipClass.instance!.RefeshExp();
        port.Step();
        Node bar = KZ_AirshipClass.instance.Node.Find("TopBar")!;
        Assert.Equal((level, words), (bar.Find<Text>("LevelText")!.Words, bar.Find<Text>("ExpText")!.Words));
        Assert.Equal((share, over), (bar.Find<Gauge>("Exp")!.Value, bar.Find<Gauge>("MilesOver")!.Value));
    }

    [Fact]
    public void Leaving_the_hangar_closes_its_windows()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        KZ_AirshipSkillListClass.CreateUI()!.Show();
        KZ_AirshipSkillCaptainListClass.CreateUI()!.Show(601);
        port.Wait(0.5);
        KZ_AirshipClass.instance!.OnBackButtonClick();
        Assert.Equal((null, null), (KZ_AirshipSkillListClass.instance, KZ_AirshipSkillCaptainListClass.instance));

        KZ_AirshipSkillListClass.CreateUI()!.Show();
        KZ_AirshipSkillInfoClass.CreateUI()!.Show(KZ_AirShipSkillTable.Instance.Find(601)!, null);
        KZ_MainButtonBarClass.ToHome();
        port.Until(static () => KZ_AirshipClass.instance == null);
        Assert.Equal((null, null), (KZ_AirshipSkillListClass.instance, KZ_AirshipSkillInfoClass.instance));
        Assert.True(KZ_TopBarClass.instance!.Node.Active);
    }

    private static Button ButtonOf(string path) => KZ_AirshipClass.instance!.Node.Find<Button>(path)!;

    private static List<KZ_AirShipLevelDefine> Levels(params (int Exp, int Price)[] rows) => KZ_AirShipLevelDefine.ParseJSONArray(
        Json.Parse($"[{string.Join(',', rows.Select(static row => $$"""{"exp":{{row.Exp}},"price":{{row.Price}}}"""))}]"));
}
