namespace Lanterns.Logic;

/// <summary>An enemy at its place in a wave.</summary>
public sealed class KZ_EnemyConfig
{
    private static readonly JsonFields<KZ_EnemyConfig> Fields = new()
    {
        { "id", static (enemy, value) => enemy.ID = value.Int },
        { "level", static (enemy, value) => enemy.level = value.Int },
        { "deadDrop", static (enemy, value) => enemy.deadDrop = KZ_DeadDropResult.ParseJSONObject(value) },
        { "overkillDrop", static (enemy, value) => enemy.overkillDrop = KZ_DeadDropResult.ParseJSONObject(value) },
        { "motherCharID", static (enemy, value) => enemy.motherCharID = value.Int },
        { "pos", static (enemy, value) => enemy.pos = value.Int },
    };

    public int ID;
    public int level;
    public KZ_DeadDropResult? deadDrop;
    public KZ_DeadDropResult? overkillDrop;

    /// <summary>The character whose death takes this one away too.</summary>
    public int motherCharID;

    /// <summary>1 to 9; 0 leaves it to the scene.</summary>
    public int pos;

    /// <summary>None when it names no character.</summary>
    public static KZ_EnemyConfig? ParseJSONObject(Json json) =>
        Fields.Read(json, new()) is { ID: >= 1 } enemy ? enemy : null;
}
