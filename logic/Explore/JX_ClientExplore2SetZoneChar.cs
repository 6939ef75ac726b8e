namespace Lanterns.Logic;

/// <summary>Sends a character to an island, or calls one back.</summary>
public sealed class JX_ClientExplore2SetZoneChar() : ExploreClient("explore2_set_zone_char")
{
    /// <param name="charUID">0 calls back who is there</param>
    public void Execute(int map, int zone, JX_ExploreSkillType type, int charUID) => SendRequest(
        body => body.Add("map", map).Add("zone", zone).Add("type", (int)type).Add("charUID", charUID));
}
