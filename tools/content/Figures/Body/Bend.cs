namespace Lanterns.Content.Figures;

/// <summary>
/// The angles of an arm or a leg: the upper half from hanging straight down, forwards is +; the lower half against the upper.
/// </summary>
public readonly record struct Bend(float Upper, float Lower)
{
    /// <summary>The lower half against hanging straight down.</summary>
    public float End => Upper + Lower;

    public static implicit operator Bend((float Upper, float Lower) angles) => new(angles.Upper, angles.Lower);

    public static Bend Mix(Bend from, Bend to, float share) =>
        new(float.Lerp(from.Upper, to.Upper, share), float.Lerp(from.Lower, to.Lower, share));
}
