namespace Lanterns.Platform;

/// <summary>
/// Shows a texture that the game chooses while it runs. It is one unit wide and high, so the object's scale is its size on
/// the screen, unless <see cref="Size"/> says otherwise. Without a texture it is a plain colour.
/// </summary>
public sealed class TextureQuad : Visual
{
    public Texture? Texture { get; set; }

    public Vector2 Size { get; set; } = Vector2.One;

    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>Moves the texture within the quad, by parts of its size: for skies that drift.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>The colour at the lower edge, where it is another one.</summary>
    public Color? LowerColor { get; set; }

    public bool Glows { get; set; }

    /// <summary>Shows nothing while it has no texture.</summary>
    public bool NeedsTexture { get; set; }

    protected internal override void Paint(Painter painter)
    {
        if (Texture == null && NeedsTexture)
        {
            return;
        }
        Vector2 corner = -Size * Pivot;
        var piece = new Vector4(Offset, Offset.X + 1, Offset.Y + 1);
        ref Quad quad = ref painter.Add(Texture, new(corner, corner.X + Size.X, corner.Y + Size.Y), piece, Color.White);
        quad.Glows = Glows;
        if (LowerColor is { } lower)
        {
            quad.Bottom = DrawList.Pack(lower.Fade(Color.A));
        }
    }
}
