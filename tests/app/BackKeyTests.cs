namespace Lanterns.Tests.App;

public class BackKeyTests
{
    [Fact]
    public void One_press_closes_the_foremost_window_only()
    {
        using var port = new Port();
        KZ_NoticeMainClass.CreateUI()!.ShowSystemNotice(new() { title = "News", content = "The pier is open." });
        KZ_MessageDialog2Class.CreateUI()!.Show();
        KZ_MessageDialogClass.Show("Stay?", static () => { }, static () => KZ_MessageDialogClass.Show("Good."));
        port.Step();

        Assert.Equal("dialog, box, news", Open());
        Assert.Equal("dialog, box, news", Press());
        Assert.Equal("box, news", Press());
        Assert.Equal("news", Press());
        Assert.Equal("", Press());

        string Press()
        {
            port.Game.Input.Post(new(InputKind.KeyDown, Text: "Escape"));
            port.Step();
            port.Step();
            return Open();
        }
    }

    private static string Open() => string.Join(", ", new[]
    {
        KZ_MessageDialogClass.instance is { Node.Active: true } ? "dialog" : null,
        KZ_MessageDialog2Class.instance != null ? "box" : null,
        KZ_NoticeMainClass.instance != null ? "news" : null,
    }.OfType<string>());
}
