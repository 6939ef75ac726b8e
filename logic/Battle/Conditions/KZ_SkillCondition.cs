namespace Lanterns.Logic;

/// <summary>One test of a combatant, as the data names it: "HPUnder": 50. Built once by a table, shared by all battles.</summary>
public class KZ_SkillCondition
{
    /// <summary>A family of conditions is one file with its classes and their keys. A new one is added here.</summary>
    private static readonly DataKeys<KZ_SkillCondition> Families = new(
        PlaceConditions.Keys,
        LifeConditions.Keys,
        StateConditions.Keys,
        IdentityConditions.Keys,
        TeamConditions.Keys,
        DeedConditions.Keys,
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
