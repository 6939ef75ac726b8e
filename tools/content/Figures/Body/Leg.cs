namespace Lanterns.Content.Figures;

/// <summary>
/// A leg with its boot. In pictures the boot is one shape; in battle the foot is a piece of its own, with its top hidden behind
/// the shaft.
/// </summary>
public sealed class Leg(Subject subject, LimbPiece piece, bool near)
    : Limb(subject, near ? subject.Body.NearLeg : subject.Body.FarLeg, piece, near)
{
    private const string Foot = "15,-16! 18,3 16,16! -32,16! -43,11 -40,1 -25,-6 -14,-16!";
    private const string LooseFoot = "0,-15 12,-10 18,3 16,16! -32,16! -43,11 -40,1 -25,-6 -12,-10";
    private const string Sole = "22,10! -50,10! -50,22! 22,22!";
    private const string ToeLight = "-16,-3! -28,-1 -34,5! -26,3 -14,2!";

    /// <summary>The bare or stockinged leg, from hip to ankle.</summary>
    public void Whole(Tones tones) => Tube(0, Piece == LimbPiece.Lower ? .8f : 1, tones, 28, 26, 20, 19, 13);

    public void Boot(float top, float width, Tones tones)
    {
        float[] widths = [width + 1.5f, width, 13.5f];
        if (Piece is LimbPiece.Whole or LimbPiece.Foot)
        {
            SKMatrix frame = FootFrame();
            SKPath shape = Shape.Closed(Piece == LimbPiece.Foot ? LooseFoot : Foot).Mapped(frame);
            Ink.Patterned(Piece == LimbPiece.Foot ? shape : shape.And(Shaft(top, 1, widths)), tones, () =>
            {
                Ink.Flat(Shape.Closed(Sole).Mapped(frame), tones.Deep);
                Ink.Flat(Shape.Closed(ToeLight).Mapped(frame), tones.Light.Fade(.6f));
            });
        }
        if (Piece == LimbPiece.Lower)
        {
            const float far = 900;
            SKPath aboveFoot = Shape.Box(-far, -far, far, Joints.End.Y, 0);
            Ink.Inside(aboveFoot, () => Ink.Solid(Shaft(top, 1, widths), tones));
        }
        if (Piece is LimbPiece.Whole or LimbPiece.Lower)
        {
            Ink.Crease(Curve.Cut(top + .1f, .9f), 4.4f, tones.Light.Fade(.7f));
        }
    }

    /// <summary>The turned-down top of a boot.</summary>
    public void FoldedTop(float top, float width, Tones tones)
    {
        if (Shows(top))
        {
            Ink.Strip(Curve.Cut(top - .03f, top + .1f), tones, width + 4.5f, width + 2.5f);
        }
    }

    public void Straps(int count, Tones strap, Tones buckle)
    {
        for (int i = 0; i < count; i++)
        {
            float place = .8f + i * .085f;
            Cuff(place, 15.5f - i * 1.5f, 2.6f, strap);
            On(place, at => Ink.Solid(Shape.Oval(at.X, at.Y, 4, 4), buckle));
        }
    }

    /// <summary>In pictures the near foot points outwards, which looks relaxed.</summary>
    private SKMatrix FootFrame()
    {
        bool outwards = Near && Piece == LimbPiece.Whole && Body.Pose.Lift <= 0;
        float turn = Piece == LimbPiece.Whole ? Body.FootTurn(Near) : 0;
        return Shape.Placing(Joints.End.X, Joints.End.Y, turn, (outwards ? -.86f : 1) * 1.18f, 1.14f);
    }
}
