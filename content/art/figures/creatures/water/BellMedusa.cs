/*
 * Builds a floating jellyfish from seven thin threads, two broad ribbons and a patterned bell. The
 * threads and ribbons all begin at y -140, the height of the bell's rim, and are registered before
 * it. Ribbon draws both ribbons from a single sideways position. The face is tied to Body, which
 * is the bell.
 */
namespace Lanterns.Content.Figures;

/// <summary>A jellyfish with flowers on its bell.</summary>
public sealed class BellMedusa : Creature
{
    /// <summary>
    /// The lower edge swings between -140 and about -120 in scallops, which reach below the point
    /// where the threads begin.
    /// </summary>
    private const string Bell =
        "-128,-140! -126,-210 -70,-276 4,-288 80,-270 128,-206 130,-140! 110,-122 88,-142! 66,-120 44,-140! 20,-118 0,-140! " +
        "-22,-118 -44,-140! -66,-120 -88,-142! -110,-122";

    private static readonly Tones Blue = "#8FA8F4", Pink = "#F7A9C8", Silk = "#FFE3EE", Iris = "#5B4AC8";
    private static readonly SKColor Glow = SKColor.Parse("#BFE6FF");

    public BellMedusa(Ink ink) : base(ink, BodyPlan.Floater, 96)
    {
        for (int i = 0; i < 7; i++)
        {
            // Threads stand 28 apart from -84 to 84. Odd values of i end 22 higher, at y -30
            // instead of -8, and are blue instead of pink.
            float x = i * 28 - 84, end = i % 2 * 22;
            Tones tones = i % 2 == 0 ? Pink : Blue;
            Add(Role.Loose, $"thread-{i + 1}", x, -140, () =>
                Ink.Band(
                    new Curve(new(x, -140), new(x + 14, -96), new(x - 12, -52), new(x + 10, -8 - end)), tones, 6, 6, 5, .4f));
        }
        Add(Role.Loose, "far-ribbon", -34, -140, () => Ribbon(-34));
        Add(Role.Loose, "near-ribbon", 30, -140, () => Ribbon(30));
        Add(Role.Body, Body, 0, -140, () =>
        {
            Ink.Glow(0, -190, 180, Glow, .6f);
            Ink.Patterned(Bell, Blue, () =>
            {
                Ink.Spot(-58, -246, 30, 15, SKColors.White.Fade(.75f));
                Ink.Print(Motif.Flower, 30, -250, 16, Pink.Base.Fade(.8f));
                Ink.Print(Motif.Flower, 80, -220, 16, Pink.Base.Fade(.8f));
                Ink.Print(Motif.Flower, -96, -200, 16, Pink.Base.Fade(.8f));
            });
        });
        AddFace(() =>
        {
            Face.Eye(-46, -180, 15, 21, Iris);
            Face.Eye(20, -180, 17, 22, Iris);
            Face.Smile(-14, -154, 9, Blue.Line);
            Face.Blush(-74, -160, 17);
            Face.Blush(52, -160, 18);
        }, Body);
    }

    /// <summary>
    /// The sway is relative to x: for 30 the curve passes 30, 52, 16 and 42. The widths narrow
    /// sharply at the last point.
    /// </summary>
    private void Ribbon(float x) =>
        Ink.Band(new Curve(new(x, -140), new(x + 22, -100), new(x - 14, -66), new(x + 12, -34)), Silk, 14, 13, 12, 4);
}
