/*
 * Turns a JSON object into a skill by a list of member names, added to those that Shared provides.
 * The skills nested in it are read by the same method, so they can have all members of a skill,
 * even further nested ones. Each starts as a new object and inherits nothing: if a skill has the
 * rate 50 and its "hitFunction" gives none, the latter has 100.
 */
namespace Lanterns.Logic;

/// <content>Reads it from JSON.</content>
public sealed partial class KZ_SkillDefine
{
    /// <summary>
    /// Several lists have two names in the data, such as "source" and "selfCondition", which both
    /// fill sourceCondition. Names that end in "Or" fill separate lists: for the user's conditions,
    /// all in the plain list have to hold, but any in the other one. A text for "type" or "target"
    /// that isn't known gives null, and the skill keeps its former value.
    /// </summary>
    private static readonly JsonFields<KZ_SkillDefine> Fields = new(Shared<KZ_SkillDefine>())
    {
        { "singleID", static (skill, value) => skill.singleID = value.Int },
        { "singleIDMaxCount", static (skill, value) => skill.singleIDMaxCount = value.Int },
        { "type", static (skill, value) => skill.skillType = TypeOf(value.Text) ?? skill.skillType },
        { "target", static (skill, value) => skill.targetType = TargetOf(value.Text) ?? skill.targetType },
        { "source", static (skill, value) => skill.sourceCondition.Read(value) },
        { "selfCondition", static (skill, value) => skill.sourceCondition.Read(value) },
        { "sourceOr", static (skill, value) => skill.sourceOrCondition.ReadAll(value) },
        { "selfConditionOr", static (skill, value) => skill.sourceOrCondition.ReadAll(value) },
        { "targetCondition", static (skill, value) => skill.targetCondition.Read(value) },
        { "targetConditionOr", static (skill, value) => skill.targetOrCondition.ReadAll(value) },
        { "firstCheckSource", static (skill, value) => skill.firstCheckSourceCondition.Read(value) },
        { "firstCheckSelfCondition", static (skill, value) => skill.firstCheckSourceCondition.Read(value) },
        { "firstCheckSourceOr", static (skill, value) => skill.firstCheckSourceOrCondition.ReadAll(value) },
        { "firstCheckSelfConditionOr", static (skill, value) => skill.firstCheckSourceOrCondition.ReadAll(value) },
        { "firstCheck", static (skill, value) => skill.firstCheckCondition.Read(value) },
        { "firstCheckOr", static (skill, value) => skill.firstCheckOrCondition.ReadAll(value) },
        { "endCondition", static (skill, value) => skill.endCondition.Read(value) },
        { "endConditionOr", static (skill, value) => skill.endOrCondition.ReadAll(value) },
        { "preFunction", static (skill, value) => skill.preFunction = ParseSkillJSONObject(value.AsObject()) },
        { "postFunction", static (skill, value) => skill.postFunction = ParseSkillJSONObject(value.AsObject()) },
        { "hitFunction", static (skill, value) => skill.hitFunction = ParseSkillJSONObject(value.AsObject()) },
        { "override", static (skill, value) => skill.ReadOverride(value) },
        { "displayValue", static (skill, value) => skill.displayValue = value.Float },
        { "power", static (skill, value) => skill.power = value.Int },
        { "rate", static (skill, value) => skill.rate = value.Float },
    };

    public static KZ_SkillDefine ParseSkillJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>
    /// The object is created in the call and then filled, so damageOverride stays null for a skill
    /// without "override".
    /// </summary>
    private void ReadOverride(Json value) =>
        KZ_DamageOverride.ParseDamageOverrideJSONObject(damageOverride = new(), value.AsObject());
}
