namespace Lanterns.App;

/// <summary>The back button and the title of the current screen. Each screen lends its title while it is open.</summary>
public sealed class KZ_BackBarClass : Single<KZ_BackBarClass>
{
    private const float LeastRibbon = 460, AroundTitle = 150;

    [Child] private readonly UIFadeInOut BackBarFadeInOut = null!;
    [Child] private readonly KZ_BackButtonClass BackButtonChecker = null!;
    [Child("NormalTitle")] private readonly Node NormalTitle = null!;
    [Child("BackBarTitle")] private readonly Node BackBarTitle = null!;
    [Child("BattleTitle")] private readonly Node BattleTitle = null!;
    [Child("BackBar")] private readonly Node BackBar = null!;

    private Action? CallBack;
    private bool IsFadeOut;

    private static float Outside => -ScreenCmd.Outside(700);

    /// <summary>With a button that leads home.</summary>
    public static void Show(Node title) => instance?.Open(instance.NormalTitle, title, null);

    public static void Show(Action callBack, Node title) => instance?.Open(instance.BackBarTitle, title, callBack);

    public static void ShowBattle(Action callBack, Node? title = null) => instance?.Open(instance.BattleTitle, title, callBack);

    /// <summary>Shows the button without a title.</summary>
    public static void ShowBackButton(Action callBack) => instance?.Open(instance.BackBar, null, callBack);

    /// <summary>Brings it back as it was before <see cref="HideTemp"/>.</summary>
    public static void Show() => instance?.SlideIn();

    public static void Hide()
    {
        if (instance is { Node.Active: true } bar)
        {
            bar.IsFadeOut = true;
            HideTemp();
        }
    }

    /// <summary>Moves it out of the way; the back key still works.</summary>
    public static void HideTemp() => instance?.BackBarFadeInOut.MoveEffect(Outside, false);

    /// <summary>Takes it away at once.</summary>
    public static void HideImmid() => instance?.Close();

    public bool HaveCallBack() => CallBack != null;

    public void BackButtonClick()
    {
        Action? action = CallBack;
        Hide();
        (action ?? KZ_MainButtonBarClass.ToHome)();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Node.Active = false;
    }

    protected override void OnFrame()
    {
        // The bar doesn't slide far enough to hide a long title, so titles slide twice as far.
        NormalTitle.X = BackBarTitle.X = BattleTitle.X = Node.X;
        if (IsFadeOut)
        {
            if (BackBarFadeInOut.IsMoveEnd())
            {
                Close();
            }
        }
        else if (BackButtonChecker.IsBackButtonClick(false))
        {
            if (NormalTitle.Active)
            {
                KZ_MainButtonBarClass.ToHome();
            }
            else
            {
                CallBack?.Invoke();
            }
        }
    }

    private void Open(Node group, Node? title, Action? callBack)
    {
        foreach (Node other in new[] { NormalTitle, BackBarTitle, BattleTitle, BackBar })
        {
            other.Active = other == group;
        }
        if (title != null)
        {
            title.SetParent(group.Find("TitleDummy")!);
            // Screens with a button of their own up there have moved their title aside, so its x stays.
            (title.Active, title.Position) = (true, new(title.X, 0, 0));
        }
        if (group.Find<Sprite>("BG") is { } ribbon)
        {
            (ribbon.Node.Active, ribbon.Node.X) = (title != null, title?.X ?? 0);
            ribbon.Size = ribbon.Size with { X = Math.Max(LeastRibbon, (title?.Get<Text>()?.Extent.X ?? 0) + AroundTitle) };
        }
        CallBack = callBack;
        SlideIn();
    }

    private void SlideIn()
    {
        // If it is still on its way out, it turns around.
        float from = Node.Active ? Node.X : Outside;
        (IsFadeOut, Node.Active) = (false, true);
        BackBarFadeInOut.MoveEffect(from, 0, UIFadeInOut.DefSpeed, true);
    }

    private void Close() => (CallBack, IsFadeOut, Node.Active) = (null, false, false);
}
