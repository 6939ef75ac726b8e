namespace Lanterns.Desktop.Drawing;

/// <summary>Quads that the graphics card draws in one call.</summary>
internal struct Batch
{
    public Texture? Texture;

    /// <summary>The clip that the card has to apply while drawing them; 0 if it doesn't have to.</summary>
    public int Clip;

    /// <summary>The box around all its quads: left, top, right, bottom.</summary>
    public Vector4 Box;

    /// <summary>The index of its first quad, -1 while that isn't known yet, and the number of quads.</summary>
    public int First, Count;
}
