/*
 * Draws a chest with a toothed lid, a tongue and a front full of coins. The constructor registers
 * the feet, the dark throat as Body, the lid as Head, then the face, the tongue and last the box.
 * That order runs from the back of the mouth to its front, so the throat and tongue come before
 * the wood that frames them. PaintLid and PaintBox hold the two larger drawings.
 */
namespace Lanterns.Content.Figures;

/// <summary>A treasure chest that would like to keep you.</summary>
public sealed class FalseChest : Creature
{
    private static readonly Tones Wood = "#A5683F", Throat = "#5A2A44", Tongue = "#F0837F", Iris = "#F2A033";
    private static readonly SKColor Shine = SKColor.Parse("#FFE28A");

    public FalseChest(Ink ink) : base(ink, BodyPlan.Mound, 126)
    {
        Add(Role.Leg, "far-foot", -76, -18, () => Ink.Band("-70,-20 -80,-13", Wood, 13));
        Add(Role.Leg, "near-foot", 86, -18, () => Ink.Band("80,-20 88,-13", Wood, 13));
        Add(Role.Body, Body, 0, -10, () =>
        {
            Ink.Glow(0, -150, 200, Shine, .5f);
            Ink.Solid("-118,-186! 0,-168! 122,-190! 118,-100! -114,-100!", Throat);
        });
        // The point given for the lid is near its right end, not its middle: the wood spans x -124
        // to 128.
        Add(Role.Head, Head, 110, -176, PaintLid);
        AddFace(() =>
        {
            Face.AngryEye(-50, -224, 17, 20, Iris, -1, white: true);
            Face.AngryEye(26, -226, 19, 22, Iris, 1, white: true);
        });
        Add(Role.Loose, "tongue", 12, -112, () =>
        {
            Ink.Solid("-30,-118 10,-130 50,-116 70,-84 40,-40! 0,-46 -30,-80", Tongue);
            Ink.Crease("14,-118 24,-84 28,-56", 4, Tongue.Deep);
        });
        Add(Role.Fixed, "box", 0, 0, PaintBox);
    }

    private void PaintLid()
    {
        // Seven equal teeth stand 31 apart, with tips from x -92 to 94. They are painted before
        // the wood, which covers most of their roots.
        for (int i = 0; i < 7; i++)
        {
            Ink.At(i * 31, 0, () => Ink.Solid("-104,-184! -78,-180! -92,-146!", Materials.White));
        }
        Ink.Solid("-122,-214 -100,-262 -20,-280 70,-274 120,-240 128,-190! 0,-170 -124,-182!", Wood);
        Ink.Band("-126,-190 0,-174 130,-194", Materials.Gold, 10);
        Ink.Band("-74,-270 -70,-184", Materials.Gold, 10);
        Ink.Band("70,-270 74,-184", Materials.Gold, 10);
    }

    private void PaintBox()
    {
        // Coins come first so that the box front hides their lower halves.
        foreach (Knot coin in Knot.Parse("-92,-112 -66,-118 88,-114 -44,-108 104,-106"))
        {
            Ink.Solid(Shape.Oval(coin.At.X, coin.At.Y, 15, 11), Materials.Gold);
        }
        // The upper edge dips to y -44 between x -20 and 64, which leaves a gap for the tongue.
        Ink.Solid("-126,-112! -20,-100 -10,-70! 20,-44! 60,-74! 64,-102 126,-112! 118,-14 0,0 -116,-14", Wood);
        Ink.Band("-122,-104 -60,-98 -14,-96", Materials.Gold, 8);
        Ink.Band("66,-96 122,-106", Materials.Gold, 8);
        Ink.Band("-70,-98 -68,-12", Materials.Gold, 9);
        Ink.Band("92,-98 94,-14", Materials.Gold, 9);
    }
}
