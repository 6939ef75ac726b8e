namespace Lanterns.Logic;

/// <summary>What abilities change about one blow. Built afresh for each blow that a combatant deals or takes.</summary>
public sealed class KZ_AbilityFactor
{
    public float AttackDamageFactor;

    /// <summary>A blow that abilities strengthen shows it.</summary>
    public bool AttackDamageEffectEnabled;
    public float DefenceDamageFactor;
    public float CriticalRateUp;
    public float CriticalPowerAdd;
    public float ChargePowerAdd;
    public bool DestroyBarrier;

    /// <summary>Nothing uses it.</summary>
    public bool isTough;
    public bool isDefenceWithHPPercentageDamageLimit;
    public int attackHitAddSP;
    public int defenceHitAddSP;

    /// <summary>Damage within a turn above this is softened; 0: never.</summary>
    public float excessDamageProtectValue;

    /// <summary>However much it is, it counts less than this.</summary>
    public float excessDamageTopValue;
    public int finalAdditionFixedDamage;

    public KZ_AbilityFactor() => Reset();

    public void Reset()
    {
        AttackDamageFactor = DefenceDamageFactor = 1;
        AttackDamageEffectEnabled = true;
        CriticalRateUp = CriticalPowerAdd = ChargePowerAdd = 0;
        DestroyBarrier = isTough = isDefenceWithHPPercentageDamageLimit = false;
        attackHitAddSP = defenceHitAddSP = finalAdditionFixedDamage = 0;
        excessDamageProtectValue = excessDamageTopValue = 0;
    }
}
