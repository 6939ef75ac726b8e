namespace Lanterns.Server;

/// <summary>What a code from a card or a letter is good for.</summary>
/// <param name="StartsAnew">the game begins again at its title</param>
internal sealed record GiftCode(Reward Reward, bool StartsAnew = false);
