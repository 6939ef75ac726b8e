/*
 * Turns one sway value into a slant or turn for each hanging part, in proportion to its factor: a
 * sway of 10 slants the cape by 3.6 and turns the tail by -2.5.
 */
namespace Lanterns.Content.Figures;

/// <summary>Makes hair, cloth and tails stream backwards.</summary>
public static class Wind
{
    private static readonly (string Part, float Lean, float Turn)[] Hanging =
    [
        ("cape", .36f, 0), ("skirt-inside", .3f, 0), ("skirt", .22f, 0), ("veil", .4f, 0), ("tail", 0, -.25f),
        ("fringe", .08f, 0), ("beard", .14f, 0),
        ("hair-1", .22f, 0), ("hair-2", .24f, 0), ("hair-3", .22f, 0), ("hair-4", .22f, 0), ("hair-5", .22f, 0),
    ];

    public static Stance Blowing(float sway, Stance? stance = null)
    {
        stance ??= new Stance();
        foreach ((string part, float lean, float turn) in Hanging)
        {
            // Replaces an earlier Lean and Turn but keeps the other values. Entries for parts that
            // a figure lacks do no harm, because Puppet looks up only its own parts.
            stance[part] = stance[part] with { Lean = lean * sway, Turn = turn * sway };
        }
        return stance;
    }
}
