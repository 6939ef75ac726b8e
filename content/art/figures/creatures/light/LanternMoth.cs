/*
 * Makes a floating moth whose body is a glowing paper lantern. The constructor adds the wings and
 * tassel first, then the lantern as Body, and the antennae and downy collar as Head. Wing draws
 * one side around its own zero, and both wings reuse it. Although there is a Head, the face is
 * tied to Body, because the eyes and smile lie on the paper.
 */
namespace Lanterns.Content.Figures;

/// <summary>Moths love lanterns. This one is a lantern.</summary>
public sealed class LanternMoth : Creature
{
    private static readonly Tones Paper = "#FFD77A", Rim = "#C8553C", Silk = "#FFF1D0", Down = "#F7EBDD", Iris = "#E0803A";
    private static readonly SKColor Light = SKColor.Parse("#FFF6C8"), Eyespot = SKColor.Parse("#F2A65A");

    public LanternMoth(Ink ink) : base(ink, BodyPlan.Floater, 80)
    {
        // The scale of -1 mirrors the wing without resizing it: its edge at x 160 lands at -190,
        // against 194 on the near side.
        Add(Role.Wing, "far-wing", -30, -190, () => Ink.At(-30, -190, 0, -1, 1, Wing));
        Add(Role.Wing, "near-wing", 34, -190, () => Ink.At(34, -190, Wing));
        Add(Role.Loose, "tassel", 2, -58, () =>
        {
            Ink.Band("2,-60 2,-40", Rim, 3);
            Ink.Solid("-8,-44! 12,-44! 16,-4! 8,-8! 2,-2! -4,-8! -12,-4!", Rim);
        });
        Add(Role.Body, Body, 2, -180, () =>
        {
            Ink.Glow(2, -124, 150, Paper.Base, .75f);
            Ink.Patterned("-36,-178! 40,-178! 70,-150 72,-96 40,-66! -36,-66! -68,-96 -66,-150", Paper, () =>
            {
                Ink.Glow(2, -116, 62, Light, 1);
                // The outer ribs bow away from the straight middle one. They run from -184 to -60,
                // six units past the paper at top and bottom, so no gap shows at the edges.
                foreach (string rib in new[] { "-20,-184 -44,-122 -20,-60", "2,-184 2,-60", "24,-184 48,-122 24,-60" })
                {
                    Ink.Cord(rib, 3, Paper.Deep.Fade(.6f));
                }
                Ink.Print(Motif.Sun, 2, -84, 15, Rim.Base);
            });
            Ink.Band("-34,-64 38,-64", Rim, 7);
        });
        Add(Role.Head, Head, 2, -180, () =>
        {
            Ink.Band("-18,-212 -40,-254 -74,-262", Rim, 3, 6, 8, .4f);
            Ink.Band("20,-212 44,-256 80,-262", Rim, 3, 6, 8, .4f);
            Ink.Solid(
                "-60,-178! -66,-204! -44,-214! -30,-232! -4,-226! 14,-236! 34,-222! 56,-216! 58,-196! 66,-178! 40,-172! " +
                "20,-164! 0,-172! -24,-164! -40,-172!",
                Down);
        });
        AddFace(() =>
        {
            Face.Eye(-26, -136, 14, 18, Iris);
            Face.Eye(24, -136, 15, 19, Iris);
            Face.Smile(-2, -112, 8, Rim.Line);
            Face.Blush(-42, -116, 13);
            Face.Blush(44, -116, 14);
        }, Body);
    }

    private void Wing()
    {
        // The lower wing goes first, so the upper one overlaps it at the shoulder.
        Ink.Patterned("0,10! 40,20 100,30 116,70 84,104 40,80 10,40", Silk, () => Ink.Spot(80, 66, 16, 14, Eyespot));
        Ink.Patterned("0,0! 20,-60 80,-104 146,-96 160,-40 120,16 50,24", Silk, () =>
        {
            // The eyespot is stacked from the largest spot to the smallest; in another order the
            // big one would cover the rest.
            Ink.Spot(110, -48, 27, 24, Eyespot);
            Ink.Spot(110, -48, 15, 13, Rim.Base);
            Ink.Spot(104, -54, 5, 4, SKColors.White);
            Ink.Crease("4,0 50,-40 96,-86", 4, Silk.Deep, fromEdge: true);
            Ink.Crease("4,2 60,-6 126,4", 4, Silk.Deep, fromEdge: true);
        });
    }
}
