/*
 * Builds the keyframes of an attack for a fighting style. For chooses the builder, and each
 * builder derives its poses from the person's ready pose, so whatever it does not name keeps its
 * ready value. The keys start at ready and come back to the same posture, which lets the attack
 * join the resting figure without a jump. Impact must fit the key times: changing one without the
 * other makes the hit come before or after the visible blow.
 */
namespace Lanterns.Content.Figures;

/// <summary>
/// Wind-up, blow and follow-through. The blow itself takes an eighth of a second, the return three times as long.
/// </summary>
/// <param name="Keys">the poses</param>
/// <param name="Impact">when the blow, shot or spell hits; the target's clip "hit" starts here</param>
public sealed record AttackPoses(Key<Pose>[] Keys, float Impact)
{
    /// <summary>Until this time the striking arm is drawn in front of the head.</summary>
    public float Through => Impact + .3f;

    /// <summary>
    /// Styles without a case of their own strike; Shield does too, but with other values for the
    /// far arm and the item.
    /// </summary>
    public static AttackPoses For(BattlePoses poses) => poses.Style switch
    {
        FightingStyle.Bow => Shoot(poses.Ready),
        FightingStyle.Gun => Fire(poses.Ready),
        FightingStyle.Magic => Cast(poses.Ready),
        _ => Strike(poses.Ready, poses.Style == FightingStyle.Shield),
    };

    /// <summary>The arm goes up behind the head and over the top, so its angle keeps falling beyond a full turn.</summary>
    private static AttackPoses Strike(Pose ready, bool shield)
    {
        Pose windUp = ready with
        {
            Lean = -14,
            Head = -8,
            FarArm = shield ? (50, 30) : (70, 20),
            NearArm = (-150, -40),
            FarLeg = (34, -12),
            NearLeg = (-8, -34),
            Weapon = 84,
            Back = 24,
            Sway = -6,
        };
        // The near arm goes on falling from -150 to -292, which carries it over the top instead of
        // back the way it came.
        Pose blow = ready with
        {
            Lean = 24,
            Head = 12,
            FarArm = shield ? (30, 50) : (-58, 30),
            NearArm = (-292, 12),
            FarLeg = (60, -60),
            NearLeg = (-48, 4),
            Weapon = -84,
            Item = shield ? 10 : 110,
            Back = -56,
            Sway = 36,
        };
        // Built on blow rather than ready, so the legs, far arm and item stay where the blow left
        // them.
        Pose through = blow with { Lean = 28, NearArm = (-334, 8), Weapon = -134, Back = -62, Sway = 10 };
        // The ready posture, one full turn lower. If the upper arm rests at 10, the goal is -350,
        // just 16 from the -334 before it; aiming at 10 would swing the arm backwards through 344.
        Pose back = ready with { NearArm = (ready.NearArm.Upper - 360, ready.NearArm.Lower) };
        // The blow runs from .38 to .5 and the hit falls at .42. That is a third of the time, but
        // with Quick about 70 percent of the way. The last key names no mood, so the face returns
        // to its own.
        return new(
            [
                new(0, ready, Mood.Fierce), new(.3f, windUp, Mood.Fierce), new(.38f, windUp with { Lean = -16 }, Mood.Fierce),
                new(.5f, blow, Mood.Fierce, Ease.Quick), new(.66f, through, Mood.Fierce), new(1, back),
            ],
            .42f);
    }

    private static AttackPoses Shoot(Pose ready)
    {
        Pose raised = ready with
        {
            Lean = 3,
            FarArm = (88, 2),
            NearArm = (48, 44),
            FarLeg = (30, -14),
            NearLeg = (-34, 8),
            Item = 0,
        };
        // Keeps the raised stance and the far arm; the near arm bends sharply to pull back.
        Pose drawn = raised with { Lean = -2, NearArm = (-70, 150), Sway = 14 };
        Pose loose = drawn with { Lean = 4, NearArm = (-100, 110), Item = -8, Sway = -6 };
        // The drawn pose stands in two keys, which holds the aim from .48 to .6. The hit at .61
        // comes just after the release begins.
        return new(
            [
                new(0, ready), new(.22f, raised, Mood.Fierce), new(.48f, drawn, Mood.Fierce), new(.6f, drawn, Mood.Fierce),
                new(.68f, loose, Mood.Fierce, Ease.Quick), new(.8f, loose, Mood.Fierce), new(1.1f, ready),
            ],
            .61f);
    }

    private static AttackPoses Fire(Pose ready)
    {
        Pose aimed = ready with
        {
            Lean = 4,
            Head = 2,
            FarArm = (74, 14),
            NearArm = (46, 44),
            FarLeg = (30, -14),
            NearLeg = (-34, 8),
            Weapon = -88,
        };
        // The kick throws body, arms and weapon back from the aim; the keys then return to aimed
        // before ready.
        Pose recoil = aimed with { Lean = -8, FarArm = (88, 20), NearArm = (34, 74), Weapon = -106, Back = 14, Sway = -10 };
        // The hit at .44 coincides with the end of the held aim, so the recoil starts at the shot
        // and not before it.
        return new(
            [
                new(0, ready), new(.24f, aimed, Mood.Fierce), new(.44f, aimed, Mood.Fierce),
                new(.5f, recoil, Mood.Fierce, Ease.Quick),
                new(.74f, aimed, Mood.Fierce), new(1, ready),
            ],
            .44f);
    }

    private static AttackPoses Cast(Pose ready)
    {
        Pose gather = ready with
        {
            Lean = -6,
            Head = 4,
            FarArm = (20, 100),
            NearArm = (-66, -50),
            Weapon = 26,
            Back = 10,
            Sway = -14,
        };
        Pose thrust = ready with
        {
            Lean = 9,
            Head = -4,
            FarArm = (92, 4),
            NearArm = (-128, -22),
            Weapon = -28,
            Item = -10,
            Back = -14,
            Sway = 36,
        };
        // The hit at .46 lies three quarters into the quick thrust, when about 98 percent of the
        // movement is done. The thrust is then held until .8 while Sway falls from 36 to 18, so
        // that hanging things settle.
        return new(
            [
                new(0, ready), new(.34f, gather, Mood.Fierce), new(.5f, thrust, Mood.Fierce, Ease.Quick),
                new(.8f, thrust with { Sway = 18 }, Mood.Fierce), new(1.15f, ready),
            ],
            .46f);
    }
}
