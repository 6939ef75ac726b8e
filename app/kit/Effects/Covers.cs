namespace Lanterns.App;

/// <summary>Keeps a picture as large as the window, whatever its shape: it is cut off rather than pulled out of shape.</summary>
public sealed class Covers : Component
{
    protected override void OnFrame()
    {
        Screen screen = Game.Screen;
        Vector2 pixels = Get<TextureQuad>()!.Size * screen.Scale;
        Node.Scale = new(MathF.Max(screen.Width / pixels.X, screen.Height / pixels.Y));
    }
}
