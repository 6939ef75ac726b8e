/*
 * Makes an active effect from a state of the ground, looked up by its ID. An ID below 1 is logged
 * after the lookup.
 */
namespace Lanterns.Logic;

/// <summary>An active state of the ground in one slot.</summary>
public sealed class KZ_TerrainStateInstance : KZ_SupportInstance
{
    public KZ_TerrainStateInstance(int terrainStateID)
        : this(terrainStateID, KZ_TerrainStateTable.Instance.Find(terrainStateID))
    {
        if (terrainStateID < 1)
        {
            KZ_Log.Error("ERROR: new KZ_TerrainStateInstance:  terrainStateID: " + terrainStateID);
        }
    }

    /// <summary>
    /// Takes the definition as a parameter so that one lookup serves both the base class and
    /// terrainStateDefine.
    /// </summary>
    private KZ_TerrainStateInstance(int terrainStateID, KZ_TerrainStateDefine terrainStateDefine)
        : base(KZ_SupportInstanceType.KZ_TERRAIN_STATE_INSTANCE, terrainStateID, terrainStateDefine) =>
        this.terrainStateDefine = terrainStateDefine;

    public KZ_TerrainStateDefine terrainStateDefine { get; }
}
