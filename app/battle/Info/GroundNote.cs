namespace Lanterns.App;

/// <summary>What lies under somebody's feet, and what it does to them.</summary>
public sealed class GroundNote : Component
{
    [Child("Does")] private readonly Text does = null!;

    /// <param name="state">null for bare ground, of which nothing is said</param>
    public void Show(KZ_TerrainStateInstance? state)
    {
        Node.Active = state != null;
        does.Words = state?.terrainStateDefine.Description ?? "";
    }
}
