/*
 * Changes HP, skill points and the barrier, and passes each change on to the screen. Most HP
 * changes follow one path: set HP, report it, show a number, then call Recompute, since effects
 * may depend on HP and FinalizeAttribute is what turns HP of 0 into death. AbnormalSubHP stops
 * short of that last step and leaves it to a later FinalizeAttribute. Sums are made in long, so
 * that large values can't overflow.
 */
namespace Lanterns.Logic;

/// <content>HP, skill points and barriers.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>The damage that it has taken beyond its death.</summary>
    public int curOverkill;

    public bool CanAddHP() => state != KZ_CharacterState.CHAR_DEAD;

    public bool CanAddSP() => state != KZ_CharacterState.CHAR_DEAD;

    /// <summary>
    /// Both tests are needed: after AbnormalSubHP, HP can be 0 or less while the state isn't
    /// CHAR_DEAD yet.
    /// </summary>
    public bool NotDead() => state != KZ_CharacterState.CHAR_DEAD && HP > 0;

    public bool IsHPFull() => HP >= MaxHP;

    public bool IsSPFull() => SP >= MaxSP;

    public bool CanSubSP(int sp) => state != KZ_CharacterState.CHAR_DEAD && SP >= sp;

    public override void AddHP(int val)
    {
        if (!CanAddHP())
        {
            return;
        }
        int last = HP;
        // Math.Clamp throws if its maximum is below its minimum, hence the Math.Max around MaxHP.
        HP = (int)Math.Clamp((long)HP + val, 0, Math.Max(0, MaxHP));
        // Reported before Recompute, whose snapshot already contains the new HP and so wouldn't
        // see this change.
        ReportHP(last, curOverkill);
        ShowHealing(val, last);
        Recompute();
    }

    public override void RegenAddHP(int val) => AddHP(val);

    public override void SubHP(int val)
    {
        int last = HP;
        // HP stops at 0, so this damage adds no overkill: 20 HP minus 50 gives 0, not -30.
        HP = (int)Math.Max(0, (long)HP - val);
        ReportHP(last, curOverkill);
        Vector3 place = Node.WorldPosition;
        battleMain.SpawnHitNum(val, place.X, place.Y, place.Z, isCritical: false);
        Recompute();
    }

    /// <summary>
    /// HP may stay at 0 or below until <see cref="FinalizeAttribute"/>, so that healing in the same turn can save it.
    /// </summary>
    public override void AbnormalSubHP(int val, ulong abnormalState, float textSize)
    {
        int last = HP;
        // Here 20 HP minus 50 stays at -30. Healing by 40 then brings it to 10, while
        // FinalizeAttribute would turn the 30 into overkill.
        HP = (int)Math.Max(int.MinValue, (long)HP - val);
        look?.Flinch();
        ReportHP(last, curOverkill);
        Vector3 place = Node.WorldPosition;
        if (abnormalState == KZ_Modifier.POISON)
        {
            battleMain.SpawnPoisonNum(val, place.X, place.Y, place.Z, textSize);
        }
        else
        {
            battleMain.SpawnBleedNum(val, place.X, place.Y, place.Z, textSize);
        }
        newHP = HP;
    }

    public override void SetHPPercentage(float percentage)
    {
        int last = HP;
        // Rounded down, so 1 percent of 50 MaxHP is 0 and kills.
        HP = (int)(MaxHP * percentage / 100);
        if (HP < 1)
        {
            HP = 0;
            SetPlayerDeadState();
        }
        else if (state == KZ_CharacterState.CHAR_DEAD)
        {
            Revive(isFullHP: false);
            // Set again after Revive, so that the percentage has the last word on HP.
            HP = (int)(MaxHP * percentage / 100);
        }
        ReportHP(last, curOverkill);
        Recompute();
    }

    /// <summary>Heals it with a stone.</summary>
    public void AddRecover(float factor)
    {
        if (!CanAddHP())
        {
            return;
        }
        // A quarter of Hel for each unit of factor: with RStoneFactor 1, factor 2 and Hel 100 it
        // heals 50.
        int healed = (int)(RStoneFactor * factor * Hel * 0.25f), last = HP;
        HP = (int)Math.Min((long)HP + healed, MaxHP);
        battleMain.SetAllyHP(selfSlotID, HP, MaxHP, barrier);
        ShowHealing(healed, last);
        Recompute();
    }

    public override void AddAccumulatedPoison(int val) => accumulatedPoison += val;

    public override void AddSP(int val)
    {
        // MaxSP can fall below 0 at a high skill level, which Math.Clamp wouldn't accept as a
        // maximum.
        SP = (int)Math.Clamp((long)SP + val, 0, Math.Max(0, MaxSP));
        ReportSP();
    }

    public override void FillSP()
    {
        SP = MaxSP;
        ReportSP();
        if (IsPlayer)
        {
            battleMain.SetButtonSPFull(selfSlotID);
        }
        SpawnParticleEffect(KZ_BattleMainBaseClass.SP_FULL_EFFECT, Vector3.Zero);
    }

    public void ClearSP()
    {
        SP = 0;
        ReportSP();
    }

    /// <summary>
    /// Barriers don't add up; the larger one stays. With 50 left, a new one of 30 changes nothing.
    /// </summary>
    public override void SetBarrier(int barrier) => ForceSetBarrier(Math.Max(this.barrier, barrier));

    public override void ForceSetBarrier(int barrier)
    {
        this.barrier = Math.Max(barrier, 0);
        ReportHP(HP, curOverkill);
    }

    public override void SetBarrierEffect(int effect) => barrierEffect = effect;

    public void UpdateBarrier()
    {
        // True when the barrier and its effect object disagree: none left but still shown, or
        // present but not shown.
        if (barrier < 1 == (barrierEffectObject != null))
        {
            SetBarrierEffectObject(barrier < 1 ? 0 : barrierEffect);
        }
    }

    /// <summary>Shows nothing if its HP was full.</summary>
    private void ShowHealing(int healed, int before)
    {
        if (before < MaxHP)
        {
            Vector3 place = Node.WorldPosition;
            battleMain.SpawnHealNum(healed, place.X, place.Y, place.Z);
        }
    }

    /// <summary>
    /// Sets newHP on both sides of the call, since FinalizeAttribute can change HP itself.
    /// </summary>
    private void Recompute()
    {
        newHP = HP;
        FinalizeAttribute();
        newHP = HP;
    }
}
