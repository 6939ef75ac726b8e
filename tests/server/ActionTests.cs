/*
 * Checks how the server treats actions: repeated, given up, refused, unreadable or cut off. Each
 * test talks to the server of its own Place, whose clock it can set through Now. Act takes the
 * next sequence number, while Ask sends the current one again, as a client does when a reply was
 * lost. Some tests also read the request log or the database of accounts in the Place's data
 * folder.
 */
using System.Net.Sockets;
using System.Text;
using System.Text.Json.Nodes;
using Lanterns.Server;
using Microsoft.Data.Sqlite;

namespace Lanterns.Tests.Server;

public sealed class ActionTests : IDisposable
{
    private readonly Place place = new();

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task Repeated_action_counts_once_and_after_the_next_login_not_at_all()
    {
        using Client client = place.NewClient();
        await client.Join();
        await client.Enter();
        // A login on another day gives the gifts that are used below.
        place.Now = place.Now.AddDays(1);
        await client.Enter();
        JsonArray gifts = (await client.Ask("get_gift_after_id", ("giftUID", 0)))["gift"]!.AsArray();
        int gift = (int)gifts[0]!["giftUID"]!;

        JsonObject taken = await client.Act("receive_gift", ("giftUID", $"{gift}"));
        // Same number, same login: the stored reply comes back word for word, and the count of
        // gifts below shows that only one was taken.
        JsonObject again = await client.Ask("receive_gift", ("giftUID", $"{gift}"));
        Assert.Equal((1, 6000), ((int)taken["result"]!, (int)taken["newMoney"]!));
        Assert.Equal(taken.ToJsonString(), again.ToJsonString());
        Assert.Equal(gifts.Count - 1, (int)(await client.Ask("get_gift_count"))["giftCount"]!);

        int bought = (int)(await client.Act("add_char_limit"))["charLimit"]!;
        // After a new login the old reply isn't sent any more. The number is still known, so the
        // action is refused as already completed, and the limit stays as bought.
        await client.Enter();
        Assert.Equal("這件事已經完成了。", (string?)(await client.Ask("add_char_limit"))["promptMsg"]);
        Assert.Equal(bought, (int)(await client.Enter())["player"]!["charLimit"]!);
    }

    [Fact]
    public async Task What_a_player_has_given_up_is_repeated_but_never_done_later()
    {
        using Client client = place.NewClient();
        await client.Join();
        int bought = (int)(await client.Act("add_char_limit"))["charLimit"]!;
        // The action was done before it was given up, so the client learns its result.
        Assert.Equal(bought, (int)(await client.Ask("add_char_limit", ("givenUp", 1)))["charLimit"]!);

        // This number is new, so the server has nothing to repeat. It marks the number as undone,
        // and the late request with the same number in the next line is refused.
        Assert.Equal(1, (int)(await client.Act("add_char_limit", ("givenUp", 1)))["undone"]!);
        Assert.Equal(0, (int)(await client.Ask("add_char_limit"))["result"]!);
        place.Change(client.Uid, player => Assert.Equal(bought, player.CharLimit));
    }

