namespace Lanterns.Platform;

/// <summary>Where its object stands in the lowest window, and how large it is there; in a higher one it is in between.</summary>
public sealed class InLowWindow : FollowsHeight
{
    /// <summary>Nothing is in between: in every window that is lower than this, it is as in the lowest. For another order of things.</summary>
    public float Below { get; set; }

    protected override float Gone(float high) =>
        Below > 0 ? high < Below ? 1 : 0 : (Screen.UsualHeight - high) / (Screen.UsualHeight - Screen.LowestHeight);
}
