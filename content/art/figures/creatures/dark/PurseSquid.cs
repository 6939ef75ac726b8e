namespace Lanterns.Content.Figures;

/// <summary>Ten arms, and never a hand in its own pocket.</summary>
public sealed class PurseSquid : Creature
{
    private static readonly Tones Skin = "#7A62C0", Fin = "#A98BE6", Purse = "#B4553F", Iris = "#F2C533";
    private static readonly SKColor Ring = SKColor.Parse("#D9C8FF"), Mask = SKColor.Parse("#2E2250");

    public PurseSquid(Ink ink) : base(ink, BodyPlan.Floater, 88)
    {
        for (int i = 0; i < 5; i++)
        {
            float x = i * 26 - 52, end = i % 2 * 20;
            Add(Role.Loose, $"arm-{i + 1}", x, -110, () => Ink.Band(
                new Curve(new(x, -114), new(x * 1.5f - 8, -70), new(x * 1.3f + 14, -34), new(x * 1.9f - 4, -8 - end)), Skin, 12, 11, 9, 3));
        }
        Add(Role.Arm, "far-arm", -60, -126, () =>
        {
            Ink.Band("-56,-126 -104,-108 -132,-142", Skin, 11, 9, 7);
            Ink.Solid("-166,-196! -114,-198! -110,-178 -94,-140 -140,-122 -184,-142 -168,-178", Purse);
            Ink.Band("-168,-190 -112,-192", Materials.Gold, 6);
            Ink.Print(Motif.Moon, -140, -156, 14, Materials.Gold.Base);
        });
        Add(Role.Body, Body, 0, -120, () =>
        {
            Ink.Solid("-28,-270! -98,-248 -112,-206! -60,-214!", Fin);
            Ink.Solid("32,-270! 102,-246 116,-204! 62,-214!", Fin);
            Ink.Patterned("2,-330! 48,-276 74,-200 70,-136 40,-104 -36,-104 -68,-136 -72,-200 -44,-276", Skin, () =>
            {
                Ink.Spot(-8, -286, 10, 8, Ring.Fade(.7f));
                Ink.Spot(18, -258, 13, 10, Ring.Fade(.7f));
                Ink.Spot(-22, -248, 8, 6, Ring.Fade(.7f));
                Ink.Flat("-90,-206! 90,-210! 90,-152! 6,-160! -90,-150!", Mask);
            });
        });
        Add(Role.Arm, "near-arm", 62, -126, () =>
        {
            Ink.Band("58,-126 106,-112 128,-150", Skin, 11, 9, 6);
            Ink.Gem(132, -168, 19, Materials.Gold);
        });
        AddFace(() =>
        {
            Face.AngryEye(-36, -180, 17, 20, Iris, -1, white: true);
            Face.AngryEye(28, -182, 19, 22, Iris, 1, white: true);
            Face.Smile(-4, -134, 12, Skin.Line);
        }, Body);
    }
}
