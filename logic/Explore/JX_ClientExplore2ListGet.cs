namespace Lanterns.Logic;

/// <summary>Fetches who explores which map.</summary>
public sealed class JX_ClientExplore2ListGet() : ExploreClient("explore2_list_get")
{
    public void Execute() => SendRequest();
}
