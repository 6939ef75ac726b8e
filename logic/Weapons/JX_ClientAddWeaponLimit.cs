namespace Lanterns.Logic;

/// <summary>For weapons.</summary>
public sealed class JX_ClientAddWeaponLimit()
    : RoomClient("add_weapon_limit", "weaponLimitAdd", static limit => Data.playerData.weaponLimitAdd = limit);
