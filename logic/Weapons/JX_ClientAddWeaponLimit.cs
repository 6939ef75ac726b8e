namespace Lanterns.Logic;

/// <summary>For weapons.</summary>
public sealed class JX_ClientAddWeaponLimit() : RoomClient("add_weapon_limit", "weaponLimitAdd", static limit =>
{
    KZ_PlayerData player = Data.playerData;
    player.weaponLimitAdd = limit;
    player.weaponLimit = player.weaponLimitBase + limit;
    Data.isDirty = true;
});
