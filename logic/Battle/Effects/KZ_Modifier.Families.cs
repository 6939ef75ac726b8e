namespace Lanterns.Logic;

/// <content>Creates effects from the data.</content>
public abstract partial class KZ_Modifier
{
    /// <summary>Each file has a family of effects, with their classes and keys. Add new families here.</summary>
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

    /// <summary>Null for an unknown key, or a value without an effect.</summary>
    public static KZ_Modifier? NewModifierFromJSONObject(string key, Json jsonValue)
    {
        if (Families.Make(key, jsonValue) is { } made)
        {
            return made.FirstOrDefault();
        }
        KZ_Log.Warning("ParseModifierJSONObject : not handled tag: " + key);
        return null;
    }

    /// <summary>Adds the effects of a JSON object to a skill, an item or a state of the ground.</summary>
    public static void ParseModifierJSONObject(KZ_SupportDefine supportDefine, Json jsonObject) =>
        supportDefine.Modifiers.Add(jsonObject);

    /// <summary>The same for an ability.</summary>
    public static void ParseAbilityModifierJSONObject(KZ_AbilityBaseDefine abilityDefine, Json jsonObject) =>
        abilityDefine.Modifiers.Add(jsonObject);
}
