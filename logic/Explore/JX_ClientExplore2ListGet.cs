namespace Lanterns.Logic;

/// <summary>Asks who is ashore on every open map.</summary>
public sealed class JX_ClientExplore2ListGet() : ExploreClient("explore2_list_get")
{
    public void Execute() => SendRequest();
}