    /// <summary>Otherwise the file of accounts would grow with every tap.</summary>
    [Fact]
    public async Task Actions_are_forgotten_after_a_month_but_repeats_are_still_refused()
    {
        using Client client = place.NewClient();
        await client.Join();
        await Login();
        // The number the next Act will use. The actions in the loop follow it, so it is the one
        // that falls out of the latest.
        int last = client.SeqNo + 1;
        int bought = (int)(await client.Act("add_char_limit"))["charLimit"]!;
        // Exactly as many actions as are kept regardless of their age, which pushes the purchase
        // just beyond them.
        for (int i = 0; i < Transaction.Latest; i++)
        {
            await client.Act("change_leader", ("charUID", "3"));
        }

        // If the clock is only ahead for a moment, the latest are still known afterwards.
        place.Now = place.Now.AddDays(40);
        await Login();
        place.Now = place.Now.AddDays(-40);
        await Login();
        // The first action of the loop, the oldest of those that are kept. The message shows that
        // the server still knows it, though a login 40 days ahead has come between.
        client.SeqNo = last + 1;
        Assert.Equal("這件事已經完成了。", (string?)(await client.Ask("change_leader", ("charUID", "3")))["promptMsg"]);

        place.Now = place.Now.AddDays(32);
        await Login();
        // The purchase itself is forgotten by now. It must be refused all the same, or the limit
        // would be bought twice; the client is sent back to the title instead.
        client.SeqNo = last;
        JsonObject refused = await client.Ask("add_char_limit");
        Assert.Equal((0, 1), ((int)refused["result"]!, (int)refused["backTitle"]!));
        JsonObject entered = await Login();
        Assert.Equal(bought, (int)entered["player"]!["charLimit"]!);
        Assert.Equal(1, (int)(await client.Act("change_leader", ("charUID", "3")))["result"]!);
        // The latest ones from the loop and the action just done. The purchase is no longer among
        // them.
        Assert.Equal(Transaction.Latest + 1, Remembered());

        // Real clients number their requests like this.
        async Task<JsonObject> Login()
        {
            JsonObject reply = await client.Enter();
            // Four numbers for each second, so numbers grow with the clock: a login 32 days later
            // begins about 11 million higher, far above anything sent before.
            client.SeqNo = ((int)reply["serverTS"]! - 1704067200) * 4;
            return reply;
        }

        long Remembered()
        {
            // Without pooling, the file is closed along with the connection and isn't held open
            // after the test.
            using var connection = new SqliteConnection($"Data Source={Path.Combine(place.Data, "accounts.db")};Pooling=False");
            connection.Open();
            using SqliteCommand command = connection.CreateCommand();
            command.CommandText = "SELECT COUNT(*) FROM reply";
            // SQLite returns a count as a long, and the boxed value can only be unboxed as that.
            return (long)command.ExecuteScalar()!;
        }
    }

    [Fact]
    public async Task Stamina_grows_with_time_and_refills_cost_stones_only_when_needed()
    {
        using Client client = await place.Admit(player => player.Energy.Set(0, place.Now));
        // One of the 10 stones a new player has is spent, since the energy was set to 0.
        Assert.Equal(9, (int)(await client.Act("recover_energy", ("useTicket", 0)))["freeMagicStone"]!);
        JsonObject refused = await client.Act("recover_stamina", ("useTicket", 0));
        // The stamina is already full, so nothing is spent, and the last line finds 9 stones
        // still. The text follows the language of the client.
        Assert.Equal((0, "體力已滿。"), ((int)refused["result"]!, (string?)refused["promptMsg"]));
        client.Language = 3;
        refused = await client.Act("recover_stamina", ("useTicket", 0));
        Assert.Equal("Your stamina is full.", (string?)refused["promptMsg"]);
        Assert.Equal(9, (int)(await client.Enter())["player"]!["freeMagicStone"]!);
    }

    /// <summary>
    /// A list with a character the player doesn't own, or with the same one twice, is understood
    /// but refused. A leader outside the nine places, 0 to 8, or a list of the wrong length counts
    /// as unreadable.
    /// </summary>
    [Theory]
    [InlineData(0, 8, new[] { 1, 2, 0, 0, 0, 0, 0, 0, 0 }, "1")]
    [InlineData(0, 8, new[] { 1, 99, 0, 0, 0, 0, 0, 0, 0 }, "0")]
    [InlineData(0, 8, new[] { 1, 1, 0, 0, 0, 0, 0, 0, 0 }, "0")]
    [InlineData(9, 8, new[] { 1, 2, 0, 0, 0, 0, 0, 0, 0 }, "unreadable")]
    [InlineData(0, 8, new[] { 1, 2 }, "unreadable")]
    public async Task Party_takes_own_characters_only(int leader, int friend, int[] members, string expected)
    {
        using Client client = place.NewClient();
        await client.Join();
        JsonObject reply = await client.Act("set_party",
            ("partyList", new[] { new { charLeader = leader, friendSlot = friend, charUID = members } }));
        Assert.Equal(expected, reply.ContainsKey("serverParseError") ? "unreadable" : reply["result"]!.ToString());
        // Index 2 tells the outcomes apart: the accepted list has 0 there, while the party a new
        // player begins with has 2 and must be unchanged after a refusal.
        int second = (int)(await client.Enter())["party"]![0]!["charUID"]![2]!;
        Assert.Equal(expected == "1" ? 0 : 2, second);
    }

