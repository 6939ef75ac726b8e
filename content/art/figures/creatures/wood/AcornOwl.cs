namespace Lanterns.Content.Figures;

/// <summary>An owl that hatched from an acorn and kept the cap.</summary>
public sealed class AcornOwl : Creature
{
    private static readonly Tones Feathers = "#C8915C", Breast = "#F4DDB0", Cap = "#8A6148", Beak = "#F2B03C", Iris = "#7FC04A";

    public AcornOwl(Ink ink) : base(ink, BodyPlan.Floater, 84)
    {
        Add(
            Role.Tail, "tail", 30, -30,
            () => Ink.Solid("-20,-50! 26,-50! 60,-4 40,10! 20,2! 4,14! -10,2! -26,6!", Feathers.InShade()));
        Add(Role.Wing, "far-wing", -72, -130, () => Ink.At(-72, -130, 0, -.92f, .92f, Wing));
        Add(Role.Wing, "near-wing", 76, -132, () => Ink.At(76, -132, Wing));
        Add(Role.Body, Body, 0, -20, () =>
        {
            Ink.Solid("-86,-150 -88,-80 -50,-26 0,-10 54,-26 92,-80 90,-150 50,-200 -46,-200", Feathers);
            Ink.Patterned("-54,-96 -40,-44 0,-26 44,-44 58,-96! 0,-108", Breast, () =>
            {
                for (int i = 0; i < 5; i++)
                {
                    float x = i % 2 * 24 - 34 + i / 2 * 20, y = -86 + i % 2 * 22;
                    Ink.At(x, y, () => Ink.Crease("-8,-3 0,6 8,-3", 4, Breast.Deep, fromEdge: true));
                }
            });
            Ink.Band("-24,-14 -24,-2", Beak, 7, 6);
            Ink.Band("26,-14 26,-2", Beak, 7, 6);
        });
        Add(Role.Head, Head, 0, -170, PaintCap);
        AddFace(() =>
        {
            Ink.Solid(Shape.Oval(-38, -138, 37, 36), Breast);
            Ink.Solid(Shape.Oval(36, -138, 39, 38), Breast);
            Face.Eye(-36, -138, 20, 24, Iris);
            Face.Eye(32, -138, 22, 26, Iris);
            Ink.Solid("-14,-128! -2,-138 12,-128! -2,-102!", Beak);
        }, Body);
    }

    private void PaintCap()
    {
        Ink.Band("4,-246 10,-272 30,-284", Nature.Bark, 9, 7, 8);
        Ink.Patterned("-110,-166! -106,-206 -60,-246 4,-254 66,-244 108,-204 114,-166! 60,-178 0,-182 -60,-178", Cap, () =>
        {
            for (int i = -4; i <= 5; i++)
            {
                Ink.Cord(new Curve(new(i * 32 - 70, -140), new(i * 30 + 10, -262)), 3.4f, Cap.Deep);
                Ink.Cord(new Curve(new(i * 32 + 70, -140), new(i * 30 - 10, -262)), 3.4f, Cap.Deep);
            }
        });
        Ink.Leaf(52, -262, 24, 60);
    }

    private void Wing() => Ink.Patterned("0,-26! 40,-34 84,-8 96,44! 70,34! 62,62! 40,44! 24,64! 4,40", Feathers, () =>
    {
        Ink.Crease("14,-6 44,2 62,26", 4, Feathers.Deep, fromEdge: true);
        Ink.Crease("8,14 30,22 42,42", 4, Feathers.Deep, fromEdge: true);
    });
}
