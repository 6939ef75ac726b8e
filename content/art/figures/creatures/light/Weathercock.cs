/*
 * Builds a brass cock riding on a weather vane's arrow. The constructor adds the tail and the
 * arrow first, then the body, wing, head and face. The arrow is registered with the Leg role, and
 * no other part has that role, so it does the work of feet for a two-legged body plan. PaintArrow
 * draws it on its own.
 */
namespace Lanterns.Content.Figures;

/// <summary>It got tired of turning with the wind and came down, arrow and all.</summary>
public sealed class Weathercock : Creature
{
    private static readonly Tones Brass = "#F0BC48", Comb = "#E0523C", Iron = "#5F6488", Iris = "#3A8FE8";

    public Weathercock(Ink ink) : base(ink, BodyPlan.TwoLegs, 96)
    {
        Add(Role.Tail, "tail", 56, -130, () =>
        {
            // Three feathers leave the body almost at one spot and fan out. Their widths swell
            // after the root and run down to .4, which gives pointed tips.
            Ink.Band("50,-120 120,-140 170,-200 150,-256", Brass, 10, 17, 15, .4f);
            Ink.Band("50,-116 130,-116 186,-150 190,-206", Brass, 10, 17, 15, .4f);
            Ink.Band("48,-108 116,-86 176,-100 196,-146", Brass, 10, 16, 13, .4f);
        });
        Add(Role.Leg, "arrow", 0, -30, PaintArrow);
        Add(Role.Body, Body, 0, -52, () => Ink.Patterned(
            "-66,-150 -40,-176 30,-140 84,-150 74,-90 34,-54 -20,-50 -62,-84", Brass, () =>
            {
                // Knots serve as plain positions for equal rivets.
                foreach (Knot rivet in Knot.Parse("-40,-70 -10,-62 24,-66 52,-86"))
                {
                    Ink.Spot(rivet.At.X, rivet.At.Y, 4, 4, Brass.Deep);
                }
            }));
        Add(Role.Wing, "near-wing", 6, -128, () => Ink.Patterned(
            "-14,-136! 30,-146 76,-122 100,-90! 72,-92! 62,-70! 40,-82! 22,-64! -4,-88", Brass, () =>
                Ink.Print(Motif.Sun, 24, -110, 17, Comb.Base)));
        Add(Role.Head, Head, -40, -160, () =>
        {
            // The comb is painted before the brass head, which covers its lower edge.
            Ink.Solid("-82,-236! -88,-272 -62,-262! -54,-290 -32,-268! -12,-288 -6,-258! 14,-262 6,-230!", Comb);
            Ink.Solid("-92,-196 -78,-236 -36,-248 4,-226 14,-180 2,-140 -40,-128 -74,-150", Brass);
            Ink.Solid("-86,-176! -96,-150 -84,-134 -70,-148 -70,-174!", Comb);
            Ink.Solid("-90,-206! -128,-186! -88,-178!", Iron);
        });
        AddFace(() =>
        {
            Face.AngryEye(-64, -204, 12, 15, Iris, -1, white: true);
            Face.AngryEye(-20, -204, 15, 18, Iris, 1, white: true);
            Face.Blush(-6, -176, 14);
        });
    }

    /// <summary>It hops about on the arrow of the vane.</summary>
    private void PaintArrow()
    {
        // The post reaches up to y -54, inside the body's outline, so bird and arrow stay joined.
        Ink.Band("2,-54 2,-22", Iron, 8);
        Ink.Band("-118,-22 124,-22", Iron, 6);
        Ink.Solid("-112,-46! -160,-22! -112,2! -122,-22!", Iron);
        Ink.Solid("100,-42! 150,-42! 136,-22! 150,-2! 100,-2! 116,-22!", Iron);
        // The brass hub comes last and hides the crossing of post and shaft.
        Ink.Solid(Shape.Oval(2, -20, 15, 14), Brass);
    }
}
