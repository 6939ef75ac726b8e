namespace Lanterns.Platform;

/// <summary>
/// Shows a picture from a collection: as it is, stretched between its borders to <see cref="Size"/>, or only a part of
/// it. A label is drawn as text, by the <see cref="Text"/> beside it.
/// </summary>
public sealed class Sprite : Visual
{
    private Picture? picture;
    private Text? text;

    /// <summary>
    /// The edges of the picture with its margin: left, bottom, right, top. Computed when it is painted.
    /// </summary>
    private Vector4? outline;

    public Picture? Picture
    {
        get => picture;
        set
        {
            picture = value;
            outline = null;
            Changed();
            if (Node != null && (value?.Label ?? text?.Label) != null)
            {
                text = Node.GetOrAdd<Text>();
                text.Label = value?.Label;
            }
        }
    }

    /// <summary>In units; the picture's own size when left at 0.</summary>
    public Vector2 Size { get; set => Lay(ref field, value); }

    /// <summary>
    /// The point of the picture that is at the object's place: (0, 0) is its lower left corner, (1, 1) the upper right
    /// one.
    /// </summary>
    public Vector2 Pivot { get; set => Lay(ref field, value); } = new(0.5f);

    /// <summary>The part that is drawn: left, bottom, width, height, each from 0 to 1.</summary>
    public Vector4 Window { get; set => Set(ref field, value); } = new(0, 0, 1, 1);

    /// <summary>Whether it adds its light to the background instead of covering it.</summary>
    public bool Glows { get; set => Set(ref field, value); }

    /// <summary>Its edges without the margin: left, bottom, right, top around the object.</summary>
    public Vector4 Box
    {
        get
        {
            Vector2 size = Size == default && picture != null ? picture.Size : Size;
            Vector2 corner = -size * Pivot;
            return new(corner, corner.X + size.X, corner.Y + size.Y);
        }
    }

    protected internal override void Paint(Painter painter)
    {
        if (picture?.Label != null)
        {
            text!.PaintFor(painter, Color);
            return;
        }
        painter.Keep();
        if (picture == null)
        {
            return;
        }
        Vector4 box = outline ??= picture.Around(Box);
        Vector4? window = Window == new Vector4(0, 0, 1, 1) ? null : Inside(box);
        if (picture.Border == default)
        {
            Add(painter, box, picture.Piece, window);
        }
        else
        {
            Slice(painter, box, window);
        }
    }

    /// <summary>For the setters of properties that move its edges.</summary>
    private void Lay(ref Vector2 field, Vector2 value)
    {
        if (field != value)
        {
            field = value;
            outline = null;
            Changed();
        }
    }

    private Vector4? Inside(Vector4 box)
    {
        Vector2 size = new(box.Z - box.X, box.W - box.Y);
        return new(
            box.X + size.X * Window.X, box.Y + size.Y * Window.Y,
            box.X + size.X * (Window.X + Window.Z), box.Y + size.Y * (Window.Y + Window.W));
    }

    /// <summary>Corners stay as they are, edges are stretched along, the middle both ways.</summary>
    private void Slice(Painter painter, Vector4 box, Vector4? window)
    {
        Vector4 border = picture!.Border, piece = picture.Piece;
        Vector2 whole = picture.Size + new Vector2(
            picture.Margin.X + picture.Margin.Z, picture.Margin.Y + picture.Margin.W);
        Vector2 size = new(box.Z - box.X, box.W - box.Y);
        // In a box smaller than its borders the borders shrink.
        float fit = Math.Min(1, Math.Min(size.X / (border.X + border.Z + 0.001f), size.Y / (border.Y + border.W + 0.001f)));
        Vector2 texel = new Vector2(piece.Z - piece.X, piece.W - piece.Y) / whole;
        Span<float> x = [box.X, box.X + border.X * fit, box.Z - border.Z * fit, box.Z];
        Span<float> y = [box.W, box.W - border.Y * fit, box.Y + border.W * fit, box.Y];
        Span<float> u = [piece.X, piece.X + border.X * texel.X, piece.Z - border.Z * texel.X, piece.Z];
        Span<float> v = [piece.Y, piece.Y + border.Y * texel.Y, piece.W - border.W * texel.Y, piece.W];
        for (int row = 0; row < 3; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                if (x[column + 1] > x[column] && y[row] > y[row + 1])
                {
                    Add(painter, new(x[column], y[row + 1], x[column + 1], y[row]),
                        new(u[column], v[row], u[column + 1], v[row + 1]), window);
                }
            }
        }
    }

    private void Add(Painter painter, Vector4 box, Vector4 piece, Vector4? window)
    {
        if (window is { } inside && !Cut(ref box, ref piece, inside))
        {
            return;
        }
        painter.Add(picture!.Texture, box, piece).Glows = Glows;
    }

    private static bool Cut(ref Vector4 box, ref Vector4 piece, Vector4 inside)
    {
        float left = Math.Max(box.X, inside.X), bottom = Math.Max(box.Y, inside.Y);
        float right = Math.Min(box.Z, inside.Z), top = Math.Min(box.W, inside.W);
        if (left >= right || bottom >= top)
        {
            return false;
        }
        Vector2 texel = new Vector2(piece.Z - piece.X, piece.W - piece.Y) / new Vector2(box.Z - box.X, box.W - box.Y);
        piece = new(
            piece.X + (left - box.X) * texel.X, piece.Y + (box.W - top) * texel.Y,
            piece.Z - (box.Z - right) * texel.X, piece.W - (bottom - box.Y) * texel.Y);
        box = new(left, bottom, right, top);
        return true;
    }
}
