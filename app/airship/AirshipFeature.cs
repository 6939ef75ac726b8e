namespace Lanterns.App;

internal sealed class AirshipFeature : Feature
{
    public const string HangarMusic = "BGM/Hangar", BeastMusic = "BGM/GreatBeast";

    /// <summary>The captain who announces the ship, and the numbers of texts.</summary>
    private const int Pelham = 24, AllIsDark = 2306001, BeastIsSighted = 7700;

    /// <summary>How many voyages the player must complete before great beasts appear.</summary>
    private const int VoyagesBeforeBeasts = 3;

    /// <summary>The beasts that the player has been told about.</summary>
    private readonly SeenNews seen = new();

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
        (HomeTarget.Airship, new HomeScreen<KZ_AirshipClass>
        {
            Account = "hangar", Music = HangarMusic, HasNews = static () => HasNoCrew() || CanAttackBeast || CanAffordVoyage(),
        }),
        (HomeTarget.AirshipWorldBossAttack, new HomeScreen<KZ_AirshipWorldBossAttackClass>(static scene => scene.Show(1, 1_846_440, 48_600, 0))
        {
            Account = "hangar", Music = BeastMusic,
        }),
        (HomeTarget.AirshipMap, new HomeScreen<KZ_AirshipMapClass> { Account = "voyager", Music = "BGM/Voyage", Prepare = CastOff }),
    ];

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new LoginStep<KZ_ClientGetAirshipWorldBoss>(LoginTurn.Characters, static request => request.Execute())
        {
            IsOptional = true, IsDue = static _ => Data.airshipData.questClearData.Count >= VoyagesBeforeBeasts,
        },
    ];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Features, TellBeast)];

    /// <summary>There is a beast, and the player can pay for an attack.</summary>
    public static bool CanAttackBeast => Data.airShipBossList.Exists(static boss => IsThere(boss)
        && KZ_AirShipWorldBossTable.Instance.dataMap.GetValueOrDefault(boss.bossID) is { } beast
        && Data.GetExGachaTicketData(beast.ticketID).count >= beast.ticketCount);

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static bool IsThere(KZ_AirShipWorldBossData boss) => boss is { hp: > 0, lifeTime: > 0 };

    /// <summary>Starts the first voyage, for `--screen`.</summary>
    private static IEnumerator CastOff()
    {
        const int First = 101;
        Data.SelectQuest = First;
        yield return new Ask<KZ_ClientEnterAirshipQuest>(static request => request.Execute(First)).Run();
    }

    private IEnumerator TellBeast()
    {
        if (seen.HasMore(Data.airShipBossList.Where(IsThere).Select(static boss => boss.bossID)))
        {
            KZ_MessageClass.ShowSys(BeastIsSighted, "raid");
        }
        yield break;
    }

    /// <summary>There are enough miles for a voyage that the player hasn't completed yet.</summary>
    private static bool CanAffordVoyage()
    {
        int miles = Data.GetExGachaTicketData(KZ_AirShipDefine.Instance.flightMiles).count;
        // This runs twice a second, so the expensive checks come last.
        foreach (KZ_AirShipQuestDefine voyage in KZ_AirshipQuestTable.Instance.dataMap.Values)
        {
            if (voyage.flightMiles > 0 && voyage.flightMiles <= miles && !KZ_AirshipQuestListClass.IsFlown(voyage.id)
                && KZ_AirshipQuestListClass.IsUnlocked(voyage) && KZ_AirshipQuestListClass.IsOpen(voyage))
            {
                return true;
            }
        }
        return false;
    }

    private static bool HasNoCrew() => Data.airshipData.party.Values.All(static crew => crew.Count == 0);
}
