namespace Lanterns.Platform;

/// <summary>
/// What a <see cref="Sprite"/> shows: a piece of a texture, or a <see cref="Label"/> that is written out. All lengths are
/// units; borders and margins are left, top, right, bottom.
/// </summary>
public sealed record Picture(string Name, Texture? Texture)
{
    /// <summary>A whole texture.</summary>
    public Picture(Texture texture)
        : this(texture.Name, texture) => Size = new(texture.Width, texture.Height);

    /// <summary>Where it lies in the texture: left, top, right, bottom, each from 0 to 1.</summary>
    public Vector4 Piece { get; init; } = new(0, 0, 1, 1);

    /// <summary>Its own place, without what hangs over.</summary>
    public Vector2 Size { get; init; }

    /// <summary>What stays unstretched when it is drawn larger, from the edge of what hangs over. None: all is stretched.</summary>
    public Vector4 Border { get; init; }

    /// <summary>The part that hangs over its own place, such as a shadow.</summary>
    public Vector4 Margin { get; init; }

    /// <summary>What a button shows in its place while it is pressed: the picture called NAME-pressed, or NAME-focus.</summary>
    public Picture? Pressed
    {
        get;
        init
        {
            field = value;
            value?.Released = this;
        }
    }

    /// <summary>The one that this is the pressed look of.</summary>
    public Picture? Released { get; private set; }

    /// <summary>A picture made of words.</summary>
    public Label? Label { get; init; }

    /// <summary>Its edges, with what hangs over, when its own place fills a box. Both are left, bottom, right, top.</summary>
    public Vector4 Around(Vector4 box)
    {
        // What hangs over grows with the picture, unless its borders stay as they are.
        Vector2 growth = Border != default || Size == default ? Vector2.One : new Vector2(box.Z - box.X, box.W - box.Y) / Size;
        return box + new Vector4(-Margin.X * growth.X, -Margin.W * growth.Y, Margin.Z * growth.X, Margin.Y * growth.Y);
    }
}
