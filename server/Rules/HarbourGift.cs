namespace Lanterns.Server;

/// <summary>A present that every player gets once.</summary>
/// <param name="Id">stored in the accounts of those who have got it: never use one again</param>
/// <param name="Letter">may be left out</param>
internal sealed record HarbourGift(int Id, Text Subject, Text? Letter, Reward Reward);
