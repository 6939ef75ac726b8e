namespace Lanterns.App;

/// <summary>Tells what a fight has done to the boss of a hunt, and who else has fought it.</summary>
public sealed class KZ_RaidBossResultClass : Window<KZ_RaidBossResultClass>, IWindow
{
    [Child] private readonly UIFadeInOut popIn = null!;
    [Child("Info")] private readonly BossPicture boss = null!;
    [Child("Finder")] private readonly Text finder = null!;
    [Child("Point1")] private readonly Text joinPoints = null!;
    [Child("Point2")] private readonly Text ownerPoints = null!;
    [Child("List")] private readonly FighterList fighters = null!;

    public static string Layout => "RaidBossResult";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static void Show() => CreateUI()?.Open(Data.raidQuestInfo);

    public void CloseButton() => DestroyUI();

    private void Open(KZ_RaidBossInfo info)
    {
        Node.Active = true;
        boss.Show(info.level, info.bossMaxHP, info.bossMaxHP);
        finder.Words = info.ownerName;
        joinPoints.Write($"+{Data.raidJoinBP}");
        ownerPoints.Write($"+{Data.raidOwnerBP}");
        fighters.Show(info);
        popIn.ScaleEffect(0.2f, false);
        StartTask(Tell(info.bossHP));
    }

    private IEnumerator Tell(int left)
    {
        yield return new Func<bool>(popIn.IsScaleEnd);
        yield return 0.25f;
        yield return boss.Fall(left);
    }
}
