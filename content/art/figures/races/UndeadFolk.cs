/*
 * Paints a stitched scar on the cheek, a bone on the head and two ghosts beside the body.
 */
namespace Lanterns.Content.Figures;

/// <summary>Stitches, a bone in the hair, two small ghosts for company.</summary>
public sealed class UndeadFolk(Subject subject) : Folk(subject)
{
    public override void FaceMarks()
    {
        Ink.Cord("30,70 54,78 74,72", 2.6f, Skin.Line);
        for (int i = 0; i < 4; i++)
        {
            // The stitches stand 10 units apart, and the remainder shifts every second one down by
            // 2, giving 67, 69, 67, 69, so that the seam looks uneven.
            Ink.At(36 + i * 10, 67 + i % 2 * 2, () => Ink.Cord("0,0 -1,14", 2.2f, Skin.Line));
        }
    }

    public override void OnHead()
    {
        if (Look.Hat == 3 || !Look.HeadFree)
        {
            SKPath bone = Curve.Through("-24,0 24,0").Band([5]);
            foreach (Knot end in Knot.Parse("-26,-6 -26,6 26,-6 26,6"))
            {
                // The four knobs are joined to the shaft as one path before painting, so Solid
                // gets a single outline with no seams between the parts.
                bone = bone.And(Shape.Oval(end.At.X, end.At.Y, 8, 8));
            }
            Ink.At(70, -46, -28, () => Ink.Solid(bone, Materials.Paper));
        }
    }

    public override void Wisps()
    {
        Ghost(-166, -430, 1);
        Ghost(178, -250, .8f);
    }

    /// <summary>
    /// Shapes are laid out around 0,0 and scaled by At, so face and glow keep their proportions in
    /// the smaller ghost.
    /// </summary>
    private void Ghost(float x, float y, float size) => Ink.At(x, y, 0, size, size, () =>
    {
        Ink.Glow(0, 0, 50, Element.Light, .5f);
        Ink.Solid("0,-30 26,-16 28,14 40,34! 14,26 -6,32 -26,22 -28,-10", Materials.White);
        Ink.Spot(-9, -4, 4, 6, Materials.Black.Base);
        Ink.Spot(7, -4, 4, 6, Materials.Black.Base);
        Ink.Spot(-1, 9, 4, 4, Materials.Black.Base);
    });
}
