namespace Lanterns.Platform;

/// <summary>
/// Shows a place behind everything, moving a little all the time. It fills the screen from its lower edge up; a lower screen
/// loses the upper part.
/// </summary>
public sealed class PlaceView : Visual
{
    public Place? Place { get; set; }

    /// <summary>Shows the layers that lie before the figures; a second view behind them shows the others.</summary>
    public bool InFront { get; set; }

    /// <summary>Shows only this layer, for something that stands between it and the others.</summary>
    public string? Only { get; set; }

    /// <summary>Leaves this layer to another view.</summary>
    public string? Without { get; set; }

    /// <summary>How far the view has gone to the right: near things move more than far ones.</summary>
    public float Way { get; set; }

    /// <summary>The height that the place fills; 0 for the whole screen.</summary>
    public float Height { get; set; }

    protected internal override void Paint(Painter painter)
    {
        if (Place == null)
        {
            return;
        }
        Screen screen = Game.Screen;
        float time = (float)Game.Clock.Time, wide = Math.Max(Screen.UnitsWide, screen.Width / screen.Scale) / Node.Scale.X;
        float high = Height == 0 ? screen.UnitsHigh : Height;
        for (int i = 0; i < Place.Sheet.Layers.Count; i++)
        {
            PlaceLayer layer = Place.Sheet.Layers[i];
            bool isElsewhere = layer.InFront != InFront || layer.Picture == Without || (Only != null && layer.Picture != Only);
            if (isElsewhere || Place.Textures[i] is not { } texture)
            {
                continue;
            }
            float fromGround = Place.Sheet.Height - high / 2 - layer.Y, fromTop = high / 2 - layer.Y;
            float top = float.Lerp(fromGround, fromTop, layer.Stay) + layer.Bob * MathF.Sin(time * 0.9f + i);
            float left = layer.X - Screen.UnitsWide / 2 - Way * layer.Depth - time * layer.Drift;
            if (layer.Wrap > 0)
            {
                left = -wide / 2 - layer.Width + Remainder(left + wide / 2 + layer.Width, layer.Wrap);
            }
            do
            {
                painter.Add(texture, new(left, top - layer.Height, left + layer.Width, top), new(0, 0, 1, 1), Color.White);
                left += layer.Wrap;
            }
            while (layer.Wrap > 0 && left < wide / 2);
            if (layer.Wrap == 0 && layer.X <= 0 && layer.X + layer.Width >= Screen.UnitsWide)
            {
                GoOn(painter, texture, layer, left - layer.X, top, wide);
            }
        }
    }

    /// <summary>A deck or a room is one screen wide. In a wider window it goes on as in mirrors at both sides, without a seam.</summary>
    private static void GoOn(Painter painter, Texture texture, PlaceLayer layer, float screen, float top, float wide)
    {
        int mirrors = (int)MathF.Ceiling((wide / Screen.UnitsWide - 1) / 2);
        for (int i = -mirrors; i <= mirrors; i++)
        {
            if (i == 0)
            {
                continue;
            }
            bool isMirrored = i % 2 != 0;
            float left = screen + i * Screen.UnitsWide +
                (isMirrored ? Screen.UnitsWide - layer.X - layer.Width : layer.X);
            Vector4 piece = isMirrored ? new(1, 0, 0, 1) : new(0, 0, 1, 1);
            painter.Add(texture, new(left, top - layer.Height, left + layer.Width, top), piece, Color.White);
        }
    }

    private static float Remainder(float value, float of) => value - MathF.Floor(value / of) * of;
}
