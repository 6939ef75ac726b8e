namespace Lanterns.Platform;

/// <summary>
/// Shows a place as the background, which always moves a little. It stands on the screen's lower edge; a lower screen
/// cuts off its upper part. A window wider or higher than any phone's shows more of it.
/// </summary>
public sealed class PlaceView : Visual
{
    /// <summary>How far the sky follows the upper edge of a window that is higher than the place, as a share.</summary>
    private const float SkyStays = 0.6f;

    public Place? Place { get; set; }

    /// <summary>Shows the layers in front of the figures; a second view shows the others behind them.</summary>
    public bool InFront { get; set; }

    /// <summary>Shows only this layer, for something that stands between it and the others.</summary>
    public string? Only { get; set; }

    /// <summary>Leaves out this layer, which another view shows.</summary>
    public string? Without { get; set; }

    /// <summary>How far the camera has moved to the right: near layers move more than far ones.</summary>
    public float Way { get; set; }

    /// <summary>The height that the place fills; 0 for the whole screen.</summary>
    public float Height { get; set; }

    protected internal override void Paint(Painter painter)
    {
        if (Place == null || painter.PixelsPerUnit == 0)
        {
            return;
        }
        float high = Height == 0 ? Game.Screen.UnitsHigh : Height;
        for (int i = 0; i < Place.Sheet.Layers.Count; i++)
        {
            PlaceLayer layer = Place.Sheet.Layers[i];
            if (layer.InFront == InFront && layer.Name != Without && (Only == null || layer.Name == Only))
            {
                float fromGround = Place.Sheet.Height - high / 2, fromTop = high / 2;
                // In a window higher than the place, the sky stays at the top and is continued down to the horizon.
                float stay = i == 0 && high > Place.Sheet.Height ? Math.Max(layer.Stay, SkyStays) : layer.Stay;
                float bob = layer.Bob * MathF.Sin((float)Game.Clock.Time * 0.9f + i);
                Paint(painter, layer, Place.Textures[i], float.Lerp(fromGround, fromTop, stay) + bob, i == 0);
            }
        }
    }

    private static float LowestOf(PlaceLayer layer)
    {
        float lowest = 0;
        for (int i = 0; i < layer.Pieces.Count; i++)
        {
            lowest = Math.Max(lowest, layer.Pieces[i].Y + layer.Pieces[i].Height);
        }
        return lowest;
    }

    /// <param name="top">where the upper edge of the place lies</param>
    /// <param name="runsOn">whether to stretch its lowest line down to the window's lower edge</param>
    private void Paint(Painter painter, PlaceLayer layer, IReadOnlyList<Texture?> textures, float top, bool runsOn)
    {
        Screen window = Game.Screen;
        float edge = -window.Height / window.Scale / 2;
        float lowest = runsOn && window.UnitsHigh > Place!.Sheet.Height
            ? LowestOf(layer)
            : float.MaxValue;
        float wide = (painter.IsUpright ? window.Width : window.Width + window.Height) / painter.PixelsPerUnit;
        float moved = Screen.UnitsWide / 2 + Way * layer.Depth + (float)Game.Clock.Time * layer.Drift;
        for (int i = 0; i < textures.Count; i++)
        {
            (PlacePiece piece, Texture? texture) = (layer.Pieces[i], textures[i]);
            float upper = top - piece.Y, lower = upper - piece.Height;
            // Less than half a pixel inside the window can't be seen.
            if (texture == null || painter.ToPixels(0, lower).Y < 0.5f || painter.ToPixels(0, upper).Y > window.Height - 0.5f)
            {
                continue;
            }
            for (float left = layer.LeftEdge(piece, moved, -wide / 2 - piece.Width); left < wide / 2; left += layer.Wrap)
            {
                painter.Add(texture, new(left, lower, left + piece.Width, upper), new(0, 0, 1, 1));
                if (piece.Y + piece.Height == lowest && lower > edge)
                {
                    float line = 1 - 1.5f / piece.Height;
                    painter.Add(texture, new(left, edge, left + piece.Width, lower), new(0, line, 1, line));
                }
            }
        }
    }
}
