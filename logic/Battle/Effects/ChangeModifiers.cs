namespace Lanterns.Logic;

/// <summary>What makes somebody another.</summary>
internal static class ChangeModifiers
{
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "ChangeMode", static value => new KZ_ChangeMode(value.Int) },
        { "ChangeNormalAction", static value => new KZ_ChangeNormalAction(value.Int) },
        { "ChangeNormalSkill", static value => new KZ_ChangeNormalSkill(value.Int) },
        { "CommonBodyEffect", static value => new KZ_CommonBodyEffect(value.Int) },
    };
}

/// <summary>Its body shows it.</summary>
public sealed class KZ_ChangeMode(int mode) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.ChangeMode(mode);
}

/// <summary>Its plain blow becomes another action.</summary>
public sealed class KZ_ChangeNormalAction(int actionID) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.ChangeNormalAction(actionID);
}

/// <summary>Its plain blow carries a skill.</summary>
public sealed class KZ_ChangeNormalSkill(int skillID) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.ChangeNormalSkill(skillID);
}

public sealed class KZ_CommonBodyEffect(int mode) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.AddCommonBodyEffectID(mode);
}
