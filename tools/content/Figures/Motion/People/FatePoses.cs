/*
 * Builds the key poses of three clips by changing copies of the ready pose, so whatever a pose
 * doesn't mention stays as the person's own style has it. Each method returns keys in order of
 * time, and PersonActor takes the last key's time as the clip's length. Hit and Die share the same
 * recoil, Thrown, as their first movement.
 */
namespace Lanterns.Content.Figures;

/// <summary>The clips for being hit, winning and dying.</summary>
public static class FatePoses
{
    public static Key<Pose>[] Hit(Pose ready)
    {
        Pose thrown = Thrown(ready);
        // The recoil is reached within .07 s and eases off slowly. The last key names no mood, so
        // the hurt face belongs to the earlier keys only.
        return
        [
            new(0, ready, Mood.Hurt), new(.07f, thrown, Mood.Hurt, Ease.Quick),
            new(.24f, thrown with { Lean = -15, Head = -6 }, Mood.Hurt),
            new(.5f, ready),
        ];
    }

    /// <summary>Arms are raised beside the head, not behind it, where they would be hidden. Shields stay down.</summary>
    public static Key<Pose>[] Win(Pose ready, bool shield)
    {
        // A shield arm keeps its ready position in the jump, the landing and the cheer alike.
        Bend up = shield ? ready.FarArm : (98, 26);
        Pose crouch = ready with { Lean = 12, Head = 6, FarLeg = (44, -76), NearLeg = (26, -70), Sway = 0 };
        Pose jump = ready with
        {
            Lean = -3,
            Head = -6,
            FarArm = up,
            NearArm = (-100, -34),
            FarLeg = (20, -66),
            NearLeg = (-16, -50),
            Weapon = 30,
            Lift = 58,
            Sway = 4,
        };
        Pose cheer = ready with { Lean = -5, Head = -8, FarArm = up, NearArm = (-106, -30), Weapon = 24, Sway = 14 };
        Pose landing = crouch with { FarArm = up, NearArm = (-90, -40) };
        // PersonActor loops this clip, so the first and last keys must hold the same pose and
        // mood, or the figure jumps at the seam.
        return
        [
            new(0, ready, Mood.Joy), new(.18f, crouch, Mood.Joy), new(.42f, jump, Mood.Joy, Ease.Quick),
            new(.62f, landing, Mood.Joy, Ease.Heavy), new(.82f, cheer, Mood.Joy),
            new(1.25f, cheer with { Head = -3, Weapon = 34 }, Mood.Joy), new(1.6f, ready, Mood.Joy),
        ];
    }

    public static Key<Pose>[] Die(Pose ready)
    {
        Pose buckled = ready with
        {
            Lean = -12,
            Head = 10,
            FarArm = (30, 40),
            NearArm = (-30, -20),
            FarLeg = (40, -66),
            NearLeg = (14, -60),
            Weapon = 96,
            Back = 16,
            Sway = -8,
        };
        Pose lying = buckled with
        {
            Lean = -4,
            Head = 2,
            FarArm = (74, 20),
            NearArm = (14, 30),
            FarLeg = (24, -38),
            NearLeg = (-4, -12),
            Weapon = 2,
            Item = 4,
            Fall = 86,
            Sway = -14,
        };
        // The body hits the ground at .74, rebounds from 86 to 80 degrees and settles at .94. The
        // final key repeats the lying pose only to hold it until 1.3; without it the clip would
        // end at .94.
        return
        [
            new(0, ready, Mood.Hurt), new(.08f, Thrown(ready), Mood.Hurt, Ease.Quick), new(.42f, buckled, Mood.Hurt),
            new(.74f, lying, Mood.Gone, Ease.Heavy), new(.84f, lying with { Fall = 80 }, Mood.Gone),
            new(.94f, lying, Mood.Gone, Ease.Heavy),
            new(1.3f, lying, Mood.Gone),
        ];
    }

    /// <summary>
    /// Lift and Fall aren't set here, so they come from the pose passed in.
    /// </summary>
    private static Pose Thrown(Pose ready) => ready with
    {
        Lean = -20,
        Head = -12,
        FarArm = (74, 44),
        NearArm = (-76, -34),
        FarLeg = (30, -8),
        NearLeg = (4, -26),
        Weapon = 66,
        Item = -36,
        Back = 26,
        Sway = -26,
    };
}
