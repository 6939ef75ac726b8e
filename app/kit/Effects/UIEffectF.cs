namespace Lanterns.App;

/// <summary>Bobs up and down in slow arcs. It has a jewel that shows whether its button is visible.</summary>
public sealed class UIEffectF : Component
{
    private const float Arc = 10;

    private float orgY;
    private int dir = 1;

    public Node? Button { get; set; }

    /// <summary>The jewel while the button is visible.</summary>
    public Node? Jewel { get; set; }

    /// <summary>The jewel while it isn't.</summary>
    public Node? JewelB { get; set; }

    /// <summary>Starts at a random point of the arc, so that neighbours move differently.</summary>
    public bool RandomOnAwake { get; set; }

    public float Speed { get; set; } = 1;

    /// <summary>Four times the arc's height.</summary>
    public float Limit { get; set; } = 100;

    public float MoveTime { get; set; }

    protected override void OnStart()
    {
        orgY = Node.Y;
        if (RandomOnAwake)
        {
            MoveTime = Game.RandomForShow.Whole(0, 19);
            OnFrame();
        }
    }

    protected override void OnFrame()
    {
        MoveTime += Delta * Speed;
        if (MoveTime > Arc)
        {
            MoveTime -= Arc;
            dir = -dir;
        }
        float u = MoveTime / Arc;
        Node.Y = orgY + Limit * dir * (u - u * u);
        if (Button != null)
        {
            Show(Jewel, Button.Active);
            Show(JewelB, !Button.Active);
        }
    }

    private static void Show(Node? jewel, bool isShown)
    {
        if (jewel != null)
        {
            jewel.Active = isShown;
        }
    }
}
