namespace Lanterns.Platform;

/// <summary>
/// Says where its object stands in the highest window, and how large it is there. Up to that height it moves along.
/// </summary>
public sealed class InHighWindow : FollowsHeight
{
    protected override float Gone(float high) => (high - Screen.UsualHeight) / (Screen.HighestHeight - Screen.UsualHeight);
}
