namespace Lanterns.Platform;

/// <summary>Lets a button click again and again while it is held: for counts that go up and down.</summary>
public sealed class HoldRepeats : Component
{
    private float left;

    /// <summary>Seconds of real time until it begins to repeat.</summary>
    public float After { get; set; } = 0.5f;

    /// <summary>Seconds between two clicks.</summary>
    public float Every { get; set; } = 0.1f;

    /// <summary>Whether it is repeating now.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>
    /// Called when the finger is lifted after at least one repeat: the time to report them all at once.
    /// </summary>
    public Action? Ended { get; set; }

    protected internal override void OnCreated()
    {
        Button button = Get<Button>()!;
        button.HoldSeconds = After;
        button.Held = () => (IsHeld, left) = (true, 0);
        button.Released += End;
    }

    protected internal override void OnFrame()
    {
        if (!IsHeld)
        {
            return;
        }
        left -= Game.Clock.RealDelta;
        if (left <= 0)
        {
            // After a hang it goes on with one click, not with all that were missed.
            left = Math.Max(0, left + Every);
            Get<Button>()!.Again();
        }
    }

    private void End()
    {
        if (IsHeld)
        {
            IsHeld = false;
            Ended?.Invoke();
        }
    }
}
