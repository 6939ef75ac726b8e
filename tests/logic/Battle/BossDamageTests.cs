/*
 * Checks which enemy's lost life is reported as boss damage: the one that the quest names by ID,
 * in any slot, or else the one in slot 4 of a quest marked as a boss's.
 */
namespace Lanterns.Tests.Logic;

public class BossDamageTests
{
    /// <summary>The enemy has 20,000 when it is well.</summary>
    [Theory]
    [InlineData("\"bossCharID\":502", 2, 1500)]
    [InlineData("\"bossCharID\":502,\"raidQuestLevel\":1,\"raidBossHP\":9000,\"raidBossMaxHP\":20000", 2, 1500)]
    [InlineData("\"bossCharID\":501", 4, 0)]
    [InlineData("\"boss\":1", 4, 1500)]
    [InlineData("\"boss\":1", 2, 0)]
    [InlineData("\"maxSection\":2,\"section\":[{},{}]", 4, 0)]
    public void Damage_to_the_boss_is_counted(string quest, int slot, int damage)
    {
        using var arena = new Arena();
        KZ_QuestPrediction.Instance.ParsePredictionJSONObject(Json.Parse($"{{\"id\":5,\"maxSection\":1,\"section\":[{{}}],{quest}}}"));
        KZ_BattleCharacterClass enemy = arena.Enemy(502, slot: slot);
        // In the raid case it starts with 9000 of 20000, and still only these 1500 count.
        enemy.SubHP(1500);
        arena.Field.FindRaidBossDamage();
        Assert.Equal(damage, KZ_GlobalData.instance!.bossDamage);
    }
}
