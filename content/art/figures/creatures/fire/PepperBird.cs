/*
 * Builds a two-legged bird by registering named parts from the constructor, each with a role, a
 * point and a callback that draws with Ink. The far leg, tail and far wing are added before the
 * body, the near leg and near wing after it. Both legs draw through Foot and both wings through
 * Wing, so a change to either helper alters the pair. The face goes in last and is tied to Body.
 */
namespace Lanterns.Content.Figures;

/// <summary>A bird that grew on a pepper plant. Its song is hot.</summary>
public sealed class PepperBird : Creature
{
    private static readonly Tones Pepper = "#E0402E", Green = "#5BA84E", Beak = "#F6B440", Iris = "#F2C533";

    public PepperBird(Ink ink) : base(ink, BodyPlan.TwoLegs, 70)
    {
        Add(Role.Leg, "far-leg", -8, -56, () => Foot(-8));
        Add(Role.Tail, "tail", 70, -90, () => Ink.Solid("40,-120! 96,-108 150,-60 178,-10! 130,-26 80,-40 34,-56!", Pepper));
        // The negative horizontal scale turns Wing to the left and shrinks it to four fifths: its
        // tip at x 104 lands near -56 - 83 = -139.
        Add(Role.Wing, "far-wing", -56, -130, () => Ink.At(-56, -130, 0, -.8f, .8f, Wing));
        Add(Role.Body, Body, 0, -50, () =>
        {
            Ink.Patterned("-70,-220 -10,-250 54,-232 88,-170 84,-100 50,-54 0,-40 -50,-56 -80,-104 -88,-170", Pepper, () =>
                Ink.Crease("-62,-196 -72,-150 -60,-96", 15, SKColors.White.Fade(.6f)));
            Ink.Solid("-30,-60! -44,-116 -4,-140 36,-116 24,-62! -4,-48", "#FFB46A");
        });
        Add(Role.Leg, "near-leg", 30, -56, () => Foot(32));
        Add(Role.Wing, "near-wing", 66, -140, () => Ink.At(62, -140, Wing));
        Add(Role.Loose, "stalk", -4, -236, () =>
        {
            Ink.Band("-4,-236 4,-274 34,-292", Green, 12, 9, 10);
            Ink.Solid("-64,-214! -50,-250 -4,-262 46,-250 66,-218! 40,-228 24,-206! 0,-228 -22,-204! -38,-226", Green);
        });
        AddFace(() =>
        {
            Face.AngryEye(-54, -176, 15, 19, Iris, -1, white: true);
            Face.AngryEye(18, -176, 17, 21, Iris, 1, white: true);
            Ink.Solid("-38,-160! -22,-168 -6,-158! -20,-128!", Beak);
            Ink.Cord("-36,-152 -8,-151", 3, Beak.Line);
            Face.Blush(-70, -146, 15);
            Face.Blush(44, -146, 17);
        }, Body);
    }

    /// <summary>
    /// Shifts sideways only, so both feet keep the same ground height. With x 32 the outer toes end
    /// at 6 and 54.
    /// </summary>
    private void Foot(float x) => Ink.At(x, 0, () =>
    {
        Ink.Band("0,-54 2,-16", Beak, 6);
        Ink.Band("0,-14 -26,-5", Beak, 6, 5);
        Ink.Band("0,-14 -4,-4", Beak, 6, 5);
        Ink.Band("2,-14 22,-5", Beak, 6, 5);
    });

    private void Wing() => Ink.Patterned("0,-22! 44,-30 86,-6 104,34! 78,30! 72,52! 48,42! 36,58! 8,36", Pepper, () =>
        Ink.Crease("14,0 44,4 66,24", 4, Pepper.Deep, fromEdge: true));
}
