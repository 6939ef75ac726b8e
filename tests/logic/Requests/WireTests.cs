/*
 * Checks how KZ_Client requests build their text, read replies and give up waiting. A test starts
 * a game through Device and then goes one of three ways: it hands a reply straight to Read, lets
 * Wire catch what Execute sends, or uses a real socket, with either a silent listener or a
 * GameServer behind it. Settings.Current is static, so the tests that encrypt set their keys anew,
 * after Device.Start. Ask drives one request to its end by stepping the game, and Talk starts a
 * game whose keys are known.
 */
using Lanterns.Server;

namespace Lanterns.Tests.Logic;

public class WireTests
{
    [Fact]
    public void A_request_tells_who_asks_before_what()
    {
        using var device = new Device();
        // Both files must be there before Start. The text "3" of Localization comes out as the
        // number clientLang 3, and platform 11 is taken from the settings.
        device.Folders.Saved.Write("preferences.json", """{"deviceID":"dev-1","Localization":"3"}""");
        device.Folders.Shipped.Write("settings.json", """{"platform":11}""");
        device.Start();
        KZ_Client.curSeqNo = 42;

        // The texts are compared whole, so the order of the members counts: the common ones come
        // first, then what the callback adds. A double is written with four decimals (12.3 becomes
        // 12.3000), an int with none.
        Assert.Equal(
            """{"deviceID":"dev-1","UID":0,"checksum":"0","clientVer":"4.07","buildLang":0,"clientLang":3,"platform":11,"seqNo":42,"""
            + "\"rate\":12.3000,\"count\":-3}",
            new KZ_ClientCheckServer { seqNo = 42 }.BuildData(static body => body.Add("rate", 12.3).Add("count", -3)));
    }

    /// <summary>
    /// Text before the tag is skipped and the case of "result" is ignored. A result of 0.9 is no
    /// success, but the reply was readable. Unreadable are a list in place of an object, nothing
    /// after the tag, a missing tag, and the first row's text with one "=" cut off, which is no
    /// longer whole Base64.
    /// </summary>
    [Theory]
    [InlineData("_REPLY1_:Zv5zaPr+zpYrMm2+DCns3w==", true, false)]
    [InlineData("<br>KZ_SERVER_RESPOND:{\"RESULT\":1}", true, false)]
    [InlineData("KZ_SERVER_RESPOND:{\"result\":0.9,\"versionFail\":2}", false, false)]
    [InlineData("KZ_SERVER_RESPOND:[1]", false, true)]
    [InlineData("KZ_SERVER_RESPOND:", false, true)]
    [InlineData("{\"result\":1}", false, true)]
    [InlineData("_REPLY1_:Zv5zaPr+zpYrMm2+DCns3w=", false, true)]
    public void Only_a_reply_that_was_read_whole_counts(string reply, bool result, bool isUnreadable)
    {
        using var device = new Device();
        device.Start();
        // The first row is encrypted with exactly this key and vector, so changing either of them
        // here means encrypting that row again.
        Settings.Current = new() { ApiKey = "0123456789abcdef0123456789abcdef", ApiVector = "abcdef9876543210" };
        var request = new KZ_ClientCheckServer();
        request.Read(reply);

        Assert.Equal((result, isUnreadable), (request.result, request.ParseError()));
    }

    /// <summary>
    /// Time is what Game.Step adds up, not the clock on the wall: 60 steps of 0.5 make 30 seconds,
    /// and 0.5 is exact in binary, so the sum meets the limit at poll 60 without rounding.
    /// </summary>
    [Fact]
    public void A_silent_server_is_given_up_after_thirty_seconds()
    {
        // Port 0 lets the system pick a free port. The system completes connections to a started
        // listener even if nobody accepts them, so a request hangs here instead of failing at
        // once.
        using var silence = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        silence.Start();
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.serverPath = $"http://{silence.LocalEndpoint}";
        var request = new KZ_ClientCheckServer();
        request.Execute();
        for (int poll = 1; poll <= 60; poll++)
        {
            data.Game.Step(0.5f);
            Assert.False(request.CheckReply());
            Assert.Equal(poll == 60, request.IsTimeout());
        }
    }

