namespace Lanterns.Platform;

/// <summary>
/// A component of which the game has one for its whole life. It makes itself when first asked for, unless a scene brought it
/// along; a second one takes its own object away.
/// </summary>
public abstract class Lasting<TSelf> : Single<TSelf>
    where TSelf : Lasting<TSelf>, new()
{
    public static TSelf Instance => instance ?? new Node(ObjectName, Game.Current.World.Root).Add<TSelf>();

    /// <summary>"KZ_StringTable" lives on the object "StringTable".</summary>
    private static string ObjectName => typeof(TSelf).Name[(typeof(TSelf).Name.IndexOf('_') + 1)..];

    protected internal sealed override void OnCreated()
    {
        if (instance != null && instance != this)
        {
            Node.Destroy();
            return;
        }
        base.OnCreated();
        Node.Keep();
        OnFirst();
    }

    /// <summary>Called at once when it has become the game's one.</summary>
    protected virtual void OnFirst()
    {
    }
}
