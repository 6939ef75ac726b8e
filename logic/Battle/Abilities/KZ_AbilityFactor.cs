namespace Lanterns.Logic;

/// <summary>How abilities change the damage of one attack. Reset for each attack that a combatant deals or takes.</summary>
public sealed class KZ_AbilityFactor
{
    public float AttackDamageFactor;

    /// <summary>Whether an attack that abilities strengthen has an extra effect on the screen.</summary>
    public bool AttackDamageEffectEnabled;
    public float DefenceDamageFactor;
    public float CriticalRateUp;
    public float CriticalPowerAdd;
    public float ChargePowerAdd;
    public bool DestroyBarrier;

    /// <summary>Unused.</summary>
    public bool isTough;
    public bool isDefenceWithHPPercentageDamageLimit;
    public int attackHitAddSP;
    public int defenceHitAddSP;

    /// <summary>If a combatant takes more damage than this in one turn, the excess is reduced. 0: never.</summary>
    public float excessDamageProtectValue;

    /// <summary>The reduced excess always stays below this.</summary>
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
