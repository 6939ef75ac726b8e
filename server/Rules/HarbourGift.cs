namespace Lanterns.Server;

/// <summary>A present of the harbour for every captain, once.</summary>
/// <param name="Id">tells who has had it</param>
/// <param name="Letter">may be left out</param>
internal sealed record HarbourGift(int Id, Text Subject, Text? Letter, Reward Reward);
