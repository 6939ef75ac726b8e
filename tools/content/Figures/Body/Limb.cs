namespace Lanterns.Content.Figures;

/// <summary>
/// An arm or a leg: one smooth curve through its joints. Places run from 0 (shoulder, hip) to 1 (wrist, ankle).
/// </summary>
public class Limb
{
    private const float Joint = .5f;
    private readonly float girth;

    public Limb(Subject subject, Joints joints, LimbPiece piece, bool near)
    {
        Ink = subject.Ink;
        Body = subject.Body;
        Joints = joints;
        Piece = piece;
        Near = near;
        girth = subject.Look.Stature.Girth * float.Lerp(1, subject.Look.Breadth / subject.Look.Stature.Breadth, .7f);
        Curve = new Curve(
            joints.Top, Vector2.Lerp(joints.Top, joints.Middle, .8f), Vector2.Lerp(joints.Middle, joints.End, .2f), joints.End);
    }

    public bool Near { get; }

    public Joints Joints { get; }

    protected Ink Ink { get; }

    protected Skeleton Body { get; }

    protected Curve Curve { get; }

    protected LimbPiece Piece { get; }

    /// <summary>Whether this place lies on the piece that is being painted.</summary>
    public bool Shows(float place) => Piece switch
    {
        LimbPiece.Whole => true,
        LimbPiece.Upper => place <= Joint,
        LimbPiece.Lower => place > Joint,
        _ => false,
    };

    public Vector2 At(float place) => Curve.At(place);

    /// <summary>
    /// Skin, a sleeve or a trouser leg between two places. Of a piece only its half is painted; the lower one gets a round knob
    /// behind it, which fills the outer side of a bent joint.
    /// </summary>
    public void Tube(float from, float to, Tones tones, params float[] widths)
    {
        if (Piece == LimbPiece.Whole || Piece == LimbPiece.Lower && from >= Joint)
        {
            Ink.Solid(Shaft(from, to, widths), tones, Shade(widths));
        }
        else if (Piece == LimbPiece.Upper && from < Joint)
        {
            Ink.Inside(Half(above: true), () => Ink.Solid(Shaft(from, to, widths), tones, Shade(widths)));
        }
        else if (Piece == LimbPiece.Lower && to > Joint)
        {
            float knob = Widths.At(widths, (Joint - from) / (to - from)) * girth;
            Ink.Solid(Shape.Oval(At(Joint).X, At(Joint).Y, knob, knob), tones, Shade(widths));
            Ink.Inside(Half(above: false), () => Ink.Solid(Shaft(from, to, widths), tones, Shade(widths)));
        }
    }

    /// <summary>A narrow band around the limb.</summary>
    public void Cuff(float place, float width, float height, Tones tones)
    {
        if (Shows(place))
        {
            Vector2 side = Curve.Across(place) * (width * girth);
            Ink.Band(new Curve(At(place) + side, At(place) + Curve.Along(place) * 2, At(place) - side), tones, height);
        }
    }

    /// <summary>Bandages and laces: slanting lines.</summary>
    public void Wraps(float from, float step, int count, float width, SKColor colour)
    {
        for (int i = 0; i < count; i++)
        {
            float place = from + i * step;
            if (Shows(place))
            {
                Vector2 side = Curve.Across(place) * (width * girth);
                Ink.Cord(new Curve(At(place) + side, At(place + step * .35f) - side), 3, colour);
            }
        }
    }

    public void On(float place, Action<Vector2> draw)
    {
        if (Shows(place))
        {
            draw(At(place));
        }
    }

    protected SKPath Shaft(float from, float to, float[] widths) =>
        Curve.Cut(from, to).Band([.. widths.Select(width => width * girth)], roundStart: from <= .02f);

    private static float Shade(float[] widths) => 1.75f * MathF.Sqrt(widths.Max());

    private SKPath Half(bool above)
    {
        const float far = 300;
        Vector2 joint = At(Joint), side = Curve.Across(Joint) * far, away = Curve.Along(Joint) * (above ? -far : far);
        return Shape.Polygon([joint + side, joint - side, joint - side + away, joint + side + away]);
    }
}
