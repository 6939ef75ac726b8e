/*
 * Holds five fixed bodies and lets For pick one by a draw. The four numbers of each are factors,
 * with 1 as the regular measure, and the string is a face outline of fourteen points.
 */
namespace Lanterns.Content.Figures;

/// <summary>Measures of a body, as shares of the regular one.</summary>
public sealed record Stature(float Breadth, float Girth, float Legs, float Head, string Face)
{
    /// <summary>
    /// All five outlines share the first point and the last three, so only the ten points between
    /// them tell the faces apart.
    /// </summary>
    public static readonly Stature Regular = new(1, 1, 1, 1,
        "-88,-34 -91,4 -92,36 -80,70 -54,98 -24,111 4,109 38,98 68,74 86,42 93,4 84,-66 0,-98 -70,-76");

    public static readonly Stature Round = new(1.2f, 1.16f, .88f, 1.04f,
        "-88,-34 -95,4 -101,42 -92,78 -62,103 -24,112 8,110 48,101 82,78 98,44 97,4 84,-66 0,-98 -70,-76");

    public static readonly Stature Slender = new(.88f, .84f, 1.05f, .97f,
        "-88,-34 -90,4 -87,34 -72,68 -48,97 -24,114 0,112 30,96 60,70 82,38 92,4 84,-66 0,-98 -70,-76");

    public static readonly Stature Tall = new(1.02f, .97f, 1.2f, .92f,
        "-88,-34 -90,4 -89,40 -79,76 -56,106 -26,119 4,117 38,105 66,79 85,43 92,4 84,-66 0,-98 -70,-76");

    public static readonly Stature Elder = new(1.05f, 1, .86f, 1.02f,
        "-88,-34 -91,4 -94,40 -84,74 -60,101 -24,113 6,111 42,101 73,77 90,43 94,4 84,-66 0,-98 -70,-76");

    /// <summary>
    /// The first limit above the draw wins: .55 fails the first test but is below .63, which gives
    /// Round, while .9 passes none and gives Elder.
    /// </summary>
    public static Stature For(Dice dice) => dice.Between("weight", 0, 1) switch
    {
        < .5f => Regular,
        < .63f => Round,
        < .76f => Slender,
        < .88f => Tall,
        _ => Elder,
    };
}
