namespace Lanterns.Server;

/// <summary>What a player gets for a gift code.</summary>
/// <param name="StartsAnew">the client returns to the title</param>
internal sealed record GiftCode(Reward Reward, bool StartsAnew = false);
