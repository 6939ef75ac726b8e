namespace Lanterns.Server;

/// <summary>A player whom the house plays. Their UIDs lie below those of real players.</summary>
/// <param name="Ahead">how many levels further than the player's best character theirs is: a help, but no walk-over</param>
internal sealed record Captain(int Uid, string Name, int Rank, int Char, int Ahead);
