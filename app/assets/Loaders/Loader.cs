namespace Lanterns.App;

/// <summary>
/// Loads one file at a time for an object. Start a load, check <see cref="Loaded"/> once a frame, take the result, then call
/// <see cref="Reset"/>. Downloaded files are preferred to those that came with the game. If there is neither, the result is null.
/// </summary>
public abstract class Loader : Component
{
    /// <summary>The load has ended, with or without a result.</summary>
    public bool Loaded { get; protected set; }

    public virtual void Reset() => Loaded = false;

    protected override void OnDestroyed() => Reset();
}
