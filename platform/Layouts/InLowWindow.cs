namespace Lanterns.Platform;

/// <summary>
/// Says where its object stands in the lowest window, and how large it is there. Down to that height it moves along.
/// </summary>
public sealed class InLowWindow : FollowsHeight
{
    /// <summary>
    /// If set, it jumps instead of moving along: every window lower than this counts as the lowest. For screens that
    /// arrange things differently there.
    /// </summary>
    public float Below { get; set; }

    protected override float Gone(float high) =>
        Below > 0 ? high < Below ? 1 : 0 : (Screen.UsualHeight - high) / (Screen.UsualHeight - Screen.LowestHeight);
}
