namespace Lanterns.Content.Figures;

/// <summary>How a body stands. Figures look to the left: leaning forwards is +.</summary>
public readonly record struct Pose() : IMixable<Pose>
{
    public float Lean { get; init; }

    public float Head { get; init; }

    public Bend FarArm { get; init; }

    public Bend NearArm { get; init; }

    public Bend FarLeg { get; init; }

    public Bend NearLeg { get; init; }

    /// <summary>What the near hand holds, clockwise from pointing up.</summary>
    public float Weapon { get; init; }

    /// <summary>What the far hand holds: shield, bow, book, second blade.</summary>
    public float Item { get; init; }

    /// <summary>How high the lower foot is off the ground.</summary>
    public float Lift { get; init; }

    /// <summary>How far the body has moved backwards.</summary>
    public float Back { get; init; }

    /// <summary>How far hair and cloth stream backwards.</summary>
    public float Sway { get; init; }

    /// <summary>How far the whole body has fallen over.</summary>
    public float Fall { get; init; }

    public static Pose Mix(Pose from, Pose to, float share)
    {
        float Between(float a, float b) => float.Lerp(a, b, share);
        return new()
        {
            Lean = Between(from.Lean, to.Lean),
            Head = Between(from.Head, to.Head),
            FarArm = Bend.Mix(from.FarArm, to.FarArm, share),
            NearArm = Bend.Mix(from.NearArm, to.NearArm, share),
            FarLeg = Bend.Mix(from.FarLeg, to.FarLeg, share),
            NearLeg = Bend.Mix(from.NearLeg, to.NearLeg, share),
            Weapon = Between(from.Weapon, to.Weapon),
            Item = Between(from.Item, to.Item),
            Lift = Between(from.Lift, to.Lift),
            Back = Between(from.Back, to.Back),
            Sway = Between(from.Sway, to.Sway),
            Fall = Between(from.Fall, to.Fall),
        };
    }
}
