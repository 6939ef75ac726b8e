/*
 * Follows the login from the loading scene to the home or title scene, with a player who has
 * joined before each test. Begin sets the way and loads the scene; Login also waits for a given
 * request and returns those sent since. Most tests first tell the server's Mischief to refuse,
 * garble or drop a certain reply, which has to happen before Begin. The results are read from the
 * port's log of requests, the dialogs and the current scene.
 */
namespace Lanterns.Tests.App;

public sealed class LoginTests : IDisposable
{
    private readonly Port port = Port.Baked();

    public LoginTests() => port.Join();

    [Fact]
    public void The_second_login_of_a_day_asks_for_less()
    {
        string[] always = ["get_player_all_title", "get_all_achievements", "reset_daily_achievements", "get_daily_achievements_ids", "get_heart_value"];
        string[] first =
        [
            "get_timely_info", "enter_game", "get_login_gift_table", "get_all_friend", "get_all_char", .. always,
            "update_char_lock_list", "get_char_lock_list", "set_party",
        ];
        Assert.Equal(first, Login("set_party"));
        // The table of login gifts, all characters and the changed locks are left out the second
        // time. The order is checked too, so a new request in the login has to be added here at
        // its place.
        Assert.Equal(["get_timely_info", "enter_game", "get_all_friend", .. always, "get_char_lock_list"], Login("get_char_lock_list"));
    }

    /// <summary>The later requests may need one of its files.</summary>
    [Fact]
    public void Nothing_more_is_asked_for_before_the_list_of_files_is_there()
    {
        port.Server.Mischief.Garble("KZ_PatchTCAndroid.json");
        Begin();
        port.Until(() => KZ_MessageDialogClass.instance is { Node.Active: true });
        Assert.Equal("enter_game", Verbs()[^1]);
    }

    [Fact]
    public void A_refused_step_tells_why_and_leads_to_the_title()
    {
        port.Server.Mischief.Refuse("get_all_friend", "The pier is closed.");
        Begin();
        port.Until(() => KZ_MessageDialogClass.instance is { Node.Active: true } dialog &&
            dialog.Node.Find<Text>("Text")!.Words == "The pier is closed.");
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        port.Until(() => port.Game.World.Scene == KZ_MessageDialogClass.TitleScene);
    }

    [Fact]
    public void A_notice_for_everybody_is_a_page_of_its_own()
    {
        port.Server.Mischief.Refuse("enter_game", "The harbour is closed tonight.", ("showNotice", 1), ("versionFail", 1));
        Begin();
        port.Until(() => KZ_NoticeMainClass.instance is { Node.Active: true } board &&
            board.Node.GetAll<Text>().Any(static text => text.Words.Contains("closed tonight")));
        KZ_NoticeMainClass.instance!.CloseButton();
        port.Until(() => port.Game.World.Scene == KZ_MessageDialogClass.TitleScene);
    }

    /// <summary>
    /// The saved account doesn't exist any more: without a way to start again, the game would be unplayable on this device.
    /// </summary>
    [Fact]
    public void A_player_without_an_account_can_start_again()
    {
        // The checksum no longer matches the account, so the server doesn't accept the saved
        // player.
        port.Data.playerData.checksum++;
        Begin();
        // Starting again takes two confirmations. Both wait for a visible OKButton, as a dialog
        // may also come without one.
        for (int question = 0; question < 2; question++)
        {
            port.Until(() => KZ_MessageDialogClass.instance is { Node.Active: true } dialog && dialog.Node.Find("OKButton")!.Active);
            KZ_MessageDialogClass.instance!.OKButtonClick();
        }
        port.Until(() => port.Game.World.Scene == KZ_MessageDialogClass.TitleScene);
        Assert.Equal(0, port.Data.playerData.UID);
    }

    [Fact]
    public void The_way_home_shows_no_sign_of_the_server()
    {
        Begin(KZ_NextScene.BACK_HOME);
        // Ends at whichever comes first, the sign or the next scene, so the check below fails if
        // the sign shows up at any time while loading.
        port.Until(() => KZ_ConnectingMsgClass.IsConnection() || port.Game.World.Scene != Scenes.Loading);
        Assert.False(KZ_ConnectingMsgClass.IsConnection());
    }

    [Fact]
    public void A_lost_reply_is_asked_for_again_under_its_number()
    {
        port.Server.Mischief.Drop("get_all_friend");
        Begin();
        port.TryAgain();
        port.Until(() => Verbs().Contains("set_party"));
        // The fifth word of a logged line is the request's number. Both attempts must carry the
        // same one, by which the server can tell a repetition from a new request.
        Assert.Single(port.Requests.Where(static line => line.Contains("get_all_friend")).Select(static line => line.Split(' ')[4]).Distinct());
    }

    [Fact]
    public void A_party_changed_just_before_the_game_closed_stays_changed()
    {
        Login("set_party");
        port.Data.partyData[1].charUID[4] = 3;
        // The counter marks the party as not yet sent. It is saved along with the party, and after
        // Reset and Load, which play the restart, the login must send the party instead of taking
        // the server's older one.
        port.Data.partyChanges++;
        port.Data.Save();
        port.Data.partyData[1].Reset();
        port.Data.Load();
        Login("set_party");

        // Back at 0 once the server has the change; checking earlier could pass with the loaded
        // value alone.
        port.Until(() => port.Data.partyChanges == 0);
        Assert.Equal(3, port.Data.partyData[1].charUID[4]);
    }

    [Fact]
    public void Each_feature_reads_its_share_of_the_reply()
    {
        var listener = new Listener();
        Game.Own<Features>().Add(listener);
        Begin();
        port.Until(() => listener.HasHeard);
    }

    public void Dispose() => port.Dispose();

    /// <summary>By then the player can see whether it worked, so doing it again is a new request.</summary>
    [Fact]
    public void A_cancelled_request_can_be_repeated_after_the_next_login()
    {
        port.Server.Mischief.Drop("add_item_limit");
        Buy();
        port.GiveUp();
        Login("set_party");
        port.Until(() => port.Game.World.Scene == Scenes.Home);

        // A new Ask, so it gets a number of its own instead of the answer to the cancelled one.
        Ask<KZ_ClientAddItemLimit> again = Buy();
        port.Until(() => again.IsAnswered);
        Assert.NotNull(again.Reply);

        Ask<KZ_ClientAddItemLimit> Buy()
        {
            var ask = new Ask<KZ_ClientAddItemLimit>(static request => request.Execute());
            port.Data.StartTask(ask.Run());
            return ask;
        }
    }

    private void Begin(KZ_NextScene way = KZ_NextScene.ENTER_GAME)
    {
        port.Data.nextScene = way;
        port.Game.World.LoadScene(Scenes.Loading);
        port.Step();
    }

    /// <returns>all requests up to this one</returns>
    private List<string> Login(string last)
    {
        // The log keeps growing over the whole test, so earlier logins are skipped by their count.
        int before = Verbs().Count;
        Begin();
        port.Until(() => Verbs().Skip(before).Contains(last));
        return [.. Verbs().Skip(before)];
    }

    private List<string> Verbs() => [.. port.Requests.Select(static line => line.Split(' ')[2])];

    private sealed class Listener : Feature
    {
        public bool HasHeard { get; private set; }

        /// <summary>
        /// The time stamp shows that the reply has really come in: an empty one would leave
        /// HasHeard false, and the test would keep waiting.
        /// </summary>
        public override void ReadLogin(Json reply) => HasHeard = reply["serverTS"].Long > 0;
    }
}
