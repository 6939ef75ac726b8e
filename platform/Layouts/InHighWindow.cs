namespace Lanterns.Platform;

/// <summary>Where its object stands in the highest window, and how large it is there; in a lower one it is in between.</summary>
public sealed class InHighWindow : FollowsHeight
{
    protected override float Gone(float high) => (high - Screen.UsualHeight) / (Screen.HighestHeight - Screen.UsualHeight);
}
