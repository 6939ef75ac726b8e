namespace Lanterns.App;

/// <summary>One of the pages about a character.</summary>
public sealed class StatusLeaf : Component
{
    public const float Speed = 4000;

    private const float PageWide = 1100;

    [Child] private readonly UIFadeInOut slide = null!;

    /// <summary>The height of the arrows to the other pages above the window's edge.</summary>
    public float Arrows { get; set; }

    /// <summary>How far the figure has to rise, because the page is taller.</summary>
    public float Rise { get; set; }

    /// <summary>It needs the room of the skills, which then move away.</summary>
    public bool IsLong { get; set; }

    public bool IsMoving => slide.IsMove;

    /// <summary>Slides the page in or out. That takes equally long in any window.</summary>
    /// <param name="side">1 for the right, -1 for the left</param>
    public void Move(int side, bool comes)
    {
        float away = side * ScreenCmd.Outside(PageWide);
        Node.Active = true;
        slide.MoveEffect(comes ? away : 0, comes ? 0 : away, Speed, false);
    }

    /// <summary>A page at the side would be visible in a wide window.</summary>
    protected override void OnFrame() => Node.Active = slide.IsMove || Node.X == 0;
}
