namespace Lanterns.App;

/// <summary>Keeps two objects at the sides of the window, even if that is wider than the interface.</summary>
public sealed class AtSides : Component
{
    [Child("Left")] private readonly Node left = null!;
    [Child("Right")] private readonly Node right = null!;

    protected override void OnFrame()
    {
        right.X = Game.Screen.Width / Game.Screen.Scale / 2;
        left.X = -right.X;
    }
}
