/*
 * Builds an ability from one JSON object: ParseAbilityJSONObject passes a new ability to Fields,
 * whose entries each store the value of one named member in it. An item and its count are separate
 * members that fill the same object, so neither depends on the other's place in the data.
 */
namespace Lanterns.Logic;

/// <content>Reads it from JSON.</content>
public sealed partial class KZ_AbilityDefine
{
    private static readonly JsonFields<KZ_AbilityDefine> Fields = new()
    {
        { "id", static (ability, value) => ability.ID = value.Int },
        { "type", static (ability, value) => ability.applyType = TypeOf(value.Text) ?? ability.applyType },
        { "rate", static (ability, value) => ability.rate = value.Float },
        { "selfCondition", static (ability, value) => ability.selfCondition.ReadBoth(value) },
        { "selfConditionOr", static (ability, value) => ability.selfOrCondition.ReadAll(value) },
        { "targetCondition", static (ability, value) => ability.targetCondition.ReadBoth(value) },
        { "targetConditionOr", static (ability, value) => ability.targetOrCondition.ReadAll(value) },
        { "override", static (ability, value) => ability.ReadOverride(value) },
        { "function", static (ability, value) => ability.Modifiers.AddAll(value) },
        { "item", static (ability, value) => ability.item.id = value.Int },
        { "itemCount", static (ability, value) => ability.item.count = value.Int },
        { "itemEx", static (ability, value) => ability.itemEx.id = value.Int },
        { "itemCountEx", static (ability, value) => ability.itemEx.count = value.Int },
    };

    public static KZ_AbilityDefine ParseAbilityJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>
    /// Upper and lower case are the same here. An unknown or missing word gives null, and the
    /// "type" entry then keeps what the ability has: ALWAYS on a new one.
    /// </summary>
    private static KZ_AbilityApplyType? TypeOf(string? text) => text?.ToLowerInvariant() switch
    {
        "always" => KZ_AbilityApplyType.ALWAYS,
        "attack" => KZ_AbilityApplyType.ATTACK,
        "defence" => KZ_AbilityApplyType.DEFENCE,
        _ => null,
    };

    /// <summary>
    /// Arguments are evaluated from left to right, so damageOverride is already a new object when
    /// AsObject throws for a value that is no object.
    /// </summary>
    private void ReadOverride(Json value) =>
        KZ_DamageOverride.ParseDamageOverrideJSONObject(damageOverride = new(), value.AsObject());
}
