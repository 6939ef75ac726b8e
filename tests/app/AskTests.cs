namespace Lanterns.Tests.App;

public class AskTests
{
    [Fact]
    public void A_lost_reply_offers_another_try_under_the_same_number()
    {
        using var port = new Port();
        port.Server.Mischief.Drop("new_player");
        var ask = new Ask<KZ_ClientNewPlayer>(static request => request.Execute("Ann", 1, ""));
        port.Data.StartTask(ask.Run());
        Assert.False(port.Game.Input.IsOpen);
        port.Until(() => port.Game.Input.IsOpen);
        Assert.True(KZ_ConnectingMsgClass.IsConnection());

        KZ_ConnectingMsgClass.instance!.TryAgainButtonClick();
        port.Until(() => ask.Reply != null);

        Assert.Equal(2, port.Requests.Count);
        Assert.Single(port.Requests.Select(static line => line.Split(' ')[4]).Distinct());
        Assert.Equal(4, port.Data.charData.Count);
        Assert.False(KZ_ConnectingMsgClass.IsConnection());
    }

    /// <summary>Even the answer to the question what became of it is lost.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_given_up_and_is_wanted_again_is_done_once(bool hasArrived)
    {
        using var port = new Port();
        port.Join();
        int before = port.Data.playerData.characterListLimit;
        if (hasArrived)
        {
            port.Server.Mischief.Drop("add_char_limit");
            port.Server.Mischief.Garble("add_char_limit");
        }
        port.Server.Mischief.IsGone = !hasArrived;
        Start<KZ_ClientAddCharLimit>(port);
        port.GiveUp();
        if (!hasArrived)
        {
            port.Server.Mischief.IsGone = false;
            port.Server.Mischief.Drop("add_char_limit");
        }
        Start<KZ_ClientAddItemLimit>(port);
        port.GiveUp();

        Ask<KZ_ClientAddCharLimit> again = Start<KZ_ClientAddCharLimit>(port);
        port.Until(() => again.IsAnswered);
        Assert.Equal((true, before + 5), (again.Reply != null, port.Data.playerData.characterListLimit));
    }

    [Fact]
    public void An_answer_that_can_never_be_read_stops_nothing_else()
    {
        using var port = new Port();
        port.Join();
        port.Server.Mischief.Garble("add_char_limit");
        port.Server.Mischief.Garble("add_char_limit");
        Start<KZ_ClientAddCharLimit>(port);
        port.GiveUp();
        Ask<KZ_ClientAddItemLimit> other = Start<KZ_ClientAddItemLimit>(port);
        port.Until(() => other.IsAnswered);
    }

    [Fact]
    public void A_refusal_is_shown_and_the_screen_answers_again()
    {
        using var port = new Port();
        port.Server.Mischief.Refuse("check_server", "We are mending the pier.");
        var ask = new Ask<KZ_ClientCheckServer>(static request => request.Execute());
        port.Data.StartTask(ask.Run());
        port.Until(() => KZ_MessageDialogClass.instance is { Node.Active: true });
        port.Until(() => port.Game.World.Find("MessageDialog")!.Find<Text>("Text")!.Words.Contains("pier"));

        Assert.Null(ask.Reply);
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        Assert.True(port.Game.Input.IsOpen && !KZ_MessageDialogClass.instance.IsEnable());
    }

    [Theory]
    [InlineData(0.3, false)]
    [InlineData(2, true)]
    public void Only_a_long_wait_shows_a_message(double seconds, bool isTold)
    {
        using var port = new Port();
        port.Server.Mischief.Delay("check_server", seconds);
        var ask = new Ask<KZ_ClientCheckServer>(static request => request.Execute());
        port.Data.StartTask(ask.Run());
        bool wasSeen = false;
        port.Until(() =>
        {
            wasSeen |= port.Game.World.Find("MainLayer")!.IsActiveInTree;
            Assert.True(ask.Reply != null || !port.Game.Input.IsOpen);
            return ask.Reply != null;
        });
        Assert.Equal(isTold, wasSeen);
    }

    [Fact]
    public void The_connecting_message_closes_with_the_screen_that_asked()
    {
        using var port = new Port();
        port.Server.Mischief.Delay("check_server", 5);
        var screen = new Node("Screen", port.Game.World.SceneRoot);
        screen.Add<KZ_BackButtonClass>().StartTask(new Ask<KZ_ClientCheckServer>(static request => request.Execute()).Run());
        port.Step();
        Assert.False(port.Game.Input.IsOpen);
        screen.Active = false;
        port.Step();
        Assert.True(port.Game.Input.IsOpen && !KZ_ConnectingMsgClass.IsConnection());
    }

    [Fact]
    public void The_quick_answer_leaves_the_buttons_off_while_another_is_on_its_way()
    {
        using var port = new Port();
        port.Server.Mischief.Delay("check_server", 5);
        port.Server.Mischief.Drop("get_content_timestamp");
        var slow = new Ask<KZ_ClientCheckServer>(static request => request.Execute());
        var lost = new Ask<KZ_ClientGetContentTimestamp>(static request => request.Execute()) { IsStep = true };
        var quick = new Ask<KZ_ClientNewPlayer>(static request => request.Execute("Ann", 1, ""));
        port.Data.StartTask(slow.Run());
        port.Data.StartTask(quick.Run());
        port.Until(() => quick.Reply != null);
        Assert.True(slow.Reply == null && KZ_ConnectingMsgClass.IsConnection() && !port.Game.Input.IsOpen);
        port.Until(() => slow.Reply != null);
        port.Step();
        Assert.True(port.Game.Input.IsOpen && !KZ_ConnectingMsgClass.IsConnection());

        GameTask task = port.Data.StartTask(lost.Run());
        port.Until(() => port.Game.Input.IsOpen);
        port.Server.Mischief.Delay("check_server", 5);
        slow = new(static request => request.Execute());
        port.Data.StartTask(slow.Run());
        port.Step();
        Assert.True(port.Game.Input.IsOpen);
        KZ_ConnectingMsgClass.instance!.CancelButtonClick();
        port.Step();
        Assert.True(task.IsDone && KZ_ConnectingMsgClass.IsConnection() && !port.Game.Input.IsOpen);
        port.Until(() => slow.Reply != null);
        Assert.False(KZ_ConnectingMsgClass.IsConnection());
    }

    [Fact]
    public void An_answer_that_came_while_the_machine_slept_counts()
    {
        using var port = new Port();
        var ask = new Ask<KZ_ClientCheckServer>(static request => request.Execute());
        port.Data.StartTask(ask.Run());
        port.Game.Web.WaitForAnswers(static () => 0);
        port.Game.Step(31);

        Assert.NotNull(ask.Reply);
        Assert.False(KZ_ConnectingMsgClass.IsConnection());
    }

    private static Ask<T> Start<T>(Port port)
        where T : CapacityClient, new()
    {
        var ask = new Ask<T>(static request => request.Execute());
        port.Data.StartTask(ask.Run());
        return ask;
    }
}
