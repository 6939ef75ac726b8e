namespace Lanterns.App;

/// <summary>
/// Fetches one thing at a time for the object that shows it. Start a load, look once a frame whether it has
/// <see cref="Loaded"/>, take the result, <see cref="Reset"/>. Downloaded files go before those that came with the game; without
/// either there is no result, and nothing is to be shown.
/// </summary>
public abstract class Loader : Component
{
    /// <summary>The load has ended, whatever came of it.</summary>
    public bool Loaded { get; protected set; }

    public virtual void Reset() => Loaded = false;

    protected override void OnDestroyed() => Reset();
}
