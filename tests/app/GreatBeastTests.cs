namespace Lanterns.Tests.App;

public class GreatBeastTests
{
    private const int Wind = 1403;

    private static List<KZ_AirShipWorldBossData> Beasts => KZ_GlobalData.Instance.airShipBossList;

    [Theory]
    [InlineData(5000, 4000, 1000, "4975 4945 4910 4870 4825 4775 4720 4660 4595 4525 4450 4370 4285 4195 4100 4000", "25", "100")]
    [InlineData(0, 0, 7, "7 7 7 7 7 7 7 7 7 7 7 7 7 7 7 0", "0", "7")]
    [InlineData(9_000_000_000, 0, 4_000_000_000, "3900000000", "100,000,000", "400,000,000")]
    public void The_beasts_life_counts_down_by_the_damage(long full, long left, long damage, string lives, string first, string last)
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        KZ_AirShipWorldBossTable.Instance.Find(1)!.hp = full;
        KZ_MainButtonBarClass.To<KZ_AirshipWorldBossAttackClass>(HomeTarget.AirshipWorldBossAttack, scene => scene.Show(1, left, damage, 0));
        port.Until(static () => KZ_AirshipWorldBossAttackClass.instance is { } scene && scene.Node.Find("AirshipBeam2")!.Active);
        Node scene = KZ_AirshipWorldBossAttackClass.instance!.Node;
        Text life = scene.Find<Text>("Top/Head/EnemyHPText")!;
        long most = full > 0 ? full : left + damage;
        Assert.Equal($"{left + damage}/{most}", life.Words);
        List<string> seen = [];
        List<string> hits = [];
        port.Until(() =>
        {
            if (scene.Children.Where(static node => node.Name == "DummyDamage").Skip(1).Select(static node => node.Find<Text>("Number")!).ToList() is { Count: > 0 } numbers)
            {
                hits.AddRange(numbers.Select(static number => number.Words).Except(hits));
                seen.Add(life.Words[..life.Words.IndexOf('/')]);
            }
            return scene.Find("TotalDamageNumber")!.Active;
        });
        // Each number stays for two frames.
        Assert.StartsWith(lives, string.Join(' ', seen.Where((_, i) => i % 2 == 0).Take(16)), StringComparison.Ordinal);
        Assert.Equal((first, last, $"{left}"), (hits[0], hits[^1], seen[^1]));
        port.Until(static () => KZ_AirshipClass.instance != null);
    }

    [Theory]
    [InlineData(200, "100 *200 300")]
    [InlineData(300, "100 300 *300")]
    [InlineData(0, "100 300")]
    public void In_the_race_the_player_stands_before_the_first_who_did_more(long own, string race)
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        Beasts.Add(new() { eventID = 1, bossID = 1, damage = own, friendDamageList = [new() { damage = 100 }, new() { damage = 300 }] });
        KZ_AirshipWorldBossLogClass.CreateUI()!.Show(1);
        port.Wait(0.5);
        ListView list = KZ_AirshipWorldBossLogClass.instance!.Node.Find<ListView>("ScrollableArea")!;
        Assert.Equal(race, string.Join(' ', list.Cells.Where(static cell => cell.Node.Active).OrderBy(static cell => cell.Index)
            .Select(static cell => (cell.Part("Self").Active ? "*" : "") + cell.Part<Text>("Number").Words)));
    }

    [Fact]
    public void A_blow_is_paid_once_even_if_the_answer_is_lost_and_not_at_all_when_the_beast_has_gone()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        int wind = KZ_GlobalData.Instance.GetExGachaTicketData(Wind).count;
        OpenList(port);
        long life = Beasts[0].hp;
        port.Server.Mischief.Drop("attack_airship_world_boss");
        Attack(port);
        port.TryAgain();
        port.Until(static () => KZ_AirshipWorldBossAttackClass.instance != null);
        Assert.Equal(wind - 1, KZ_GlobalData.Instance.GetExGachaTicketData(Wind).count);
        Assert.InRange(Beasts[0].hp, 1, life - 1);
        port.Wait(1);
        port.Tap(KZ_AirshipWorldBossAttackClass.instance!.Node.Find<Button>("SkipButton")!);
        port.Until(static () => KZ_AirshipClass.instance != null);
        port.Wait(1);

        OpenList(port);
        port.Server.Mischief.Ahead = TimeSpan.FromHours(13);
        Attack(port);
        port.Wait(1);
        Assert.Null(KZ_AirshipWorldBossAttackClass.instance);
        Assert.Equal(ST.s(2307799), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);
        Assert.Equal(wind - 1, KZ_GlobalData.Instance.GetExGachaTicketData(Wind).count);
    }

    [Fact]
    public void The_beasts_music_goes_when_the_player_turns_back()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        string hangar = JX_BGMClass.instance!.curBGM;
        OpenList(port);
        Assert.NotEqual(hangar, JX_BGMClass.instance.curBGM);
        port.Tap(KZ_AirshipWorldBossClass.instance!.Node.GetAll<Button>().Single(static button => button.Node.Name == "BackButton"));
        Assert.Equal(hangar, JX_BGMClass.instance.curBGM);
    }

    private static void OpenList(Port port)
    {
        port.Tap(KZ_AirshipClass.instance!.Node.GetAll<Button>().Single(static button => button.Node.Name == "LookoutButton"));
        port.Wait(0.6);
        port.Tap(KZ_AirshipQuestMenuClass.instance!.Node.Find<Button>("Paper/RaidBossButton")!);
        port.Until(static () => KZ_AirshipWorldBossClass.instance != null);
        port.Wait(1);
    }

    private static void Attack(Port port)
    {
        port.Tap(KZ_AirshipWorldBossClass.instance!.Node.GetAll<Button>().First(static button => button.Node is { Name: "AttackButton", IsActiveInTree: true }));
        port.Wait(0.5);
        port.Tap(TradeDialog.instance!.Node.Find<Button>("Buttons/OKButton")!);
    }
}
