namespace Lanterns.Logic;

/// <summary>An enemy that a wave may draw.</summary>
public sealed class KZ_QuestEnemyDefine
{
    private static readonly JsonFields<KZ_QuestEnemyDefine> Fields = new()
    {
        { "id", static (enemy, value) => enemy.ID = value.Int },
        { "level", static (enemy, value) => enemy.level = value.Int },
        { "rate", static (enemy, value) => enemy.rate = value.Float },
        { "count", static (enemy, value) => enemy.count = value.Int },
        { "pos", static (enemy, value) => enemy.pos = value.Int },
        { "motherCharID", static (enemy, value) => enemy.motherCharID = value.Int },
    };

    /// <summary>0: one of the quest's pool, at this place.</summary>
    public int ID;
    public int level;

    /// <summary>In percent.</summary>
    public float rate;

    /// <summary>How often a wave may have it; 0: without limit.</summary>
    public int count;
    public int pos;
    public int motherCharID;

    /// <summary>Its rate and those before it.</summary>
    public float accumulatedRate;

    public static KZ_QuestEnemyDefine ParseEnemyJSONObject(Json json) => Fields.Read(json, new());
}
