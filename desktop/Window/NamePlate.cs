using Lanterns.Desktop.Drawing;
using SkiaSharp;

namespace Lanterns.Desktop;

/// <summary>The window's title, in the player's language, and its icon.</summary>
internal sealed class NamePlate(Xna.GameWindow window)
{
    private string? language;

    public static string NameOf(Platform.Game game) => game.Texts.Labels["Window/title"]?.In(game.Texts.Language) ?? "Lanterns Aloft";

    /// <summary>To be called in each frame.</summary>
    public void Follow(Platform.Game game)
    {
        if (language == game.Texts.Language)
        {
            return;
        }
        if (language == null && game.Assets.BuiltIn.Texture("Kit/WindowIcon") is { } icon)
        {
            using SKBitmap picture = Png.Unpack(icon.Png!, icon.PixelWidth, icon.PixelHeight);
            Native.SetIcon(window.Handle, Png.PixelsOf(picture), icon.PixelWidth);
        }
        language = game.Texts.Language;
        window.Title = NameOf(game);
    }
}
