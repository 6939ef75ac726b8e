/*
 * Draws a dewdrop with a fish inside and a leaf on top. The constructor registers the drop as
 * Body, then the leaf, then a face tied to Body. Inside is handed to Ink.Patterned as the drop's
 * filling, while Leaf is drawn around its own zero and then placed and tilted by Ink.At.
 */
namespace Lanterns.Content.Figures;

/// <summary>A drop of dew under a leaf. A small fish lives in it.</summary>
public sealed class DewJelly : Creature
{
    private static readonly Tones Dew = "#74C4EE", Lily = "#6FBF6A", Blossom = "#F7B3CC", Fish = "#F07A4A", Iris = "#2F6FD0";
    private static readonly SKColor Depth = SKColor.Parse("#4A8FD8");

    public DewJelly(Ink ink) : base(ink, BodyPlan.Mound, 130)
    {
        Add(Role.Body, Body, 0, 0, () =>
        {
            Ink.Solid(Shape.Oval(-70, -10, 40, 15), Dew);
            Ink.Solid(Shape.Oval(84, -10, 42, 15), Dew);
            Ink.Patterned(
                "-128,-40 -136,-110 -96,-180 -20,-212 70,-196 128,-140 140,-60 110,-8 40,4 -40,-2 -104,-4", Dew, Inside);
        });
        Add(Role.Loose, "leaf", -4, -200, () => Ink.At(-4, -206, -7, Leaf));
        AddFace(() =>
        {
            Face.Eye(-64, -80, 17, 23, Iris);
            Face.Eye(12, -80, 19, 25, Iris);
            Face.Smile(-28, -52, 13, Dew.Line);
            Face.Blush(-94, -54, 19);
            Face.Blush(48, -52, 20);
        }, Body);
    }

    /// <summary>
    /// Order matters here: pale light and deep water first, then the fish, so that the water does
    /// not tint it, and the white shines last.
    /// </summary>
    private void Inside()
    {
        Ink.Spot(6, -70, 106, 100, Dew.Light.Fade(.45f));
        // The water runs from x -140 to 140 and down to y 20, past the drop's outline, so it
        // leaves no bare strip at the sides or bottom.
        Ink.Flat("-140,-46 -60,-58 20,-44 140,-58! 140,20! -140,20!", Depth.Fade(.45f));
        Ink.At(70, -120, -12, () =>
        {
            Ink.Solid("16,0! 48,-24 54,-4! 52,20 18,4!", Fish);
            Ink.Solid("-34,0 -10,-20 20,-6! 20,6! -10,18", Fish);
            Ink.Spot(-18, -4, 3.6f, 4.4f, Nature.Night.Base);
        });
        // X and Y are a bubble's middle and Z is used for both radii, which makes it round.
        foreach (Vector3 bubble in new Vector3[] { new(-30, -176, 8), new(26, -150, 6), new(104, -76, 9), new(-100, -60, 7) })
        {
            Ink.Stroke(Shape.Oval(bubble.X, bubble.Y, bubble.Z, bubble.Z), 3.4f, SKColors.White.Fade(.8f));
        }
        Ink.Spot(-84, -148, 26, 14, SKColors.White.Fade(.85f));
        Ink.Spot(-112, -112, 8, 11, SKColors.White.Fade(.85f));
    }

    private void Leaf()
    {
        Ink.Solid("-92,6! -70,-22 0,-34 74,-24 100,8! 70,24 30,20! 10,2! -14,24 -64,22", Lily);
        Ink.Crease("10,0 -40,-10", 3.4f, Lily.Deep, fromEdge: true);
        Ink.Crease("10,0 60,-8", 3.4f, Lily.Deep, fromEdge: true);
        // The blossom follows the veins so that it lies over the leaf.
        Ink.Flower(34, -28, 26, Blossom);
    }
}
