namespace Lanterns.Content.Figures;

/// <summary>A flower with a lot of teeth.</summary>
public sealed class Snapbloom : Creature
{
    private static readonly Tones Stalk = "#4F9A52", Petal = "#E8638F", PalePetal = "#F59DB4", Heart = "#F6CF5E";
    private static readonly Tones Iris = "#D8528C";
    private static readonly SKColor Pollen = SKColor.Parse("#D98A3C");

    public Snapbloom(Ink ink) : base(ink, BodyPlan.Mound, 100)
    {
        Add(Role.Loose, "near-leaf", 20, -10, () => Ink.Leaf(76, -34, 50, 66, Stalk));
        Add(Role.Loose, "far-leaf", 0, -10, () => Ink.Leaf(-58, -26, 46, -64, Stalk));
        Add(Role.Body, Body, 10, 0, () =>
        {
            Ink.Band("-10,-6 -60,-4 -100,-8", Stalk, 9, 7, .4f);
            Ink.Band("20,-6 80,-3 116,-6", Stalk, 9, 7, .4f);
            Ink.Band("10,-8 34,-50 0,-96 10,-140", Stalk, 13, 12, 11, 12);
            Ink.Leaf(60, -88, 30, 50);
        });
        Add(Role.Head, Head, 8, -130, () =>
        {
            for (int i = 0; i < 9; i++)
            {
                Vector2 at = Angle.Towards(i * 40 - 90) * 78;
                Tones tones = i % 2 == 0 ? Petal : PalePetal;
                Ink.At(at.X, at.Y - 196, i * 40, () => Ink.Solid("-30,26! -36,-14 0,-46! 36,-14 30,26!", tones));
            }
            Ink.Solid(Shape.Oval(0, -196, 84, 80), Heart);
            foreach (Knot dot in Knot.Parse("-58,-232 -34,-254 0,-262 36,-252 60,-228"))
            {
                Ink.Spot(dot.At.X, dot.At.Y, 5, 5, Pollen);
            }
        });
        AddFace(() =>
        {
            Face.AngryEye(-42, -214, 14, 17, Iris, -1, white: true);
            Face.AngryEye(22, -214, 16, 19, Iris, 1, white: true);
            Face.Grin(-8, -178, 46, 42, 6);
        });
    }
}
