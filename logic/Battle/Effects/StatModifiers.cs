namespace Lanterns.Logic;

/// <summary>Effects on attack, defence, healing, life and damage.</summary>
internal static class StatModifiers
{
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "AttackUP", static value => new KZ_AttackUpModifier(value.Float) },
    };
}

public sealed class KZ_AttackUpModifier(float value) : KZ_Modifier(value, STR_UP)
{
    private readonly float factor = 1 + (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Atk = (int)(battleChar.Atk * (factor + (addPower * 0.01f)));
}
