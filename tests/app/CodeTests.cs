namespace Lanterns.Tests.App;

public class CodeTests
{
    [Fact]
    public void A_gift_code_that_asks_for_a_fresh_start_leads_to_the_title_once_it_was_read()
    {
        using Port port = Port.At(HomeTarget.ItemCode, "friendly");
        KZ_ItemCodeClass screen = KZ_ItemCodeClass.instance!;
        TextField input = screen.Node.Find<TextField>("Card/InputCode")!;
        input.HasFocus = true;
        port.Game.Input.Post(new(InputKind.Text, Text: "springcleaning" + new string('x', 40)));
        port.Step();
        Assert.Equal(40, input.Words.Length);
        input.Words = "springcleaning";
        int stones = port.Data.playerData.freeMagicStone;
        screen.OKButtonClick();
        port.Until(static () => KZ_MessageDialogClass.instance is { Node.Active: true });
        port.Wait(1);
        Assert.Equal((stones + 1, Scenes.Home), (port.Data.playerData.freeMagicStone, port.Game.World.Scene));
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        port.Until(() => port.Game.World.Scene == KZ_MessageDialogClass.TitleScene);
    }

    [Fact]
    public void A_number_and_its_password_are_shown_once_and_bring_the_game_to_another_device()
    {
        using Port old = Port.At(HomeTarget.Inheritance, "friendly");
        KZ_InheritanceUIClass screen = KZ_InheritanceUIClass.instance!;
        old.Until(() => old.Data.bindingCode.Length > 0);
        screen.InheritanceButton();
        KZ_MessageDialogClass.instance!.OKButtonClick();
        Node numbers = screen.Node.Find("Numbers")!;
        old.Until(() => numbers.Active);
        string both = numbers.Find<Text>("Code")!.Words + " " + numbers.Find<Text>("Password")!.Words;
        screen.NumbersCloseClick();
        Assert.Equal("", numbers.Find<Text>("Password")!.Words);
        Assert.DoesNotContain(old.Requests, line => line.Contains(both[10..].Replace(" ", "")));

        using var device = new Port(old.Server);
        Node title = device.Game.Layouts.Make("Start/Title", device.Game.World.SceneRoot)!;
        KZ_RescueCodeClass dialog = title.Find<KZ_RescueCodeClass>("Options/RescueCode")!;
        dialog.ShowBinding();
        device.Step();
        dialog.Node.Find<TextField>("Dialog/InputCode")!.Words = both;
        dialog.OKButtonClick();
        device.Until(() => device.Data.playerData.UID != 0);
        Assert.Equal((old.Data.playerData.UID, "Mirelle"), (device.Data.playerData.UID, device.Data.playerData.playerName));
    }
}
