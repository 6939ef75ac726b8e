namespace Lanterns.App;

/// <summary>A round gauge: covers that fan out over the part that is still missing.</summary>
public sealed class CircleBarClass : Component
{
    private int curPos = -1;

    public Node?[] Cover { get; set; } = new Node?[10];

    /// <summary>How many degrees each cover hides.</summary>
    public int Unit { get; set; } = 30;

    /// <summary>The degrees of the whole gauge.</summary>
    public int Total { get; set; } = 270;

    /// <param name="rate">how full it is, from 0 to 1</param>
    public void SetPos(float rate)
    {
        int p = (int)((1 - rate) * Total);
        if (p == curPos)
        {
            return;
        }
        curPos = p;
        for (int i = 0; i < Cover.Length; i++)
        {
            if (Cover[i] is { } cover)
            {
                cover.Angles = new(0, 0, Math.Min(i * Unit, p));
            }
        }
    }
}
