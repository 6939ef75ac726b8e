namespace Lanterns.App;

/// <summary>Training: up to ten characters are fed to another one. The panels show the result in advance.</summary>
public sealed partial class KZ_CharUpgradeMainClass : GrowthScreen<KZ_CharUpgradeMainClass, KZ_CharacterListUpgradeClass>, IWindow
{
    private const int TooPoor = 301, NobodyChosen = 401, SomebodyRare = 205, TooMuch = 1303394;

    [Child("Panels/Info")] private readonly UIFadeInOut info = null!;
    [Child("Panels/Slot")] private readonly UIFadeInOut slot = null!;
    [Child("Panels/Pay")] private readonly UIFadeInOut pay = null!;
    [Child("Panels/Slot/SlotButton/ButtonGraphic/Slot{0}")] private readonly CharacterFace[] slots = null!;

    /// <summary>The price of feeding the chosen characters.</summary>
    public int TotalExpense { get; private set; }

    public static string Layout => "CharUpgradeLayer";

    protected override (UIFadeInOut[] Left, UIFadeInOut[] Right) Sides => ([info], [slot, pay]);

    private static KZ_CharData? Self => Data.FindCharByUID(Data.CharUIDSelect);

    private static IEnumerable<KZ_CharData> Food => Data.CharUIDsSelect.Select(Data.FindCharByUID).OfType<KZ_CharData>();

    /// <summary>Opens the list of those who can be fed.</summary>
    public void SlotButton()
    {
        KZ_CharacterListUpgradeClass list = KZ_CharacterListUpgradeClass.CreateUI()!;
        HidePanels(list.ButtonBack);
        list.Mode(true, UIDMultiSelectCallBack);
        KZ_TutorialClass.Upgrade(3);
    }

    public void ExecuteCharUpgrade()
    {
        if (Data.playerData.playerMoney < TotalExpense)
        {
            KZ_MessageClass.ShowSys(TooPoor);
        }
        else if (!Food.Any())
        {
            KZ_MessageClass.ShowSys(NobodyChosen);
        }
        else if (Food.Any(KZ_CharSellDialogClass.IsDear))
        {
            int[] dear = [.. Food.Where(KZ_CharSellDialogClass.IsDear).Select(static one => one.UID)];
            KZ_CharSellDialogClass.CreateUI()?.Show(ClientStartCharUpgrade, dear, ST.sys(SomebodyRare), "Growth/StartUpgade");
        }
        else if (Food.Any(KZ_CharSellDialogClass.IsRare))
        {
            // Lamp elders are common food. The large warning would come so often that nobody read it any more.
            KZ_MessageDialogClass.Show(ST.sys(SomebodyRare), ClientStartCharUpgrade);
        }
        else if (Self is { } self && KZ_CharacterUpgrade.IsTooMuch(self, Data.CharUIDsSelect))
        {
            KZ_MessageDialogClass.Show(ST.s(TooMuch), ClientStartCharUpgrade);
        }
        else
        {
            ClientStartCharUpgrade();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Data.CharUIDsSelect = new int[2 * KZ_Define.MAX_SELECT];
    }

    protected override void AskWho()
    {
        ShowPupils(KZ_TutorialClass.Upgrade());
        KZ_CharacterListUpgradeClass.CreateUI()!.Mode(false, UIDSelectCallBack);
        KZ_TutorialClass.Upgrade(0);
    }

    private void UIDSelectCallBack()
    {
        KZ_CharacterListUpgradeClass list = KZ_CharacterListUpgradeClass.instance!;
        if (list.CancelSelect)
        {
            KZ_MainButtonBarClass.ToHome();
            return;
        }
        Data.CharUIDSelect = list.charUIDSelected;
        Preview();
        ShowPanels();
        KZ_TutorialClass.Upgrade(1);
    }

    /// <summary>Takes over the choice, without characters that were locked in the meantime.</summary>
    private void UIDMultiSelectCallBack()
    {
        KZ_CharacterListUpgradeClass list = KZ_CharacterListUpgradeClass.instance!;
        int[] chosen = list.CancelSelect ? Data.CharUIDsSelect : list.charUIDMultiSelected;
        int[] free = [.. chosen.Where(static uid => uid > 0 && uid != Data.CharUIDSelect && !Data.IsNeeded(uid))];
        Array.Clear(Data.CharUIDsSelect);
        free.CopyTo(Data.CharUIDsSelect, 0);
        Preview();
        ShowPanels();
        KZ_TutorialClass.Upgrade(2);
    }

    private void ClientStartCharUpgrade()
    {
        if (KZ_TutorialClass.Upgrade())
        {
            KZ_TutorialClass.UpgradeEnd(ClientStartCharUpgrade);
        }
        else
        {
            StartTask(SendClientCharUpgrade());
        }
    }

    private IEnumerator SendClientCharUpgrade()
    {
        if (Self is not { } self)
        {
            yield break;
        }
        var before = new KZ_CharData();
        before.Assign(self);
        int[] food = [.. Food.Select(static one => one.ID)];
        var ask = new Ask<KZ_ClientCharComposite>(static request => request.Execute(Data.CharUIDSelect, Data.CharUIDsSelect))
        {
            Unless = BeginsAnew,
            Refused = Refuse,
        };
        yield return ask.Run();
        if (ask.Reply is not { } fed)
        {
            yield break;
        }
        Array.Clear(Data.CharUIDsSelect);
        int[] gains = [.. Feast.Gained(self).Zip(Feast.Gained(before), static (now, then) => now - then)];
        HidePanels();
        KZ_CharEffectUpgradeClass.ShowUpgradeEff(
            self.ID, food, before.skillLevel, fed.totalSkillUp, fed.bigSuccess, before.exp, self.exp,
            self.breakMaxSync > before.breakMaxSync, gains, () => EffectCallBack(food.Length));
    }

    /// <summary>The same character stays chosen for another meal.</summary>
    private void EffectCallBack(int eaten)
    {
        Preview();
        ShowPanels();
        if (!KZ_TutorialClass.GoesFirst())
        {
            StartTask(SendAchievement(eaten));
        }
    }

    private static IEnumerator SendAchievement(int eaten)
    {
        var state = new KZ_AchievementState();
        yield return state.Report(
            group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.UPGRADE, eaten),
            static group => Self is { } self
                ? KZ_AchievementsCheck.getUpdate(group, KZ_AchievementType.CHAR_LEVEL, self.ID, self.level)
                : []);
        state.Show();
    }
}