    /// <summary>
    /// Files 1 and 2 take the two places, 3 has to wait, and 4 starts as well because it is forced,
    /// which makes three at work.
    /// </summary>
    [Fact]
    public void Two_files_come_at_a_time_unless_somebody_insists_and_none_is_waited_for_longer_than_ten_seconds()
    {
        using var silence = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        silence.Start();
        using var device = new Device();
        Game game = device.Start().Game;
        string address = $"http://{silence.LocalEndpoint}/";
        var gone = new Node("Screen", game.World.SceneRoot);
        KZ_WWW[] files = [new(address + 1), new(address + 2, gone), new(address + 3), new(address + 4, force: true)];
        Assert.Equal(3, KZ_WWWSchedule.WorkingCount);
        // File 2 belongs to this node and ends with it. Files 1 and 4 still fill both places, so 3
        // goes on waiting and the count falls to 2.
        gone.Destroy();
        Assert.Equal(2, KZ_WWWSchedule.WorkingCount);

        for (int second = 1; second <= 10; second++)
        {
            // The check comes before the step, so it covers 0 to 9 seconds gone; only the tenth
            // step may give up.
            Assert.DoesNotContain(files, static file => file.www != null);
            game.Step(1);
        }
        // A file that was given up has a www that is not done. That holds for 1 and 4, which both
        // started at second 0.
        Assert.Equal([true, false, false, true], files.Select(static file => file.www is { IsDone: false }));
        // With 1 and 4 given up and 2 gone, the one at work is file 3, whose own ten seconds have
        // not passed.
        Assert.Equal((1, 2), (KZ_WWWSchedule.WorkingCount, KZ_WWWSchedule.ReleaseCount));
    }

    /// <summary>
    /// The second start ends the first game without saving, so the player has to come back from
    /// what was stored on the way or from the server.
    /// </summary>
    [Fact]
    public void A_new_player_logs_in_and_comes_back_on_the_next_start()
    {
        using var device = new Device();
        string content = Path.Combine(device.Folders.Saved.Root, "..", "content");
        using GameServer server = GameServer.Start(new()
        {
            Data = Path.Combine(content, "server"),
            Content = content,
            Cipher = new("0123456789abcdef0123456789abcdef", "abcdef9876543210"),
        });

        // Each start makes a new KZ_GlobalData, so the address has to be set again. The key and
        // vector must equal those in the server's Cipher, or neither side can read the other.
        KZ_GlobalData Start()
        {
            KZ_GlobalData data = device.Start();
            Settings.Current = Settings.Current with { ApiKey = "0123456789abcdef0123456789abcdef", ApiVector = "abcdef9876543210" };
            data.serverPath = server.Url + "/kzserver";
            return data;
        }

        KZ_GlobalData data = Start();
        data.LockChar(1); // A lock of the former player on this device.
        // The name holds what could be lost on the way: quotes and a backslash, which JSON
        // escapes, a plus sign, which form encoding would turn into a space, and characters
        // outside ASCII.
        Ask<KZ_ClientNewPlayer>(data, static request => request.Execute("Änn \"燈\" +🏮\\", 1, ""));
        // Making a player gives four characters and drops the lock that was set on UID 1 just
        // before.
        Assert.Equal((4, false), (data.charData.Count, data.GetLockChar(1)));

        data = Start();
        KZ_ClientEnterGame login = Ask<KZ_ClientEnterGame>(data, static request => request.Execute());
        Ask<KZ_ClientGetAllChar>(data, static request => request.Execute());
        Ask<KZ_ClientSetParty>(data, static request => request.Execute());

        // Carriage returns in the stored name are ignored; everything else has to come back
        // unchanged.
        Assert.Equal("Änn \"燈\" +🏮\\", data.playerData.playerName.Replace("\r", ""));
        Assert.Equal(4, data.charData.Count);
        // After the characters have been fetched, the client holds the same time stamp that the
        // server named at login.
        Assert.Equal(data.charDataTS, login.serverCharDataTS);
    }

