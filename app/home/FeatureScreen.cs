namespace Lanterns.App;

/// <summary>
/// A screen that home shows between its bars, one at a time. <see cref="KZ_MainButtonBarClass"/> makes, shows, hides and
/// destroys it. A class only says what is on it, and how it comes and goes if it doesn't slide from right to left.
/// </summary>
public abstract class FeatureScreen<TSelf> : Window<TSelf>
    where TSelf : FeatureScreen<TSelf>, IWindow
{
    /// <summary>Screens leave faster than they come: the player is already waiting for the next one.</summary>
    protected const float Haste = 2.2f;

    /// <summary>In front of every part of the next screen, but behind the bars.</summary>
    private const float BehindBars = 150;

    /// <summary>Its name, which the back bar shows while the screen is open.</summary>
    [Child("Title", Optional = true)] protected readonly Node? TitleLayer = null;
    [Child(Optional = true)] private readonly UIFadeInOut? slide = null;

    /// <summary>
    /// Out of sight on the right; <c>-Away</c> on the left. A screen waits there until the server has sent its contents.
    /// </summary>
    protected static float Away => ScreenCmd.Outside(1100);

    /// <summary>It is on its way out.</summary>
    public bool WaitFadeOut { get; private set; }

    /// <summary>Where the back button leads; null for home.</summary>
    protected virtual Action? Back => null;

    public virtual void Show()
    {
        (WaitFadeOut, Node.Speed) = (false, 1);
        ShowTitle();
        Node.Active = true;
        Enter();
    }

    /// <summary>Leaves, so that the next screen can come. Further calls do nothing.</summary>
    public void Hide()
    {
        if (!WaitFadeOut)
        {
            (WaitFadeOut, Node.Speed) = (true, Haste);
            KZ_BackBarClass.Hide();
            StartTask(HideEffect());
        }
    }

    /// <summary>Leaves a fading picture of itself over whatever replaces it.</summary>
    public void GiveWay()
    {
        // A screen without a sky of its own fades together with the one behind it.
        if (!Node.GetAll<PlaceView>().Any(static sky => sky.Node.IsActiveInTree) && KZ_HomeMainClass.instance?.Sky is { } sky)
        {
            Game.Stage.FadeOut(sky, sky.Position.Z - BehindBars - 1);
        }
        Game.Stage.FadeOut(Node, Node.Position.Z - BehindBars);
    }

    /// <summary>Shows the title in the back bar, and sets where its button leads.</summary>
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

    /// <summary>
    /// Slides in. A screen that waits for the server calls this later; if the player has left meanwhile, it stays out of sight.
    /// </summary>
    protected virtual void Enter()
    {
        if (!WaitFadeOut)
        {
            slide?.MoveEffect(Away, 0, true);
        }
    }

    /// <summary>Ends when the screen is out of sight.</summary>
    protected virtual IEnumerator Leave()
    {
        if (Node.X >= Away)
        {
            // It was still waiting for the server, and never visible.
            yield break;
        }
        slide?.MoveEffect(-Away, true);
        while (slide is { IsMove: true })
        {
            yield return null;
        }
    }

    /// <summary>The title may still hang in the back bar.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        TitleLayer?.Destroy();
    }

    private IEnumerator HideEffect()
    {
        // A second tap would open something on a screen that is leaving.
        using Hold input = Game.Input.Lock(this);
        yield return Leave();
        // So that the next one comes without a jerk.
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
