namespace Lanterns.App;

/// <summary>The hangar: a cross-section of the player's ship. Each device is a button that shows who works there.</summary>
public sealed class KZ_AirshipClass : FeatureScreen<KZ_AirshipClass>, IWindow
{
    /// <summary>How far the weapons' button moves into the furnace's place, until that is open.</summary>
    private const float Beside = 128;

    /// <summary>The windows that open over the hangar, and close with it.</summary>
    private static readonly IReadOnlyList<Func<bool>> Windows =
    [
        Closes<KZ_AirshipBattleTeamClass>, Closes<PeoplePicker>, Closes<KZ_AirshipDeviceUpgradeDlgClass>, Closes<KZ_AirshipSkillListClass>,
        Closes<KZ_AirshipSkillUpgradeDlgClass>, Closes<KZ_AirshipSkillInfoClass>, Closes<KZ_AirshipSkillCaptainListClass>, Closes<KZ_AirshipTeamClass>,
        Closes<KZ_AirshipQuestMenuClass>, Closes<KZ_AirshipQuestListClass>, Closes<KZ_AirshipWorldBossClass>,
    ];

    [Child("TopBar")] private readonly AirshipBar bar = null!;
    [Child("Float")] private readonly Node afloat = null!;
    [Child("Float/Ship/Body")] private readonly OpenShip ship = null!;
    [Child("Float/Ship/Device{0}")] private readonly Workplace[] ShipDeviceSlot = null!;
    [Child("LookoutButton/Himts")] private readonly Node sighted = null!;
    [Child("Ways/SmeltingButton")] private readonly Node SmeltingButton = null!;
    [Child("Ways/WeaponButton")] private readonly Node weaponButton = null!;

    public static string Layout => "AirshipMainLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public override void Show()
    {
        KZ_TopBarClass.instance?.Hide();
        KZ_BackBarClass.ShowBackButton(OnBackButtonClick);
        DropWhoHasGone();
        base.Show();
        sighted.Active = AirshipFeature.CanAttackBeast;
        StartTask(ComeIntoSight());
    }

    public void RefeshExp() => bar.RefeshExp();

    /// <summary>Updates money and upgrade material.</summary>
    public void RefeshCount() => bar.RefeshCount();

    /// <summary>Called when a device has a new crew.</summary>
    /// <param name="slot">starts at 1</param>
    public void RefreshShipDevice(int slot) => StartTask(ShowChange(slot));

    public void ShipDeviceButtonClick(int slot) => KZ_AirshipTeamClass.CreateUI()?.Show(slot);

    public void StaticButtonClick() => KZ_AirshipBattleTeamClass.CreateUI()?.ShowInfoOnly();

    public void SkillButtonClick()
    {
        GiveWay();
        KZ_AirshipSkillListClass.CreateUI()?.Show();
    }

    public void QuestButtonClick() => KZ_AirshipQuestListClass.Open();

    public void LookoutButtonClick() => KZ_AirshipQuestMenuClass.CreateUI()?.Show();

    public void OnBackButtonClick()
    {
        if (CloseWindows())
        {
            KZ_BackBarClass.ShowBackButton(OnBackButtonClick);
            JX_BGMClass.instance?.Play(AirshipFeature.HangarMusic);
        }
        else
        {
            KZ_MainButtonBarClass.ToHome();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SmeltingButton.Active = Data.smeltingEnabled;
        weaponButton.X += Data.smeltingEnabled ? 0 : Beside;
    }

    protected override IEnumerator Leave()
    {
        CloseWindows();
        KZ_AirshipDeviceUpgradeEffectClass.DestroyUI();
        yield return base.Leave();
        KZ_TopBarClass.instance?.Show();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        CloseWindows();
    }

    /// <returns>whether anything was open</returns>
    private static bool CloseWindows() => Windows.Count(static closes => closes()) > 0;

    private static bool Closes<T>()
        where T : Window<T>, IWindow
    {
        bool isOpen = Window<T>.instance != null;
        Window<T>.DestroyUI();
        return isOpen;
    }

    /// <summary>Loads the sky, the ship and each figure in separate frames, so that the game doesn't stutter.</summary>
    private IEnumerator ComeIntoSight()
    {
        afloat.Active = false;
        yield return null;
        yield return null;
        afloat.Active = true;
        ship.Show();
        for (int device = 1; device <= AirshipStrength.DeviceCount; device++)
        {
            ShipDeviceSlot[device - 1].Light(FirstOf(device) != 0);
        }
        for (int device = 1; device <= AirshipStrength.DeviceCount; device++)
        {
            yield return null;
            ShipDeviceSlot[device - 1].Show(FirstOf(device));
        }
    }

    /// <summary>If the device was free, its new worker enters while the player watches.</summary>
    private IEnumerator ShowChange(int slot)
    {
        do
        {
            yield return null;
        }
        while (KZ_AirshipTeamClass.instance != null || PeoplePicker.instance != null);
        Workplace post = ShipDeviceSlot[slot - 1];
        int first = FirstOf(slot);
        ship.Show();
        if (first != 0 && !post.IsTaken)
        {
            post.Enter(first, ship);
        }
        else
        {
            post.Show(first);
        }
    }

    /// <summary>Removes characters that the player no longer has.</summary>
    private static void DropWhoHasGone()
    {
        foreach (List<int> crew in Data.airshipData.party.Values)
        {
            crew.RemoveAll(static uid => uid == 0 || Data.FindCharByUID(uid) == null);
        }
    }

    /// <summary>The character who is visible there; 0 for nobody.</summary>
    private static int FirstOf(int slot) => AirshipStrength.CrewOf(slot).FirstOrDefault()?.ID ?? 0;
}
