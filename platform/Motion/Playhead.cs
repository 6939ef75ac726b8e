namespace Lanterns.Platform;

/// <summary>Where a clip stands.</summary>
internal struct Playhead
{
    public float Time;

    public bool IsMoving { get; private set; }

    public void Start() => (Time, IsMoving) = (0, true);

    public void Stop() => IsMoving = false;

    /// <summary>A clip that doesn't loop comes to rest at its end.</summary>
    public void Advance(float passed, float seconds, bool loops)
    {
        Time += passed;
        if (Time >= seconds)
        {
            IsMoving = loops && seconds > 0;
            Time = IsMoving ? Time % seconds : seconds;
        }
    }
}
