/*
 * Reads a ground state from JSON and turns it into the launcher that a battle's wave carries.
 */
namespace Lanterns.Logic;

/// <summary>A state of the ground that a wave brings.</summary>
public sealed class KZ_QuestTerrainStateDefine
{
    private static readonly JsonFields<KZ_QuestTerrainStateDefine> Fields = new()
    {
        { "id", static (ground, value) => ground.ID = value.Int },
        { "startTurn", static (ground, value) => ground.startTurn = value.Int },
        { "repeat", static (ground, value) => ground.isRepeat = value.Flag },
        { "coolDown", static (ground, value) => ground.coolDown = value.Int },
    };

    public int ID;
    public int startTurn;
    public bool isRepeat;
    public int coolDown;

    public static KZ_QuestTerrainStateDefine ParseTerrainStateJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>
    /// Builds a new launcher on each call, because the same section may be drawn for several waves
    /// and they would otherwise share one.
    /// </summary>
    public KZ_TerrainStateLauncher NewLauncher() =>
        new() { ID = ID, startTurn = startTurn, isRepeat = isRepeat, coolDown = coolDown };
}
