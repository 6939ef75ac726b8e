namespace Lanterns.Logic;

/// <summary>Tells which area skill a character keeps.</summary>
public sealed class KZ_ClientCharConfirmTerrain() : GrowthClient("char_confirm_terrain_skill")
{
    /// <param name="timestamp">the offer's</param>
    /// <param name="newTerrainSkillID">the offered one, or the one that the character has</param>
    public void Execute(int baseUID, int timestamp, int newTerrainSkillID) => SendRequest(body => body
        .Add("charUID", baseUID.ToString())
        .Add("timestamp", timestamp.ToString())
        .Add("newTerrainSkillID", newTerrainSkillID.ToString()));
}
