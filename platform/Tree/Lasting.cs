namespace Lanterns.Platform;

/// <summary>
/// A component of which there is one for the whole life of the game. It is made when first asked for, unless a scene
/// contains it. A second one destroys its own object.
/// </summary>
public abstract class Lasting<TSelf> : Single<TSelf>
    where TSelf : Lasting<TSelf>, new()
{
    public static TSelf Instance => instance ?? new Node(ObjectName, Game.Current.World.Root).Add<TSelf>();

    /// <summary>"KZ_StringTable" is on the object "StringTable".</summary>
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

    /// <summary>Called when the game's only one was created.</summary>
    protected virtual void OnFirst()
    {
    }
}
