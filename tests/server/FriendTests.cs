using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class FriendTests : IDisposable
{
    private readonly Place place = new();
    private readonly Client ann, bob;

    public FriendTests()
    {
        place.Write("content/data/KZ_CharacterDefine.json", """{ "character": [{ "id": 3 }, { "id": 7 }, { "id": 2, "maxLevel": 9 }] }""");
        place.Write("content/data/KZ_QuestInfo.json", """{ "quest": [{ "id": 10111 }, { "id": 10112 }, { "id": 10115 }] }""");
        (ann, bob) = (place.NewClient(), place.NewClient());
        ann.Join().Wait();
        bob.Join("<color=#F00>Bob").Wait();
    }

    public void Dispose()
    {
        ann.Dispose();
        bob.Dispose();
        place.Dispose();
    }

    [Fact]
    public async Task Two_agree_and_each_has_the_other()
    {
        Assert.Equal(0, (int)(await ann.Act("request_friend", ("targetUID", $"{ann.Uid}")))["result"]!);
        Assert.Equal(1, (int)(await Ask())["result"]!);
        Assert.Equal(1, (int)(await Ask())["result"]!);
        Assert.Equal(1, (int)(await bob.Ask("get_all_friend_request_count"))["requestCount"]!);
        Assert.Equal(ann.Uid, (int)Assert.Single((await bob.Ask("get_all_friend_request"))["request"]!.AsArray())!["playerUID"]!);
        Assert.Empty(await FriendsOf(ann));

        Assert.Equal("Ann", (string?)(await Confirm(1))["newFriend"]!["name"]);
        Assert.Equal("Ann", (string?)(await Confirm(1))["newFriend"]!["name"]);
        Assert.Equal([[bob.Uid], [ann.Uid]], new[] { await FriendsOf(ann), await FriendsOf(bob) });
        Assert.Equal(0, (int)(await Ask())["result"]!);
        await bob.Act("update_fav_friends", ("favFriendIDs", new[] { ann.Uid, 5 }));
        Assert.Equal(ann.Uid, (int)Assert.Single((await bob.Ask("get_all_friend"))["favList"]!.AsArray())!);

        await ann.Act("delete_friend", ("friendUID", $"{bob.Uid}"));
        Assert.Empty((await FriendsOf(ann)).Concat(await FriendsOf(bob)));
        Assert.Empty((await bob.Ask("get_all_friend"))["favList"]!.AsArray());
        await Ask();
        await Confirm(0);
        Assert.NotEqual("", (string?)(await bob.Ask("get_all_friend_request"))["promptMsg"]);
        Assert.Equal(0, (int)(await Confirm(1))["result"]!);

        Task<JsonObject> Ask() => ann.Act("request_friend", ("targetUID", $"{bob.Uid}"));
        Task<JsonObject> Confirm(int accept) => bob.Act("confirm_friend", ("fromUID", $"{ann.Uid}"), ("accept", $"{accept}"));
    }

    [Fact]
    public async Task Two_who_ask_each_other_at_once_are_friends_though_one_answer_is_lost()
    {
        place.Server.Mischief.Drop("request_friend");
        Task<JsonObject>[] asked = [ann.Act("request_friend", ("targetUID", $"{bob.Uid}")), bob.Act("request_friend", ("targetUID", $"{ann.Uid}"))];
        await Assert.ThrowsAnyAsync<HttpRequestException>(() => Task.WhenAll(asked));

        Assert.Equal([[bob.Uid], [ann.Uid]], new[] { await FriendsOf(ann), await FriendsOf(bob) });
        Assert.Equal(0, (int)(await ann.Ask("get_all_friend_request_count"))["requestCount"]!);
    }

    [Fact]
    public async Task A_letter_arrives_as_it_was_typed_or_the_reason_comes_back()
    {
        const string Subject = "<color=#F00>{0}</color> ../../x", Content = "\"; DROP TABLE account; -- \\n\n燈籠";
        Assert.Equal(1, await Send(bob, ann.Uid, Subject, Content + "\u202E"));
        JsonObject letter = Assert.Single(await LettersOf(ann))!.AsObject();
        Assert.Equal((bob.Uid, "<color=#F00>Bob", Subject, Content),
            ((int)letter["fromUID"]!, (string?)letter["fromName"], (string?)letter["subject"], (string?)letter["content"]));
        Assert.Equal((0, 0, 0, 0), (await Send(bob, 5, "a", "b"), await Send(bob, ann.Uid, " ", "b"),
            await Send(bob, ann.Uid, "a", new string('b', 9000)), await Send(bob, bob.Uid, "a", "b")));

        for (int i = 1; i < Letters.Most; i++)
        {
            await Send(bob, ann.Uid, "a", $"{i}");
        }
        Assert.Equal(0, await Send(bob, ann.Uid, "a", "b"));
        await ann.Act("delete_mail", ("mailUID", "1"));
        Assert.Equal(1, await Send(bob, ann.Uid, "a", "b"));
        Assert.Equal((2, Letters.Most + 1), ((int)(await LettersOf(ann))[0]!["mailUID"]!, (int)(await LettersOf(ann))[^1]!["mailUID"]!));
    }

    [Fact]
    public async Task The_house_answers_later_and_speaks_of_what_was_done()
    {
        ann.Language = 3;
        await ann.Act("request_friend", ("targetUID", "13"));
        Assert.Empty(await LettersOf(ann));
        place.Change(ann.Uid, static player => player.QuestClear.Add(10112));
        using Client later = new(place.Server.Url) { Uid = ann.Uid, Checksum = ann.Checksum, Language = 3 };
        place.Now = place.Now.AddDays(1);
        JsonObject letter = Assert.Single(await LettersOf(later))!.AsObject();
        Assert.Equal((13, "Bram"), ((int)letter["fromUID"]!, (string?)letter["fromName"]));
        Assert.Contains("Heard you beat Paper Boats.", (string?)letter["content"]);
        Assert.Matches("Flew [0-9]+ times", (string?)letter["content"]);
        Assert.DoesNotContain("{", (string?)letter["content"]);
        place.Now = place.Now.AddDays(5);
        Assert.Single(await LettersOf(later));
        await Send(later, 13, "Thank you", "And the crust?");
        place.Now = place.Now.AddDays(1);
        Assert.Contains("rest", (string?)(await LettersOf(later))[1]!["content"]);
    }

    /// <summary>The friend feeds them to somebody, and ends the friendship, while the player chooses.</summary>
    [Fact]
    public async Task Whoever_was_offered_comes_along_and_a_letter_still_arrives()
    {
        WriteQuest();
        await ann.Act("request_friend", ("targetUID", $"{bob.Uid}"));
        await bob.Act("request_friend", ("targetUID", $"{ann.Uid}"));
        JsonNode offered = (await ann.Ask("get_quest_assist"))["assist"]!.AsArray().Single(one => (int)one!["playerUID"]! == bob.Uid)!;
        Assert.Equal((1, 15), ((int)offered["isFriend"]!, (int)offered["pointAdd"]!));

        await bob.Act("delete_friend", ("friendUID", $"{ann.Uid}"));
        place.Change(bob.Uid, static player => player.Characters.RemoveAll(static one => one.Id == 3));
        using Client again = place.Again(ann), other = place.Again(bob);
        Assert.Equal(1, (int)(await again.Act("enter_quest",
            ("questID", 10111), ("charUID0", 1), ("friendPlayerUID", bob.Uid), ("friendCharID", (int)offered["leader"]!["ID"]!)))["result"]!);
        Assert.Equal(1, await Send(again, bob.Uid, "Why?", "Was it the cake?"));
        Assert.Single(await LettersOf(other));
    }

    [Fact]
    public async Task A_helper_is_thanked_once_for_a_victory()
    {
        WriteQuest();
        JsonObject quest = await ann.Act("enter_quest", ("questID", 10111), ("charUID0", 1), ("friendPlayerUID", bob.Uid), ("friendCharID", 3));
        JsonObject won = await ann.Act("complete_quest",
        [
            ("questID", "10111"), ("timestamp", $"{quest["timestamp"]}"), ("success", 1), ("timeout", 0), ("moneyDrop", 0), ("soulDrop", 0),
            .. Enumerable.Range(0, 5).SelectMany(static i => new (string, object)[] { ($"usedItemID{i}", 0), ($"usedItemCount{i}", 0) }),
            ("overkillSuccessList", Array.Empty<int>()), ("deadDropSuccessList", Array.Empty<int>()),
        ]);
        Assert.Equal((1, 5), ((int)won["result"]!, (int)won["newFriendPoint"]!));
        JsonObject entered = await bob.Enter();
        Assert.Equal((5, 5), ((int)entered["friendPointAdd"]!, (int)entered["player"]!["friendPoint"]!));
        Assert.Equal(0, (int)(await bob.Enter())["friendPointAdd"]!);
    }

    [Fact]
    public void Every_voice_has_all_its_words()
    {
        var rows = Rules.Texts("HouseLetters.tsv", 2).ToLookup(static row => row.Key[0], static row => row.Key[1]);
        Assert.Equal(Rules.Captains.Select(static captain => $"{captain.Uid}"), rows.Select(static row => row.Key));
        Assert.All(rows, static row => Assert.Superset(
            new HashSet<string> { "subject", "met", "hello", "flown", "quest", "crew", "rank", "quiet" }, row.ToHashSet()));
    }

    /// <summary>Not at once, as anybody could invite thousands of players who don't exist.</summary>
    [Fact]
    public async Task An_invitation_brings_both_players_a_present_after_the_first_island()
    {
        place.Write("content/data/KZ_QuestContent.json", """
            { "quest": [{ "id": 10111, "section": [] }, { "id": 10115, "section": [] }] }
            """);
        Assert.Equal((0, 0, 0), (await Use(ann, ann.Uid), await Use(ann, bob.Uid), await Use(bob, 11)));
        Assert.Equal((1, 0), (await Use(bob, ann.Uid), await Use(bob, ann.Uid)));
        foreach ((int quest, int presents) in new[] { (10111, 0), (10115, 1), (10111, 1) })
        {
            JsonObject entered = await bob.EnterQuest(quest, [1]);
            bob.SeqNo++;
            Assert.Equal(1, (int)(await bob.CompleteQuest(entered, [], []))["result"]!);
            Assert.Equal((presents, presents), (await Presents(ann), await Presents(bob)));
        }

        static async Task<int> Presents(Client client) => (int)(await client.Ask("get_gift_count"))["giftCount"]!;
        static async Task<int> Use(Client client, int code) => (int)(await client.Act("use_invite_code", ("code", code)))["result"]!;
    }

    private void WriteQuest() => place.Write("content/data/KZ_QuestContent.json", """
        { "quest": [{ "id": 10111, "section": [{ "enemy": [{ "id": 3, "level": 1, "pos": 5 }] }] }] }
        """);

    private static async Task<int> Send(Client from, int to, string subject, string content) =>
        (int)(await from.Act("send_mail", ("targetUID", $"{to}"), ("subject", subject), ("content", content)))["result"]!;

    private static async Task<JsonArray> LettersOf(Client client) => (await client.Ask("get_mail_after_id", ("mailUID", 0)))["mail"]!.AsArray();

    private static async Task<int[]> FriendsOf(Client client) =>
        [.. (await client.Ask("get_all_friend"))["friend"]!.AsArray().Select(static friend => (int)friend!["playerUID"]!)];
}
