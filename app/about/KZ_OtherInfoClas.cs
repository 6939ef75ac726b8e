namespace Lanterns.App;

/// <summary>The menu with terms, credits, help, and the download of all files.</summary>
public sealed class KZ_OtherInfoClas : FeatureScreen<KZ_OtherInfoClas>, IWindow
{
    private const int LoadEverything = 19;

    /// <summary>
    /// The distance of the first button from the upper edge, the distance between two buttons, and the space below the last one,
    /// for which all move up in a low window.
    /// </summary>
    private const float First = 550, Step = 140, Below = 314;

    private const float Pause = 0.1f;

    [Child("Button{0}")] private readonly UIFadeInOut[] buttons = null!;

    private UIFadeInOut[] CommFadeInOut = [];

    public static string Layout => "OtherInfoLayer";

    public static string Anchor => "Anchor (UpperCenter)";

    private static bool IsJapanese => KZ_ProjectSetting.Instance.localization == KZ_Localization.Japanese;

    /// <summary>The numbers of the buttons that the player's language has.</summary>
    private static int[] Entries => KZ_ProjectSetting.Instance.localization switch
    {
        KZ_Localization.Japanese => [1, 2, 3, 4, 5, 7],
        KZ_Localization.TraditionalChinese => [5, 6, 7],
        _ => [5, 7],
    };

    public void Button1() => KZ_RegulationClass.CreateUI()?.ShowRegulation();

    public void Button2() => KZ_RegulationClass.CreateUI()?.ShowRegulationShopping();

    public void Button3() => KZ_RegulationClass.CreateUI()?.ShowRegulationUseMoney();

    public void Button4() => KZ_AgeConfirmClass.CreateUI()?.ShowChooseAge();

    /// <summary>Japanese players get help by mail, others on the web.</summary>
    public void Button5()
    {
        if (IsJapanese)
        {
            KZ_ReportDialog2Class.CreateUI()?.Show();
        }
        else
        {
            KZ_ReportDialogClass.CreateUI()?.Show();
        }
    }

    public void Button6() => KZ_StaffClass.CreateUI()?.Show();

    public void Button7() => KZ_MessageDialogClass.Show(ST.sys(LoadEverything), LoadPatchScene);

    protected override void OnCreated()
    {
        base.OnCreated();
        CommFadeInOut = [.. Entries.Select(number => buttons[number - 1])];
        foreach (UIFadeInOut button in buttons)
        {
            (button.Node.Active, button.Node.X) = (CommFadeInOut.Contains(button), Away);
        }
    }

    /// <summary>The window can become lower while the menu is open.</summary>
    protected override void OnFrame()
    {
        float first = Math.Min(First, ScreenCmd.HightUI() - Below - Step * (CommFadeInOut.Length - 1));
        for (int i = 0; i < CommFadeInOut.Length; i++)
        {
            CommFadeInOut[i].Node.Y = -first - Step * i;
        }
    }

    protected override void Enter() => StartTask(Fly(Away, 0, true));

    protected override IEnumerator Leave()
    {
        yield return Fly(0, -Away, false);
        yield return new Func<bool>(CommFadeInOut[^1].IsMoveEnd);
    }

    private static void LoadPatchScene()
    {
        KZ_DownLoadPatchClass.downLoadAll = true;
        Game.Current.World.LoadScene("KZ_DownPatchScene");
    }

    private IEnumerator Fly(float from, float to, bool delay)
    {
        foreach (UIFadeInOut button in CommFadeInOut)
        {
            button.MoveEffect(from, to, UIFadeInOut.DefSpeed, delay);
            yield return Pause;
        }
    }
}
