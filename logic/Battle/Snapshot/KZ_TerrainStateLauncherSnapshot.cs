/*
 * Reads the ID and cooldown counter of a launcher from a saved battle by passing a new object
 * through Fields, whose setters are chosen by JSON key.
 */
namespace Lanterns.Logic;

public sealed class KZ_TerrainStateLauncherSnapshot
{
    private static readonly JsonFields<KZ_TerrainStateLauncherSnapshot> Fields = new()
    {
        { "id", static (launcher, value) => launcher.ID = value.Int },
        { "coolDownCounter", static (launcher, value) => launcher.coolDownCounter = value.Int },
    };

    public int ID;
    public int coolDownCounter;

    public static KZ_TerrainStateLauncherSnapshot ParseJSONObject(Json json) => Fields.Read(json, new());
}
