/*
 * Reads one slot's ground state from a saved battle through the setters in Fields; the properties
 * can't be set from outside.
 */
namespace Lanterns.Logic;

/// <summary>The state of the ground in one slot, in a saved battle.</summary>
public sealed class TerrainStateSnapshot
{
    private static readonly JsonFields<TerrainStateSnapshot> Fields = new()
    {
        { "slot", static (state, value) => state.Slot = value.Int },
        { "id", static (state, value) => state.ID = value.Int },
        { "curTurn", static (state, value) => state.Turn = value.Int },
    };

    /// <summary>
    /// Stays -1 if the JSON names no slot, so that isn't mistaken for slot 0.
    /// </summary>
    public int Slot { get; private set; } = -1;

    public int ID { get; private set; }

    public int Turn { get; private set; }

    public static TerrainStateSnapshot ParseJSONObject(Json json) => Fields.Read(json, new());
}