    /// <summary>Except for presents: there, "magicStone" is the number of stones that were in it.</summary>
    [Fact]
    public void Any_reply_tells_what_the_player_has_left()
    {
        using var device = new Device();
        using var wire = new Wire();
        KZ_GlobalData data = Talk(device, wire);
        // Tickets come here as an object from ID to count. The name "x" is no ID, so its 9 is
        // dropped.
        new KZ_ClientFbShareChar().Read(KZ_Client.KZ_RESPOND_TAG
            + """{"result":1,"newMoney":70,"magicStone":5,"questTicket":2,"updatedTicketArray":{"7":3,"x":9}}""");
        new KZ_ClientReceiveGift().Read(KZ_Client.KZ_RESPOND_TAG + """{"result":1,"magicStone":1,"newFreeMagicStone":4}""");
        // Here the tickets are a list. The entry without an ID is dropped, and ticket 7 from the
        // first reply stays although this one does not mention it.
        new KZ_ClientFbShareChar().Read(KZ_Client.KZ_RESPOND_TAG
            + """{"result":1,"updatedTicketArray":[{"id":8,"count":6},{"count":9}]}""");

        // The stones stay at 5: the gift's "magicStone" of 1 is not taken over, while its
        // newFreeMagicStone of 4 is.
        Assert.Equal((70, 5, 4, 2), (data.playerData.playerMoney, data.playerData.magicStone, data.playerData.freeMagicStone,
            data.systemItem.questTicket));
        Assert.Equal([(7, 3), (8, 6)], data.exGachaTicket.Select(static one => (one.itemID, one.count)));
    }

    /// <summary>Characters 3 and 4 are locked or unlocked while the first list is being sent; 5 is new.</summary>
    [Fact]
    public void Locks_that_change_while_they_are_told_are_told_next_time()
    {
        using var device = new Device();
        using var wire = new Wire();
        KZ_GlobalData data = Talk(device, wire);
        data.serverPath = "http://server";
        new List<int> { 1, 3 }.ForEach(data.LockChar);
        new List<int> { 2, 4 }.ForEach(data.UnLockChar);
        var update = new KZ_ClientUpdateCharLockList();
        // This list tells of 1 and 3 as locked and of 2 and 4 as unlocked. The changes below come
        // after it was put together.
        update.Execute();
        data.UnLockChar(3);
        data.LockChar(4);
        data.LockChar(5);
        update.Read(KZ_Client.KZ_RESPOND_TAG + """{"result":1}""");

        // The reply settles only what was sent and still holds, which is 1 and 2. Characters 3 and
        // 4 have changed sides since, and 5 was never told, so these three stay for the next
        // request.
        Assert.Equal([4, 5], data.charLockDirty);
        Assert.Equal([3], data.charUnlockDirty);
    }

    [Fact]
    public void A_party_goes_into_a_quest_without_its_gaps()
    {
        using var device = new Device();
        using var wire = new Wire();
        KZ_GlobalData data = Talk(device, wire);
        data.charData = [new() { UID = 11, ID = 1, level = 3 }, new() { UID = 12, ID = 2, level = 4 }, new() { UID = 13, ID = 3, level = 5 }];
        // The party has nine places, of which 0, 4 and 8 are taken. The leader is given as a
        // place, here 4, which is UID 12.
        data.partyData[0].ParseJSONObject(Json.Parse("""{"charLeader":4,"charUID":[11,0,0,0,12,0,0,0,13]}"""));
        data.serverPath = "http://server";
        new KZ_ClientEnterQuest().Execute(10111, 0, 0, 0, 0, 0);

        // Take blocks until the request has reached Wire. The values are compared as text, so it
        // does not matter whether a number was sent in quotes.
        Dictionary<string, string> sent = Json.Parse(KZ_Protect.Decrypt(wire.Take(), data.e1, data.e2)).Members
            .ToDictionary(static member => member.Name, static member => member.Value.ToString());
        Assert.Equal(("11", "1", "3"), (sent["charUID0"], sent["charID0"], sent["charLevel0"]));
        Assert.Equal(("12", "13"), (sent["charUID1"], sent["charUID2"]));
        // Closing the gaps moves the leader from place 4 to index 1, so the index has to be worked
        // out anew while the UID stays 12. Without a friend, friendPlayerUID is sent as 0 and
        // friendCharUID is left out.
        Assert.Equal(("1", "12", "0"), (sent["leaderIndex"], sent["leaderUID"], sent["friendPlayerUID"]));
        Assert.False(sent.ContainsKey("friendCharUID") || sent.ContainsKey("charUID3"));
    }

