namespace Lanterns.Logic;

/// <content>Everybody takes their place, and the fight can begin, or go on.</content>
public partial class BattleField
{
    /// <param name="party">a character for each slot, or none</param>
    /// <param name="leader">the slot of the leader</param>
    /// <param name="assist">that of the friend who helps; -1 for none</param>
    protected void Muster(IReadOnlyList<KZ_CharData?> party, int leader, int assist)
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
