namespace Lanterns.Logic;

/// <summary>Opens a chapter's map for exploring.</summary>
public sealed class JX_ClientExplore2Open() : ExploreClient("explore2_open")
{
    public void Execute(int map) => SendRequest(body => body.Add("map", map));
}
