namespace Lanterns.App;

/// <summary>One of the pages about a character.</summary>
public sealed class StatusLeaf : Component
{
    public const float Speed = 4000;

    private const float PageWide = 1100;

    [Child] private readonly UIFadeInOut slide = null!;

    /// <summary>How high above the window's edge the arrows to the other pages hang.</summary>
    public float Arrows { get; set; }

    /// <summary>The page is so much taller that the figure has to rise.</summary>
    public float Rise { get; set; }

    /// <summary>It takes the room of the skills, which make way.</summary>
    public bool IsLong { get; set; }

    public bool IsMoving => slide.IsMove;

    /// <summary>Comes from the side, or leaves to it: as far as this window goes, and in the same time.</summary>
    /// <param name="side">1: the right</param>
    public void Move(int side, bool comes)
    {
        float away = side * ScreenCmd.Outside(PageWide);
        Node.Active = true;
        slide.MoveEffect(comes ? away : 0, comes ? 0 : away, Speed, false);
    }

    /// <summary>A wide window would show who waits at its side.</summary>
    protected override void OnFrame() => Node.Active = slide.IsMove || Node.X == 0;
}