    /// <summary>
    /// The limit of 3 counts the parties that could be read: the 7 is skipped without using up a
    /// place, and the party of character 4 is one too many. The repeated quest 3 is kept once, and
    /// the item "lamp" is dropped because its name is no number.
    /// </summary>
    [Fact]
    public void A_login_reply_makes_the_parties_that_it_speaks_of()
    {
        using var device = new Device();
        KZ_GlobalData data = Talk(device);
        var login = new KZ_ClientEnterGame();
        login.Read(KZ_Client.KZ_REPLY_1_TAG + KZ_Protect.Encrypt(
            """
            {"result":1,"partyTeamLimit":3,"questClear":[3,3,5],
             "party":[{"charUID":[1]},7,{"charUID":[2]},{"charUID":[3]},{"charUID":[4]}],"item":{"7":2,"lamp":1,"9":4}}
            """, data.e1, data.e2));

        Assert.True(login.result && !login.ParseError());
        Assert.Equal([1, 2, 3], data.partyData.Select(static party => party.charUID[0]));
        Assert.Equal([3, 5], data.questClearData.Keys);
        Assert.Equal([new(7, 2), new(9, 4)], data.itemData);
    }

    /// <summary>
    /// The member is known by UID 5, so the second reading adds nothing. The 7 in the list is no
    /// character and is skipped.
    /// </summary>
    [Fact]
    public void A_new_member_joins_once_however_often_the_victory_is_reported()
    {
        using var device = new Device();
        KZ_GlobalData data = Talk(device);
        string won = KZ_Client.KZ_REPLY_1_TAG + KZ_Protect.Encrypt(
            """{"result":1,"stamina":30,"maxStamina":22,"firstReward":{"charID":2},"newCharacter":[{"UID":5,"ID":2,"level":3},7]}""", data.e1, data.e2);
        new KZ_ClientCompleteQuest().Read(won);
        new KZ_ClientCompleteQuest().Read(won);

        Assert.Equal((5, 3), (Assert.Single(data.charData).UID, data.charData[0].level));
        // Stamina may stand above its maximum: 30 is kept and not cut to 22.
        Assert.Equal(30, data.playerData.stamina);
        Assert.True(data.GetLockChar(5));
    }

