namespace Lanterns.Logic;

/// <summary>Calls everybody back aboard who is ashore in a chapter.</summary>
public sealed class JX_ClientExplore2Close() : ExploreClient("explore2_close")
{
    public void Execute(int map) => SendRequest(body => body.Add("map", map));
}
