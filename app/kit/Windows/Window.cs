namespace Lanterns.App;

/// <summary>
/// The base of windows. There is at most one of each, which is created from its layout when it is first needed. Derived classes
/// name the layout, and contain what the window does.
/// </summary>
public abstract class Window<TSelf> : Single<TSelf>, IPopup
    where TSelf : Window<TSelf>, IWindow
{
    /// <summary>How long the screen behind it takes to get dark.</summary>
    private const float DimSeconds = 0.15f;

    /// <summary>Lets tasks wait until the player has closed it.</summary>
    public static Func<bool> IsGone { get; } = static () => instance == null;

    bool IPopup.IsOpen => KeepsBackKey && Node.IsActiveInTree;

    /// <summary>While it is open, the back key belongs to it, not to the screen behind.</summary>
    protected virtual bool KeepsBackKey => false;

    /// <summary>The sound with which it opens.</summary>
    protected virtual string OpeningSound => "Dialog";

    /// <summary>Starts to unpack the pictures of its layout, as it will soon be needed.</summary>
    public static void Expect() => Game.Current.Layouts.Expect("UIPrefabs/" + TSelf.Layout);

    /// <summary>Creates the window unless it exists already. It is still hidden.</summary>
    /// <returns>null when its layout can't be read</returns>
    public static TSelf? CreateUI()
    {
        if (instance == null)
        {
            World world = Game.Current.World;
            Game.Current.Layouts.Make("UIPrefabs/" + TSelf.Layout, world.Find(TSelf.Anchor) ?? world.SceneRoot, active: false);
        }
        return instance;
    }

    public static void DestroyUI()
    {
        instance?.ShrinkOut();
        instance?.Node.Destroy();
    }

    /// <summary>Lets it fade out. Call this before hiding it.</summary>
    protected void ShrinkOut()
    {
        if (KeepsBackKey)
        {
            Game.Stage.ShrinkOut(Node);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Game.Own<Popups>().Add(this);
    }

    protected override void OnEnabled()
    {
        if (KeepsBackKey)
        {
            Opens();
        }
    }

    /// <summary>Plays its sound, and darkens what lies behind it.</summary>
    protected void Opens()
    {
        Chime.Play(OpeningSound);
        foreach (Sprite dim in Node.GetAll<Sprite>().Where(static sprite => sprite.Picture?.Name == "dim"))
        {
            dim.Color = dim.Color with { A = 0 };
            Game.Tweens.Fade(dim, 1, DimSeconds);
        }
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Game.Own<Popups>().Remove(this);
    }
}
