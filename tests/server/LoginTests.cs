using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public sealed class LoginTests : IDisposable
{
    private readonly Place place = new();

    public void Dispose() => place.Dispose();

    [Theory]
    [InlineData("""{"result":1}""", "Zv5zaPr+zpYrMm2+DCns3w==")]
    [InlineData("", "eMLMKwWRGewiFRmnqG3ddw==")]
    public void Cipher_gives_the_known_answers(string plain, string sealedText)
    {
        var cipher = new Lanterns.Server.Cipher(Client.Key, Client.Vector);
        Assert.Equal(sealedText, cipher.Encrypt(plain));
        Assert.Equal(plain, cipher.Decrypt(sealedText));
        Assert.Null(cipher.Decrypt(sealedText[4..]));
    }

    [Theory]
    [InlineData(1, 3, "Ann \"the\" \\ O'Hara")]
    [InlineData(2, 7, "灯り屋さん🏮")]
    [InlineData(3, 11, "浮燈航路灯笼")]
    public async Task New_player_gets_an_account_that_lasts(int card, int starter, string name)
    {
        using Client client = place.NewClient();
        JsonObject joined = await client.Join(name, card);
        JsonObject[] crew = [.. joined["character"]!.AsObject().Select(static pair => pair.Value!.AsObject())];
        Assert.Equal([1, 2, 3, 4], crew.Select(static character => (int)character["UID"]!));
        Assert.Equal(starter, (int)crew[0]["ID"]!);

        place.Stop();
        using Client later = place.NewClient();
        (later.Uid, later.Checksum) = (client.Uid, client.Checksum);
        JsonObject entered = await later.Enter();
        Assert.Equal("result", entered.First().Key);
        Assert.Equal(name, (string?)entered["player"]!["name"]);
        Assert.Equal("[1,0,2,0,3,0,4,0,0]", entered["party"]![0]!["charUID"]!.ToJsonString());
        List<string> order = [.. entered.Select(static member => member.Key)];
        Assert.True(order.IndexOf("partyTeamLimit") < order.IndexOf("party"));

        later.Checksum = "1";
        JsonObject stranger = await later.Enter();
        Assert.Equal((0, 1), ((int)stranger["result"]!, (int)stranger["backTitle"]!));
    }

    /// <summary>A backup may have replaced the accounts, while games went on with newer ones.</summary>
    [Fact]
    public async Task Games_fetch_their_characters_again_after_a_restart_of_the_server()
    {
        using Client client = place.NewClient();
        await client.Join();
        long known = (long)(await client.Enter())["charDataTS"]!;
        Assert.Equal(known, (long)(await client.Enter())["charDataTS"]!);

        place.Stop();
        using Client later = place.Again(client);
        Assert.NotEqual(known, (long)(await later.Enter())["charDataTS"]!);
    }

    [Fact]
    public async Task Every_question_of_a_login_is_answered()
    {
        using Client client = place.NewClient();
        string[] beforeLogin = ["check_server", "get_timely_info", "get_content_timestamp"];
        foreach (string verb in beforeLogin)
        {
            Assert.Equal(1, (int)(await client.Ask(verb))["result"]!);
        }
        await client.Join();
        await client.Enter();
        (string Verb, (string, object)[] Fields)[] questions =
        [
            ("get_login_gift_table", [("year", 2031), ("month", 3), ("md5", "")]),
            ("get_welcomeback_gift_table", [("md5", "")]),
            ("get_notice", []), ("get_all_friend", []), ("get_all_friend_request_count", []), ("get_all_char", []),
            ("get_player_all_title", []), ("get_all_achievements", []), ("get_daily_achievements_ids", []),
            ("reset_daily_achievements", []), ("get_heart_value", []), ("get_all_weapon", []),
            ("update_char_lock_list", [("lockList", new[] { 2, 99 }), ("unlockList", Array.Empty<int>())]),
            ("get_event_info", [("mode", 0)]), ("get_gift_count", []), ("get_gift_after_id", [("giftUID", 0)]),
            ("get_raid_boss_count", [("eventID", 0)]), ("set_push_enabled", [("isEnabled", 1)]),
            ("set_push_token", [("providerName", "x"), ("provider", 2), ("token", "t")]),
            ("set_tutorial_flag", [("questID", 1003)]), ("mini_game_score", [("score", 5)]),
        ];
        foreach ((string verb, (string, object)[] fields) in questions)
        {
            JsonObject reply = await client.Ask(verb, fields);
            Assert.True((int)reply["result"]! == 1, $"{verb}: {reply}");
        }
        Assert.Equal("[2]", (await client.Ask("get_char_lock_list"))["lockList"]!.ToJsonString());
    }

    [Fact]
    public async Task Each_day_brings_one_present_and_each_month_a_new_table()
    {
        using Client client = await place.Admit(static player => player.Logins = 100);
        JsonObject first = await client.Enter();
        int presents = await Count();
        await client.Enter();
        Assert.Equal(presents, await Count());
        place.Now = place.Now.AddDays(1);
        Assert.Equal(2, (int)(await client.Enter())["monthLoginCount"]!);
        Assert.Equal(presents + 1, await Count());
        place.Now = place.Now.AddDays(1);
        JsonObject april = await client.Enter();
        Assert.Equal(1, (int)april["monthLoginCount"]!);
        Assert.NotEqual((string?)first["md5LoginGift"], (string?)april["md5LoginGift"]);

        JsonObject table = await client.Ask("get_login_gift_table", ("year", 2031), ("month", 4), ("md5", ""));
        JsonObject month = table["loginGift"]![0]!.AsObject();
        Assert.Equal((string?)april["md5LoginGift"], (string?)table["md5"]);
        IEnumerable<string> days = Enumerable.Range(1, 30).Select(static day => $"{day}");
        Assert.Equal(["month", .. days], month.Select(static day => day.Key));

        async Task<int> Count() => (int)(await client.Ask("get_gift_count"))["giftCount"]!;
    }

    /// <summary>A timestamp in the future counts as now, and no day's present is given twice.</summary>
    [Fact]
    public async Task A_clock_that_was_ahead_costs_neither_presents_nor_stamina()
    {
        using Client client = await place.Admit(player => player.Stamina.Set(5, place.Now.AddYears(1)));
        await client.Enter();
        place.Now = place.Now.AddSeconds(600);
        Assert.Equal(7, Stamina(await client.Enter()));
        var days = new List<string>();
        foreach (int day in new[] { 0, 1, 9, 2, 1, 9, 10 })
        {
            DateTimeOffset before = place.Now;
            place.Now = before.AddDays(day);
            JsonObject entered = await client.Enter();
            days.Add($"{entered["monthLoginCount"]}:{entered["player"]!["achievementLoginCount"]}");
            place.Now = before;
        }
        // Two of the days are still in March, the others in April.
        Assert.Equal(["1:1", "2:2", "1:3", "2:4", "2:4", "2:4", "3:5"], days);
    }

    [Fact]
    public async Task Players_who_rested_for_a_day_find_twice_the_stamina()
    {
        using Client client = await place.Admit(static _ => { });
        int full = (int)(await client.Enter())["player"]!["maxStamina"]!;
        var found = new List<double>();
        foreach (int away in new[] { 16, 24 })
        {
            place.Now = place.Now.AddHours(away);
            found.Add(Stamina(await client.Enter()) / full);
        }
        Assert.Equal([1, 2], found);
    }

    [Fact]
    public async Task Players_who_return_after_a_month_get_ten_more_daily_presents()
    {
        using Client client = place.NewClient();
        await client.Join();
        var days = new List<int>();
        foreach (int away in new[] { 0, 29, 30, 0, 1, 40, 1, 1, 1, 1, 1, 1, 1, 1, 30 })
        {
            place.Now = place.Now.AddDays(away);
            JsonObject reply = await client.Enter();
            days.Add((int)reply["welcomeBackDayCount"]!);
            Assert.Equal(days[^1] > 0, (string)reply["md5WelcomeBackGift"]! != "");
        }
        Assert.Equal([0, 0, 1, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 0, 1], days);
        // The older ones have expired.
        Assert.Equal(2, (int)(await client.Ask("get_gift_count"))["giftCount"]!);
        Assert.Equal(10, (await client.Ask("get_welcomeback_gift_table", ("md5", "")))["welcomeBackGift"]!.AsArray().Count);
    }

    [Fact]
    public async Task New_captains_get_seven_presents_more_from_their_second_day_on()
    {
        using Client client = place.NewClient();
        await client.Join();
        var days = new List<string>();
        for (int day = 0; day < 9; day++)
        {
            JsonObject reply = await client.Enter();
            days.Add($"{reply["eventLoginCount"]}/{reply["eventLoginGift"]!.AsArray().Count}");
            place.Now = place.Now.AddDays(1);
        }
        Assert.Equal(["0/0", "1/7", "2/7", "3/7", "4/7", "5/7", "6/7", "7/7", "0/0"], days);
    }

    [Fact]
    public async Task Account_moves_to_another_device_and_leaves_the_old_one()
    {
        using Client old = place.NewClient();
        await old.Join("Traveller");
        string code = (string)(await old.Act("new_binding_code"))["code"]!;
        Assert.Equal(code, (string?)(await old.Enter())["bindingCode"]);
        place.Now = place.Now.AddDays(8);
        using Client device = place.NewClient();
        Assert.Equal(0, (int)(await device.Act("use_binding_code", ("code", code), ("process", 1)))["result"]!);
        Assert.Equal("", (string?)(await old.Enter())["bindingCode"]);
        // The clock may just have been ahead.
        place.Now = place.Now.AddDays(-8);
        Assert.Equal(code, (string?)(await old.Enter())["bindingCode"]);
        Assert.Equal(1, (int)(await device.Act("use_binding_code", ("code", code), ("process", 0)))["result"]!);
        code = (string)(await old.Act("new_binding_code"))["code"]!;

        Assert.Equal(0, (int)(await device.Act("use_binding_code", ("code", "WRONG"), ("process", 1)))["result"]!);
        JsonNode asked = (await device.Act("use_binding_code", ("code", code), ("process", 0)))["backendInheritance"]!;
        Assert.Equal((0, old.Uid), ((int)asked["processed"]!, (int)asked["inheritanceUID"]!));
        await device.Act("use_binding_code", ("code", code), ("process", 1));
        // As if the reply got lost and the game was restarted.
        JsonNode moved = (await device.Act("use_binding_code", ("code", code), ("process", 1)))["backendInheritance"]!;
        (device.Uid, device.Checksum) = ((int)moved["newUID"]!, moved["checksum"]!.ToString());
        Assert.Equal("Traveller", (string?)(await device.Enter())["player"]!["name"]);
        old.Language = 3;
        foreach (string verb in new[] { "enter_game", "get_gift_count" })
        {
            JsonObject refused = await old.Ask(verb, Client.Pad);
            Assert.Equal(("Your ship has moved to another device.", 1, 1), ((string?)refused["promptMsg"], (int)refused["backTitle"]!, (int)refused["unknownPlayer"]!));
        }
        Assert.Equal(0, (int)(await old.Act("use_binding_code", ("code", code), ("process", 1)))["result"]!);
    }

    /// <summary>Whoever runs the server can help a player who has lost the device.</summary>
    [Fact]
    public async Task Account_moves_with_a_rescue_code_until_the_player_has_logged_in()
    {
        using Client lost = place.NewClient();
        await lost.Join("Traveller");
        using Client device = place.NewClient();
        Assert.Equal(0, (int)(await Use(0))["result"]!);
        place.Write("data/rescue.json", $$"""{ "Blue Heron-7341": { "uid": {{lost.Uid}}, "debugNotice": "Hello" }, }""");
        JsonObject asked = await Use(0);
        Assert.Equal((0, lost.Uid, "Hello"),
            ((int)asked["backendInheritance"]!["processed"]!, (int)asked["backendInheritance"]!["inheritanceUID"]!, (string?)asked["debugNotice"]));
        await Use(1);
        JsonNode moved = (await Use(1))["backendInheritance"]!;
        (device.Uid, device.Checksum) = ((int)moved["newUID"]!, moved["checksum"]!.ToString());
        Assert.Equal("Traveller", (string?)(await device.Enter())["player"]!["name"]);
        Assert.Equal(0, (int)(await Use(1))["result"]!);
        string next = (string)(await device.Ask("new_binding_code"))["code"]!;
        await device.Act("use_binding_code", ("code", next), ("process", 1));
        Assert.Equal(0, (int)(await Use(1))["result"]!);

        Task<JsonObject> Use(int process) => device.Act("use_rescue_code", ("code", "blueheron-7341"), ("process", process));
    }

    [Fact]
    public async Task Account_moves_by_number_and_password_as_well()
    {
        using Client old = place.NewClient();
        await old.Join("Traveller");
        (string, object)[] nobody = [("gpgsEmail", ""), ("gpgsName", "")];
        int code = (int)(await old.Act("create_inheritance_code", [("password", 12345678), .. nobody]))["code"]!;

        using Client device = place.NewClient();
        Assert.Equal(0, (int)(await Use(0, 0))["result"]!);
        Assert.Equal(0, (int)(await Use(code, 12345679))["result"]!);
        JsonObject moved = await Use(code, 12345678);
        (device.Uid, device.Checksum) = ((int)moved["newUID"]!, moved["checksum"]!.ToString());
        // Whoever makes a code for the next move before the first login mustn't keep this one alive.
        await device.Ask("new_binding_code");
        Assert.Equal("Traveller", (string?)(await device.Enter())["player"]!["name"]);
        Assert.Equal(1, (int)(await old.Enter())["unknownPlayer"]!);
        Assert.Equal(0, (int)(await Use(code, 12345678))["result"]!);

        code = (int)(await device.Act("create_inheritance_code", [("password", 12345678), .. nobody]))["code"]!;
        for (int guess = 1; guess <= 5; guess++)
        {
            Assert.Equal(0, (int)(await Use(code, guess))["result"]!);
        }
        Assert.Equal(0, (int)(await Use(code, 12345678))["result"]!);

        Task<JsonObject> Use(int code, int password) =>
            device.Act("use_inheritance_code", [("newUID", 0), ("code", code), ("password", password), .. nobody]);
    }

    [Theory]
    [InlineData("Ann 🏮 O'Hara", true)]
    [InlineData("👩\u200D🚀", true)]
    [InlineData("  \u3000 ", false)]
    [InlineData("\u200B\u200D", false)]
    [InlineData("\u3164\uFFA0", false)]
    [InlineData("\u0301", false)]
    [InlineData("Ann\u202Ecba", false)]
    [InlineData("An\u00ADn", false)]
    public async Task Names_can_be_seen(string name, bool isGood)
    {
        using Client client = place.NewClient();
        Assert.Equal(isGood, (int)(await client.Join(name))["result"]! == 1);
    }

    [Theory]
    [InlineData("/KZ/Resources/4.0/KZ_PatchTCAndroidVer.txt?t=0.5", "7")]
    [InlineData("/resources/BGM/Wind+Element.kzb", "music")]
    [InlineData("/kzevent/Data/KZ_NoticeTable.json", "{}")]
    [InlineData("/resources/%2e%2e/settings.json", "NotFound")]
    [InlineData("/resources/BGM", "NotFound")]
    public async Task Files_are_served_from_their_folders_only(string address, string expected)
    {
        place.Write("content/bundles/KZ_PatchTCAndroidVer.txt", "7");
        place.Write("content/bundles/BGM/Wind Element.kzb", "music");
        place.Write("content/event/Data/KZ_NoticeTable.json", "{}");
        using var http = new HttpClient();
        using HttpResponseMessage reply = await http.GetAsync(place.Server.Url + address);
        string body = await reply.Content.ReadAsStringAsync();
        Assert.Equal(expected, reply.IsSuccessStatusCode ? body : reply.StatusCode.ToString());
    }

    private static double Stamina(JsonObject entered) => (double)entered["player"]!["stamina"]!;
}
