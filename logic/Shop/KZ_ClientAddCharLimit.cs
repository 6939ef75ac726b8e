namespace Lanterns.Logic;

/// <summary>For the crew.</summary>
public sealed class KZ_ClientAddCharLimit()
    : CapacityClient("add_char_limit", "charLimit", static limit => Data.playerData.characterListLimit = limit);
