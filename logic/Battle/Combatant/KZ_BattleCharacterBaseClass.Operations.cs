namespace Lanterns.Logic;

/// <content>What effects and conditions can do with a combatant.</content>
public abstract partial class KZ_BattleCharacterBaseClass
{
    public abstract void AddHP(int val);

    /// <summary>The same, for effects that heal each turn.</summary>
    public abstract void RegenAddHP(int val);

    /// <summary>Loses HP without being attacked.</summary>
    public abstract void SubHP(int val);

    public abstract void AddAccumulatedPoison(int val);

    /// <summary>Loses HP by poison or bleeding.</summary>
    /// <param name="abnormalState">which of the two</param>
    /// <param name="textSize">the size of the number on the screen</param>
    public abstract void AbnormalSubHP(int val, ulong abnormalState, float textSize);

    /// <summary>This can kill it, or bring it back to life.</summary>
    public abstract void SetHPPercentage(float percentage);

    public abstract void AddSP(int val);

    public abstract void FillSP();

    /// <summary>Comes back to life with full HP, or with a fifth of it.</summary>
    public abstract void Revive(bool isFullHP);

    /// <summary>The party gets something if it overkills this enemy, and hasn't done so yet.</summary>
    public abstract bool HaveOverkillDrop();

    /// <summary>Whether it is in any of these states.</summary>
    public abstract bool HaveAbnormalState(ulong state);

    /// <summary>Ends all effects that cause one of these states.</summary>
    public abstract void ClearAbnormalState(ulong stateRemoved);

    public abstract void ResistAbnormalState(ulong toResist);

    public abstract void ResistTerrainState(ulong toResist);

    public abstract bool IsUsingItem(int itemID);

    public abstract bool IsHavingSingleID(int singleID);

    /// <summary>How many effects of this group it has.</summary>
    public abstract int GetSingleIDCount(int singleID);

    public abstract void ClearSingleIDSkill(int singleID);

    public abstract bool IsResistSkill(KZ_SupportInstance skill);

    public abstract bool IsResistTerrainState(KZ_SupportInstance skill);

    /// <summary>Whether it has become immune to the effect's state, because it has had it too often.</summary>
    public abstract bool IsLimitBuffState(KZ_SupportInstance skill);

    public abstract void AddLimitBuffStateCount(KZ_SupportInstance skill);

    /// <summary>Makes it ready for a new turn.</summary>
    public abstract void ResetWaitState();

    public abstract void ChangeNormalAction(int actionID);

    public abstract void ChangeNormalSkill(int skill);

    public abstract void ChangeMode(int mode);

    public abstract void AddCommonBodyEffectID(int mode);

    /// <summary>A stronger barrier stays as it is.</summary>
    public abstract void SetBarrier(int barrier);

    public abstract void ForceSetBarrier(int barrier);

    public abstract void SetBarrierEffect(int effect);

    /// <summary>Ignores the defence of this race.</summary>
    public abstract void ForceDefZeroRace(int race);

    /// <summary>Ignores half the defence of this race.</summary>
    public abstract void ForceDefHalfRace(int race);

    public abstract void Shake(float amount, float time);

    public abstract void SetBodyEffectObject(int mode);

    public abstract void SetBarrierEffectObject(int mode);

    public abstract void RemoveCommonBodyEffectObject(int mode);

    public abstract void AddCommonBodyEffectObject(int mode);

    /// <summary>
    /// If it takes more damage than the first value in one turn, the excess is reduced and stays below the second value.
    /// </summary>
    public abstract void SetExcessDamageProtect(float protectValue, float topValue);

    /// <summary>Whether it can act now.</summary>
    public abstract bool CanInputAction();

    public abstract KZ_ActionDefine? GetCurAction();

    public abstract void EnterBattlefield();
}
