namespace Lanterns.App;

/// <summary>Something large was met on the way back from a quest: the player may go after it, or leave it for later.</summary>
public sealed class KZ_RaidBossRaidClass : Window<KZ_RaidBossRaidClass>, IWindow
{
    private const float SecondsBefore = 0.5f;

    [Child("Boss")] private readonly BossPicture boss = null!;
    [Child("Name")] private readonly Text name = null!;
    [Child("Buttons")] private readonly Node buttons = null!;
    [Child("Buttons/OKButton")] private readonly Node OKButton = null!;

    public static string Layout => "RaidBossRaid";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static void Show() => CreateUI()?.Open();

    /// <summary>Who is impatient needn't wait for the buttons.</summary>
    public void BGButtonClick() => buttons.Active |= boss.IsThere;

    /// <summary>Home opens at the hunt.</summary>
    public void ToEventUIButtonClick()
    {
        Data.nextScene = KZ_NextScene.RAID_BOSS;
        DestroyUI();
    }

    public void CloseButtonClick() => DestroyUI();

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Game.Own<Features>().FindScreen(HomeTarget.RaidBoss) == null)
        {
            OKButton.Add<Asleep>();
        }
    }

    private void Open()
    {
        Node.Active = true;
        name.Words = KZ_RaidEventTableClass.Instance.EventName;
        boss.Show(Data.newRaidLevel, Data.newRaidBossHP, Data.newRaidBossMaxHP);
        boss.SlideIn();
        StartTask(Offer());
    }

    private IEnumerator Offer()
    {
        yield return SecondsBefore;
        buttons.Active = true;
    }
}
