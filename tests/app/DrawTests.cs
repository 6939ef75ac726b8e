namespace Lanterns.Tests.App;

public class DrawTests
{
    [Fact]
    public void Nine_lanterns_bring_ten_characters_once_even_if_the_reply_is_late()
    {
        using Port port = Port.At(HomeTarget.Gacha);
        port.Until(() => Shown("Button/ManyButton"));
        const string Face = "Button/ManyButton/Touch/ButtonGraphic/";
        Assert.Equal(("10", "45"), (Words(Face + "Count"), Words(Face + "Expense")));

        KZ_PlayerData player = port.Data.playerData;
        (player.magicStone, player.freeMagicStone) = (20, 24);
        Light();
        Assert.Equal((ST.sys(602), 0), (Note(), Sent(port, "rare_gacha_2").Length));

        (player.magicStone, player.freeMagicStone) = (20, 25);
        int crew = port.Data.charData.Count;
        port.Server.Mischief.Delay("rare_gacha_2", 31);
        Light();
        port.Wait(20);
        port.Wait(11);
        KZ_ConnectingMsgClass.instance!.TryAgainButtonClick();
        port.Until(static () => Lanterns.Length > 0);
        Assert.Single(Sent(port, "rare_gacha_2").Select(static line => line.Split('#')[1].Split(' ')[0]).Distinct());
        Assert.Equal((crew + 10, 500 - 45), (port.Data.charData.Count, player.totalMagicStone));
        Assert.Equal((10, new System.Numerics.Vector3(0, 220, 0)), (Lanterns.Length, Lanterns[9].Node.Position));
    }

    [Fact]
    public void Only_new_characters_are_shown_in_full_and_only_once()
    {
        using Port port = Port.At(HomeTarget.Gacha);
        port.Until(() => Shown("Button/ManyButton"));
        port.Data.charGain.Remove(30);
        port.Data.AddCharGain(12);
        KZ_GachaList.Instance.Find(1).ultraCharList.Clear();
        KZ_GachaEffectClass.CreateUI()!.Show(new(1, 3, true)
        {
            People = [.. new[] { 12, 30, 30 }.Select(static (id, i) => new KZ_CharData { UID = 900 + i, ID = id, level = 1 })],
        });
        port.Until(static () => Reveal.Find("Hint")!.Active);
        Assert.Equal([false, true, false], Lanterns.Select(static lantern => lantern.IsNew));
        KZ_GachaEffectClass.instance!.GachaStartClick();

        port.Until(static () => Reveal.Find("Eyes")!.Active);
        Assert.True(Lanterns[0].Node.Find("Char")!.Active && !Lanterns[2].Node.Find("Char")!.Active);
        KZ_GachaEffectClass.instance.GachaStartClick();
        port.Until(static () => Reveal.Find("GachaEffectChar")!.Active);
        Assert.InRange(Reveal.Find<TextureQuad>("GachaEffectChar/Stage/CharFull/Picture")!.Color.R, 0, 0.2f);
        port.Until(static () => Reveal.Find("GachaEffectChar/Stage/Rare/Ribbon")!.IsActiveInTree);
        Assert.Equal(ST.s(ST.CHAR_NAME + 30), Reveal.Find<Text>("GachaEffectChar/Stage/Rare/Ribbon/Name")!.Words);
        port.Wait(0.5);
        Assert.True(Reveal.Find("GachaEffectChar")!.Active);

        port.Until(static () => !Reveal.Find("GachaEffectChar")!.Active);
        port.Until(static () => Reveal.Find("Buttons/ExitButton")!.Active || Reveal.Find("GachaEffectChar")!.Active);
        Assert.False(Reveal.Find("GachaEffectChar")!.Active);
        KZ_GachaEffectClass.instance.GachaExitClick();
        port.Until(static () => KZ_GachaEffectClass.instance == null);
        Assert.True(KZ_GachaMainExClass.instance!.Node.Active);
    }

    [Fact]
    public void A_free_choice_can_be_used_once()
    {
        using Port port = Port.At(HomeTarget.Gacha, "wisher");
        port.Until(() => Shown("GacheExchangeInfo"));
        KZ_GachaInfo info = KZ_GachaList.Instance.Find(1);
        Assert.Equal(["23/60", "2/5", "1"], Choice());
        (info.selectableGiftGachaNeed, info.selectableGiftGachaCount) = (10, 23);
        KZ_GachaMainExClass.instance!.RefreshGachaExchange(0);
        Assert.Equal(["3/10", "2/5", "1"], Choice());

        Choose();
        KZ_MessageDialogClass.instance!.OKButtonClick();
        port.Until(static () => KZ_GachaExchangeClass.instance == null);
        Assert.Equal("0", Choice()[2]);
        Choose();
        Assert.Equal((ST.sys(619), 1), (Note(), Sent(port, "selectable_gacha_gift").Length));

        void Choose()
        {
            KZ_GachaMainExClass.instance!.GachaExchangeButtonClick();
            port.Wait(1);
            port.Tap(KZ_GachaExchangeClass.instance!.Node.GetAll<Button>()
                .First(static button => button.Node.Name == "SystemButton" && button.Node.IsActiveInTree));
        }

        static string[] Choice() =>
        [
            .. new[] { "Count", "GetCount", "GachaExchangeButton/ButtonGraphic/Badge/Count" }
                .Select(static part => Words("GacheExchangeInfo/" + part)),
        ];
    }

