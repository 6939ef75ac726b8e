namespace Lanterns.Logic;

/// <content>The damage to a raid's boss. It counts even in a lost battle, because many players fight the same boss.</content>
public partial class BattleField
{
    /// <summary>Where the last wave's boss stands, if the quest doesn't say who it is.</summary>
    private const int BossSlot = 4;

    /// <summary>Calculated anew each time, because a boss can heal itself.</summary>
    public void FindRaidBossDamage()
    {
        KZ_BattleCharacterClass? boss = Quest.bossCharID != 0
            ? All(KZ_Side.ENEMY_SIDE).FirstOrDefault(static one => one.charID == Quest.bossCharID)
            : IsBossSection() ? At(KZ_Side.ENEMY_SIDE, BossSlot) : null;
        int before = Quest is { bossCharID: not 0, raidBossHP: > 0 } ? Quest.raidBossHP : boss?.MaxHP ?? 0;
        Player.bossDamage = boss == null ? 0 : Math.Max(0, before - boss.HP);
    }
}
