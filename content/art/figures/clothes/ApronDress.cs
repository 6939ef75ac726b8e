namespace Lanterns.Content.Figures;

/// <summary>Healer: puff sleeves, an apron, a big bow at the back.</summary>
public sealed class ApronDress(Subject subject) : Outfit(subject)
{
    public override void Cape()
    {
        LongCape(Second);
        Ink.Strip("4,-54 -34,-10 -50,90", Accent, 8, 17, 15);
        Ink.Strip("4,-54 46,-10 66,90", Accent, 8, 17, 15);
        Ink.Solid("2,-58! -50,-96 -78,-66 -62,-34 2,-48!", Accent);
        Ink.Solid("8,-58! 60,-98 88,-66 72,-34 8,-48!", Accent);
    }

    public override void Sleeve(Limb arm)
    {
        arm.Tube(.3f, .96f, Second, 13, 13, 11.5f);
        arm.Cuff(.93f, 13, 4, Materials.White);
        arm.Tube(0, .42f, Second, 18, 27, 17);
        arm.Cuff(.42f, 16, 3.6f, Materials.White);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Materials.White);
        leg.Boot(.72f, 16, Accent);
        leg.Cuff(.72f, 17, 3.6f, Materials.White);
        if (Rarity >= 3)
        {
            leg.On(.82f, at => Sign(at.X, at.Y, 6.5f, Metal));
        }
    }

    public override void Bodice() => Top(Second, () =>
    {
        Ink.Solid("-34,-150! -26,-116 -26,-20! 20,-20! 22,-116 28,-150! 0,-136", Materials.White);
        Sign(-4, -108, 12, Accent);
    });

    public override void Skirt()
    {
        Hem frill = new(Materials.White, Rarity >= 2 ? Metal : null, Rarity >= 4 ? Look.Motif : null) { Width = 8 };
        Hang("-40,-44 44,-44 88,98 -80,94", 8, Second, frill, 12, 12, true);
        Hang("-26,-44 20,-44 38,74 -50,72", 4, Materials.White, new(Accent, Sign: Rarity >= 2 ? Look.Motif : null), 10, 10);
    }

    public override void Belt()
    {
        Ink.Strip("-40,-52 0,-44 44,-54", Accent, 6);
        Sign(-6, -46, 12, Metal);
    }

    public override void Collar()
    {
        Ink.Solid(
            "-34,-176 -50,-160 -40,-144 -26,-150 -14,-140 -2,-150 12,-140 26,-150 42,-144 52,-162 34,-178 0,-168",
            Materials.White);
        Bow(-4, -152, 1.1f, Accent);
        Gem(-3, -152, 6);
    }
}
