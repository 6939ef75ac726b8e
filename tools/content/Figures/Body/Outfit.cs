namespace Lanterns.Content.Figures;

/// <summary>
/// One cut of clothes, piece by piece from back to front. All but sleeves and legs are painted in the chest frame.
/// To add a cut, write one of these and name it in the <see cref="Wardrobe"/>.
/// </summary>
public abstract class Outfit(Subject subject) : Painter(subject)
{
    private const string SlimTorso =
        "-18,-172 -48,-160 -56,-140 -44,-112 -42,-88 -36,-60 -41,-36! 0,-28 45,-37! 39,-60 46,-88 50,-112 60,-140 52,-160 " +
        "18,-174";

    private const string StraightTorso =
        "-18,-172 -52,-162 -60,-142 -48,-110 -44,-84 -41,-58 -43,-36! 0,-28 47,-37! 44,-58 48,-84 52,-110 64,-142 56,-162 " +
        "18,-174";

    private static readonly SKColor HeadShadow = SKColor.Parse("#3A2050").Fade(.26f);

    /// <summary>How far the legs may swing: long robes make small steps.</summary>
    public virtual float Stride => 1;

    public virtual Tones Glove => Skin;

    public virtual void Cape() { }

    public virtual void SkirtInside() { }

    public abstract void Sleeve(Limb arm);

    public abstract void Trousers(Leg leg);

    public abstract void Bodice();

    public virtual void Skirt() { }

    public virtual void Belt() { }

    public virtual void Collar() { }

    /// <summary>What lies on a shoulder, which is 0,0; it turns half as far as the arm.</summary>
    public virtual void Shoulder(bool near) { }

    /// <summary>Edges show the rarity: metal from 2, signs from 3 or 4, the element's colour from 5.</summary>
    protected Hem Edge(int signsFrom = 4) => new(
        Trim,
        Rarity >= 4 ? Accent : null,
        Rarity >= signsFrom ? Look.Motif : null,
        Rarity >= 5 ? Element.Base : null);

    /// <summary>
    /// Hanging cloth between four corners: top left, top right, bottom right, bottom left. Hems follow the legs.
    /// </summary>
    protected void Hang(
        string corners, int folds, Tones tones, Hem? edge = null, float sag = 9, float belly = 8, bool overKnees = false)
    {
        Vector2[] points = [.. Knot.Parse(corners).Select(knot => knot.At)];
        points[2].Y = Lowered(points[2].Y);
        points[3].Y = Lowered(points[3].Y);
        new Drape(points, folds, sag, belly, overKnees ? Knees(points) : default).Paint(Ink, tones, edge);
    }

    protected float Lowered(float y) => y * float.Lerp(1, Body.Legs, .85f);

    /// <summary>A fitted top with its pattern, and the shadow of the head on it.</summary>
    protected void Top(Tones tones, Action pattern) => Ink.Patterned(TorsoShape, tones, () =>
    {
        pattern();
        Ink.Spot(-2, -176, 62, 24, HeadShadow);
    });

    protected void Buttons(float x, float y, float step, int count, float radius = 3.4f)
    {
        for (int i = 0; i < count; i++)
        {
            Ink.Solid(Shape.Oval(x, y + i * step, radius, radius), Metal);
        }
    }

    /// <summary>A belt around the waist; its height says how low it sits.</summary>
    protected void Belt(float y, float width, Tones tones) =>
        Ink.At(0, y, () => Ink.Strip("-43,0 2,8 47,-2", tones, width));

    protected void Bow(float x, float y, float size, Tones tones) => Ink.At(x, y, 0, size, size, () =>
    {
        Ink.Solid("0,-2! -26,-16 -30,10 0,2!", tones);
        Ink.Solid("0,-2! 26,-16 30,10 0,2!", tones);
        Ink.Solid(Shape.Oval(0, 0, 6, 6), tones);
    });

