namespace Lanterns.App;

/// <summary>Scrolls a background endlessly. Two equal tiles take turns.</summary>
public sealed class KZ_3DBGLayer : Component
{
    /// <summary>Tiles move by whole steps of this size, or rounding would open a gap between them.</summary>
    private const float Step = 1 / 128f;

    private float totalMove;

    /// <summary>The left and the right tile.</summary>
    public Node?[] BgObject { get; set; } = new Node?[2];

    /// <summary>Of one tile.</summary>
    public float Width { get; set; }

    /// <summary>Units a second.</summary>
    public float Speed { get; set; }

    public float SpeedFactor { get; set; } = 1;

    public bool IsScrolling { get; set; }

    public bool AlwaysScroll { get; set; }

    public void StartScroll() => IsScrolling = true;

    public void StopScroll() => IsScrolling = AlwaysScroll;

    protected override void OnFrame()
    {
        if (!IsScrolling || Speed <= 0)
        {
            return;
        }
        float step = Delta * Speed * SpeedFactor;
        step -= step % Step;
        totalMove += step;
        bool swaps = totalMove > Width;
        Move(BgObject[0], swaps ? 2 * Width - step : -step);
        Move(BgObject[1], -step);
        if (swaps)
        {
            totalMove -= Width;
            (BgObject[0], BgObject[1]) = (BgObject[1], BgObject[0]);
        }
    }

    private static void Move(Node? tile, float x)
    {
        if (tile != null)
        {
            tile.WorldPosition += new Vector3(x, 0, 0);
        }
    }
}
