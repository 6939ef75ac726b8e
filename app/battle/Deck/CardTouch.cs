namespace Lanterns.App;

/// <summary>Feels how far a finger goes on a card.</summary>
public sealed class CardTouch : TouchArea
{
    private Vector2 start;

    public CardTouch() => TakesDrags = true;

    /// <summary>From where it came down, in units.</summary>
    public Vector2 Way => Game.Screen.ToUnits(Game.Input.Pointer) - start;

    protected override void OnPress(Vector2 pixels)
    {
        start = Game.Screen.ToUnits(pixels);
        base.OnPress(pixels);
    }
}
