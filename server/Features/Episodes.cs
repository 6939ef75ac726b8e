namespace Lanterns.Server;

/// <summary>The characters' own stories. Clients do everything themselves, so there is only a switch.</summary>
internal sealed class Episodes : Feature
{
    public override IEnumerable<string> Switches => ["charDramaEnabled"];
}
