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
public sealed class KZ_ChangeMode(int mode) : SettingModifier<int>(mode, static (one, value) => one.ChangeMode(value));

/// <summary>Its plain blow becomes another action.</summary>
public sealed class KZ_ChangeNormalAction(int actionID)
    : SettingModifier<int>(actionID, static (one, value) => one.ChangeNormalAction(value));

/// <summary>Its plain blow carries a skill.</summary>
public sealed class KZ_ChangeNormalSkill(int skillID)
    : SettingModifier<int>(skillID, static (one, value) => one.ChangeNormalSkill(value));

public sealed class KZ_CommonBodyEffect(int mode)
    : SettingModifier<int>(mode, static (one, value) => one.AddCommonBodyEffectID(value));
