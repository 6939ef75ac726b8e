using System.Collections;

namespace Lanterns.Platform;

/// <summary>
/// A part of an object that does something. The world calls the methods below. A class overrides those it needs; the
/// others cost nothing.
/// </summary>
public abstract class Component
{
    private bool enabled = true;

    /// <summary>The object that this belongs to.</summary>
    public Node Node { get; internal set; } = null!;

    /// <summary>If false, it gets no frames, but its tasks go on.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled != value)
            {
                enabled = value;
                Node?.World?.Refresh(this);
            }
        }
    }

    /// <summary>It was removed from the tree forever.</summary>
    public bool IsDestroyed { get; internal set; }

    /// <summary>It is in the tree, its object is active, and it is enabled.</summary>
    public bool IsLive { get; internal set; }

    public Game Game => Node.World?.Game ?? Game.Current;

    /// <summary>How many seconds this frame takes for its object: see <see cref="Node.Speed"/>.</summary>
    protected internal float Delta => Game.Clock.Delta * Node.Pace;

    internal bool HasStarted { get; set; }

    /// <inheritdoc cref="CallbackLists"/>
    internal (int Callbacks, int Turn) Listed { get; set; }

    /// <summary>How often one of its callbacks has failed.</summary>
    internal int Faults { get; set; }

    /// <summary>How many of its tasks are running.</summary>
    internal int Tasks { get; set; }

    /// <summary>Starts a task, and at once runs it up to its first wait.</summary>
    public GameTask StartTask(IEnumerator routine) => Game.Tasks.Start(this, routine);

    public void StopTask(string name) => Game.Tasks.Stop(this, name);

    public void StopTasks() => Game.Tasks.Stop(this);

    public T? Get<T>()
        where T : class => Node.Get<T>();

    /// <summary>
    /// Called as soon as the object is added to the tree, active or not, and for parents before their children.
    /// </summary>
    protected internal virtual void OnCreated()
    {
    }

    protected internal virtual void OnEnabled()
    {
    }

    /// <summary>Called before its first frame.</summary>
    protected internal virtual void OnStart()
    {
    }

    /// <summary>Called 50 times a second of game time, whatever the frame rate.</summary>
    /// <param name="seconds">the length of the step for its object</param>
    protected internal virtual void OnFixedStep(float seconds)
    {
    }

    protected internal virtual void OnFrame()
    {
    }

    /// <summary>Called after all frames and tasks.</summary>
    protected internal virtual void OnLateFrame()
    {
    }

    protected internal virtual void OnDisabled()
    {
    }

    protected internal virtual void OnDestroyed()
    {
    }

    /// <summary>Called when the game was sent to the background, or brought back.</summary>
    protected internal virtual void OnPaused(bool paused)
    {
    }

    /// <summary>Called when the player closes the game.</summary>
    protected internal virtual void OnQuit()
    {
    }

    /// <summary>
    /// Called on a new copy before it is added to the tree, to clear what two components can't share.
    /// </summary>
    protected internal virtual void OnCopied()
    {
    }

    internal Component Clone()
    {
        var copy = (Component)MemberwiseClone();
        copy.IsLive = copy.HasStarted = copy.IsDestroyed = false;
        copy.Tasks = copy.Faults = 0;
        return copy;
    }
}
