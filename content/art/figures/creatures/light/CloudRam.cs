/*
 * Puts together a four-legged ram whose parts are registered in the constructor from far to near:
 * two shaded legs, the woolly body, two plain legs, then the head. AddLeg gives the four legs a
 * common build. The horns, the forelock and the sun mark belong to the head's callback, so they
 * stay one part with the muzzle.
 */
namespace Lanterns.Content.Figures;

/// <summary>A ram whose wool is a piece of the sky.</summary>
public sealed class CloudRam : Creature
{
    private static readonly Tones Wool = "#FFF9EE", Muzzle = "#6B5A7C", Iris = "#F2C533";

    public CloudRam(Ink ink) : base(ink, BodyPlan.FourLegs, 110)
    {
        AddLeg("far-front-leg", -20, 13, Muzzle.InShade());
        AddLeg("far-hind-leg", 70, 13, Muzzle.InShade());
        Add(Role.Body, Body, 30, -50, () =>
        {
            Ink.Solid(
                "-70,-96 -80,-130! -62,-156 -30,-168! -6,-192 34,-188! 66,-204 104,-180! 134,-172 142,-136! 152,-104 126,-76! " +
                "110,-48 70,-52! 40,-34 6,-50! -30,-38 -56,-62!", Wool);
            // Knot.Parse serves here as a list of places. The same short crease is shifted to each
            // one, so the first runs from (20,-140) to (48,-138).
            foreach (Knot curl in Knot.Parse("20,-140 70,-126 104,-100 30,-90"))
            {
                Ink.At(curl.At.X, curl.At.Y, () => Ink.Crease("0,0 12,12 28,2", 5, Wool.Deep));
            }
        });
        AddLeg("near-front-leg", -44, 14, Muzzle);
        AddLeg("near-hind-leg", 96, 14, Muzzle);
        Add(Role.Head, Head, 0, -140, () =>
        {
            Ink.Solid("-30,-196 8,-176 18,-130 -6,-96 -56,-84 -98,-100 -112,-136 -96,-178", Muzzle);
            Ink.Solid(
                "-110,-164! -106,-196 -70,-206! -58,-226 -20,-220! 10,-220 22,-186! 8,-166 -24,-172! -48,-160 -70,-172!", Wool);
            Ink.Band("-104,-176 -136,-192 -156,-158 -138,-124 -116,-136 -124,-152", Materials.Gold, 14, 14, 12, 10, 7, 4);
            Ink.Band("16,-176 48,-192 68,-158 50,-124 28,-136 36,-152", Materials.Gold, 14, 14, 12, 10, 7, 4);
            Ink.Print(Motif.Sun, -50, -190, 17, Materials.Gold.Base);
        });
        AddFace(() =>
        {
            Face.SleepyEye(-84, -132, 12, 16, Iris);
            Face.SleepyEye(-26, -132, 14, 18, Iris);
            Face.Smile(-62, -106, 9, Muzzle.Line);
            Face.Blush(-4, -112, 16);
        });
    }

    /// <summary>
    /// Fixes the height and length for all the legs and leaves place, width and tone to the caller.
    /// Far legs pass 13 and the shaded tone, near legs 14 and the plain one.
    /// </summary>
    private void AddLeg(string name, float x, float width, Tones tones) =>
        Add(Role.Leg, name, x, -56, () => Ink.Leg(x, 62, width, tones));
}
