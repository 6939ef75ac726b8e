namespace Lanterns.Content.Figures;

/// <summary>A suit of armour with nobody in it.</summary>
public sealed class HollowGuard : Creature
{
    private static readonly Tones Iron = "#5F6488", Brass = "#C9A34A", Violet = "#8B54C4", Cloak = "#6A2F5E", Blade = "#C8C2EC";
    private static readonly Tones Void = "#241A3C";

    public HollowGuard(Ink ink) : base(ink, BodyPlan.TwoLegs, 96)
    {
        Add(Role.Loose, "cape", 10, -180, () =>
        {
            Ink.Glow(0, -150, 190, Violet.Light, .4f);
            new Drape([new(-40, -180), new(60, -180), new(126, -20), new(-30, -14)], 5, 10).Paint(Ink, Cloak, new(Brass));
        });
        Add(Role.Leg, "far-leg", -34, -70, () => Leg(-34));
        Add(Role.Leg, "near-leg", 40, -70, () => Leg(40));
        Add(Role.Body, Body, 0, -60, () =>
        {
            Ink.Solid("-66,-170 -58,-60! 0,-46 64,-60! 74,-170 0,-188", Iron);
            Ink.Band("-58,-82 0,-70 64,-84", Brass, 7);
            Ink.Sign(Motif.Moon, 0, -124, 24, Brass);
        });
        Add(Role.Arm, "far-arm", -72, -158, () =>
        {
            Ink.At(-112, -120, -18, Sword);
            Ink.Band("-70,-158 -106,-138 -112,-112", Iron, 15, 14, 15);
            Ink.Solid(Shape.Oval(-72, -166, 28, 24), Iron);
        });
        Add(Role.Arm, "near-arm", 80, -158, () =>
        {
            Ink.Band("76,-158 104,-130 96,-96", Iron, 15, 14, 15);
            Ink.Solid(Shape.Oval(80, -166, 28, 24), Iron);
        });
        Add(Role.Loose, "plume", 0, -300, () => Ink.Band("0,-300 40,-346 100,-340 130,-290", Violet, 10, 22, 22, .4f), Head);
        Add(Role.Head, Head, 0, -180, () =>
        {
            Ink.Solid("0,-306 62,-286 84,-230 74,-182 0,-166 -74,-184 -84,-232 -60,-288", Iron);
            Ink.Solid("-76,-244! 0,-232! 74,-246! 68,-204! 0,-190! -70,-204!", Void, 0);
            Ink.Glow(-36, -218, 28, Violet.Light, .95f);
            Ink.Glow(24, -218, 30, Violet.Light, .95f);
            Ink.Flat("-54,-226! -20,-214! -24,-208 -46,-212", SKColors.White);
            Ink.Flat("44,-228! 8,-214! 12,-208 36,-212", SKColors.White);
            Ink.Band("0,-302 -2,-186", Brass, 5);
        });
    }

    private void Leg(float x)
    {
        Ink.Band(new Curve(new(x, -70), new(x - 2, -16)), Iron, 17, 16);
        Ink.At(x, 0, () => Ink.Solid("22,-18! 22,0! -40,0! -34,-16 -10,-24", Iron));
    }

    private void Sword()
    {
        Ink.Solid("-9,-20! -13,-150! 0,-184! 13,-150! 9,-20!", Blade);
        Ink.Band("-26,-16 26,-16", Brass, 6);
        Ink.Band("0,-14 0,22", Nature.Night, 5);
    }
}
