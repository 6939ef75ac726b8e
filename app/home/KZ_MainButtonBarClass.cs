namespace Lanterns.App;

/// <summary>
/// The lower bar of home, through which every change of screen goes. The new screen waits until the old one has left; if the
/// player changes their mind meanwhile, only the last wish counts.
/// </summary>
public sealed partial class KZ_MainButtonBarClass : Single<KZ_MainButtonBarClass>
{
    /// <summary>How far down nothing of it is seen.</summary>
    private const float Below = -300;

    private HomeScreen? current, next;
    private Action? showNext;
    private bool skipsExit;

    /// <summary>Whether the next change forgets the icons.</summary>
    public bool ClearIcon { get; set; } = true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Leads there; nowhere while that is open already, or this isn't home.</summary>
    public static void To(HomeTarget target)
    {
        if (instance is { } bar)
        {
            (Game.Own<Features>().FindDoor(target)?.Way ?? (() => bar.Open(target)))();
        }
    }

    /// <summary>
    /// The same, and shows the screen with what only the caller knows:
    /// <code>KZ_MainButtonBarClass.To&lt;KZ_AudioOptionLayer&gt;(HomeTarget.Volume, sound => sound.Show(place));</code>
    /// </summary>
    public static void To<T>(HomeTarget target, Action<T> show)
        where T : FeatureScreen<T>, IWindow =>
        instance?.Open(target, () => show(FeatureScreen<T>.instance!));

    /// <summary>Sends the screen away that is shown now.</summary>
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
            ShowRoom(screen.Room);
        }
    }

    /// <summary>Takes the bar away for a screen that wants all the room.</summary>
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

    /// <param name="show">in its usual way when left out</param>
    internal void Open(HomeTarget target, Action? show = null)
    {
        HideAllSubBar();
        // The first screen of home must be one that there is.
        Features features = Game.Own<Features>();
        HomeScreen? screen = features.FindScreen(target) ?? (current == null ? features.FindScreen(HomeTarget.Home) : null);
        if (screen is { IsOpen: false })
        {
            // News may have led here.
            KZ_NoticeMainClass.instance?.CloseButton();
            KZ_TutorialClass.CloseAllLayer();
            ClearIcon &= !screen.KeepsIcons;
            (next, showNext) = (screen, show);
            Game.Assets.ReleaseUnused();
            // While the old one leaves, the pictures of the new one are unpacked.
            screen.Expect();
            CurrentHide();
        }
    }
}
