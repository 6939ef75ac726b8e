namespace Lanterns.Logic;

/// <content>Death and revival.</content>
public sealed partial class KZ_BattleCharacterClass
{
    public void SetPlayerDeadState()
    {
        if (state != KZ_CharacterState.CHAR_DEAD)
        {
            Fall();
            battleMain.CheckMotherKillSpawn(selfSide, charID);
        }
    }

    /// <summary>
    /// For a combatant that was already dead when the battle was saved. Unlike <see cref="SetPlayerDeadState"/>, this doesn't
    /// kill those whom it summoned.
    /// </summary>
    /// <param name="isLying">its body hasn't disappeared yet, and will leave its drops when it does</param>
    public void RestoreDead(bool isLying)
    {
        Fall();
        if (!isLying)
        {
            xScale = 0;
            Node.Active = false;
        }
    }

    public override void Revive(bool isFullHP)
    {
        Node.Active = true;
        Node.WorldPosition = originalPos;
        aliveTurn = 1;
        accumulatedPoison = 0;
        foreach (KZ_ActionRecord record in actionRecordArray)
        {
            record.Reset();
        }
        ForgetAction();
        xScale = 1;
        ResetWaitState();
        curOverkill = refCount = 0;
        disappearTimePassed = 0;
        PlayAnime(KZ_AniID.STAND);
        SP = 0;
        HP = MaxHP;
        if (IsPlayer)
        {
            battleMain.OnCharEnable(this);
        }
        HP = isFullHP ? MaxHP : (int)(MaxHP * 0.2f);
        Recompute();
        if (IsPlayer)
        {
            battleMain.SetAllyHP(selfSlotID, HP, MaxHP, barrier);
        }
    }

    private void Fall()
    {
        state = KZ_CharacterState.CHAR_DEAD;
        superSkillInstanceList.Clear();
        ResetAttribute();
        previousEffectIDList.Clear();
        barrier = 0;
        barrierEffect = 1;
        StopEffects();
        battleMain.UpdateBuffIcon(this);
        if (IsPlayer)
        {
            battleMain.EnablePlayerButton(selfSlotID, isEnable: false);
            battleMain.EnablePlayerButtonMove(selfSlotID, isEnable: true);
            battleMain.EnablePlayerButtonPressure(selfSlotID, isEnable: false);
            battleMain.OnCharDisable(this);
        }
    }
}
