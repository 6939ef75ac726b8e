namespace Lanterns.App;

/// <summary>The numbers of requests for which the player no longer waits, and which the server may have granted all the same.</summary>
internal sealed class Unanswered
{
    public Dictionary<string, int> Numbers { get; } = [];
}
