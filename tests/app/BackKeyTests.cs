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
        port.Wait(0.5);

        Assert.Equal("dialog, box, news", Open());
        Assert.Equal("dialog, box, news", Press());
        Assert.Equal("box, news", Press());
        Assert.Equal("news", Press());
        Assert.Equal("", Press());

        string Press()
        {
            PressEscape(port);
            return Open();
        }
    }

    [Fact]
    public void A_panel_of_the_lower_bar_closes_before_anybody_leaves_the_ship()
    {
        using Port port = Port.At(HomeTarget.Home);
        KZ_MainButtonBarClass.instance!.OtherButtonClick();
        PressEscape(port);
        port.Wait(0.5);
        Assert.True(!port.Game.World.Find("SecondButtonBar2")!.Active && KZ_MessageDialogClass.instance is not { Node.Active: true });

        PressEscape(port);
        Assert.True(KZ_MessageDialogClass.instance!.IsEnable());
    }

    [Fact]
    public void The_key_declines_a_proposal()
    {
        using Port port = Port.At(HomeTarget.Home);
        bool isAgreed = false;
        KZ_MainInfoClass.instance!.StartTask(CharacterDialog.Propose(1, 1303275, () => isAgreed = true));
        port.Wait(0.5);
        PressEscape(port);
        port.Wait(0.5);
        Assert.True(CharacterDialog.instance == null && !isAgreed);
    }

    /// <summary>Neither while the map opens nor while a postcard lies over it.</summary>
    [Fact]
    public void The_key_doesnt_leave_a_map_that_is_busy_with_something_else()
    {
        using Port port = Port.At(HomeTarget.Explore, "ashore");
        JX_Explore2Class.instance!.SelectArea(1);
        PressEscape(port);
        port.Wait(1);
        JX_Explore2Class.instance!.GainButtonClick();
        port.Until(() => port.Game.World.Find("Postcards") != null);
        port.Wait(1);
        PressEscape(port);
        port.Wait(1);
        Assert.True(port.Game.World.Find("Postcards") == null && port.Game.World.Find("Explore2Layer")!.Find("MapLayer")!.Active);
    }

    private static void PressEscape(Port port)
    {
        port.Game.Input.Post(new(InputKind.KeyDown, Text: "Escape"));
        port.Step();
        port.Step();
    }

    private static string Open() => string.Join(", ", new[]
    {
        KZ_MessageDialogClass.instance is { Node.Active: true } ? "dialog" : null,
        KZ_MessageDialog2Class.instance != null ? "box" : null,
        KZ_NoticeMainClass.instance != null ? "news" : null,
    }.OfType<string>());
}
