using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class FeastTests : IDisposable
{
    /// <summary>A Thursday, on which the server's calendar of events starts.</summary>
    private static readonly DateTimeOffset Thursday = new(2031, 3, 27, 0, 0, 0, TimeSpan.Zero);

    private readonly Place place = new() { Now = Thursday.AddHours(30) };
    private Client client = null!;

    public FeastTests()
    {
        // Two events take turns, two days each; the second has its own quest on its last day.
        int from = (int)((Thursday - DateTimeOffset.UnixEpoch).TotalHours % 96);
        place.Write("content/data/KZ_PointEvent1.json", $$"""
            { "event": { "eventID": 1, "runs": { "every": 96, "for": 48, "from": {{from}} }, "after": { "logins": 1 } },
              "gift": [{ "cd": 50, "m": 500 }, { "cd": 90, "s": 2 }, { "cd": 200, "s": 5 }], "char": { "3": 0.25, "5": 0.25, "9": 0.25 },
              "rankGift": [{ "begin": 1, "end": 5000, "gachaEx": 1001, "gachaExCount": 2, "playerTitle": 14 }] }
            """);
        place.Write("content/data/KZ_PointEvent2.json", $$"""
            { "event": { "eventID": 2, "runs": { "every": 96, "for": 48, "from": {{from + 48}} }, "eve": { "english": "Soon!" } }, "button": [{ "questId": 20102 }] }
            """);
        place.Write("content/data/KZ_EventQuest.json", $$"""{ "quest": [{ "id": 20102, "runs": { "every": 96, "for": 24, "from": {{from + 72}} } }] }""");
        place.Write("content/data/KZ_CharacterDefine.json", """{ "character": [{ "id": 3 }, { "id": 5 }, { "id": 9 }, { "id": 22 }, { "id": 501 }] }""");
        place.Write("content/data/KZ_QuestInfo.json", """{ "quest": [{ "id": 10101, "stamina": 6 }] }""");
        place.Write("content/data/KZ_QuestContent.json", """
            { "quest": [{ "id": 10101, "section": [{ "enemy": [{ "id": 501, "level": 1, "deadDrop": { "itemRate": 100, "itemID": 1 },
              "overkillDrop": { "itemRate": 100, "itemID": 2 } }] }] }] }
            """);
    }

    public void Dispose()
    {
        client.Dispose();
        place.Dispose();
    }

    [Fact]
    public async Task A_feast_pays_points_presents_and_places_once_and_makes_room_for_the_next()
    {
        client = place.NewClient();
        await client.Join();
        Assert.Equal((1, "27-3-2031 00:00:00", "29-3-2031 00:00:00"), Season(await client.Enter()));
        client.Language = 3;
        Assert.Equal("Soon!", await Tidings());

        // 6 stamina, a quarter more for each of two characters in the party, and one of the two reported overkills: the other
        // enemy never existed.
        JsonObject quest = await client.EnterQuest(10101);
        JsonObject enemy = quest["section"]![0]!["enemy"]![0]!.AsObject();
        (int dead, int overkill) = ((int)enemy["deadDrop"]!["deadDropID"]!, (int)enemy["overkillDrop"]!["overkillID"]!);
        JsonObject won = await Complete(quest, overkill, dead, 77);
        Assert.Equal((90, 5, 95), Points(won));
        await client.Enter();
        Assert.Equal((90, 5, 95), Points(await Complete(quest, overkill, dead, 77)));
        Assert.Equal((90, 0, 185), Points(await Complete(await client.EnterQuest(10101))));
        Assert.Equal(["500", "2"], await Presents("Event reward"));

        JsonObject board = await client.Ask("get_point_event_rank", ("eventid", "1"), ("start", "2950"), ("length", "100"));
        int rank = (int)board["rankSelf"]!["rank"]!;
        Assert.Contains(board["rankList"]!.AsArray(), line => ((int)line!["rank"]!, (int)line["point"]!) == (rank, 185));
        Assert.Equal((185, rank), ((int)(await client.Ask("get_point_event", ("eventid", "1")))["pointEvent"]!["Point"]!, rank));

        place.Now = Thursday.AddHours(49);
        Assert.Equal((0, 0, 185), Points(await Complete(await client.EnterQuest(10101))));
        JsonObject next = await client.Enter();
        Assert.Equal((2, "29-3-2031 00:00:00", "31-3-2031 00:00:00"), Season(next));
        Assert.Equal("30-3-2031 00:00:00", (string?)next["pointEventQuest"]![0]!["startTime"]);
        string gossip = await Tidings();
        Assert.Equal(2, gossip.Split("||").Length);
        await client.Enter();
        Assert.Single(await Presents("Your place in the event"));
        Assert.Equal(14, Assert.Single(await Titles()));
        place.Now = Thursday.AddDays(40);
        await client.Enter();
        Assert.Empty(await Titles());
    }

    /// <summary>Somebody sets the server's clock wrong for a moment, and the player logs in just then.</summary>
    [Fact]
    public async Task A_clock_that_was_ahead_takes_no_points_and_no_title()
    {
        client = await place.Admit(static player => player.Logins = 1);
        await client.Enter();
        Assert.Equal((90, 0, 90), Points(await Complete(await client.EnterQuest(10101))));
        for (int i = 0; i < 2; i++)
        {
            place.Now = place.Now.AddDays(40);
            await client.Enter();
            place.Now = place.Now.AddDays(-40);
            Assert.Equal((1, "27-3-2031 00:00:00", "29-3-2031 00:00:00"), Season(await client.Enter()));
            Assert.Equal((90, 0, 90 * (i + 2)), Points(await Complete(await client.EnterQuest(10101))));
            Assert.Single(await Titles());
        }
        place.Now = Thursday.AddHours(49);
        await client.Enter();
        Assert.Single(await Presents("Your place in the event"));
        Assert.Equal(["500", "2", "5"], await Presents("Event reward"));
    }

    [Fact]
    public async Task A_feast_that_is_made_longer_goes_on()
    {
        client = await place.Admit(static player => player.Logins = 1);
        await client.Enter();
        await Complete(await client.EnterQuest(10101));
        string file = Path.Combine(place.Content, "data", "KZ_PointEvent1.json");
        place.Write(file, File.ReadAllText(file).Replace("\"for\": 48", "\"for\": 60"));
        place.Stop();
        place.Now = Thursday.AddHours(49);
        using Client first = client;
        client = place.Again(first);
        Assert.Equal((1, "27-3-2031 00:00:00", "29-3-2031 12:00:00"), Season(await client.Enter()));
        Assert.Equal((90, 0, 180), Points(await Complete(await client.EnterQuest(10101))));
    }

    private async Task<string> Tidings() => (string)(await client.Ask("get_timely_info"))["timelyInfo"]!["marqueeTexts"]!;

    private async Task<int[]> Titles() =>
        [.. (await client.Ask("get_player_all_title"))["playerTitle"]!.AsArray().Select(static title => (int)title!)];

    private Task<JsonObject> Complete(JsonObject quest, params int[] overkills)
    {
        client.SeqNo++;
        return client.CompleteQuest(quest, overkills, []);
    }

    private async Task<string[]> Presents(string subject)
    {
        client.Language = 3;
        JsonArray gifts = (await client.Ask("get_gift_after_id", ("giftUID", 0)))["gift"]!.AsArray();
        return [.. gifts.Where(gift => ((string)gift!["subject"]!).StartsWith(subject, StringComparison.Ordinal))
            .Select(static gift => $"{(int)gift!["money"]! + (int)gift["magicStone"]! + (int)gift["exGachaCount"]!}")];
    }

    private static (int, string, string) Season(JsonObject login) =>
        ((int)login["pointEventID"]!, (string)login["pointEventStartTime"]!, (string)login["pointEventEndTime"]!);

    private static (int, int, int) Points(JsonObject won) =>
        ((int)won["pointEventGet"]!, (int)won["pointEventOverKill"]!, (int)won["pointEventPoint"]!);
}
