namespace Lanterns.Logic;

/// <summary>Effects that change how a combatant looks or attacks.</summary>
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

/// <summary>Changes its mode, which has an effect on its body.</summary>
public sealed class KZ_ChangeMode(int mode) : SettingModifier<int>(mode, static (one, value) => one.ChangeMode(value));

/// <summary>Replaces the action of its normal attack.</summary>
public sealed class KZ_ChangeNormalAction(int actionID)
    : SettingModifier<int>(actionID, static (one, value) => one.ChangeNormalAction(value));

/// <summary>Gives its normal attack a skill.</summary>
public sealed class KZ_ChangeNormalSkill(int skillID)
    : SettingModifier<int>(skillID, static (one, value) => one.ChangeNormalSkill(value));

public sealed class KZ_CommonBodyEffect(int mode)
    : SettingModifier<int>(mode, static (one, value) => one.AddCommonBodyEffectID(value));
