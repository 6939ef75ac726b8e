namespace Lanterns.App;

/// <summary>One of the guide's three layers: parts for its hints, and a hand and a bubble that they share.</summary>
public sealed class TutorialLayer : Component
{
    /// <summary>So much nearer than what it is about.</summary>
    private const float Above = 60;

    /// <summary>How far the hand is turned where it comes from the side, in degrees.</summary>
    private const float SideTurn = 75;

    [Child("ArrowAnchor")] private readonly Node arrow = null!;
    [Child("Drama")] private readonly TutorialBubble bubble = null!;

    private HintPart? part;

    public void Show(HintPart part, string words, bool goesOn)
    {
        this.part = part;
        part.Forget();
        Node.Active = true;
        bubble.Say(words, goesOn);
    }

    public void Hide()
    {
        part = null;
        arrow.Active = bubble.Node.Active = false;
    }

    protected override void OnCreated() => Hide();

    protected override void OnLateFrame()
    {
        if (part == null)
        {
            return;
        }
        bool isSeen = part.IsSeen;
        if (isSeen)
        {
            Node.Z = Math.Min(0, part.Nearness - Above);
            Vector4 target = part.Follow();
            float middle = Node.FromWorld(Vector3.Zero).Y;
            if (part.Points)
            {
                bubble.PointAt(target, middle);
                Point(target, middle);
            }
            else
            {
                bubble.Cover(part.Node.Y);
            }
        }
        bubble.Appear(isSeen);
        arrow.Active = isSeen && part.Points;
    }

    /// <summary>From below; where the bubble is below, from the side of the screen's middle.</summary>
    private void Point(Vector4 target, float middle)
    {
        Vector3 place = part!.Node.Position;
        float aside = place.X > 0 ? -SideTurn : SideTurn;
        arrow.Position = place with { Z = arrow.Z };
        arrow.Angles = new(0, 0, (target.Y + target.W) / 2 < middle ? 0 : aside);
    }
}
