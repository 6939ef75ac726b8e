namespace Lanterns.Tests.App;

public class PhoneTests
{
    [Fact]
    public void The_social_network_hears_of_the_start_and_of_what_players_do()
    {
        using var port = new Port();
        var phone = new Phone(port.Game);
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "too early");
        for (int i = 0; i < 2; i++)
        {
            Node title = port.Game.Layouts.Make("Start/Title", port.Game.World.SceneRoot)!;
            port.Step();
            title.Destroy();
        }
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "cubeuse");
        KZ_Statistics.SendEvent(KZ_StatisticsType.BOTH, "for others");
        Assert.Equal(["activated", "cubeuse"], phone.Asked);
    }

    [Fact]
    public void Only_who_logs_in_posts_and_invites_friends_who_play()
    {
        using Port port = Port.At(HomeTarget.FriendFind);
        var phone = new Phone(port.Game) { IsInitialized = true };
        KZ_FriendFindClass screen = KZ_FriendFindClass.instance!;
        Node buttons = screen.Node.Find("Info/SocialNetwork")!;
        Assert.False(buttons.Active);
        screen.Show();
        port.Wait(1);
        TouchArea post = buttons.Find<TouchArea>("FBButton")!;
        port.Tap(post);
        Assert.Equal([], phone.Asked);
        port.Tap(post);
        port.Tap(buttons.Find<TouchArea>("InviteButton")!);
        Assert.Equal([$"feed 浮燈航路 ID {port.Data.playerData.UID}", "friends 11 13"], phone.Asked);
    }

    [Fact]
    public void The_menu_leads_to_the_game_centre_if_there_is_one()
    {
        using Port port = Port.At(HomeTarget.Volume);
        KZ_MainButtonBarClass bar = KZ_MainButtonBarClass.instance!;
        TouchArea button = bar.Node.Find<TouchArea>("SecondButtonBar2/05 BasicButton")!;
        Open();
        Assert.False(button.Node.Active);
        bar.HideAllSubBar();
        port.Wait(1);

        var phone = new Phone(port.Game);
        for (int i = 0; i < 3; i++)
        {
            Open();
            port.Tap(button);
            port.Wait(1);
        }
        Assert.Equal(["achievements", "achievements"], phone.Asked);

        void Open()
        {
            bar.OtherButtonClick();
            port.Wait(1);
        }
    }
}