    /// <param name="sent">F for a friend, * for a favourite, then the element of their leader</param>
    [Theory]
    [InlineData("-3 F2 F1", "F1 F2 -3")]
    [InlineData("*3 F2 -1 F1", "*3 F1 F2 -1")]
    [InlineData("-1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -2 F1", "-1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -1 -2")]
    public void Friends_offer_their_help_first(string sent, string shown)
    {
        using var device = new Device();
        KZ_GlobalData data = Talk(device);
        // Each character gets the element of its own ID, so the digit in a name stands for both
        // the leader and the element.
        for (int element = 1; element <= 3; element++)
        {
            KZ_CharacterTable.Instance.characterTable[element] = new() { ID = element, element1 = (KZ_Element)element };
        }
        string reply = JsonWriter.Write(body => body.Add("result", 1).Array("assist", sent.Split(' '), static (list, one) => list.Item(
            player => player.Add("name", one).Add("isFriend", one[0] == 'F').Add("isFavourite", one[0] == '*')
                .Object("leader", leader => leader.Add("ID", one[1] - '0')))));
        var request = new KZ_ClientGetQuestAssist();
        request.Read(KZ_Client.KZ_REPLY_1_TAG + KZ_Protect.Encrypt(reply, data.e1, data.e2));

        Assert.True(request.result);
        // Favourites come first, then friends, then the others, each group by element. In the
        // longest row the friend at the end is missing, so the list is cut to its length before it
        // is sorted. Trim removes the blanks that entries without a name would leave at the ends.
        Assert.Equal(shown, string.Join(' ', data.assistData.Select(static one => one.data.playerName)).Trim());

        // A helper who was chosen before must not turn into somebody else.
        KZ_FriendData chosen = data.assistData[0].data;
        // The empty list is read by the same request while the test still holds an entry of the
        // old one. Reading must therefore make new entries and not write over those it gave out.
        request.Read(KZ_Client.KZ_REPLY_1_TAG + KZ_Protect.Encrypt("""{"result":1,"assist":[]}""", data.e1, data.e2));
        Assert.Equal(shown.Split(' ')[0], chosen.playerName);
    }

    /// <summary>
    /// A host with an optional port is taken and gets https and the usual path. A user name before
    /// an @, a path or question mark, or an empty text leaves the address as InitServerPath made it
    /// from mainHost.
    /// </summary>
    [Theory]
    [InlineData("pier.example:8080", "https://pier.example:8080/kzserver")]
    [InlineData("pier:x@elsewhere.example", "http://main/kzserver")]
    [InlineData("pier.example:80/elsewhere?", "http://main/kzserver")]
    [InlineData("", "http://main/kzserver")]
    public void Support_can_name_a_server_and_nothing_else(string host, string path)
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.InitServerPath();
        new KZ_ClientUseRescueCode().Read($$"""{{KZ_Client.KZ_RESPOND_TAG}}{"result":1,"debugServer":"{{host}}"}""");

        Assert.Equal(path, data.serverPath);
    }

    /// <summary>
    /// Save writes the checksum 1, and the next Start ends this game without saving. So reading the
    /// reply has to store the new value by itself. 4000000000 is above int.MaxValue, so it also
    /// shows that no int stands in between.
    /// </summary>
    [Fact]
    public void A_checksum_from_the_support_is_there_at_the_next_start()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        (data.loaded, data.playerData.UID, data.playerData.checksum) = (true, 7, 1);
        data.Save();
        new KZ_ClientUseRescueCode().Read(KZ_Client.KZ_RESPOND_TAG + """{"result":1,"updatedChecksum":4000000000}""");

        Assert.Equal(4000000000, device.Start().playerData.checksum);
    }

    /// <summary>
    /// Sends a request and steps the game until its reply is there. Game time moves with each
    /// round, so a server that does not answer ends in a failed timeout check, which names the
    /// address, and not in an endless loop.
    /// </summary>
    private static T Ask<T>(KZ_GlobalData data, Action<T> send)
        where T : KZ_Client, new()
    {
        var request = new T();
        send(request);
        while (!request.CheckReply())
        {
            Assert.False(request.IsTimeout(), request.url);
            data.Game.Web.WaitForAnswers(static () => 0);
            data.Game.Step(0.01f);
        }
        // An unreadable reply is told apart from a refusal, for which the failure shows the
        // server's own message.
        Assert.False(request.ParseError());
        Assert.True(request.result, request.promptMsg);
        return request;
    }

    /// <summary>Starts a game with the keys that encrypt requests and replies.</summary>
    private static KZ_GlobalData Talk(Device device, Wire? wire = null)
    {
        // Without a wire, nothing replaces the network, which suits tests that only call Read.
        KZ_GlobalData data = device.Start(wire);
        Settings.Current = Settings.Current with { ApiKey = new('k', 32), ApiVector = new('v', 16) };
        return data;
    }
}
