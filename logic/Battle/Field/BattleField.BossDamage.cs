namespace Lanterns.Logic;

/// <content>What was done to the one whom the quest is about. Many may fight it, so it counts even when the battle is lost.</content>
public partial class BattleField
{
    /// <summary>Where a quest names nobody, the boss of its last wave stands there.</summary>
    private const int BossSlot = 4;

    /// <summary>Measures it again: a boss can heal.</summary>
    public void FindRaidBossDamage()
    {
        KZ_BattleCharacterClass? boss = Quest.bossCharID != 0
            ? All(KZ_Side.ENEMY_SIDE).FirstOrDefault(static one => one.charID == Quest.bossCharID)
            : IsBossSection() ? At(KZ_Side.ENEMY_SIDE, BossSlot) : null;
        int before = Quest is { bossCharID: not 0, raidBossHP: > 0 } ? Quest.raidBossHP : boss?.MaxHP ?? 0;
        Player.bossDamage = boss == null ? 0 : Math.Max(0, before - boss.HP);
    }
}
