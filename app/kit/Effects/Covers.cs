namespace Lanterns.App;

/// <summary>
/// Makes a picture cover the window, whatever its shape: it is cropped, never stretched. A mask gets the window's size, so that a
/// screen with a sky of its own can pop up like a sheet.
/// </summary>
public sealed class Covers : Component
{
    protected override void OnFrame()
    {
        Screen screen = Game.Screen;
        if (Get<Mask>() is { } mask)
        {
            Vector2 half = new Vector2(screen.Width, screen.Height) / (2 * screen.Scale);
            mask.Box = new(-half, half.X, half.Y);
            return;
        }
        Vector2 pixels = Get<TextureQuad>()!.Size * screen.Scale;
        Node.Scale = new(MathF.Max(screen.Width / pixels.X, screen.Height / pixels.Y));
    }
}
