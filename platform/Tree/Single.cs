namespace Lanterns.Platform;

/// <summary>
/// A component of which the game has one at a time. <see cref="instance"/> is set as soon as it is created and null as
/// soon as it is destroyed; each game has its own.
/// </summary>
public abstract class Single<TSelf> : Component
    where TSelf : Single<TSelf>
{
    public static TSelf? instance => (TSelf?)Game.Slot<TSelf>();

    protected internal override void OnCreated() => Game.Slot<TSelf>() = this;

    protected internal override void OnDestroyed()
    {
        if (instance == this)
        {
            Game.Slot<TSelf>() = null;
        }
    }
}
