/*
 * Assembles a person's puppet and the functions that pose it at any moment of a clip. A clip asks
 * BattlePoses or a list of keys for the pose now and the pose a little earlier; Stance turns the
 * first into movements of the parts, and Wind uses the second for whatever hangs. Those movements
 * are relative to the skeleton at rest, in which the parts were drawn, so drawing and posing must
 * use the same look and build.
 */
namespace Lanterns.Content.Figures;

/// <summary>A person in battle: small, in pieces, with six clips.</summary>
public sealed class PersonActor : IActor
{
    /// <summary>The height without a hat. Everyone is baked at the same scale, whatever they wear.</summary>
    public const float BareHeight = 640;

    /// <summary>Hair and cloth follow the body with this delay, in seconds.</summary>
    private const float Lag = .09f;

    private readonly Look look;
    private readonly Skeleton rest;

    public PersonActor(Ink ink, Look look)
    {
        this.look = look;
        // The order matters: the subject needs this skeleton, the poses need the stride of the
        // subject's clothes, and the flash and the person need the style and grip of the poses.
        rest = new(look, new(), Build.Small);
        var subject = new Subject(ink, look, rest);
        var poses = new BattlePoses(look, Wardrobe.Of(subject).Stride);
        var flash = new Flash(ink, look, poses.Style, rest.FarArm.Top);
        var person = new Person(subject, poses.Grip, inPieces: true);
        // The flash comes last and so is drawn over the body. It has no parent, so it doesn't
        // lean, fall or scale with the person.
        Puppet = new([.. person.Puppet.Parts, new(Flash.Part, null, flash.Root, _ => flash.Paint())]);

        AttackPoses attack = AttackPoses.For(poses);
        bool nearArmActs = poses.Style is not FightingStyle.Magic;
        Clips =
        [
            new("stand", BattlePoses.Breath, true, time => Stand(poses, time)),
            new("run", BattlePoses.Step * 2, true, time => Stance(poses.Run(time), poses.Run(time - Lag))),
            Keyed("attack", attack.Keys, time => flash.At(time, attack.Impact)) with
            {
                Front = nearArmActs ? [.. LimbParts.NearArm, Flash.Part] : [],
                FrontTime = (attack.Impact, attack.Through),
            },
            Keyed("hit", FatePoses.Hit(poses.Ready)),
            Keyed("win", FatePoses.Win(poses.Ready, poses.Style == FightingStyle.Shield)) with
            {
                Loops = true,
                Front = LimbParts.NearArm,
                FrontTime = (.3f, 1.4f),
            },
            Keyed("die", FatePoses.Die(poses.Ready)),
        ];
    }

    public Puppet Puppet { get; }

    public float Height => look.HasTallHat ? 800 : BareHeight;

    public IReadOnlyList<Clip> Clips { get; }

    private Stance Stand(BattlePoses poses, float time)
    {
        const float blink = .14f;
        // The eyes are shut from 2.12 to 2.26 s, once per breath. The test uses the time as given,
        // so unlike the waves it doesn't repeat beyond the first breath.
        bool blinking = time is > BattlePoses.Breath - 2 * blink and < BattlePoses.Breath - blink;
        Stance stance = Stance(poses.Stand(time), poses.Stand(time - Lag), blinking ? Mood.Blink : Mood.Own);
        float breath = Angle.Sin(360 * time / BattlePoses.Breath);
        stance[Person.Torso] = stance[Person.Torso] with { High = 1 + .012f * breath, Wide = 1 - .006f * breath };
        return stance;
    }

    /// <summary>
    /// The length is the last key's time, so the keys must not be empty. During the first .09 s the
    /// delayed time is negative, and the keys are asked for that too.
    /// </summary>
    private Clip Keyed(string name, Key<Pose>[] keys, Func<float, Move>? flash = null) => new(name, keys[^1].Time, false, time =>
    {
        Stance stance = Stance(keys.At(time), keys.At(time - Lag), keys.MoodAt(time));
        stance[Flash.Part] = flash?.Invoke(time) ?? Flash.Hidden;
        return stance;
    });

    private Stance Stance(Pose pose, Pose before, Mood mood = Mood.Own)
    {
        Skeleton body = new(look, pose, Build.Small), earlier = new(look, before, Build.Small);
        float lean = pose.Lean;
        var stance = new Stance(mood)
        {
            [Flash.Part] = Flash.Hidden,
            [Person.Shadow] = new() { Shift = new(pose.Back, 0), Wide = 1 - pose.Lift * .004f + pose.Fall * .014f },
            [Person.Root] = new()
            {
                Turn = pose.Fall,
                Shift = new Vector2(-3.1f, -1.6f) * pose.Fall,
                Wide = look.Size,
                High = look.Size,
            },
            [Person.Torso] = new() { Turn = -lean, Shift = body.Pelvis - rest.Pelvis },
            [Person.HeadPart] = new() { Turn = body.HeadTurn + lean },
        };
        Arm(stance, "near", pose.NearArm, lean, pose.Weapon);
        Arm(stance, "far", pose.FarArm, lean, pose.Item);
        Leg(stance, "near", pose.NearLeg, body.NearLeg.Top - rest.NearLeg.Top, body.FootTurn(near: true));
        Leg(stance, "far", pose.FarLeg, body.FarLeg.Top - rest.FarLeg.Top, body.FootTurn(near: false));
        // How far the neck has moved during the delay adds to the sway. If it moved 20 to the
        // left, the sway grows by 16; the limit of 60 keeps sudden movements from adding more than
        // 48.
        float drag = Math.Clamp(earlier.Neck.X - body.Neck.X, -60, 60);
        return Wind.Blowing(before.Sway + drag * .8f, stance);
    }

    /// <summary>A pose measures angles from hanging straight down; a part measures them from its parent.</summary>
    private static void Arm(Stance stance, string side, Bend bend, float lean, float held)
    {
        // Adding the lean cancels the torso's turn of -lean, so the arm keeps the pose's angle
        // however far the body bends. What the hand holds likewise has the arm's final angle
        // subtracted.
        stance[side + "-arm"] = new() { Turn = bend.Upper + lean };
        stance[side + "-forearm"] = new() { Turn = bend.Lower };
        stance[side + "-held"] = new() { Turn = held - bend.End };
        // The shoulder follows 55% of the arm's shortest turn. An arm at 270 counts as -90 and
        // gives -49.5; without the remainder it would give 148.5.
        stance[side + "-shoulder"] = new() { Turn = MathF.IEEERemainder(bend.Upper, 360) * .55f + lean };
    }

    private static void Leg(Stance stance, string side, Bend bend, Vector2 shift, float foot)
    {
        // No lean is added here, unlike for the arms; the leg is moved by as much as its hip has
        // left the resting place.
        stance[side + "-leg"] = new() { Turn = bend.Upper, Shift = shift };
        stance[side + "-shin"] = new() { Turn = bend.Lower };
        stance[side + "-foot"] = new() { Turn = foot - bend.End };
    }
}
