namespace Lanterns.App;

/// <summary>The touch area over a tab: a tap chooses it, a drag moves all tabs.</summary>
public sealed class KZ_GachaTitleButton : Component
{
    /// <summary>A touch that moves less than this is a tap.</summary>
    private const float Slip = 20;

    private float pressed;

    public int Index { get; set; }

    private KZ_GachaTitleClass Titles => Node.GetAbove<KZ_GachaTitleClass>()!;

    public void DraggableButtonDown()
    {
        pressed = Node.X;
        Titles.TitleDragButtonDown(Index);
    }

    public void DraggableButtonRelease()
    {
        if (MathF.Abs(Node.X - pressed) < Slip)
        {
            Titles.SelectGacha(Index);
        }
        else
        {
            Titles.TitleDragButtonUp();
        }
    }
}
