/*
 * Builds a beetle from glassy wings, three legs, a dark body under golden wing cases, and a horned
 * head. The constructor registers the wings and legs before the body, then the head and face. The
 * body's callback works in layers: glow, dark underside, gold, and suns on the gold.
 */
namespace Lanterns.Content.Figures;

/// <summary>A beetle with suns on its golden wing cases.</summary>
public sealed class SunBeetle : Creature
{
    private static readonly Tones Gold = "#F2BE38", Night = "#5B3A5E", Glass = "#DDF3F6", Iris = "#F2C533";
    private static readonly SKColor Pale = SKColor.Parse("#FFF3C4"), Glow = SKColor.Parse("#FFE69A");
    private static readonly SKColor Lips = SKColor.Parse("#F7DDE6");
    /// <summary>
    /// Bounds for the layer that holds the wings. It leaves at least 20 units around their
    /// outlines, which span x 40 to 206 and y -286 to -104; keep that room if a wing is reshaped.
    /// </summary>
    private static readonly SKRect WingArea = new(20, -310, 230, -70);

    public SunBeetle(Ink ink) : base(ink, BodyPlan.Shell, 110)
    {
        Add(Role.Wing, "wings", 50, -150, () => Ink.Layer(WingArea, .8f, () =>
        {
            Ink.Solid("40,-160! 90,-250 160,-286 206,-250 170,-190 90,-140", Glass);
            Ink.Solid("50,-140! 120,-180 190,-170 200,-130 150,-104 80,-112", Glass);
        }));
        for (int i = 0; i < 3; i++)
        {
            // Gives -40, 10 and 60. Being local to the loop body, each value stays with its own
            // callback. The first leg goes from -40 out to -54 and back to -44.
            float x = i * 50 - 40;
            Add(
                Role.Leg, $"leg-{i + 1}", x, -66,
                () => Ink.Band(new Curve(new(x, -70), new(x - 14, -36), new(x - 4, -8)), Night, 8, 6, 5));
        }
        Add(Role.Body, Body, 30, -50, () =>
        {
            Ink.Glow(10, -130, 200, Glow, .55f);
            Ink.Solid("-40,-140 0,-180 70,-176 122,-130 116,-78 60,-50 -10,-54 -46,-86", Night);
            Ink.Patterned("-30,-150! 10,-216 90,-226 150,-170 158,-110! 90,-110 20,-126", Gold, () =>
            {
                Ink.Print(Motif.Sun, 70, -168, 34, Pale, 10);
                Ink.Print(Motif.Sun, 122, -136, 17, Pale, 10);
                Ink.Print(Motif.Sun, 16, -156, 16, Pale, 10);
            });
        });
        Add(Role.Head, Head, -20, -100, () =>
        {
            Ink.Solid("-10,-156 10,-112 -14,-66 -70,-56 -112,-84 -110,-136 -66,-166", Night);
            Ink.Band("-70,-156 -84,-206 -120,-226 -150,-214", Gold, 11, 11, 8, .4f);
            // The short prong starts on the long horn's curve, so the two must be moved together.
            Ink.Band("-104,-214 -112,-240", Gold, 7, .4f);
        });
        AddFace(() =>
        {
            Face.Eye(-92, -108, 13, 17, Iris);
            Face.Eye(-40, -108, 15, 19, Iris);
            Face.Smile(-68, -80, 9, Lips);
            Face.Blush(-18, -88, 14);
        });
    }
}
