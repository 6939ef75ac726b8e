using Lanterns.Logic;

namespace Lanterns.FightTool;

/// <summary>A new player, who only taps one card after another.</summary>
/// <param name="chooses">first selects an enemy in each turn: the one with the smallest share of life</param>
/// <param name="usesSkills">uses each skill that is ready</param>
internal sealed class Newcomer(bool chooses, bool usesSkills)
{
    private int turn = -1;

    /// <summary>Gives one order.</summary>
    public void Command(Fight fight)
    {
        if (chooses && turn != KZ_GlobalData.instance!.turnCount)
        {
            turn = KZ_GlobalData.instance.turnCount;
            fight.Aim(fight.Living(KZ_Side.ENEMY_SIDE).MinBy(static enemy => (float)enemy.HP / enemy.MaxHP)!);
        }
        KZ_BattleCharacterClass[] ready = [.. fight.Living(KZ_Side.PLAYER_SIDE).Where(static one => one.CanInputAction())];
        if (usesSkills && Array.Find(ready, CarefulPlayer.Shines) is { } skilled)
        {
            fight.SuperAttack(skilled);
        }
        else if (!fight.isCutIn && ready.Length > 0)
        {
            fight.CharAttack(ready[0].selfSlotID, 1, fight.GetValidEnemyObject()!);
        }
    }
}
