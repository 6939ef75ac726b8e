namespace Lanterns.Tests.App;

public class MovingTests
{
    [Fact]
    public void A_code_brings_the_game_to_another_device()
    {
        using Port old = Port.At(HomeTarget.Mail, "friendly");
        var code = new Ask<KZ_ClientNewBindingCode>(static request => request.Execute());
        old.Data.StartTask(code.Run());
        old.Until(() => code.Reply != null);

        using Port device = Port.Baked(old.Server);
        Node title = device.Game.Layouts.Make("Start/Title", device.Game.World.SceneRoot)!;
        KZ_RescueCodeClass dialog = title.Find<KZ_RescueCodeClass>("Options/RescueCode")!;
        dialog.ShowBinding();
        device.Step();
        dialog.Node.Find<TextField>("Dialog/InputCode")!.Words = old.Data.bindingCode.Insert(8, " ").Insert(4, " ");
        dialog.OKButtonClick();
        device.Until(() => KZ_MessageDialogClass.instance is { Node.Active: true });
        Assert.Equal(0, device.Data.playerData.UID);

        KZ_MessageDialogClass.instance!.OKButtonClick();
        device.Until(() => device.Data.playerData.UID != 0);
        DirectStart.Begin(new(device.Data.playerData.UID, device.Data.playerData.checksum) { Screen = HomeTarget.Mail });
        device.Until(() => device.Game.World.Scene == Scenes.Home);
        device.Until(() => device.Data.mailList.Count > 0);
        Assert.Equal(Belongings(old), Belongings(device));

        // Whatever the screen makes of refusals, the old device leads to the title.
        old.Step();
        old.Data.StartTask(new Ask<KZ_ClientGetMailAfterID>(static request => request.Execute(0)) { Refused = static _ => { } }.Run());
        old.Until(() => KZ_MessageDialogClass.instance?.Node.Find<Text>("Text")!.Words == "你的船已經轉移到別的裝置了。");
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        old.Until(() => old.Game.World.Scene == KZ_MessageDialogClass.TitleScene);

        static (int, string, int, int, int, int, bool) Belongings(Port port) =>
            (port.Data.playerData.UID, port.Data.playerData.playerName, port.Data.playerData.playerMoney, port.Data.charData.Count,
                port.Data.mailList.Count, port.Data.friendData.Count, port.Data.CheckQuestClear(10235));
    }

    [Fact]
    public void Whoever_has_a_captain_here_is_told_that_a_code_replaces_this_one()
    {
        using var old = new Port();
        old.Join();
        var code = new Ask<KZ_ClientNewBindingCode>(static request => request.Execute());
        old.Data.StartTask(code.Run());
        old.Until(() => code.Reply != null);

        using Port device = Port.Baked(old.Server);
        device.Join();
        int own = device.Data.playerData.UID;
        KZ_RescueCodeClass dialog = device.Game.Layouts.Make("Start/Title", device.Game.World.SceneRoot)!.Find<KZ_RescueCodeClass>("Options/RescueCode")!;
        foreach (string typed in new[] { "１２３４　５６７８ 1234 5678", old.Data.bindingCode })
        {
            dialog.ShowBinding();
            device.Step();
            dialog.Node.Find<TextField>("Dialog/InputCode")!.Words = typed;
            dialog.OKButtonClick();
            device.Until(static () => KZ_MessageDialogClass.instance is { Node.Active: true } question
                && question.Node.Find<Text>("Text")!.Words.EndsWith(ST.sys(KZ_TitleClass.StartAnew), StringComparison.Ordinal));
            KZ_MessageDialogClass.instance!.CloseButtonClick();
            device.Wait(1);
            Assert.Equal(own, device.Data.playerData.UID);
        }
    }

    /// <summary>
    /// The server has already replaced the code: a player who wrote the old one down and gave the device away would lose the
    /// game.
    /// </summary>
    [Fact]
    public void A_code_is_no_longer_shown_when_the_answer_with_the_next_got_lost()
    {
        using Port port = Port.At(HomeTarget.Inheritance, "friendly");
        Text code = KZ_InheritanceUIClass.instance!.Node.Find<Text>("Binding/Text2")!;
        Assert.Equal(port.Data.bindingCode, code.Words.Replace(" ", ""));
        Assert.NotEqual("", code.Words);
        KZ_InheritanceUIClass.instance.ClientNewBindingCode();
        port.Server.Mischief.Drop("new_binding_code");
        KZ_MessageDialogClass.instance!.OKButtonClick();
        port.GiveUp();
        port.Step();
        Assert.Equal(("", ""), (port.Data.bindingCode, code.Words));
    }

    [Fact]
    public void A_code_that_has_grown_old_is_replaced()
    {
        using var port = new Port();
        port.Join();
        KZ_TitleClass title = port.Game.Layouts.Make("Start/Title", port.Game.World.SceneRoot)!.Get<KZ_TitleClass>()!;
        title.GetBindingCodeClick();
        port.Until(() => port.Data.bindingCode.Length > 0);
        string first = port.Data.bindingCode;
        title.GetBindingCodeClick();
        port.Step();
        Assert.Equal(first, port.Data.bindingCode);

        port.Game.Clock.SetNow(port.Game.Clock.Now.AddDays(8));
        title.GetBindingCodeClick();
        port.Until(() => port.Data.bindingCode != first);
    }
}
