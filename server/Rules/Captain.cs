namespace Lanterns.Server;

/// <summary>A player whom the house plays. Their UIDs lie below those of real players.</summary>
internal sealed record Captain(int Uid, string Name, int Rank, int Char, int Level);
