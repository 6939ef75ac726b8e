namespace Lanterns.Platform;

/// <content>Lets rows fly in and out one after another.</content>
public sealed partial class ListView
{
    private const float SlideSeconds = 0.4f, SlideWay = 1100;

    /// <summary>
    /// The rows on their way: from where the list was scrolled to, for how many seconds, and whether they come or go.
    /// </summary>
    private (float From, float Time, bool Comes)? slide;

    /// <summary>Whether rows fly in whenever something new is shown.</summary>
    public bool Enters { get; set; }

    /// <summary>Seconds between two rows.</summary>
    public float Apart { get; set; } = 0.06f;

    /// <summary>Seconds before the first row.</summary>
    public float Delay { get; set; }

    /// <summary>Lets the rows fly in from the right. A task can wait for it.</summary>
    public Tween Enter() => Slide(true, Delay);

    /// <summary>
    /// Lets the rows fly out to the right, where they stay until something new is shown or they enter again.
    /// </summary>
    public Tween Leave() => Slide(false, 0);

    private Tween Slide(bool comes, float delay)
    {
        Game.Tweens.Stop(this);
        float seconds = delay + SlideSeconds + Apart * MathF.Ceiling(area.VisibleLength * Thousand / Pitch);
        float from = area.Position * Thousand;
        Show(0);
        return Game.Tweens.Add(this, seconds, done => Show(done)).With(Ease.Even);

        void Show(float done)
        {
            slide = comes && done == 1 ? null : (from, done * seconds - delay, comes);
            area.Arrived = 1 - AwayAt(from) / SlideWay;
            Place(cells);
            Place(headings);
        }
    }

    /// <summary>How far a row is still to the right of its place.</summary>
    private float AwayAt(float along)
    {
        if (slide is not { } now)
        {
            return 0;
        }
        float row = Math.Max(0, (along - now.From) / Pitch);
        float time = Math.Clamp((now.Time - row * Apart) / SlideSeconds, 0, 1);
        return SlideWay * (now.Comes ? 1 - Ease.SineOut.Of(time) : Ease.SineIn.Of(time));
    }
}
