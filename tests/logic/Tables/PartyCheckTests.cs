/*
 * Checks whether a party and a borrowed helper meet a quest's conditions. Each row puts four
 * designs in the character table, fills one party of the player, sets the helper and parses the
 * condition before the check is made. The check then holds one verdict per party and a separate
 * one for the helper.
 */
namespace Lanterns.Tests.Logic;

public class PartyCheckTests
{
    /// <summary>Four characters: 1 has the races 2 and 4 and costs 10, 2 has rarity 5 and costs 21.</summary>
    [Theory]
    [InlineData("""{"charInList":[[1,3],[2]]}""", "3 2", 0, true, true)]
    [InlineData("""{"charInList":[[1,3],[2]]}""", "1 4", 0, false, true)]
    [InlineData("""{"charInList":[[1,3],[2]]}""", "1", 2, false, true)]
    [InlineData("""{"charInList":[[1]]}""", "", 0, false, true)]
    [InlineData("""{"charNeed":[1,2]}""", "1 3", 0, false, true)]
    [InlineData("""{"charNeed":[1,2],"charInList":[[1]]}""", "1 3", 0, true, true)]
    [InlineData("""{"raceOnly":[4]}""", "1", 2, true, false)]
    [InlineData("""{"maxRare":4}""", "1 2", 0, false, true)]
    [InlineData("""{"totalCost":30}""", "1 2", 0, false, true)]
    [InlineData("""{"totalCost":31,"maxRare":0}""", "1 2", 2, true, true)]
    [InlineData("""{"charBan":[4],"elementOnly":[]}""", "1 2", 4, true, false)]
    [InlineData("""{"typeOnly":[6]}""", "", 0, true, true)]
    public void A_quest_admits_whom_it_asks_for(string asked, string members, int helper, bool party, bool assist)
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        (int Race, int Rare, int Cost)[] designs = [(2, 3, 10), (1, 5, 21), (1, 3, 1), (1, 3, 1)];
        for (int i = 0; i < designs.Length; i++)
        {
            (int race, int rare, int cost) = designs[i];
            // Character 1 meets a race condition by its second race, 4, as well.
            KZ_CharacterTable.Instance.SetCharacterDefine(
                i + 1, new() { ID = i + 1, race = race, race2 = i == 0 ? 4 : 0, rare = rare, cost = cost });
        }
        int[] ids = [.. members.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse)];
        data.charData = [.. ids.Select(static id => new KZ_CharData { UID = 10 + id, ID = id })];
        // The members begin at slot 3 of the fifth party, so the empty slots before them must not
        // spoil the verdict.
        data.charData.Select(static member => member.UID).ToArray().CopyTo(data.partyData[4].charUID, 3);
        data.curAssist = helper == 0 ? null : new() { data = { leaderChar = { ID = helper } } };
        var quest = new KZ_QuestInfo();
        quest.ParseJSONObject(Json.Parse($$"""{"condition":{{asked}}}"""));

        var check = new PartyCheck(quest);
        Assert.Equal((party, assist), (check.Condition[4], check.ConditionAssist));
        // Without a quest there is nothing to ask for, and each party is admitted.
        Assert.True(new PartyCheck(null).Condition.All(static isAdmitted => isAdmitted));
    }
}
