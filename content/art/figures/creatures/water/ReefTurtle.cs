/*
 * Builds a turtle with coral on its back. The constructor registers the far legs and tail, then
 * the shell as Body, then the near legs, head and face. Far legs use the shaded skin and are
 * slightly thinner, which sets them apart from the near ones. PaintShell draws the whole shell and
 * reads the Plates table for its pattern, so a plate is moved or resized there and not in the
 * drawing code.
 */
namespace Lanterns.Content.Figures;

/// <summary>A turtle with a coral garden on its shell.</summary>
public sealed class ReefTurtle : Creature
{
    private static readonly Tones Skin = "#7FD0C4", Shell = "#3A78C8", Plate = "#5FA0E8", Sand = "#F4E3B4", Iris = "#2F6FD0";
    private static readonly Tones PinkCoral = "#F59DB4", BlueCoral = "#8FE0E6", OrangeCoral = "#F6A45E";

    /// <summary>Place and size of the plates on the shell.</summary>
    private static readonly Vector3[] Plates =
        [new(30, -116, 34), new(-34, -112, 26), new(92, -108, 28), new(0, -64, 22), new(62, -62, 24), new(24, -172, 24)];

    public ReefTurtle(Ink ink) : base(ink, BodyPlan.Shell, 124)
    {
        Add(Role.Leg, "far-front-leg", -12, -44, () => Ink.Band("-16,-44 -26,-14", Skin.InShade(), 22, 22));
        Add(Role.Leg, "far-hind-leg", 60, -44, () => Ink.Band("60,-44 50,-14", Skin.InShade(), 22, 22));
        Add(Role.Tail, "tail", 118, -50, () => Ink.Band("118,-50 160,-40 176,-52", Skin, 13, 8, .4f));
        Add(Role.Body, Body, 30, -46, PaintShell);
        Add(Role.Leg, "near-front-leg", -58, -46, () => Ink.Band("-58,-46 -66,-16", Skin, 24, 25));
        Add(Role.Leg, "near-hind-leg", 100, -46, () => Ink.Band("100,-46 106,-16", Skin, 24, 25));
        Add(Role.Head, Head, -74, -90, () =>
        {
            Ink.Solid("-66,-140 -62,-84 -98,-58 -150,-62 -178,-96 -172,-146 -136,-176 -92,-170", Skin);
            Ink.Spot(-120, -158, 5, 4, Skin.Shade);
            Ink.Spot(-104, -150, 5, 4, Skin.Shade);
            Ink.Spot(-132, -150, 5, 4, Skin.Shade);
        });
        AddFace(() =>
        {
            Face.Eye(-150, -120, 13, 18, Iris);
            Face.Eye(-100, -120, 15, 20, Iris);
            Face.Smile(-132, -90, 12, Skin.Line);
            Face.Blush(-80, -98, 15);
            Face.Blush(-166, -98, 11);
        });
    }

    private void PaintShell()
    {
        // The corals are painted before the shell so that it covers their roots: the first one
        // stands on y -176 and -160, below the shell's top at -184.
        Ink.Solid("10,-176! -8,-226! 18,-244! 34,-160!", PinkCoral);
        Ink.Solid("46,-170! 56,-234! 78,-220! 72,-160!", BlueCoral);
        Ink.Solid("80,-156! 108,-206! 116,-140!", PinkCoral);
        Ink.Band("-6,-166 -26,-206 -20,-230", OrangeCoral, 8, 7, 6);
        Ink.Band("-18,-196 -40,-210", OrangeCoral, 6, 5);
        Ink.Patterned("-82,-56 -70,-130 -6,-184 70,-180 126,-130 140,-56! 40,-34 -60,-42", Shell, () =>
        {
            foreach (Vector3 plate in Plates)
            {
                var middle = new Vector2(plate.X, plate.Y);
                // Each plate is a hexagon. The six corners lie 60 degrees apart, starting at 12,
                // so the plates look slightly turned, and Z is the distance from middle to corner.
                Ink.Solid(
                    Shape.Polygon(Enumerable.Range(0, 6).Select(i => middle + Angle.Towards(i * 60 + 12) * plate.Z)), Plate);
            }
        });
        // The sand comes last and covers the shell's lower edge, running a little past it on both
        // sides.
        Ink.Band("-86,-54 30,-34 144,-56", Sand, 9);
    }
}
