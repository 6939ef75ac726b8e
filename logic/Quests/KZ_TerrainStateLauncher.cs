namespace Lanterns.Logic;

/// <summary>A state of the ground that a wave of a quest brings at certain turns.</summary>
public sealed class KZ_TerrainStateLauncher
{
    private static readonly JsonFields<KZ_TerrainStateLauncher> Fields = new()
    {
        { "id", static (launcher, value) => launcher.ID = value.Int },
        { "startTurn", static (launcher, value) => launcher.startTurn = value.Int },
        { "repeat", static (launcher, value) => launcher.isRepeat = value.Flag },
        { "coolDown", static (launcher, value) => launcher.coolDown = value.Int },
    };

    public int ID;
    public int startTurn;
    public bool isRepeat;
    public int coolDown;
    public float rate;
    public int coolDownCounter;

    /// <summary>None when it names no state.</summary>
    public static KZ_TerrainStateLauncher? ParseJSONObject(Json json) =>
        Fields.Read(json, new()) is { ID: >= 1 } launcher ? launcher : null;
}
