namespace Lanterns.Logic;

/// <summary>Decides about an offered area skill.</summary>
public sealed class KZ_ClientCharConfirmTerrain() : GrowthClient("char_confirm_terrain_skill")
{
    /// <param name="timestamp">identifies the offer</param>
    /// <param name="newTerrainSkillID">the offered skill, or the character's own to keep that</param>
    public void Execute(int baseUID, int timestamp, int newTerrainSkillID) => SendRequest(body => body
        .Add("charUID", baseUID.ToString())
        .Add("timestamp", timestamp.ToString())
        .Add("newTerrainSkillID", newTerrainSkillID.ToString()));
}
