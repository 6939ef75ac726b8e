using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public class FestivalTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task Only_a_festivals_server_takes_visitors_at_their_word_and_writes_down_their_time(bool isFestival)
    {
        using Place place = new() { IsFestival = isFestival };
        place.Write("content/data/KZ_CharacterDefine.json", """{ "character": [{ "id": 3 }, { "id": 5 }, { "id": 9 }, { "id": 22 }] }""");
        place.Write("content/data/KZ_QuestInfo.json", """{ "quest": [{ "id": 10111 }] }""");
        place.Write("content/data/KZ_QuestContent.json", """{ "quest": [{ "id": 10111, "section": [{ "enemy": [{ "id": 3, "level": 1, "pos": 5 }] }] }] }""");
        using Client visitor = place.NewClient(), ship = place.NewClient(), machine = place.NewClient();
        await visitor.Join("Ann");
        await ship.Join("Festival");
        (machine.Uid, machine.Checksum) = (visitor.Uid, "0");
        Assert.Equal(isFestival ? 1 : 0, (int)(await machine.Enter())["result"]!);

        foreach (double seconds in new[] { 60, 80, 41.25 })
        {
            JsonObject quest = await ship.EnterQuest(10111);
            Assert.True((int)quest["result"]! == 1, quest.ToJsonString());
            await ship.CompleteQuest(quest, [], [], recorded: visitor.Uid, seconds: seconds);
        }
        JsonArray letters = (await visitor.Ask("get_mail_after_id", ("mailUID", 0)))["mail"]!.AsArray();
        Assert.Equal(isFestival ? ["60.0", "41.3"] : [], letters.Select(static letter => ((string)letter!["content"]!).Split('秒')[0]));
    }
}
