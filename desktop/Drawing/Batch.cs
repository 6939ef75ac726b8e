namespace Lanterns.Desktop.Drawing;

/// <summary>Quads that the graphics card draws in one go.</summary>
internal struct Batch
{
    public Texture? Texture;

    /// <summary>The part of the window that the card itself has to keep them inside; 0 when no quad sticks out of its own.</summary>
    public int Clip;

    /// <summary>The box around all its quads: left, top, right, bottom.</summary>
    public Vector4 Box;

    /// <summary>Number of its first quad, -1 while that isn't known yet, and how many there are.</summary>
    public int First, Count;
}
