namespace Lanterns.Tests.App;

public class ProfileTests
{
    [Fact]
    public void A_title_and_a_name_are_seen_by_others()
    {
        using Port port = Port.At(HomeTarget.PlayerInfo, "charted");
        using Port other = Port.At(HomeTarget.Volume, "champion", port);
        port.Step();
        KZ_PlayerInfoClass page = KZ_PlayerInfoClass.instance!;
        Assert.Equal([0, 1, 2, 12], port.Data.playerGainTitle);
        Cell[] titles = [.. page.Node.Find<ListView>("Parts/PlayerTitle/List")!.Cells];
        Assert.Equal([true, true, true, false], titles.Where(static cell => cell.Node.Active).OrderBy(static cell => cell.Index).Take(4).Select(static cell => cell.CanTap));

        port.Tap(titles.Single(static cell => cell.Index == 2).Get<TouchArea>()!);
        TradeDialog.instance!.OKButtonClick();
        port.Until(() => port.Data.playerData.playerTitle == 2);
        Assert.Equal((2, "Mirelle"), Seen());

        page.RemaneButtonClick();
        TextField input = page.Node.Find<TextField>("Rename/Input")!;
        input.HasFocus = true;
        port.Game.Input.Post(new(InputKind.Text, Text: "ab一二三四五六七八九十"));
        port.Step();
        Assert.Equal("ab一二三四五六七八九", input.Words);
        page.RenameComfirmClick();
        port.Until(() => port.Data.playerData.playerName.StartsWith("ab", StringComparison.Ordinal));
        Assert.Equal((2, "ab一二三四五六七八九"), Seen());

        (int, string) Seen()
        {
            other.Step();
            var find = new Ask<KZ_ClientFindPlayerByID>(request => request.Execute(port.Data.playerData.UID));
            other.Data.StartTask(find.Run());
            other.Until(() => find.Reply != null);
            port.Step();
            return (find.Reply!.playerData.playerTitle, find.Reply.playerData.playerName);
        }
    }
}
