namespace Lanterns.Logic;

/// <summary>
/// A condition for a combatant. The data writes it as a key and a value, such as "HPUnder": 50. All battles share the same
/// objects.
/// </summary>
public class KZ_SkillCondition
{
    /// <summary>Each file has a family of conditions, with their classes and keys. Add new families here.</summary>
    private static readonly DataKeys<KZ_SkillCondition> Families = new(
        PlaceConditions.Keys,
        LifeConditions.Keys,
        StateConditions.Keys,
        IdentityConditions.Keys,
        TeamConditions.Keys,
        ActionConditions.Keys,
        QuestConditions.Keys);

    public static void ParseConditionJSONObject(List<KZ_SkillCondition> list, Json jsonObject)
    {
        foreach ((string key, Json value) in jsonObject.Members)
        {
            if (Families.Make(key, value) is { } made)
            {
                list.AddRange(made);
            }
            else
            {
                KZ_Log.Warning("ParseCondition : not handled tag: " + key);
            }
        }
    }

    public virtual bool IsValid(KZ_BattleCharacterBaseClass battleChar) => true;
}
