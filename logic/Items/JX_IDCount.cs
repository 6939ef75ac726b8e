/*
 * Reads an id with its count from JSON into an existing object, so one instance can be filled
 * again.
 */
namespace Lanterns.Logic;

public sealed class JX_IDCount
{
    private static readonly JsonFields<JX_IDCount> Fields = new()
    {
        { "id", static (record, value) => record.id = value.Int },
        { "count", static (record, value) => record.count = value.Int },
    };

    public int id;
    public int count;

    public void ParseJSONObject(Json json) => Fields.Read(json, this);
}
