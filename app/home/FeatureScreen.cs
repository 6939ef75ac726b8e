namespace Lanterns.App;

/// <summary>
/// A screen that home shows between its bars, one at a time. <see cref="KZ_MainButtonBarClass"/> makes, shows, hides and
/// destroys it. A class says only what is on it, and how it comes and goes if that isn't a slide from right to left.
/// </summary>
public abstract class FeatureScreen<TSelf> : Window<TSelf>
    where TSelf : FeatureScreen<TSelf>, IWindow
{
    /// <summary>It leaves faster than it came: the player is on the way to the next.</summary>
    protected const float Haste = 2.2f;

    /// <summary>Nearer than all parts of the next screen, further than the bars.</summary>
    private const float BehindBars = 150;

    /// <summary>Its name, which the back bar shows while the screen is open.</summary>
    [Child("Title", Optional = true)] protected readonly Node? TitleLayer = null;
    [Child(Optional = true)] private readonly UIFadeInOut? slide = null;

    /// <summary>It is on its way out.</summary>
    public bool WaitFadeOut { get; private set; }

    /// <summary>Where the back button leads; home when left out.</summary>
    protected virtual Action? Back => null;

    public virtual void Show()
    {
        (WaitFadeOut, Node.Speed) = (false, 1);
        ShowTitle();
        Node.Active = true;
        Enter();
    }

    /// <summary>Leaves, however often it is called, once; then the next screen can come.</summary>
    public void Hide()
    {
        if (!WaitFadeOut)
        {
            (WaitFadeOut, Node.Speed) = (true, Haste);
            KZ_BackBarClass.Hide();
            StartTask(HideEffect());
        }
    }

    /// <summary>It fades over whatever covers it or takes its place right after this.</summary>
    public void GiveWay()
    {
        // Without a sky of its own it fades with the one behind it.
        if (!Node.GetAll<PlaceView>().Any(static sky => sky.Node.IsActiveInTree) && KZ_HomeMainClass.instance?.Sky is { } sky)
        {
            Game.Stage.FadeOut(sky, sky.Position.Z - BehindBars - 1);
        }
        Game.Stage.FadeOut(Node, Node.Position.Z - BehindBars);
    }

    /// <summary>Hangs the name into the back bar, whose button leads where this screen says.</summary>
    protected void ShowTitle()
    {
        if (TitleLayer == null)
        {
            return;
        }
        if (Back is { } back)
        {
            KZ_BackBarClass.Show(back, TitleLayer);
        }
        else
        {
            KZ_BackBarClass.Show(TitleLayer);
        }
    }

    protected virtual void Enter() => slide?.MoveEffect(ScreenCmd.Outside(1100), 0, UIFadeInOut.DefSpeed, true);

    /// <summary>Ends when nothing of it is seen any more.</summary>
    protected virtual IEnumerator Leave()
    {
        slide?.MoveEffect(0, -ScreenCmd.Outside(1100), UIFadeInOut.DefSpeed, true);
        while (slide is { IsMove: true })
        {
            yield return null;
        }
    }

    /// <summary>A title that still hangs in the back bar goes with its screen.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        TitleLayer?.Destroy();
    }

    private IEnumerator HideEffect()
    {
        // A second tap would open something on a screen that is gone.
        using Hold input = Game.Input.Lock(this);
        yield return Leave();
        // So the next one comes without a halt.
        while (Game.Assets.AwaitsPictures)
        {
            yield return null;
        }
        GiveWay();
        WaitFadeOut = false;
        TitleLayer?.SetParent(Node);
        TitleLayer?.Active = false;
        Node.Active = false;
        KZ_MainButtonBarClass.instance?.HideComplete();
    }
}
