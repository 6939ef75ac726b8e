namespace Lanterns.Content.Figures;

/// <summary>A flatfish that swims on edge and is taken for the moon. It doesn't correct people.</summary>
public sealed class MoonSole : Creature
{
    private static readonly Tones Silver = "#DCE2F6", Fin = "#8F86D0", Rim = "#5B4FA0", Iris = "#8B6AD0";
    private static readonly SKColor Crater = SKColor.Parse("#B4BCE0"), Glow = SKColor.Parse("#C9D4FF");

    public MoonSole(Ink ink) : base(ink, BodyPlan.Floater, 92)
    {
        Add(Role.Tail, "tail", 108, -160, () =>
        {
            Ink.Solid("96,-178! 168,-228! 160,-168 176,-108! 96,-142!", Fin);
            Ink.Crease("100,-160 156,-196", 5, Fin.Deep, fromEdge: true);
            Ink.Crease("100,-158 158,-130", 5, Fin.Deep, fromEdge: true);
        });
        Add(Role.Loose, "back-fin", 0, -260, () =>
            Ink.Solid("-84,-244! -76,-296! -44,-278! -18,-316! 8,-286! 42,-312! 54,-276! 88,-286! 84,-240!", Fin));
        Add(Role.Loose, "belly-fin", 0, -70, () =>
            Ink.Solid("-80,-86! -64,-30! -34,-52! -6,-16! 18,-48! 52,-22! 58,-56! 86,-46! 84,-88!", Fin));
        Add(Role.Body, Body, 0, -165, () =>
        {
            Ink.Glow(0, -165, 200, Glow, .6f);
            Ink.Solid(Shape.Oval(0, -165, 118, 116), Rim);
            Ink.Patterned(Shape.Oval(-2, -166, 102, 100), Silver, () =>
            {
                Ink.Spot(50, -216, 22, 17, Crater.Fade(.8f));
                Ink.Spot(70, -136, 15, 18, Crater.Fade(.8f));
                Ink.Spot(16, -96, 26, 14, Crater.Fade(.7f));
                Ink.Spot(-70, -106, 12, 9, Crater.Fade(.7f));
                Ink.Crease("-84,-186 -66,-226 -28,-248", 13, SKColors.White.Fade(.9f));
            });
        });
        AddFace(() =>
        {
            Face.SleepyEye(-62, -178, 18, 22, Iris);
            Face.SleepyEye(-4, -182, 21, 25, Iris);
            Ink.Solid("-74,-132 -46,-140 -20,-130 -46,-118", Fin);
            Face.Blush(-80, -142, 14);
            Face.Blush(20, -146, 17);
        }, Body);
    }
}
