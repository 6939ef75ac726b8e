/*
 * Reads a summoned enemy's character, level and positions, and prepares a KZ_EnemyConfig for the
 * same character and level.
 */
namespace Lanterns.Logic;

/// <summary>An enemy that another one summons.</summary>
public sealed class KZ_EnemySpawn
{
    private static readonly JsonFields<KZ_EnemySpawn> Fields = new()
    {
        { "id", static (spawn, value) => spawn.charID = value.Int },
        { "level", static (spawn, value) => spawn.charLevel = value.Int },
        { "pos", static (spawn, value) => spawn.posList.AddRange(value.Ints(orOne: true)) },
    };

    public int charID;
    public int charLevel;

    /// <summary>The positions that it fills, counted from 1.</summary>
    public List<int> posList { get; } = [];

    public KZ_EnemyConfig enemyConfig { get; } = new();

    public static KZ_EnemySpawn ParseJSONObject(Json json)
    {
        KZ_EnemySpawn spawn = Fields.Read(json, new());
        // The config is filled after the whole object is read, since "id" and "level" can come in
        // either order. It holds copies: a later change of charID or charLevel doesn't reach it.
        spawn.enemyConfig.ID = spawn.charID;
        spawn.enemyConfig.level = spawn.charLevel;
        return spawn;
    }
}
