namespace Lanterns.Tests.App;

public class FriendTests
{
    /// <summary>Each of the two has a game of their own; one loses its connection while it asks.</summary>
    [Fact]
    public void Two_players_find_each_other_become_friends_and_write()
    {
        using Port odette = Port.At(HomeTarget.Volume);
        using Port casimir = Port.At(HomeTarget.FriendFind, "champion", odette);
        (int her, int him) = (odette.Data.playerData.UID, casimir.Data.playerData.UID);

        KZ_FriendFindClass find = KZ_FriendFindClass.instance!;
        find.Node.Find<TextField>("IDInput/InputID")!.Words = $"{her}";
        find.FindButtonClick();
        casimir.Until(() => find.FriendData.UID == her);
        odette.Server.Mischief.Drop("request_friend");
        find.InviteButtonClick();
        casimir.TryAgain();
        casimir.Until(() => !find.Node.Find("Result")!.Active);

        Open(odette, HomeTarget.FriendRequest, static () => KZ_FriendRequestClass.instance);
        odette.Tap(KZ_FriendRequestClass.instance!.Node.GetAll<TouchArea>().First(static button => button.Node is { Name: "OKButton", IsActiveInTree: true }));
        odette.Until(() => odette.Data.CheckFriend(him));

        // Both write at the same time.
        casimir.Step();
        Open(casimir, HomeTarget.Friend, static () => KZ_FriendsClass.instance);
        Write(casimir, her, "To her");
        odette.Step();
        Write(odette, him, "To him");
        casimir.Until(static () => !KZ_ConnectingMsgClass.IsConnection());
        odette.Until(static () => !KZ_ConnectingMsgClass.IsConnection());
        Open(odette, HomeTarget.Mail, static () => KZ_MailClass.instance);
        Assert.Equal(("To her", him), (odette.Data.mailList[^1].subject, odette.Data.mailList[^1].fromPlayerUID));
        casimir.Step();
        Open(casimir, HomeTarget.Mail, static () => KZ_MailClass.instance);
        Assert.Equal(("To him", her), (casimir.Data.mailList[^1].subject, casimir.Data.mailList[^1].fromPlayerUID));

        var help = new Ask<KZ_ClientGetQuestAssist>(static request => request.Execute());
        casimir.Data.StartTask(help.Run());
        casimir.Until(() => help.Reply != null);
        Assert.True(Assert.Single(casimir.Data.assistData, assist => assist.data.UID == her).@friend);
    }

    [Fact]
    public void All_friend_requests_are_declined_in_turn_until_the_server_refuses()
    {
        using Port port = Port.At(HomeTarget.FriendRequest, "friendly");
        KZ_FriendRequestClass screen = KZ_FriendRequestClass.instance!;
        port.Until(() => port.Data.friendRequest == 3);
        Assert.Equal(["777", "44", "18"], screen.Node.GetAll<KZ_FriendConfirmButtonClass>()
            .Where(static row => row.Node.IsActiveInTree).OrderByDescending(static row => row.Node.WorldPosition.Y).Select(static row => $"{row.FriendData.UID}"));
        port.Server.Mischief.Refuse("confirm_friend", "Not now.");
        screen.RejectAllButtonClick();
        port.Wait(1);
        Assert.Equal(3, port.Data.friendRequest);
        screen.RejectAllButtonClick();
        port.Until(() => port.Data.friendRequest == 0);
        Assert.Equal(["18", "18", "44", "777"], port.Requests.Where(static line => line.Contains(" confirm_friend "))
            .Select(static line => line.Split("fromUID=\"")[1].Split('"')[0]));
        Assert.NotEqual("", screen.Node.Find<Text>("ScrollableArea/Empty/Text")!.Words);
    }

    [Fact]
    public void Whoever_declines_a_friend_hears_that_it_is_too_late()
    {
        using Port port = Port.At(HomeTarget.FriendRequest, "friendly");
        port.Until(() => port.Data.friendRequest == 3);
        port.Server.Mischief.Drop("confirm_friend");
        Tap("OKButton");
        port.GiveUp();
        port.Wait(0.5);
        Tap("CancelButton");
        port.Until(() => port.Data.friendRequest == 2);
        Assert.True(port.Data.CheckFriend(777));
        Assert.Equal(ST.sys(501), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);

        void Tap(string button) => port.Tap(KZ_FriendRequestClass.instance!.Node.GetAll<TouchArea>()
            .Where(one => one.Node.Name == button && one.Node.IsActiveInTree).MaxBy(static one => one.Node.WorldPosition.Y)!);
    }