    /// <summary>The first one of the day is cheaper. These would cost more than they said.</summary>
    [Fact]
    public void Other_lanterns_arent_lit_if_those_that_were_given_up_are()
    {
        using Port port = Port.At(HomeTarget.Gacha);
        port.Until(() => Shown("Button/ManyButton"));
        port.Server.Mischief.Drop("rare_gacha_2");
        LightOne(1);
        port.GiveUp();
        port.Wait(0.5);
        LightOne(3);
        port.Wait(2);
        Assert.Equal(500 - 3, port.Data.playerData.totalMagicStone);

        static void LightOne(int type)
        {
            KZ_GachaMainExClass.instance!.SelectGacha(type, false);
            KZ_GachaMainExClass.instance.OneGachaClick();
            DrawDialog.instance!.ConfirmClick();
        }
    }

    [Fact]
    public void A_full_ship_and_lanterns_that_are_over_have_their_ends()
    {
        using Port port = Port.At(HomeTarget.Gacha);
        port.Until(() => Shown("Button/ManyButton"));
        int limit = port.Data.playerData.characterListLimit;
        port.Data.playerData.characterListLimit = port.Data.charData.Count - 1;
        Light();
        Assert.True(KZ_MessageDialog2Class.instance!.Node.Active);
        KZ_MessageDialog2Class.instance.CloseButtonClick();
        port.Data.playerData.characterListLimit = limit;

        KZ_GachaMainExClass.instance!.SelectGacha(3, false);
        port.Server.Mischief.Ahead = TimeSpan.FromDays(5);
        Light();
        port.Until(static () => KZ_MessageDialogClass.instance is { Node.Active: true });
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        port.Until(static () => KZ_GachaList.Instance.Find(3).type == 0);
        port.Wait(2);
        Assert.Equal(1, KZ_GachaMainExClass.instance.GachaType);
    }

    [Fact]
    public void Missing_pictures_of_lanterns_are_replaced()
    {
        using Port port = Port.At(HomeTarget.Volume);
        foreach (string file in new[] { "tab-star.png", "draw-night.png", "draw-night-jp.png", "draw-night-sc.png", "draw-night-en.png" })
        {
            port.Server.Mischief.Refuse(file, "");
            port.Server.Mischief.Refuse(file, "");
        }
        KZ_MainButtonBarClass.ToGacha();
        port.Until(() => Shown("Button/ManyButton"));
        port.Wait(2);
        Node screen = KZ_GachaMainExClass.instance!.Node;
        TextureQuad tab = screen.Find("TitleBar/TitleAnchor")!.Children.First(static icon => icon.Active).Find<TextureQuad>("Icon/Icon")!;
        Assert.All([tab, screen.Find<TextureQuad>("InfoLayer/Frame/Info")!], static quad => Assert.StartsWith("Gacha/", quad.Texture!.Name));
    }

    private static DrawnLantern[] Lanterns => [.. KZ_GachaEffectClass.instance?.Node.GetAll<DrawnLantern>() ?? []];

    private static Node Reveal => KZ_GachaEffectClass.instance!.Node;

    /// <summary>The older rules know no lanterns with their own kind of ticket.</summary>
    [Fact]
    public void By_the_older_rules_the_usual_tickets_light_the_usual_lanterns_once_more()
    {
        using Port port = Port.At(HomeTarget.Gacha);
        port.Until(() => Shown("Button/ManyButton"));
        port.Data.newGachaEnabled = false;
        KZ_GachaInfo special = KZ_GachaList.Instance.infoList.First(static info => info.exTicketID > 0);
        int tickets = port.Data.systemItem.gachaTicket, owned = port.Data.GetExGachaTicketData(special.exTicketID).count;
        KZ_GachaEffectClass.CreateUI()!.Show(new(special.type, 1, false) { People = [new() { UID = 900, ID = 12, level = 1 }] });
        KZ_GachaEffectClass.instance!.GachaContinueClick();
        port.Until(() => port.Data.systemItem.gachaTicket < tickets);
        Assert.Single(Sent(port, "rare_gacha"));
        Assert.Equal((tickets - 1, owned), (port.Data.systemItem.gachaTicket, port.Data.GetExGachaTicketData(special.exTicketID).count));
    }

    private static void Light()
    {
        KZ_GachaMainExClass.instance!.NineGachaClick();
        DrawDialog.instance!.ConfirmClick();
    }

    private static bool Shown(string part) => KZ_GachaMainExClass.instance?.Node.Find(part)!.IsActiveInTree == true;

    private static string Words(string part) => KZ_GachaMainExClass.instance!.Node.Find<Text>(part)!.Words;

    private static string Note() => KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words;

    private static string[] Sent(Port port, string verb) => [.. port.Requests.Where(line => line.Contains($" {verb} "))];
}
