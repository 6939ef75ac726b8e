namespace Lanterns.Content.Figures;

/// <summary>
/// The angles of an arm or a leg; forwards is +. The upper half is measured from hanging straight down, the lower half from the
/// upper one.
/// </summary>
public readonly record struct Bend(float Upper, float Lower)
{
    /// <summary>The angle of the lower half, measured from hanging straight down.</summary>
    public float End => Upper + Lower;

    public static implicit operator Bend((float Upper, float Lower) angles) => new(angles.Upper, angles.Lower);

    public static Bend Mix(Bend from, Bend to, float share) =>
        new(float.Lerp(from.Upper, to.Upper, share), float.Lerp(from.Lower, to.Lower, share));
}
