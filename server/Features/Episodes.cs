namespace Lanterns.Server;

/// <summary>Characters tell stories of their own. The device has all that takes.</summary>
internal sealed class Episodes : Feature
{
    public override IEnumerable<string> Switches => ["charDramaEnabled"];
}
