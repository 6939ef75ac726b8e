/*
 * Turns a body plan and the roles of a creature's parts into six timed clips. For a given time a
 * clip works out one gesture for now and one for a moment earlier; Stance applies the first to
 * shadow and root, then asks Move for the motion of each part. Standing and running compute their
 * motion from waves, the other four clips read it from the keys in Gestures.
 */
namespace Lanterns.Content.Figures;

/// <summary>The six clips for any creature, made from the roles of its parts.</summary>
public sealed class CreatureClips(BodyPlan plan, IReadOnlyList<CreaturePart> parts)
{
    /// <summary>Loose parts follow the body with this delay, in seconds.</summary>
    private const float Lag = .1f;

    private const float BlinkStart = .2f, BlinkEnd = .06f;

    /// <summary>
    /// Both times, in seconds, grow with the square root of the weight: at weight 1 a breath takes
    /// 2 and a step .56, at 1.7 about 2.6 and .73.
    /// </summary>
    private readonly float breath = 2 * MathF.Sqrt(plan.Weight), step = .56f * MathF.Sqrt(plan.Weight);

    public IReadOnlyList<Clip> All()
    {
        var gestures = new Gestures(plan);
        return
        [
            new("stand", breath, true, Standing),
            new("run", step, true, time => Stance(time, Running(time), Running(time - Lag), Mood.Own, stepping: true)),
            Keyed("attack", gestures.Attack),
            Keyed("hit", gestures.Hit),
            Keyed("win", gestures.Win) with { Loops = true },
            Keyed("die", gestures.Die),
        ];
    }

    private Stance Standing(float time)
    {
        // At weight 1 the eyes are shut between 1.8 and 1.94 seconds, so they are open again
        // before the clip starts over.
        bool blinks = time > breath - BlinkStart && time < breath - BlinkEnd;
        return Stance(time, default, default, blinks ? Mood.Blink : Mood.Own);
    }

    /// <summary>The body bounces twice for each full swing of the legs.</summary>
    private Gesture Running(float time)
    {
        // The cosine runs between 1 and -1, so Up goes from 24 / Weight down to 0, and the body is
        // stretched at the top and squashed at the bottom.
        float bounce = Angle.Cos(720 * time / step);
        return new()
        {
            Up = (12 + 12 * bounce) / plan.Weight,
            Squash = -.04f * bounce,
            Turn = -5,
            Head = 4 * bounce,
            Arms = 14 + 14 * bounce,
            Tail = 16 + 8 * bounce,
        };
    }

    /// <summary>
    /// The last key sets the length of the clip, so the array can't be empty and that key must be
    /// the latest.
    /// </summary>
    private Clip Keyed(string name, Key<Gesture>[] keys) => new(name, keys[^1].Time, false, time =>
        Stance(time, keys.At(time), keys.At(time - Lag), keys.MoodAt(time)));

    private Stance Stance(float time, Gesture now, Gesture before, Mood mood, bool stepping = false)
    {
        // Floating sways by .7 of Hover: a Hover of 16 gives 4.8 to 27.2 before Up is added. The
        // shadow narrows as the result grows.
        float hover = plan.Hover * (1 + .7f * Angle.Sin(360 * time / breath)) + now.Up;
        var stance = new Stance(mood)
        {
            [Creature.Shadow] = new() { Shift = new(now.Back, 0), Wide = 1 + now.Squash - hover * .002f, Alpha = 1 - now.Fade },
            [Creature.Root] = new()
            {
                Shift = new(now.Back, -hover),
                Turn = now.Turn,
                High = 1 - now.Squash,
                Wide = 1 + now.Squash * .6f,
                Alpha = 1 - now.Fade,
            },
        };
        foreach (CreaturePart part in parts)
        {
            stance[part.Part.Name] = Move(part, time, now, before, stepping);
        }
        return stance;
    }

    /// <summary>
    /// Arms, wings, tail and loose parts use the earlier gesture, so they trail behind the body.
    /// </summary>
    private Move Move(CreaturePart part, float time, Gesture now, Gesture before, bool stepping)
    {
        // Late is a share of a cycle, not seconds: .5 means half a swing behind.
        float Wave(float late, float seconds) => Angle.Sin(360 * (time / seconds - late));
        float number = part.Number * .17f;
        return part.Role switch
        {
            Role.Body => new() { High = 1 + .016f * Wave(0, breath), Wide = 1 - .01f * Wave(0, breath) },
            Role.Head => new() { Turn = now.Head + 1.8f * Wave(.12f, breath) },
            Role.Leg => new() { Turn = stepping ? 26 * Wave(part.Number * .5f, step) : 0 },
            Role.Arm => new() { Turn = -part.Side * (before.Arms + 4 * Wave(.1f + number, breath)) },
            Role.Wing => new() { Turn = -part.Side * (before.Arms * .5f + 13 * Wave(.2f, breath / (plan.Hover > 0 ? 4 : 2))) },
            Role.Tail => new() { Turn = -before.Tail * .7f + 6 * Wave(number, breath / 2) },
            Role.Loose =>
                new() { Lean = before.Tail * .5f + (now.Back - before.Back) * -.16f, Turn = 3.4f * Wave(number, breath / 2) },
            _ => Figures.Move.None,
        };
    }
}
