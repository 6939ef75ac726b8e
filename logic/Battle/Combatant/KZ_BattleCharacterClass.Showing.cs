/*
 * Passes the combatant's values to the battle's display after they have changed. FinalizeAttribute
 * calls ReportHP and ReportSP when those values differ, and ends with ShowAttribute, which
 * compares the state before and after.
 */
namespace Lanterns.Logic;

/// <content>Updates the screen after a change.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>Enables the buttons for what this member of the party can do now.</summary>
    public void ReportOrders()
    {
        battleMain.EnablePlayerButton(selfSlotID, CanInputAction());
        battleMain.EnablePlayerButtonSkill(selfSlotID, !HaveAbnormalState(KZ_Modifier.NO_SKILL));
        battleMain.EnablePlayerButtonMove(selfSlotID, !HaveAbnormalState(KZ_Modifier.NO_MOVE));
        battleMain.EnablePlayerButtonPressure(selfSlotID, HaveAbnormalState(KZ_Modifier.PRESSURE));
    }

    private void ReportHP(int lastHP, int lastOverkill)
    {
        if (IsPlayer)
        {
            battleMain.SetAllyHP(selfSlotID, HP, MaxHP, barrier);
        }
        else
        {
            // An enemy's bar also gets the earlier HP and overkill, so callers must save them
            // before changing anything. Without an enemyDefine the overkill limit is 0.
            battleMain.SetTargetHPBar(
                this, selfSlotID, lastHP, HP, MaxHP, barrier, element1, lastOverkill, curOverkill, enemyDefine?.overKill ?? 0);
        }
    }

    private void ReportSP()
    {
        if (IsPlayer)
        {
            battleMain.SetAllySP(selfSlotID, SP, MaxSP);
        }
    }

    private void ShowAttribute(int lastMode)
    {
        if (mode != lastMode)
        {
            SetBodyEffectObject(mode);
        }
        UpdateBarrier();
        // Only differences are touched, so lasting effects aren't restarted. If the IDs were 3 and
        // 5 and are now 5 and 8, this removes 3, the next loop adds 8, and 5 stays.
        foreach (int id in previousEffectIDList)
        {
            if (!commonEffectIDList.Contains(id))
            {
                RemoveCommonBodyEffectObject(id);
            }
        }
        foreach (int id in commonEffectIDList)
        {
            if (!previousEffectIDList.Contains(id))
            {
                AddCommonBodyEffectObject(id);
            }
        }
        if (IsPlayer)
        {
            ReportOrders();
        }
    }
}
