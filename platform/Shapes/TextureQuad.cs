namespace Lanterns.Platform;

/// <summary>
/// Shows a texture that is chosen while the game runs. It is one unit wide and high, so the object's scale is its size
/// on the screen, unless <see cref="Size"/> says otherwise. Without a texture it is a plain colour.
/// </summary>
public sealed class TextureQuad : Visual
{
    public Texture? Texture { get; set => Set(ref field, value); }

    public Vector2 Size { get; set => Set(ref field, value); } = Vector2.One;

    public Vector2 Pivot { get; set => Set(ref field, value); } = new(0.5f);

    /// <summary>Moves the texture inside the quad, as a share of its size, for drifting skies.</summary>
    public Vector2 Offset { get; set => Set(ref field, value); }

    /// <summary>The colour at the lower edge, if it is different there.</summary>
    public Color? LowerColor { get; set => Set(ref field, value); }

    public bool Glows { get; set => Set(ref field, value); }

    /// <summary>Moves the mouth of a character's picture.</summary>
    public bool Speaks { get; set => Set(ref field, value); }

    /// <summary>Shows nothing while it has no texture.</summary>
    public bool NeedsTexture { get; set => Set(ref field, value); }

    protected internal override void Paint(Painter painter)
    {
        Portrait? portrait = Texture?.Portrait;
        if (portrait == null)
        {
            painter.Keep();
        }
        if (Texture == null && NeedsTexture)
        {
            return;
        }
        double time = Game.Clock.Time;
        Vector2 corner = -Size * Pivot;
        var box = new Vector4(corner, corner.X + Size.X, corner.Y + Size.Y * (1 + (portrait?.RiseAt(time) ?? 0)));
        ref Quad quad = ref painter.Add(Texture, box, new(Offset, Offset.X + 1, Offset.Y + 1));
        quad.Glows = Glows;
        if (LowerColor is { } lower)
        {
            quad.Bottom = DrawList.Pack(lower.Fade(Color.A));
        }
        // On a half-transparent face the patches would be visible as such.
        if (portrait != null && Color.A > 0.99f)
        {
            Lay(painter, portrait.EyesAt(time), box);
            Lay(painter, Speaks ? portrait.MouthAt(time) : null, box);
        }
    }

    private void Lay(Painter painter, Portrait.Patch? patch, Vector4 box)
    {
        if (patch is { Place: var at })
        {
            float wide = box.Z - box.X, high = box.W - box.Y;
            var place = new Vector4(box.X + at.X * wide, box.W - at.W * high, box.X + at.Z * wide, box.W - at.Y * high);
            painter.Add(patch.Texture, place, new(0, 0, 1, 1)).Glows = Glows;
        }
    }
}
