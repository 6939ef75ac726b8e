using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public sealed class QuestShopTests : IDisposable
{
    private readonly Place place = new();

    public QuestShopTests()
    {
        // The quest is open from Thursday to Friday; the tests start on a Sunday.
        place.Write("content/data/KZ_EventQuest.json", """
            { "quest": [{ "id": 20111, "stamina": 1, "runs": { "every": 168, "for": 24 } }, { "id": 20121, "stamina": 1, "runs": { "every": 168, "for": 24 } }] }
            """);
        place.Write("content/data/KZ_QuestContent.json", """{ "quest": [{ "id": 20111, "section": [] }, { "id": 20121, "section": [] }] }""");
        place.Write(
            "content/data/KZ_CharacterDefine.json",
            $$"""{ "character": [{{string.Join(',', Enumerable.Range(1, 40).Select(static id => $$"""{"id": {{id}}}"""))}}] }""");
        place.Write("content/data/KZ_ShopQuest.json", """
            { "quest": [{ "id": 1, "quests": [20111], "stonePrice": 3, "hours": 1, "countMax": 1 },
                        { "id": 2, "quests": [20121], "ticketPrice": 2, "countMax": 3 },
                        { "id": 3, "quests": [20121], "stonePrice": 1, "hours": 2, "countMax": 2 }] }
            """);
    }

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task Hours_that_are_bought_early_come_on_top()
    {
        using Client client = await place.Admit(static player => player.FreeMagicStone = 10);
        for (int i = 0; i < 2; i++)
        {
            await client.Act("buy_quest_2", ("groupID", "3"), ("useTicket", 0));
        }
        place.Now = place.Now.AddHours(3);
        Assert.Single((await client.Ask("get_event_info"))["event"]!.AsArray());
    }

    /// <summary>The player may still see the list from before.</summary>
    [Fact]
    public async Task What_is_open_to_everybody_isnt_sold()
    {
        using Client client = await place.Admit(static player => player.FreeMagicStone = 10);
        place.Now = place.Now.AddDays(4);
        Assert.Equal(0, (int)(await client.Act("buy_quest_2", ("groupID", "1"), ("useTicket", 0)))["result"]!);
    }

    [Fact]
    public async Task A_way_is_open_for_its_hour_or_for_one_voyage()
    {
        using Client client = await place.Admit(static player => (player.FreeMagicStone, player.Tickets.Quest) = (10, 3));
        Assert.Empty(await Open());
        Assert.Equal(0, (int)(await Buy("1", 1))["result"]!);
        Assert.Equal(7, (int)(await Buy("1", 0))["freeMagicStone"]!);
        Assert.Equal(0, (int)(await Buy("1", 0))["result"]!);
        Assert.Equal(1, (int)(await Buy("2", 1))["questTicket"]!);
        Assert.Equal(0, (int)(await Buy("2", 1))["result"]!);
        Assert.Equal("20111 20121", string.Join(' ', await Open()));
        Assert.Equal(1, await Enter(20121));
        Assert.Equal("20111", string.Join(' ', await Open()));
        Assert.Equal(0, await Enter(20121));
        Assert.Equal((1, 1), (await Enter(20111), await Enter(20111)));
        place.Now = place.Now.AddHours(1);
        Assert.Empty(await Open());
        // If the clock is a week ahead for a moment, it is still sold out afterwards.
        place.Now = place.Now.AddDays(7);
        await client.Ask("get_shop_quest_2");
        place.Now = place.Now.AddDays(-7);
        Assert.Equal(0, (int)(await Buy("1", 0))["result"]!);

        Task<JsonObject> Buy(string id, int useTicket) => client.Act("buy_quest_2", ("groupID", id), ("useTicket", useTicket));
        async Task<int[]> Open() =>
            [.. (await client.Ask("get_event_info"))["event"]!.AsArray().Select(static quest => (int)quest!["id"]!)];
        async Task<int> Enter(int quest) => (int)(await client.Act(
            "enter_quest", ("questID", quest), ("charUID0", 1), ("friendPlayerUID", 0), ("friendCharID", 0)))["result"]!;
    }
}
