namespace Lanterns.Logic;

/// <content>Creates all combatants, and starts or resumes the battle.</content>
public partial class BattleField
{
    /// <param name="party">the character in each slot, or null</param>
    /// <param name="leader">the leader's slot</param>
    /// <param name="assist">the assistant's slot, or -1</param>
    protected void SetUpBattle(IReadOnlyList<KZ_CharData?> party, int leader, int assist)
    {
        for (int slot = 0; slot < party.Count; slot++)
        {
            if (party[slot] is { } one && NewPlayerCharacter(slot, one, one.UID) is { } made)
            {
                made.isLeader = slot == leader;
                made.isAssist = slot == assist;
            }
        }
        InitPlayerSide();
        Log?.WriteParty();
        curBattleSection = Quest.sectionList.ElementAtOrDefault(curBattleSectionIndex);
        InitEnemyCharacter();
        InitTerrainState();
        Restore();
        Log?.Remember();
        SyncTargetHP();
        SwitchBattleSide(KZ_Side.PLAYER_SIDE);
        Enter(KZ_BattleState.BATTLE_FIRST_FIGHTING_INIT);
        isInit = true;
    }
}
