namespace Lanterns.Logic;

/// <content>What rules do to a combatant.</content>
public abstract partial class KZ_BattleCharacterBaseClass
{
    public abstract void AddHP(int val);

    /// <summary>The same, for what heals turn by turn.</summary>
    public abstract void RegenAddHP(int val);

    /// <summary>Takes life without a blow.</summary>
    public abstract void SubHP(int val);

    public abstract void AddAccumulatedPoison(int val);

    /// <summary>Poison or bleeding.</summary>
    /// <param name="abnormalState">which of them</param>
    /// <param name="textSize">how large the number is shown</param>
    public abstract void AbnormalSubHP(int val, ulong abnormalState, float textSize);

    /// <summary>May kill it, or bring it back.</summary>
    public abstract void SetHPPercentage(float percentage);

    public abstract void AddSP(int val);

    public abstract void FillSP();

    /// <summary>Back to life, with all of it or with a fifth.</summary>
    public abstract void Revive(bool isFullHP);

    /// <summary>An overkill can still win something.</summary>
    public abstract bool HaveOverkillDrop();

    /// <summary>It is in any of these states.</summary>
    public abstract bool HaveAbnormalState(ulong state);

    /// <summary>Ends all effects that stand for one of these states.</summary>
    public abstract void ClearAbnormalState(ulong stateRemoved);

    public abstract void ResistAbnormalState(ulong toResist);

    public abstract void ResistTerrainState(ulong toResist);

    public abstract bool IsUsingItem(int itemID);

    public abstract bool IsHavingSingleID(int singleID);

    /// <summary>How many effects of this group it bears.</summary>
    public abstract int GetSingleIDCount(int singleID);

    public abstract void ClearSingleIDSkill(int singleID);

    public abstract bool IsResistSkill(KZ_SupportInstance skill);

    public abstract bool IsResistTerrainState(KZ_SupportInstance skill);

    /// <summary>It has taken this state as often as it ever will.</summary>
    public abstract bool IsLimitBuffState(KZ_SupportInstance skill);

    public abstract void AddLimitBuffStateCount(KZ_SupportInstance skill);

    /// <summary>Its turn begins.</summary>
    public abstract void ResetWaitState();

    public abstract void ChangeNormalAction(int actionID);

    public abstract void ChangeNormalSkill(int skill);

    public abstract void ChangeMode(int mode);

    public abstract void AddCommonBodyEffectID(int mode);

    /// <summary>Raises it; a stronger one stays.</summary>
    public abstract void SetBarrier(int barrier);

    public abstract void ForceSetBarrier(int barrier);

    public abstract void SetBarrierEffect(int effect);

    /// <summary>This race has no defence against it.</summary>
    public abstract void ForceDefZeroRace(int race);

    /// <summary>This race has half its defence against it.</summary>
    public abstract void ForceDefHalfRace(int race);

    public abstract void Shake(float amount, float time);

    public abstract void SetBodyEffectObject(int mode);

    public abstract void SetBarrierEffectObject(int mode);

    public abstract void RemoveCommonBodyEffectObject(int mode);

    public abstract void AddCommonBodyEffectObject(int mode);

    /// <summary>Softens damage of one turn above the first value; all that is above counts less than the second.</summary>
    public abstract void SetExcessDamageProtect(float protectValue, float topValue);

    /// <summary>It may act now.</summary>
    public abstract bool CanInputAction();

    public abstract KZ_ActionDefine? GetCurAction();

    public abstract void EnterBattlefield();
}