    [Fact]
    public async Task Only_own_characters_lead()
    {
        using Client client = place.NewClient();
        await client.Join();
        Assert.Equal(1, (int)(await client.Act("change_leader", ("charUID", "3")))["result"]!);
        Assert.Equal(0, (int)(await client.Act("change_leader", ("charUID", "99")))["result"]!);
        // The refused request has left the leader as it was.
        place.Change(client.Uid, static player => Assert.Equal(3, player.Leader!.Uid));
    }

    [Fact]
    public async Task A_clock_that_is_decades_ahead_stops_nobody()
    {
        place.Now = new(2052, 2, 26, 12, 0, 0, TimeSpan.Zero);
        using Client client = place.NewClient();
        await client.Join();
        // Act counts up before it sends, so this request goes beyond the last number.
        client.SeqNo = ActionNumbers.Last;
        Assert.Equal(1, (int)(await client.Act("change_leader", ("charUID", "3")))["result"]!);
    }

    [Fact]
    public async Task Codes_give_once_and_the_log_keeps_them_secret()
    {
        using Client client = place.NewClient();
        await client.Join();
        JsonObject given = await client.Act("use_gift_code", ("code", "firstlight"), ("process", 0));
        // The code adds 5 stones to the 10 of a new player.
        Assert.Equal((5, 15), ((int)given["magicStone"]!, (int)given["newFreeMagicStone"]!));
        // Codes are compared without regard to case, so this is the same one again, and the new
        // number doesn't help.
        Assert.Equal(0, (int)(await client.Act("use_gift_code", ("code", "FIRSTLIGHT"), ("process", 0)))["result"]!);
        // Both a value and a name of 20,000 characters, to show that the log shortens either.
        await client.Ask("get_gift_count", ("much", new string('x', 20_000)), (new string('y', 20_000), 1));
        // The log is read only after the server has let go of it. ReadAllText doesn't share the
        // file with a writer, unlike the streams that other tests open.
        place.Stop();
        string log = File.ReadAllText(Path.Combine(place.Data, "requests.log"));
        // Ask didn't count up, so SeqNo is still that of the refused code.
        Assert.Contains($"use_gift_code {client.Uid} #{client.SeqNo} code=*** process=0 -> refused", log);
        Assert.DoesNotContain(client.Checksum, log);
        Assert.DoesNotContain("firstlight", log, StringComparison.OrdinalIgnoreCase);
        // More than 40,000 characters were sent, yet the log stays below 5000.
        Assert.InRange(log.Length, 500, 5000);
    }

