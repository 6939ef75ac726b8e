namespace Lanterns.Logic;

/// <summary>What a wave is drawn from.</summary>
public sealed class KZ_QuestSectionDefine
{
    private static readonly JsonFields<KZ_QuestSectionDefine> Fields = new()
    {
        { "min", static (section, value) => section.minEnemy = value.Int },
        { "max", static (section, value) => section.maxEnemy = value.Int },
        { "random", static (section, value) => section.isRandom = value.Flag },
        { "rate", static (section, value) => section.rate = value.Float },
        { "count", static (section, value) => section.count = value.Int },
        { "enemy", static (section, value) => KZ_QuestDefine.AddEnemies(section.enemyList, value) },
        {
            "terrainState", static (section, value) => section.terrainStateList.AddRange(
                value.Objects.Select(KZ_QuestTerrainStateDefine.ParseTerrainStateJSONObject))
        },
    };

    /// <summary>It stands for one of the quest's pool of waves.</summary>
    public bool isRandom;
    public float rate;

    /// <summary>How often a quest may have it; 0: without limit.</summary>
    public int count;

    /// <summary>Its rate and those before it in the pool.</summary>
    public float accumulatedRate;
    public int minEnemy;
    public int maxEnemy;

    public List<KZ_QuestEnemyDefine> enemyList { get; } = [];

    public List<KZ_QuestTerrainStateDefine> terrainStateList { get; } = [];

    public static KZ_QuestSectionDefine ParseSectionJSONObject(Json json) => Fields.Read(json, new());
}
