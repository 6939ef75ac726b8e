namespace Lanterns.Logic;

/// <summary>Lets a party go ashore in a chapter.</summary>
public sealed class JX_ClientExplore2Open() : ExploreClient("explore2_open")
{
    public void Execute(int map) => SendRequest(body => body.Add("map", map));
}
