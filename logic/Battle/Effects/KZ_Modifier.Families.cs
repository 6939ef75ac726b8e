namespace Lanterns.Logic;

/// <content>From the data to effects.</content>
public abstract partial class KZ_Modifier
{
    /// <summary>A family of effects is one file with its classes and their keys. A new one is added here.</summary>
    private static readonly DataKeys<KZ_Modifier> Families = new(
        StatModifiers.Keys,
        FactorModifiers.Keys,
        LifeModifiers.Keys,
        PowerModifiers.Keys,
        WoundModifiers.Keys,
        StateModifiers.Keys,
        ResistModifiers.Keys,
        ClearModifiers.Keys,
        ChangeModifiers.Keys,
        HitModifiers.Keys,
        DropModifiers.Keys);

    /// <summary>None for an unknown key, and for a value that names no effect.</summary>
    public static KZ_Modifier? NewModifierFromJSONObject(string key, Json jsonValue)
    {
        if (Families.Make(key, jsonValue) is { } made)
        {
            return made.FirstOrDefault();
        }
        KZ_Log.Warning("ParseModifierJSONObject : not handled tag: " + key);
        return null;
    }

    /// <summary>Adds the effects that an object names to a skill, an item or a state of the ground.</summary>
    public static void ParseModifierJSONObject(KZ_SupportDefine supportDefine, Json jsonObject) =>
        supportDefine.Modifiers.Add(jsonObject);

    /// <summary>The same for an ability.</summary>
    public static void ParseAbilityModifierJSONObject(KZ_AbilityBaseDefine abilityDefine, Json jsonObject) =>
        abilityDefine.Modifiers.Add(jsonObject);
}
