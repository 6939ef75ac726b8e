namespace Lanterns.Platform;

/// <summary>How far a clip has played.</summary>
internal struct Playhead
{
    private float time;

    /// <summary>Triggers up to this time have been reported.</summary>
    private float told;

    public float Time
    {
        readonly get => time;
        set => time = told = value;
    }

    public bool IsMoving { get; private set; }

    public void Start() => (time, told, IsMoving) = (0, -1, true);

    public void Stop() => IsMoving = false;

    /// <summary>Moves on. Stops at the end of a clip that doesn't loop.</summary>
    public void Advance(float passed, float seconds, bool loops)
    {
        time += passed;
        if (time >= seconds)
        {
            IsMoving = loops && seconds > 0;
            time = IsMoving ? time % seconds : seconds;
        }
    }

    /// <summary>Reports the triggers that it has passed since the last call.</summary>
    public void Report(IReadOnlyList<Trigger>? triggers, Action<string>? listener)
    {
        (float from, float to) = (told, time);
        told = time;
        for (int i = 0; i < triggers?.Count; i++)
        {
            float at = triggers[i].Time;
            if (from <= to ? at > from && at <= to : at > from || at <= to)
            {
                listener?.Invoke(triggers[i].Tag);
            }
        }
    }
}
