namespace Lanterns.Content.Figures;

/// <summary>A ghost that is afraid of the dark.</summary>
public sealed class CandleGhost : Creature
{
    private const string Sheet =
        "0,-270 66,-250 98,-186 96,-110 116,-50 150,-34! 110,-14 84,-34! 66,0 30,-28! 0,6 -30,-26! -66,2 -80,-40! -108,-60 " +
        "-98,-170 -64,-250";

    private static readonly Tones Lilac = "#B9A2EC", Iris = "#E36FB0";
    private static readonly SKColor Halo = SKColor.Parse("#B98AF0"), Depth = SKColor.Parse("#5B3A94");
    private static readonly SKColor Mouth = SKColor.Parse("#4A2A6A");

    public CandleGhost(Ink ink) : base(ink, BodyPlan.Floater, 84)
    {
        Add(Role.Body, Body, 0, -230, () =>
        {
            Ink.Glow(0, -140, 190, Halo, .45f);
            Ink.Solid("-70,-236! -96,-300! -34,-262!", Nature.Night);
            Ink.Solid("64,-238! 96,-304! 30,-262!", Nature.Night);
            Ink.Patterned(Sheet, Lilac, () =>
            {
                using SKShader fading = Gradient.Vertical(-100, Depth.Fade(0), 0, Depth.Fade(.75f));
                Ink.Atop(fading);
            });
        });
        Add(Role.Arm, "far-arm", -90, -120, () =>
        {
            Ink.Band("-88,-120 -128,-118 -142,-146", Lilac, 10, 11, 12);
            Ink.Solid("-170,-190! -132,-190! -128,-140 -174,-140", Materials.Gold);
            Ink.Flame(-152, -218, 30);
        });
        AddFace(() =>
        {
            Face.Eye(-44, -176, 17, 24, Iris);
            Face.Eye(22, -176, 18, 25, Iris);
            Ink.Spot(-12, -138, 9, 12, Mouth);
            Face.Blush(-70, -146, 20);
            Face.Blush(52, -146, 20);
        }, Body);
    }
}
