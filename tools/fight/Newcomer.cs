using Lanterns.Logic;

namespace Lanterns.FightTool;

/// <summary>Taps all cards in turn, and thinks of nothing else.</summary>
/// <param name="chooses">taps an enemy first, as each turn begins: the one who is nearest to falling</param>
/// <param name="usesSkills">whoever shines calls on their skill</param>
internal sealed class Newcomer(bool chooses, bool usesSkills)
{
    private int turn = -1;

    /// <summary>One order.</summary>
    public void Command(Fight fight)
    {
        if (chooses && turn != KZ_GlobalData.instance!.turnCount)
        {
            turn = KZ_GlobalData.instance.turnCount;
            fight.Aim(fight.Living(KZ_Side.ENEMY_SIDE).MinBy(static enemy => (float)enemy.HP / enemy.MaxHP)!);
        }
        KZ_BattleCharacterClass[] ready = [.. fight.Living(KZ_Side.PLAYER_SIDE).Where(static one => one.CanInputAction())];
        if (usesSkills && Array.Find(ready, Captain.Shines) is { } skilled)
        {
            fight.SuperAttack(skilled);
        }
        else if (!fight.isCutIn && ready.Length > 0)
        {
            fight.CharAttack(ready[0].selfSlotID, 1, fight.GetValidEnemyObject()!);
        }
    }
}