    [Theory]
    [InlineData("Mail", "get_mail_after_id")]
    [InlineData("Present", "get_gift_after_id")]
    [InlineData("FriendRequest", "get_all_friend_request")]
    public void A_refusal_is_no_empty_list(string screen, string verb)
    {
        using Port port = Port.At(HomeTarget.Volume, "friendly");
        port.Server.Mischief.Refuse(verb, "Not now.");
        KZ_MainButtonBarClass.To(new HomeTarget(screen));
        port.Until(static () => KZ_MessageDialogClass.instance?.IsEnable() == true);
        Assert.False(port.Game.World.Find("ScrollableArea")!.Find("Empty")!.IsActiveInTree);
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        port.Until(() => port.Game.World.Find("ScrollableArea") == null);
    }

    [Fact]
    public void Hearts_that_are_given_on_the_way_out_wait_for_the_server()
    {
        using Port port = Port.At(HomeTarget.Friend, "friendly");
        port.Until(static () => KZ_FriendsClass.instance!.Node.X == 0);
        KZ_FriendsClass.instance!.FavSelectModeButtonClick();
        KZ_FriendsClass.instance.Select(port.Data.friendData.First(static friend => !friend.isFavourite));
        port.Server.Mischief.IsGone = true;
        KZ_MainButtonBarClass.ToHome();
        port.TryAgain();
        port.Step();
        port.Server.Mischief.IsGone = false;
        port.TryAgain();
        port.Until(static () => KZ_FriendsClass.instance == null);
        Assert.EndsWith("-> ok", port.Requests.Last(static line => line.Contains(" update_fav_friends ")));
    }

    [Theory]
    [InlineData("9 5", false, "favFriendIDs=[2,5]")]
    [InlineData("9 5", false, "favFriendIDs=[2,5]", true)]
    [InlineData("9 5", true, "")]
    [InlineData("5 9 9", false, "")]
    public void Favourites_have_so_many_places_and_a_refusal_brings_them_back(string tapped, bool isRefused, string sent, bool goesHome = false)
    {
        using Port port = Port.At(HomeTarget.Friend);
        KZ_FriendsClass screen = KZ_FriendsClass.instance!;
        port.Until(() => screen.Node.X == 0);
        int[] friends = [2, 5, 9];
        port.Data.friendData = [.. friends.Select(uid => new KZ_FriendData { UID = uid, isFavourite = uid != 5, leaderChar = port.Data.charData[0] })];
        (port.Data.favFriendIdList, port.Data.favFriendLimit) = ([2, 9], 2);
        if (isRefused)
        {
            port.Server.Mischief.Refuse("update_fav_friends", "Not now.");
        }

        screen.FavSelectModeButtonClick();
        screen.Select(port.Data.friendData[1]);
        Assert.Equal([2, 9], port.Data.favFriendIdList);
        foreach (string uid in tapped.Split(' '))
        {
            screen.Select(port.Data.friendData.Single(friend => $"{friend.UID}" == uid));
        }
        ((Action)(goesHome ? KZ_MainButtonBarClass.ToHome : screen.FavSelectCompleteButtonClick))();
        port.Wait(1);
        string[] requests = [.. port.Requests.Where(static line => line.Contains(" update_fav_friends "))];
        if (isRefused)
        {
            KZ_MessageDialogClass.instance!.CloseButtonClick();
            Assert.Equal([2, 9], port.Data.favFriendIdList);
            Assert.True(port.Data.friendData[2].isFavourite);
        }
        else
        {
            Assert.Equal(sent.Length > 0, requests.Length == 1 && requests[0].Contains(sent));
            Assert.Equal(sent.Length > 0 ? 1 : 0, requests.Length);
        }
    }

