namespace Lanterns.Logic;

/// <content>The fallen rise again, for a price.</content>
public partial class BattleField
{
    /// <summary>The whole party stands again, with all its life and all skills ready, and the turn is the player's.</summary>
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
