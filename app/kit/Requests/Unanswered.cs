namespace Lanterns.App;

/// <summary>The numbers of requests that the player has given up, although the server may have carried them out.</summary>
internal sealed class Unanswered
{
    public Dictionary<string, int> Numbers { get; } = [];
}
