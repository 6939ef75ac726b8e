namespace Lanterns.App;

internal sealed class AirshipFeature : Feature
{
    private const int Pelham = 24, AllIsDark = 2306001;

    public override string Switch => "airshipEnabled";

    public override (int Character, int Text) Opening => (Pelham, AllIsDark);

    public override IEnumerable<IGameTable> Tables =>
    [
        KZ_AirShipDefine.Instance, KZ_AirShipDeviceTable.Instance, KZ_AirShipSkillTable.Instance, KZ_AirshipQuestTable.Instance,
        KZ_AirShipEnemyTable.Instance, KZ_AirShipWorldBossTable.Instance, KZ_AirShipWorldBossEventTable.Instance,
    ];

    public override IEnumerable<(string Place, string Layout)> Parts => [("Charms", "Airship/CaptainSkill")];

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Airship, new HomeScreen<KZ_AirshipClass> { Account = "hangar", HasNews = NobodyWorks }),
        (HomeTarget.AirshipWorldBossAttack, new HomeScreen<KZ_AirshipWorldBossAttackClass>(static scene => scene.Show(1, 1_846_440, 48_600, 0)) { Account = "hangar" }),
    ];

    private static bool NobodyWorks() => KZ_GlobalData.Instance.airshipData.party.Values.All(static crew => crew.Count == 0);
}
