namespace Lanterns.App;

/// <summary>Describes an effect on the ground under a character.</summary>
public sealed class GroundNote : Component
{
    [Child("Does")] private readonly Text does = null!;

    /// <param name="state">null hides the note</param>
    public void Show(KZ_TerrainStateInstance? state)
    {
        Node.Active = state != null;
        does.Words = state?.terrainStateDefine.Description ?? "";
    }
}
