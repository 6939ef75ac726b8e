namespace Lanterns.Logic;

/// <summary>Calls back everybody who explores a chapter's map.</summary>
public sealed class JX_ClientExplore2Close() : ExploreClient("explore2_close")
{
    public void Execute(int map) => SendRequest(body => body.Add("map", map));
}
