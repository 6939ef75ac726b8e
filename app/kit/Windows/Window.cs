namespace Lanterns.App;

/// <summary>
/// A window of which there is one at a time, made from a layout when it is first needed. A class says only which layout it
/// is, and what it does.
/// </summary>
public abstract class Window<TSelf> : Single<TSelf>, IPopup
    where TSelf : Window<TSelf>, IWindow
{
    /// <summary>Until what lies behind it has become dark.</summary>
    private const float DimSeconds = 0.15f;

    /// <summary>For tasks that wait until the player has closed it.</summary>
    public static Func<bool> IsGone { get; } = static () => instance == null;

    bool IPopup.IsOpen => KeepsBackKey && Node.IsActiveInTree;

    /// <summary>While it is open, the back key belongs to it and not to the screen behind.</summary>
    protected virtual bool KeepsBackKey => false;

    /// <summary>What is heard when it opens over the screen.</summary>
    protected virtual string OpeningSound => "Dialog";

    /// <summary>Reads its layout: whoever makes it a little later finds its pictures unpacked.</summary>
    public static void Expect() => Game.Current.Layouts.Expect("UIPrefabs/" + TSelf.Layout);

    /// <summary>Makes it, hidden, unless it is there already.</summary>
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
        instance?.LetGo();
        instance?.Node.Destroy();
    }

    /// <summary>To be called before it is hidden: it goes as softly as it came.</summary>
    protected void LetGo()
    {
        if (KeepsBackKey)
        {
            Game.Stage.LetGo(Node);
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

    /// <summary>It is heard, and what lies behind it gets dark.</summary>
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
