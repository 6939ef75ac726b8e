/*
 * Assembles a candle with a face from a flame, two arms and a body, all registered in the
 * constructor with callbacks that draw with Ink. The flame and arms are added before the body, and
 * the face is tied to Body. Each arm has its own curve instead of a mirrored copy, so they are
 * edited separately.
 */
namespace Lanterns.Content.Figures;

/// <summary>A candle with a temper.</summary>
public sealed class WickImp : Creature
{
    private static readonly Tones Wax = "#FFF3DF", Melted = "#FFDDA8", Iris = "#E8533A";

    public WickImp(Ink ink) : base(ink, BodyPlan.Mound, 96)
    {
        Add(Role.Loose, "flame", 0, -204, () =>
        {
            Ink.Flame(0, -250, 64, 4);
            Ink.Band("0,-212 0,-192", Nature.Night, 4);
        });
        Add(Role.Arm, "far-arm", -70, -110, () => Ink.Band("-64,-110 -102,-104 -116,-136", Wax, 8, 9, 10));
        Add(Role.Arm, "near-arm", 72, -110, () => Ink.Band("66,-110 104,-96 122,-120", Wax, 8, 9, 10));
        Add(Role.Body, Body, 0, 0, () =>
        {
            Ink.Solid(
                "-62,-196 -30,-204 0,-198 34,-206 66,-194 74,-150 72,-60 84,-20 96,-4! 40,4 0,0 -44,6 -92,-2! -76,-24 -70,-70 " +
                "-74,-150",
                Wax);
            // Painted after the plain wax, so it lies on top. Its lowest drip ends at -120, above
            // the eye centres at -98.
            Ink.Solid(
                "-66,-186 -60,-158 -44,-132! -34,-160 -12,-170 0,-120! 12,-160 34,-166 46,-146! 64,-170 68,-190 0,-206", Melted);
        });
        AddFace(() =>
        {
            Face.AngryEye(-34, -98, 14, 18, Iris, -1);
            Face.AngryEye(26, -98, 15, 19, Iris, 1);
            Face.Grin(-4, -66, 20, 18, 3);
            Face.Blush(-54, -72, 16);
            Face.Blush(50, -72, 16);
        }, Body);
    }
}
