namespace Lanterns.App;

/// <summary>What a finger touches of a tab: taps choose it, drags take the whole rail along.</summary>
public sealed class KZ_GachaTitleButton : Component
{
    /// <summary>So far a finger may slip, and it is still a tap.</summary>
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
