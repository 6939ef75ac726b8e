namespace Lanterns.Logic;

/// <summary>Buys space for more weapons.</summary>
public sealed class JX_ClientAddWeaponLimit()
    : CapacityClient("add_weapon_limit", "weaponLimitAdd", static limit => Data.playerData.weaponLimitAdd = limit);
