namespace Lanterns.App;

/// <summary>The screens for weapons: each character can carry two.</summary>
internal sealed class WeaponsFeature : Feature
{
    public override string Switch => "charWeaponEnabled";

    public override (int Character, int Text) Opening => (13, 2307301);

    public override IEnumerable<IGameTable> Tables =>
    [
        JX_WeaponTable.Instance, JX_WeaponLevelTable.Instance, JX_SmeltingItemTable.Instance, JX_SmeltingLevelTable.Instance,
        JX_SmeltingPoolTable.Instance, KZ_AirShipDefine.Instance,
    ];

    /// <summary>A battle that is opened directly needs the weapons' values.</summary>
    public override IEnumerable<IGameTable> BattleTables => [JX_WeaponTable.Instance];

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.WeaponMenu, Screen<KZ_WeaponMenuClass>()),
        (HomeTarget.WeaponMenuFromShip, Screen<KZ_WeaponMenuClass>()),
        (HomeTarget.Weapon, Screen<KZ_WeaponListClass>()),
        (HomeTarget.EquipWeapon, Screen<JX_CharEquipClass>()),
    ];

    public override IEnumerable<LoginStep> LoginSteps =>
        [new LoginStep<JX_ClientGetAllWeapon>(LoginTurn.Weapons, static request => request.Execute()) { IsOptional = true }];

    public override IEnumerable<(string Place, string Layout)> Parts => [("Character", "Weapons/Slots")];

    private static HomeScreen<T> Screen<T>()
        where T : FeatureScreen<T>, IWindow =>
        new() { Button = BarButton.Characters, KeepsIcons = true, Account = "armoury", Music = "BGM/Furnace" };
}
