/*
 * Turns a time in seconds into the poses of the two looping movements, and supplies the resting
 * pose from which the keyed clips are built. The fighting style is settled once, at construction,
 * from the type and, for a ranger, the weapon; the grip, the resting pose and the run all branch
 * on it. Stand adds small waves to Ready, while Run derives its pose from phase, style and stride
 * alone.
 */
namespace Lanterns.Content.Figures;

/// <summary>Standing ready and running: the two movements that repeat.</summary>
public sealed class BattlePoses(Look look, float stride)
{
    /// <summary>The duration of a breath and of a running step, in seconds.</summary>
    public const float Breath = 2.4f, Step = .3f;

    public FightingStyle Style { get; } = look.Record.Type switch
    {
        UnitType.Tank => FightingStyle.Shield,
        UnitType.Mage or UnitType.Healer => FightingStyle.Magic,
        UnitType.Ranger => RangerArms.HasBow(look) ? FightingStyle.Bow : FightingStyle.Gun,
        _ => FightingStyle.Blade,
    };

    public Grip Grip =>
        new(Style == FightingStyle.Magic && look.Weapon != MageArms.WandAndBook ? Hand.Open : Hand.Fist, Hand.Fist);

    /// <summary>Every clip except running starts and ends with this pose.</summary>
    public Pose Ready => new()
    {
        Lean = 5,
        FarArm = (42, 46),
        NearArm = Style switch
        {
            FightingStyle.Magic => (-42, 4),
            FightingStyle.Bow => (-42, 90),
            FightingStyle.Gun => (-20, 76),
            _ => (-42, -96),
        },
        FarLeg = (24 * stride, -22 * stride),
        NearLeg = (-20 * stride, -6 * stride),
        Weapon = Style switch
        {
            FightingStyle.Magic => 6,
            FightingStyle.Gun => -48,
            _ => look.Record.Type == UnitType.Assassin ? 60 : 38,
        },
        Item = Style == FightingStyle.Shield ? 0 : 10,
        Sway = 10,
    };

    public Pose Stand(float time)
    {
        Pose ready = Ready;
        // Head, arms, weapon and sway trail the chest by .3 s, which is 45 degrees of a breath.
        // Both waves repeat after Breath, so the loop closes without a jump, but at time 0 the
        // late wave is at -.71 and the pose differs slightly from Ready.
        float breath = Angle.Sin(360 * time / Breath), late = Angle.Sin(360 * (time - .3f) / Breath);
        return ready with
        {
            Lean = ready.Lean + breath,
            Head = ready.Head - late * 1.6f,
            FarArm = (ready.FarArm.Upper + late * 3, ready.FarArm.Lower),
            NearArm = (ready.NearArm.Upper - late * 3, ready.NearArm.Lower),
            Weapon = ready.Weapon + late * 2,
            Sway = ready.Sway + late * 7,
        };
    }

    /// <summary>Arms and legs swing in opposite directions. A knee bends most while its leg moves forwards.</summary>
    public Pose Run(float time)
    {
        // One Step is half a turn of the phase, so the legs are back where they began after two
        // steps. The bounce runs twice as fast and peaks once per step.
        float phase = 180 * time / Step, swing = Angle.Sin(phase), bounce = Angle.Cos(2 * phase);
        return new()
        {
            Lean = 15,
            Head = 7 + 2 * bounce,
            NearLeg = Stepping(phase),
            FarLeg = Stepping(phase + 180),
            NearArm = (6 - 26 * swing, 58),
            FarArm = Style == FightingStyle.Shield ? (50, 30) : (6 + 30 * swing, 62),
            Lift = 10 + 7 * bounce,
            Sway = 32 + 8 * Angle.Sin(2 * phase),
            Weapon = Style == FightingStyle.Magic ? 62 : 96,
            Item = Style switch
            {
                FightingStyle.Bow => 60,
                FightingStyle.Shield => 0,
                _ => -70,
            },
        };
    }

    /// <summary>
    /// The bend is a quarter turn ahead of the swing. With stride 1, phase 0 has the thigh at 6
    /// moving forwards and the knee at -74; at 180 it moves back with the knee at -2. Stride .5
    /// halves the swing but keeps three quarters of the bend.
    /// </summary>
    private Bend Stepping(float phase) =>
        (6 + 46 * stride * Angle.Sin(phase), -(38 + 36 * Angle.Cos(phase)) * float.Lerp(1, stride, .5f));
}
