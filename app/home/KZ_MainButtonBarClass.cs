namespace Lanterns.App;

/// <summary>
/// Home's lower bar, which also changes the screens. The new screen waits until the old one has left. If the player asks for
/// another one meanwhile, that one comes instead.
/// </summary>
public sealed partial class KZ_MainButtonBarClass : Single<KZ_MainButtonBarClass>
{
    /// <summary>Far enough down to be out of sight.</summary>
    private const float Below = -300;

    private HomeScreen? current, next;
    private Action? showNext;
    private bool skipsExit;

    /// <summary>The next change of screen empties the icon cache.</summary>
    public bool ClearIcon { get; set; } = true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Opens this screen. Does nothing if it is open already, or outside of home.</summary>
    public static void To(HomeTarget target)
    {
        if (instance is { } bar)
        {
            (Game.Own<Features>().FindOpenable(target)?.Opener ?? (() => bar.Open(target)))();
        }
    }

    /// <summary>
    /// The same, for a caller that has something to tell the screen:
    /// <code>KZ_MainButtonBarClass.To&lt;KZ_AudioOptionLayer&gt;(HomeTarget.Volume, sound => sound.Show(place));</code>
    /// </summary>
    public static void To<T>(HomeTarget target, Action<T> show)
        where T : FeatureScreen<T>, IWindow =>
        instance?.Open(target, () => show(FeatureScreen<T>.instance!));

    /// <summary>Sends the current screen away.</summary>
    public void CurrentHide()
    {
        if (current is { IsOpen: true } && !skipsExit)
        {
            current.Hide();
        }
        else
        {
            HideComplete();
        }
    }

    /// <summary>The screen has left: the next one can come.</summary>
    public void HideComplete()
    {
        current?.Destroy();
        (current, skipsExit) = (null, false);
        if (ClearIcon)
        {
            KZ_AssetsBundleManageClass.instance.Clear();
        }
        ClearIcon = true;
        if (next is { } screen)
        {
            (current, next) = (screen, null);
            JX_BGMClass.instance?.Play(screen.Music);
            screen.Create();
            (showNext ?? screen.Show)();
            ShowCurrent(screen.Button);
        }
    }

    /// <summary>Moves the bar away for a screen that needs all the room.</summary>
    public void Hide()
    {
        Game.Stage.SlideOut(Node, new(0, Below));
        Game.Tweens.Stop(Node);
        Node.Position = new(0, -800, 3000);
    }

    public void ShowfromHide()
    {
        if (Node.Y != 0)
        {
            Node.Position = new(0, Below, 100);
            Game.Tweens.Move(Node, new(0, 0, 100), 0.2f);
        }
    }

    /// <param name="show">how to show it, if not in its usual way</param>
    internal void Open(HomeTarget target, Action? show = null)
    {
        HideAllSubBar();
        // Home can't start without a screen: if this one is closed to the player, home itself opens.
        Features features = Game.Own<Features>();
        HomeScreen? screen = features.FindScreen(target) ?? (current == null ? features.FindScreen(HomeTarget.Home) : null);
        if (screen is { IsOpen: false })
        {
            // The player may come from a link in the news.
            KZ_NoticeMainClass.instance?.CloseButton();
            KZ_TutorialClass.CloseAllLayer();
            ClearIcon &= !screen.KeepsIcons;
            (next, showNext) = (screen, show);
            Game.Assets.ReleaseUnused();
            // Unpacks the new screen's pictures while the old one leaves.
            screen.Expect();
            CurrentHide();
        }
    }
}