    /// <summary>Close-fitting trousers, seen between belt and legs.</summary>
    protected void Hips(Tones tones)
    {
        Ink.Soft(Shape.Closed("-47,-38! 51,-38! 58,4 44,30 14,22! 3,30! -8,22! -38,30 -55,4"), tones, 0);
        Ink.Crease("3,32 2,10 0,-10", 3.2f, tones.Line, fromEdge: true);
        Ink.Cord("-50,-30 -56,4", 2.8f, tones.Line);
        Ink.Cord("53,-30 59,4", 2.8f, tones.Line);
    }

    protected void Shorts(Tones tones) => Ink.Solid("-46,-38! 50,-38! 57,24 55,56 8,58! 2,24! -6,58! -53,54 -55,24", tones);

    protected void StandardCape(Tones tones) =>
        Hang("-44,-166 48,-168 128,160 -88,168", 6, tones.InShade(), Rarity >= 4 ? Edge() : null, 12, 10);

    /// <summary>Reaches down to the heels; only from rarity 4 on.</summary>
    protected void LongCape(Tones tones)
    {
        if (Rarity >= 4)
        {
            Hang("-40,-160 44,-162 134,214 -108,220", 7, tones.InShade(), Edge(), 14, 10);
        }
    }

    protected void FurCollar(Tones fur)
    {
        Ink.Solid(
            "-62,-138! -70,-156! -62,-166! -62,-182! -44,-184! -30,-196! -10,-188! 10,-198! 28,-190! 48,-190! 60,-176! " +
            "70,-164! 66,-150! 70,-138! 54,-134! 42,-124! 30,-136! 14,-140! -4,-126! -18,-140! -34,-128! -46,-136!", fur);
        Ink.Crease("-44,-160 -48,-146", 3, fur.Deep);
        Ink.Crease("-20,-164 -24,-150", 3, fur.Deep);
        Ink.Crease("20,-166 16,-152", 3, fur.Deep);
        Ink.Crease("46,-158 42,-144", 3, fur.Deep);
    }

    protected void Pauldron(bool near, float size, Tones plate, Tones edge) => Ink.At(0, 0, 0, near ? size : -size, size, () =>
    {
        Ink.Solid("-23,30! -25,6 -14,-14 4,-20 23,-13 33,8 31,32! 4,40", plate);
        Ink.Solid("-26,12! -24,-8 -10,-25 6,-28 24,-22 34,-4 34,12! 4,20", plate);
        Ink.Band("-25,13 4,20 33,13", edge, 3.4f);
        if (Rarity >= 3)
        {
            Sign(4, -4, 9, edge);
        }
        if (Rarity >= 5)
        {
            Ink.Solid("10,-24! 26,-42 44,-58! 40,-34 26,-16!", plate);
        }
    });

    protected void BareArm(Limb arm) => arm.Tube(0, 1, Skin, 16, 15, 12.5f, 12, 10);

    /// <summary>A sleeve that widens like a trumpet.</summary>
    protected void WideSleeve(Limb arm, Tones outer, Tones inner, float width, Tones trim)
    {
        arm.Tube(0, .88f, outer, 17, 17, 16, 18, width * .75f, width);
        arm.On(.9f, end =>
        {
            float turn = Angle.Of(arm.At(1) - arm.At(.8f));
            SKPath opening = Shape.Oval(0, 0, width * .34f, width).At(end.X, end.Y, turn);
            Ink.Solid(opening, inner);
            Ink.Stroke(opening, 6.4f, trim.Line);
            Ink.Stroke(opening, 4.2f, trim.Base);
            Ink.Strip(new Curve(arm.At(.86f), arm.At(1)), Skin, 10);
        });
    }

    private SKPath TorsoShape => Shape.Closed(Look.Woman ? SlimTorso : StraightTorso);

    /// <summary>The knees in the chest frame, for each side on which the cloth hangs outside the hip.</summary>
    private (Vector2? Left, Vector2? Right) Knees(Vector2[] corners)
    {
        const float hip = 20;
        SKMatrix toChest = Body.Chest.Invert();
        Vector2 far = toChest.MapPoint(Body.FarLeg.Middle), near = toChest.MapPoint(Body.NearLeg.Middle);
        (Vector2 left, Vector2 right) = far.X < near.X ? (far, near) : (near, far);
        return (corners[0].X < -hip ? left : null, corners[1].X > hip ? right : null);
    }
}
