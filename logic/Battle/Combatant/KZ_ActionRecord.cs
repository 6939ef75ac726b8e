namespace Lanterns.Logic;

/// <summary>How often an enemy has used one of its actions, and how long it must wait to use it again.</summary>
public sealed class KZ_ActionRecord
{
    private static readonly JsonFields<KZ_ActionRecord> Fields = new()
    {
        { "cooldownActionCount", static (record, value) => record.cooldownActionCount = value.Int },
        { "cooldownTurnCount", static (record, value) => record.cooldownTurnCount = value.Int },
        { "count", static (record, value) => record.count = value.Int },
    };

    /// <summary>The enemy can't choose the action for this many actions, and for this many turns.</summary>
    public int cooldownActionCount;
    public int cooldownTurnCount;
    public int count;

    public static KZ_ActionRecord ParseJSONObject(Json json) => Fields.Read(json, new());

    public void Reset() => cooldownActionCount = cooldownTurnCount = count = 0;

    public void Write(JsonWriter writer) => writer
        .Add("cooldownActionCount", cooldownActionCount).Add("cooldownTurnCount", cooldownTurnCount).Add("count", count);
}
