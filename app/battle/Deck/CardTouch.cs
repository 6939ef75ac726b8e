namespace Lanterns.App;

/// <summary>Feels how far a finger goes on a card.</summary>
public sealed class CardTouch : TouchArea
{
    public CardTouch() => TakesDrags = true;

    /// <summary>From where it came down, in units.</summary>
    public Vector2 Way { get; private set; }

    protected override void OnPress(Vector2 pixels)
    {
        Way = default;
        base.OnPress(pixels);
    }

    protected override void OnDrag(Vector2 units, Vector2 pixels) => Way += units;
}
