namespace Lanterns.App;

/// <summary>Announces a boss that the player has found after a quest. They can go to the hunt now or later.</summary>
public sealed class KZ_RaidBossRaidClass : Window<KZ_RaidBossRaidClass>, IWindow
{
    private const float SecondsBefore = 0.5f, Outside = 1100, SlideSpeed = 2000, TitlePlace = -165;

    [Child("Window/Boss")] private readonly UIFadeInOut boss = null!;
    [Child("Window/TitleBG")] private readonly UIFadeInOut title = null!;
    [Child("Window/Paper/Name")] private readonly Text name = null!;
    [Child("Window/Paper/Lv")] private readonly Text level = null!;
    [Child("Window/Paper/HpBar")] private readonly LifeBar bar = null!;
    [Child("Window/Paper/Hp")] private readonly Text life = null!;
    [Child("Window/Buttons")] private readonly Node buttons = null!;

    public static string Layout => "RaidBossRaid";

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "BossWarning";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static void Show() => CreateUI()?.Open();

    /// <summary>A tap shows the buttons at once.</summary>
    public void BGButtonClick() => buttons.Active |= boss.IsMoveEnd();

    /// <summary>Lets home open with the hunt.</summary>
    public void ToEventUIButtonClick()
    {
        Data.nextScene = KZ_NextScene.RAID_BOSS;
        DestroyUI();
    }

    public void CloseButtonClick() => DestroyUI();

    private void Open()
    {
        Node.Active = true;
        name.Words = KZ_RaidEventTableClass.Instance.EventName;
        level.Write($"Lv. {Data.newRaidLevel}");
        int left = Math.Max(0, Data.newRaidBossHP);
        life.Write($"{left:#,0}/{Data.newRaidBossMaxHP:#,0}");
        bar.SetHP(left, Math.Max(1, Data.newRaidBossMaxHP));
        bar.Arrive();
        boss.MoveEffect(ScreenCmd.Outside(Outside), 0, SlideSpeed, false);
        title.MoveEffect(-ScreenCmd.Outside(Outside), TitlePlace, UIFadeInOut.DefSpeed, false);
        StartTask(Offer());
    }

    private IEnumerator Offer()
    {
        yield return SecondsBefore;
        Chime.Play("Omen");
        buttons.Active = true;
    }
}
