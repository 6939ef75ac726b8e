namespace Lanterns.App;

/// <summary>Measures how far a finger has moved on a card.</summary>
public sealed class CardTouch : TouchArea
{
    private Vector2 start;

    public CardTouch() => TakesDrags = true;

    /// <summary>From where the finger came down to where it is, in units.</summary>
    public Vector2 Way => Game.Screen.ToUnits(Game.Input.Pointer) - start;

    protected override void OnPress(Vector2 pixels)
    {
        start = Game.Screen.ToUnits(pixels);
        base.OnPress(pixels);
    }
}
