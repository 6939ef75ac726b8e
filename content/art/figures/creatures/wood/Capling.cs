namespace Lanterns.Content.Figures;

/// <summary>A mushroom that came to say hello.</summary>
public sealed class Capling : Creature
{
    private static readonly Tones Cap = "#E2603F", Stem = "#FFF0DA", Gills = "#D9A97A", Iris = "#4FAE52";

    public Capling(Ink ink) : base(ink, BodyPlan.Mound, 96)
    {
        Add(Role.Leg, "far-foot", -38, -24, () => Ink.Band("-34,-24 -40,-14", Stem, 15, 14));
        Add(Role.Leg, "near-foot", 40, -24, () => Ink.Band("34,-24 42,-14", Stem, 15, 14));
        Add(Role.Body, Body, 0, -10, () => Ink.Solid("-62,-120 -72,-60 -60,-18 0,-8 62,-18 76,-62 66,-122", Stem));
        Add(Role.Arm, "far-arm", -66, -84, () => Ink.Band("-60,-84 -98,-74 -112,-96", Stem, 9, 10, 11));
        Add(Role.Arm, "near-arm", 70, -84, () => Ink.Band("64,-84 100,-66 116,-84", Stem, 9, 10, 11));
        Add(Role.Head, Head, 0, -110, () =>
        {
            Ink.Solid("-74,-118 0,-104 78,-118! 60,-96 0,-88 -58,-96!", Gills);
            Ink.Patterned("-150,-122! -134,-196 -70,-250 6,-262 84,-244 138,-188 152,-122! 80,-108 0,-104 -80,-108", Cap, () =>
            {
                Spot(-84, -182, 26, 20);
                Spot(-14, -226, 28, 18);
                Spot(62, -178, 30, 24);
                Spot(-24, -140, 18, 12);
                Spot(120, -142, 18, 18);
                Spot(-136, -136, 14, 14);
            });
            Ink.Band("60,-246 78,-250", Nature.Moss, 3);
            Ink.Leaf(92, -258, 20, 40);
        });
        AddFace(() =>
        {
            Face.Eye(-34, -66, 13, 18, Iris);
            Face.Eye(26, -66, 14, 19, Iris);
            Face.Smile(-6, -42, 9, Stem.Line);
            Face.Blush(-54, -46, 15);
            Face.Blush(50, -46, 16);
        }, Body);
    }

    private void Spot(float x, float y, float radiusX, float radiusY) => Ink.Solid(Shape.Oval(x, y, radiusX, radiusY), Stem);
}
