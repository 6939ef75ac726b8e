namespace Lanterns.Platform;

/// <summary>
/// What a <see cref="Sprite"/> shows: a piece of a texture, or a <see cref="Label"/> that is drawn as text. All lengths
/// are units; borders and margins are left, top, right, bottom.
/// </summary>
public sealed record Picture(string Name, Texture? Texture)
{
    /// <summary>A whole texture.</summary>
    public Picture(Texture texture)
        : this(texture.Name, texture) => Size = new(texture.Width, texture.Height);

    /// <summary>Where it lies in the texture: left, top, right, bottom, each from 0 to 1.</summary>
    public Vector4 Piece { get; init; } = new(0, 0, 1, 1);

    /// <summary>Its size without the margin.</summary>
    public Vector2 Size { get; init; }

    /// <summary>
    /// The edges that aren't stretched when it is drawn larger, margin included. Without any, all of it is stretched.
    /// </summary>
    public Vector4 Border { get; init; }

    /// <summary>The part that lies outside its size, such as a shadow.</summary>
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

    /// <summary>The picture that this one is the pressed look of.</summary>
    public Picture? Released { get; private set; }

    /// <summary>Set if the picture is made of words.</summary>
    public Label? Label { get; init; }

    /// <summary>
    /// Its outer edges, margin included, when it is drawn into a box. Both are left, bottom, right, top.
    /// </summary>
    public Vector4 Around(Vector4 box)
    {
        // The margin grows with the picture, unless there are borders, which keep their size.
        Vector2 growth = Border != default || Size == default ? Vector2.One : new Vector2(box.Z - box.X, box.W - box.Y) / Size;
        return box + new Vector4(-Margin.X * growth.X, -Margin.W * growth.Y, Margin.Z * growth.X, Margin.Y * growth.Y);
    }
}
