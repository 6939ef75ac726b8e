namespace Lanterns.Logic;

/// <content>Continues a lost battle, for a price.</content>
public partial class BattleField
{
    /// <summary>Revives the whole party with full HP and SP, and gives it the turn.</summary>
    public virtual void ContinueBattle()
    {
        Player.continueCount++;
        Enter(KZ_BattleState.BATTLE_FIGHTING);
        playerSuperSkillInstanceList.Clear();
        ClearCharacterSuperSkillInstance(KZ_Side.PLAYER_SIDE);
        foreach (KZ_BattleCharacterClass one in All(KZ_Side.PLAYER_SIDE))
        {
            one.Revive(isFullHP: true);
        }
        RecalculateAttribute(KZ_Side.PLAYER_SIDE);
        foreach (KZ_BattleCharacterClass one in All(KZ_Side.PLAYER_SIDE))
        {
            one.ResetHPSP();
            one.FillSP();
        }
        SwitchBattleSide(KZ_Side.PLAYER_SIDE);
        SaveSnapshot(Player.snapshotDecoded);
    }
}
