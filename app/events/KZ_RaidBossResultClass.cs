using System.Globalization;

namespace Lanterns.App;

/// <summary>Shows the damage that a fight has done to a raid boss, and who else has fought it.</summary>
public sealed class KZ_RaidBossResultClass : Window<KZ_RaidBossResultClass>, IWindow
{
    /// <summary>The numbers of the whale's lines and of the titles, to which her state of sleep is added.</summary>
    private const int Says = 1312310, Titles = 1312313, SpottedBy = 1312303;

    /// <summary>The state of a boss who left during the fight.</summary>
    private const int Gone = 2, HasLeft = 825;

    private const float BeforeFall = 0.25f, FallSeconds = 0.33f, HopSeconds = 0.25f, Hop = 20;

    [Child("Window/Paper")] private readonly UIFadeInOut popIn = null!;
    [Child("Window/Paper/Rays")] private readonly Node rays = null!;
    [Child("Window/Paper/Whale")] private readonly Whale whale = null!;
    [Child("Window/Paper/Says/Words")] private readonly Text says = null!;
    [Child("Window/Paper/Title")] private readonly Text title = null!;
    [Child("Window/Paper/Lv")] private readonly Text level = null!;
    [Child("Window/Paper/Finder")] private readonly Text finder = null!;
    [Child("Window/Paper/Sleep")] private readonly Text sleepName = null!;
    [Child("Window/Paper/HpBar")] private readonly LifeBar bar = null!;
    [Child("Window/Paper/Hp")] private readonly Text life = null!;
    [Child("Window/Paper/Stamp")] private readonly Node stamp = null!;
    [Child("Window/Paper/Point1")] private readonly Text joinPoints = null!;
    [Child("Window/Paper/Point2")] private readonly Text ownerPoints = null!;
    [Child("Window/Paper/List")] private readonly FighterList fighters = null!;

    private KZ_RaidBossInfo info = new();
    private int sleep = -1;

    public static string Layout => "RaidBossResult";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static void Show() => CreateUI()?.Open(Data.raidQuestInfo);

    public void CloseButton() => DestroyUI();

    private void Open(KZ_RaidBossInfo boss)
    {
        info = boss;
        Node.Active = true;
        level.Write($"Lv. {info.level}");
        finder.Words = string.Format(CultureInfo.InvariantCulture, ST.s(SpottedBy), info.ownerName);
        joinPoints.Write($"+{Data.raidJoinBP}");
        ownerPoints.Write($"+{Data.raidOwnerBP}");
        bar.SetHP(info.bossMaxHP, Math.Max(1, info.bossMaxHP));
        bar.Arrive();
        Write(info.bossMaxHP);
        fighters.Show(info);
        popIn.ScaleEffect(0.2f, false);
        StartTask(Tell());
    }

    /// <summary>Counts the life down. At 0 the whale is awake.</summary>
    private IEnumerator Tell()
    {
        yield return new Func<bool>(popIn.IsScaleEnd);
        yield return BeforeFall;
        int left = Math.Max(0, info.bossHP);
        bar.SetHP(left, Math.Max(1, info.bossMaxHP));
        yield return Game.Tweens.Add(this, FallSeconds, done => Write((int)double.Lerp(info.bossMaxHP, left, done))).With(Ease.Even);
        if (left == 0)
        {
            (stamp.Active, rays.Active, sleepName.Node.Active) = (true, true, false);
            Chime.Play("LevelUp");
        }
        else if (info.state == Gone)
        {
            title.Words = ST.sys(HasLeft);
        }
    }

    private void Write(int hp)
    {
        life.Write($"{hp:#,0}/{info.bossMaxHP:#,0}");
        int now = Whale.SleepOf(hp, info.bossMaxHP);
        if (now == sleep)
        {
            return;
        }
        if (sleep >= 0)
        {
            Game.Tweens.MoveBy(whale.Node, new(0, Hop, 0), HopSeconds / 2).ThereAndBack();
        }
        sleep = now;
        whale.Show(now);
        (says.Words, title.Words) = (ST.s(Says + now), ST.s(Titles + now));
        (sleepName.Words, sleepName.Color) = (Whale.NameOf(now), Whale.InkOf(now));
    }
}