    [Theory]
    [InlineData("not base64!")]
    [InlineData("Zv5zaPr+zpYrMm2+DCns3w==")]
    [InlineData("[]")]
    [InlineData("""{"deviceID":1}""")]
    [InlineData("""{"deviceID":"\ud83d"}""")]
    [InlineData("""{"deviceID":"","\ud83d":1,"UID":0,"checksum":"","clientLang":0,"seqNo":1}""")]
    public async Task Nonsense_is_called_unreadable(string data)
    {
        using Client client = place.NewClient();
        // Cases that look like JSON are encrypted first, so they get as far as the parser: a list
        // instead of an object, a number instead of text, half of a surrogate pair. The others are
        // sent as they stand.
        string reply = await client.SendText("enter_game", data[0] is '[' or '{' ? Client.Encrypt(data) : data);
        Assert.StartsWith("_REPLY1_:", reply);
        // The server is still running and has the log open for writing, so this reader must allow
        // that.
        using var log = new StreamReader(new FileStream(
            Path.Combine(place.Data, "requests.log"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        Assert.Contains("enter_game -> unreadable", await log.ReadToEndAsync());
    }

    [Fact]
    public async Task Malformed_forms_are_unreadable_and_names_of_requests_reach_the_log_as_plain_short_text()
    {
        using var http = new HttpClient { BaseAddress = new(place.Server.Url) };
        // One form has 1100 fields, the other claims to be multipart but names no boundary. The
        // path adds two control characters, a line separator and 7000 letters, percent-encoded
        // where needed.
        foreach (HttpContent form in new HttpContent[]
        {
            new FormUrlEncodedContent(Enumerable.Range(0, 1100).Select(static i => KeyValuePair.Create($"{i}", ""))),
            new StringContent("", new System.Net.Http.Headers.MediaTypeHeaderValue("multipart/form-data")),
        })
        {
            using HttpResponseMessage reply = await http.PostAsync($"/kzserver/kz_%1B%C2%9B%E2%80%A8{new string('x', 7000)}.php", form);
            Assert.Contains("serverParseError", await reply.Content.ReadAsStringAsync());
        }
        place.Stop();
        string[] log = File.ReadAllLines(Path.Combine(place.Data, "requests.log"));
        Assert.Equal(2, log.Length);
        // The line separator U+2028 isn't a control character to IsControl, and ReadAllLines
        // doesn't split at it, so it is looked for separately.
        Assert.All(log, static line => Assert.True(line.Length < 500 && !line.Any(char.IsControl) && !line.Contains('\u2028')));
    }

    /// <summary>Phones lose their connection all the time. That is no fault of the server.</summary>
    [Fact]
    public async Task A_line_that_breaks_off_in_the_middle_of_a_request_is_no_fault()
    {
        var server = new Uri(place.Server.Url);
        using (var line = new TcpClient(server.Host, server.Port))
        {
            // The header promises 100 bytes, but only 6 follow before the connection is closed.
            line.Client.Send(Encoding.ASCII.GetBytes("POST /kzserver/kz_enter_game.php HTTP/1.1\r\nHost: localhost\r\n"
                + "Content-Type: application/x-www-form-urlencoded\r\nContent-Length: 100\r\n\r\ndata1="));
        }
        using var log = new StreamReader(new FileStream(
            Path.Combine(place.Data, "requests.log"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        string? written;
        // The server writes the line in its own time. At the end of the file ReadLineAsync gives
        // null, and a later call sees what has been added since.
        while ((written = await log.ReadLineAsync()) == null)
        {
            await Task.Yield();
        }
        Assert.EndsWith("enter_game -> unreadable: the line broke off", written);
    }

    [Fact]
    public async Task Mischief_strikes_the_next_request_only()
    {
        using Client client = place.NewClient();
        await client.Join();
        (string, object)[] code = [("code", "PAPERBOAT"), ("process", 0)];
        place.Server.Mischief.Refuse("use_gift_code", "No.", ("versionFail", 1));
        // The refusal isn't kept as the reply to this number: the same number succeeds below.
        JsonObject refused = await client.Act("use_gift_code", code);
        Assert.Equal(("No.", 1), ((string?)refused["promptMsg"], (int)refused["versionFail"]!));
        place.Server.Mischief.Drop("use_gift_code");
        // The connection breaks instead of a reply. Asking again with the same number then gives
        // the code's money, as a client would after a lost reply.
        await Assert.ThrowsAsync<HttpRequestException>(() => client.Ask("use_gift_code", code));
        Assert.Equal(8000, (int)(await client.Ask("use_gift_code", code))["newMoney"]!);
        place.Server.Mischief.Garble("get_gift_count");
        // The end of the reply is missing, so the text is read with Send and not parsed as JSON.
        Assert.DoesNotContain("}", await client.Send("get_gift_count"));

        place.Server.Mischief.Delay("get_gift_count", 40);
        Task<JsonObject> late = client.Ask("get_gift_count");
        // The clock may only be moved once the server holds the request, or the 40 seconds would
        // begin after the move and never pass.
        while (place.Server.Held == 0)
        {
            await Task.Delay(1);
        }
        Assert.False(late.IsCompleted);
        // The delay is measured by the place's clock, so the reply is released without 40 real
        // seconds of waiting.
        place.Now = place.Now.AddSeconds(40);
        Assert.Equal(0, (int)(await late)["giftCount"]!);
        // Only the time the server tells is a day ahead; the place's own clock stays.
        place.Server.Mischief.Ahead = TimeSpan.FromDays(1);
        Assert.Equal(place.Now.AddDays(1).ToUnixTimeSeconds(), (long)(await client.Enter())["serverTS"]!);
    }
}
