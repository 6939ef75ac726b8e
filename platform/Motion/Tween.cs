namespace Lanterns.Platform;

/// <summary>One gradual change: see <see cref="Tweens"/>. A task can wait for it with <c>yield return</c>.</summary>
public sealed class Tween
{
    private readonly Action<float> show;
    private readonly float seconds;
    private float time;
    private float delay;
    private Ease ease = Ease.SineOut;
    private bool returns;
    private Action? then;

    internal Tween(object owner, float seconds, Action<float> show)
    {
        (Owner, this.seconds, this.show) = (owner, seconds, show);
        Node = owner as Node ?? (owner as Component)?.Node;
    }

    /// <summary>What it changes. When that is destroyed, the tween ends.</summary>
    public object Owner { get; }

    public bool IsDone { get; private set; }

    internal Node? Node { get; }

    public Tween With(Ease ease)
    {
        this.ease = ease;
        return this;
    }

    /// <summary>Waits this long before it starts.</summary>
    public Tween After(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Goes back the same way, in the same time.</summary>
    public Tween ThereAndBack()
    {
        returns = true;
        return this;
    }

    public Tween Then(Action then)
    {
        this.then = then;
        return this;
    }

    /// <summary>Jumps to its end.</summary>
    public void Finish()
    {
        time = float.MaxValue;
        Advance(0);
    }

    /// <summary>Ends it without another change, and without calling what was to come then.</summary>
    public void Stop() => IsDone = true;

    internal void Advance(float delta)
    {
        if (Owner is Node { IsDestroyed: true } or Component { IsDestroyed: true })
        {
            IsDone = true;
        }
        if (IsDone)
        {
            return;
        }
        time += delta * (Node?.Pace ?? 1);
        float done = seconds <= 0 ? 1 : Math.Clamp((time - delay) / seconds, 0, returns ? 2 : 1);
        if (time < delay)
        {
            return;
        }
        IsDone = seconds <= 0 || done == (returns ? 2 : 1);
        show(ease.Of(IsDone && returns ? 0 : done > 1 ? 2 - done : done));
        if (IsDone)
        {
            then?.Invoke();
        }
    }
}