    [Fact]
    public void A_letter_is_sent_whole_and_a_refused_one_stays()
    {
        using Port port = Port.At(HomeTarget.Volume);
        string subject = new('燈', 30);
        KZ_MailDialogClass.Send(new() { UID = 11, playerName = "Odalys" });
        KZ_MailDialogClass dialog = KZ_MailDialogClass.instance!;
        dialog.SendButtonClick();
        TextField about = dialog.Node.Find<TextField>("Write/SubjectButton")!, words = dialog.Node.Find<TextField>("Write/ContentButton")!;
        (about.Words, words.Words) = (subject, "<color=#FF0000>red</color> \\n");
        Assert.Equal(subject[..21], about.Text.Words);
        Assert.Contains("<\rcolor", words.Text.Words, StringComparison.Ordinal);

        port.Server.Mischief.Refuse("send_mail", "Their letterbox is full.");
        dialog.SendButtonClick();
        port.Until(static () => KZ_MessageDialogClass.instance is { Node.Active: true });
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        Assert.Equal(subject, dialog.Subject);
        dialog.SendButtonClick();
        port.Until(static () => KZ_MailDialogClass.instance == null);
        Assert.Contains($"subject=\"{subject}\"", port.Requests.Last(static line => line.Contains(" send_mail ")));
    }

    [Theory]
    [InlineData("W")]
    [InlineData("Wham! ")]
    [InlineData("燈籠、")]
    [InlineData("🏮")]
    [InlineData("a\n")]
    public void A_letter_can_be_read_to_its_end_and_no_line_leaves_the_paper(string words)
    {
        using Port port = Port.At(HomeTarget.Volume);
        string content = string.Concat(Enumerable.Repeat(words, 600 / words.Length));
        KZ_MailDialogClass.Send(new() { UID = 11, playerName = "Odalys" }, "Ahoy", content.Replace("\n", ""));
        TextField field = KZ_MailDialogClass.instance!.Node.Find<TextField>("Write/ContentButton")!;
        Assert.InRange(field.Text.Extent.X, 1, field.Size.X - 2 * TextField.Margin);

        KZ_MailDialogClass.Show(new() { mailUID = 1, fromPlayerUID = 11, fromPlayerName = "Odalys", subject = "Ahoy", content = content });
        ScrollArea paper = KZ_MailDialogClass.instance.Node.Find<ScrollArea>("Read/Paper")!;
        Text read = paper.Node.Find<Text>("Content/Words")!;
        Assert.Equal(content, read.Words);
        Assert.InRange(read.Extent.X, 1, 810);
        port.Wait(1);
        paper.Value = 1;
        Assert.InRange(read.Node.WorldPosition.Y - read.Extent.Y, paper.Node.WorldPosition.Y - paper.VisibleLength * 1000, paper.Node.WorldPosition.Y);
    }

    [Theory]
    [InlineData(11, 1, false)]
    [InlineData(12, 0, false)]
    [InlineData(0, 1, false)]
    [InlineData(12, 1, true)]
    public void A_strangers_letter_leads_to_those_who_would_like_to_be_friends(int from, int requests, bool leads)
    {
        using Port port = Port.At(HomeTarget.Mail, "friendly");
        (port.Data.friendData, port.Data.friendRequest) = ([new() { UID = 11 }], requests);
        KZ_MailDialogClass.Show(new() { mailUID = 1, fromPlayerUID = from, fromPlayerName = "Odalys", subject = "Hello", content = "Nice to meet you." });
        port.Wait(1);
        TouchArea shortcut = KZ_MailDialogClass.instance!.Node.Find<TouchArea>("Read/ConfirmFriend")!;
        Assert.Equal(leads, shortcut.Node.Active);
        if (leads)
        {
            port.Tap(shortcut);
            port.Until(static () => KZ_FriendRequestClass.instance != null && KZ_MailDialogClass.instance == null);
        }
    }

    private static void Write(Port port, int to, string subject)
    {
        KZ_MailDialogClass.Send(port.Data.friendData.Single(friend => friend.UID == to), subject, "Shall we light each other's way?");
        KZ_MailDialogClass.instance!.SendButtonClick();
    }

    private static void Open(Port port, HomeTarget target, Func<Component?> screen)
    {
        port.Step();
        KZ_MainButtonBarClass.To(target);
        port.Until(() => screen() is { Node: { Active: true, X: 0 } });
    }
}
