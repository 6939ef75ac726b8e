namespace Lanterns.Logic;

/// <summary>Reads and tests lists of conditions.</summary>
public static class ConditionLists
{
    /// <summary>Every condition holds.</summary>
    public static bool AllHold(this List<KZ_SkillCondition> conditions, KZ_BattleCharacterBaseClass battleChar) =>
        conditions.TrueForAll(condition => condition.IsValid(battleChar));

    /// <summary>At least one condition holds, or there is none.</summary>
    public static bool AnyHolds(this List<KZ_SkillCondition> conditions, KZ_BattleCharacterBaseClass battleChar) =>
        conditions.Count == 0 || conditions.Exists(condition => condition.IsValid(battleChar));

    /// <summary>Adds the conditions of an object.</summary>
    /// <exception cref="FormatException">It isn't an object. An effect without its conditions would reach everybody.</exception>
    public static void Read(this List<KZ_SkillCondition> conditions, Json json) =>
        KZ_SkillCondition.ParseConditionJSONObject(conditions, json.AsObject());

    /// <summary>Adds the conditions of all objects of an array.</summary>
    public static void ReadAll(this List<KZ_SkillCondition> conditions, Json json)
    {
        foreach (Json item in json.Objects)
        {
            conditions.Read(item);
        }
    }

    /// <summary>Adds the conditions of an object, or of all objects of an array.</summary>
    public static void ReadBoth(this List<KZ_SkillCondition> conditions, Json json)
    {
        KZ_SkillCondition.ParseConditionJSONObject(conditions, json);
        conditions.ReadAll(json);
    }

    /// <summary>For keys whose value is a number or a list of them: a condition for each.</summary>
    internal static Func<Json, IEnumerable<KZ_SkillCondition>> Each(Func<int, KZ_SkillCondition> make) => value =>
        value.IsArray ? [.. value.Numbers.Select(make)] : [make(value.Int)];

    /// <summary>For keys that are on or off: any number except 0 is on, even 0.5. Everything else is off, even true.</summary>
    internal static bool IsOn(Json value) => value.Number != 0;
}
