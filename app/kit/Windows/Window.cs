namespace Lanterns.App;

/// <summary>
/// A window of which there is one at a time, made from a layout when it is first needed. A class says only which layout it
/// is, and what it does.
/// </summary>
public abstract class Window<TSelf> : Single<TSelf>, IPopup
    where TSelf : Window<TSelf>, IWindow
{
    bool IPopup.IsOpen => KeepsBackKey && Node.IsActiveInTree;

    /// <summary>While it is open, the back key belongs to it and not to the screen behind.</summary>
    protected virtual bool KeepsBackKey => false;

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

    public static void DestroyUI() => instance?.Node.Destroy();

    protected override void OnCreated()
    {
        base.OnCreated();
        Game.Own<Popups>().Add(this);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Game.Own<Popups>().Remove(this);
    }
}
