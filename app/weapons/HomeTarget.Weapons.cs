namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Weapon => new(nameof(Weapon));

    public static HomeTarget WeaponMenu => new(nameof(WeaponMenu));

    public static HomeTarget WeaponMenuFromShip => new(nameof(WeaponMenuFromShip));

    public static HomeTarget EquipWeapon => new(nameof(EquipWeapon));

    public static HomeTarget Smelting => new(nameof(Smelting));

    public static HomeTarget SmeltingFromShip => new(nameof(SmeltingFromShip));
}
