/*
 * Holds one master path for each Motif, drawn around 0,0 at a nominal radius of 50. Make builds
 * them all when the class is first used, from text outlines or from rays, petals and discs joined
 * by path operations. Cut then gives callers a scaled, turned and moved copy, so the masters stay
 * unchanged.
 */
namespace Lanterns.Content.Figures;

public static class Motifs
{
    public const int Personal = 12;
    private const float Size = 50;
    /// <summary>
    /// Cut indexes this by enum value, so Motif must count up from 0 without gaps. A value without
    /// a case in Make throws here and makes the class unusable.
    /// </summary>
    private static readonly SKPath[] Shapes = [.. Enum.GetValues<Motif>().Select(Make)];

    public static SKPath Cut(this Motif motif, float radius, float x = 0, float y = 0, float turn = 0) =>
        Shapes[(int)motif].At(x, y, turn, radius / Size);

    private static SKPath Make(Motif motif) => motif switch
    {
        Motif.Star => Rays(5, 50, 22),
        Motif.Moon => Shape.Oval(0, 0, 48, 48).Without(Shape.Oval(20, -12, 40, 40)),
        Motif.Heart => Shape.Closed("0,46! -46,-2 -34,-38 0,-20! 34,-38 46,-2"),
        Motif.Leaf => Shape.Closed("0,-50! 30,-14 20,30 0,50! -20,30 -30,-14"),
        Motif.Flower => Petals(5, 21, -90),
        Motif.Drop => Shape.Closed("0,-50! 30,6 20,42 0,50 -20,42 -30,6"),
        Motif.Flame => Shape.Closed("4,-54! 14,-26 36,-2 28,38 0,50 -28,38 -34,6 -18,-18! -10,2 0,-20"),
        Motif.Gear => Rays(8, 50, 36).And(Shape.Oval(0, 0, 40, 40)).Without(Shape.Oval(0, 0, 16, 16)),
        Motif.Spark => Shape.Closed("0,-54!-0.16 54,0!-0.16 0,54!-0.16 -54,0!-0.16"),
        Motif.Clover => Petals(4, 23, -45),
        Motif.Shell => Shape.Closed("0,44! -14,40 -48,2 -34,-34 -12,-44 0,-40 12,-44 34,-34 48,2 14,40"),
        Motif.Snow => Rays(6, 52, 14),
        Motif.Sun => Sun(),
        _ => throw new ArgumentOutOfRangeException(nameof(motif)),
    };

    /// <summary>
    /// Corners alternate between the two radii: the star has 10, spaced 36 degrees apart.
    /// </summary>
    private static SKPath Rays(int count, float outer, float inner) => Shape.Polygon(
        Enumerable.Range(0, count * 2).Select(i => Angle.Towards(i * 180f / count - 90) * (i % 2 == 0 ? outer : inner)));

    private static SKPath Petals(int count, float radius, float turn)
    {
        // The disc fills the gap between the petals, which start 8 from the middle in the flower
        // and 4 in the clover.
        SKPath flower = Shape.Oval(0, 0, 17, 17);
        for (int i = 0; i < count; i++)
        {
            // Moves petals inwards by their own radius, so their tips reach exactly 50.
            Vector2 middle = Angle.Towards(turn + i * 360f / count) * (Size - radius);
            flower = flower.And(Shape.Oval(middle.X, middle.Y, radius, radius));
        }
        return flower;
    }

    /// <summary>The sign of light: a disc and eight rays that don't touch it.</summary>
    private static SKPath Sun()
    {
        SKPath sun = Shape.Oval(0, 0, 24, 24);
        for (int i = 0; i < 8; i++)
        {
            sun = sun.And(Shape.Closed("-10,-30! 0,-54! 10,-30!").At(0, 0, i * 45));
        }
        return sun;
    }
}
