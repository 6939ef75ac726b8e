using System.Globalization;

namespace Lanterns.App;

/// <summary>A number that runs to its new value: coins that are earned or spent.</summary>
public sealed class RunningNumber : Component
{
    private const float SecondsATick = 0.05f;

    /// <summary>Octaves by which the clicks climb until all is counted: a fifth.</summary>
    private const float Climb = 7 / 12f;

    private float ticked;

    /// <summary>How it is written, such as "+{0}".</summary>
    public string Form { get; set; } = "{0:#,0}";

    public float Seconds { get; set; } = 0.5f;

    /// <summary>Clicks while it runs.</summary>
    public SoundClip? Tick { get; set; }

    public int Value { get; private set; }

    /// <summary>Shows it at once.</summary>
    public void Show(int value)
    {
        Game.Tweens.Stop(this);
        Write(value);
    }

    /// <summary>Runs there from where it is. A task can wait for it.</summary>
    public Tween RunTo(int value)
    {
        int from = Value;
        Game.Tweens.Stop(this);
        ticked = 0;
        return Game.Tweens.Add(this, Seconds, done =>
        {
            Write(done == 1 ? value : (int)(from + ((double)value - from) * done));
            if (done * Seconds - ticked >= SecondsATick && Tick != null)
            {
                ticked = done * Seconds;
                Game.Speaker.Play(Tick, Game.Own<ButtonSounds>().Volume, done * Climb, false);
            }
        }).With(Ease.Even);
    }

    private void Write(int value)
    {
        Value = value;
        Get<Text>()!.Words = string.Format(CultureInfo.InvariantCulture, Form, value);
    }
}
