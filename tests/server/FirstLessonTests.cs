using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class FirstLessonTests : IDisposable
{
    private const int FirstFight = 1000;

    private readonly Place place = new();

    public FirstLessonTests()
    {
        place.Write("content/data/KZ_QuestInfo.json", $$"""{ "quest": [{ "id": {{FirstFight}}, "once": 1, "firstReward": { "stone": 5 } }] }""");
        place.Write("content/data/KZ_QuestContent.json", $$"""{ "quest": [{ "id": {{FirstFight}}, "section": [{ "enemy": [{ "id": 3, "level": 1, "pos": 5 }] }] }] }""");
        place.Write("content/data/KZ_CharacterDefine.json", """
            { "character": [{ "id": 1, "maxLevel": 10 }, { "id": 5, "maxLevel": 10 }, { "id": 3 }, { "id": 7 }, { "id": 9 }, { "id": 22 }, { "id": 51 }, { "id": 52 }] }
            """);
        place.Write("content/data/KZ_EvolveDefine.json", """{ "evolve": [{ "CharID": 1, "output": 2, "input": [51] }, { "CharID": 5, "output": 6, "input": [52, 52] }] }""");
    }

    public void Dispose() => place.Dispose();

    /// <summary>
    /// The character who is still in their first form gets everything needed to evolve at once, and food for afterwards.
    /// </summary>
    [Theory]
    [InlineData(1, 5, 52, 52, 52, 52)]
    [InlineData(2, 1, 51, 51, 51)]
    public async Task The_first_fight_brings_what_the_lessons_need_and_brings_it_once(int card, int pupil, params int[] found)
    {
        using Client client = place.NewClient();
        await client.Join(starter: card);
        Assert.Empty((await client.Enter())["questClear"]!.AsArray());
        JsonObject quest = await client.EnterQuest(FirstFight);
        for (int i = 0; i < 2; i++)
        {
            client.SeqNo++;
            JsonObject reply = await client.CompleteQuest(quest, [], []);
            Assert.Equal((pupil, 10), ((int)reply["grownCharacter"]!["ID"]!, (int)reply["grownCharacter"]!["level"]!));
            Assert.Equal(found, reply["newCharacter"]!.AsArray().Select(static one => (int)one!["ID"]!));
            Assert.Equal((15, 1), ((int)reply["newFreeMagicStone"]!, (int)reply["exGachaTicket"]!["1102"]!));
        }
    }

    [Theory]
    [InlineData(1000, false)]
    [InlineData(1006, true)]
    [InlineData(1007, true)]
    [InlineData(1008, false)]
    public async Task Clients_tell_of_lessons_but_not_of_the_first_fight(int lesson, bool isNoted)
    {
        using Client client = place.NewClient();
        await client.Join();
        await client.Ask("set_tutorial_flag", ("questID", lesson));
        Assert.Equal(isNoted ? [lesson] : [], (await client.Enter())["questClear"]!.AsArray().Select(static id => (int)id!));
    }

    /// <summary>A game may be closed between the announcement of a lesson and the lesson itself.</summary>
    [Fact]
    public async Task A_lesson_that_was_told_of_but_never_done_comes_again()
    {
        using Client client = await place.Admit(static player => (player.HasGuide, player.QuestClear, player.Deeds) =
            (true, [FirstFight, 1001, 1002, 1003], new() { [Deeds.Name(AchievementKind.Meals)] = 2 }));
        Assert.Equal([FirstFight, 1002], (await client.Enter())["questClear"]!.AsArray().Select(static id => (int)id!));
    }

    [Fact]
    public async Task Accounts_from_before_the_tutorial_skip_it()
    {
        using Client client = await place.Admit(static player => (player.HasGuide, player.QuestClear) = (false, [1000, 1002, 10111]));
        Assert.Equal([1000, 1001, 1002, 1003, 1004, 1005, 1006, 1007, 10111], (await client.Enter())["questClear"]!.AsArray().Select(static id => (int)id!));
    }
}
