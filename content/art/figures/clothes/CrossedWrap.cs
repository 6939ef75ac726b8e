namespace Lanterns.Content.Figures;

/// <summary>Assassin: a crossed wrap, bare arms with bandages, a scarf with long tails.</summary>
public sealed class CrossedWrap(Subject subject) : Outfit(subject)
{
    public override Tones Glove => Rarity % 2 == 0 ? Dark : Skin;

    public override void Cape()
    {
        Ink.Strip("20,-172 82,-180 146,-140 206,-158", Accent, 10, 16, 19, 16);
        Ink.Strip("20,-162 74,-148 122,-92 186,-84", Accent, 10, 15, 18, 15);
    }

    public override void SkirtInside() => Hang("-20,-40 30,-40 62,150 8,156", 2, Dark, new(Rarity >= 2 ? Accent : Main));

    public override void Sleeve(Limb arm)
    {
        BareArm(arm);
        arm.Tube(.52f, 1, Dark, 14.5f, 13.5f, 12);
        arm.Wraps(.58f, .115f, 4, 13, Accent.Base);
        if (Rarity >= 3)
        {
            arm.Cuff(.53f, 14.5f, 3.4f, Metal);
        }
        if (arm.Near && Rarity >= 2)
        {
            arm.Cuff(.24f, 16, 3.2f, Accent);
        }
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Look.Woman ? Dark : Skin);
        if (Look.Woman)
        {
            leg.Cuff(.36f, 25.5f, 3.4f, Accent);
        }
        else
        {
            leg.Tube(0, .62f, Main, 29, 34, 33, 19);
        }
        leg.Boot(.7f, 15.5f, Dark);
        leg.Wraps(.75f, .08f, 3, 15, Accent.Base);
        leg.Cuff(.7f, 16.5f, 3.6f, Accent);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Flat("-30,-184! 22,-184! -8,-126!", Skin.Base);
        Ink.Flat("-30,-184! 22,-184! 10,-158! -22,-158!", Skin.Shade);
        Ink.Strip("30,-182 4,-130 -40,-78", Second, 7);
        Ink.Strip("-32,-182 -10,-126 36,-74", Second, 7);
        if (Rarity >= 3)
        {
            Ink.Cord("-32,-178 -10,-122 34,-74", 2.4f, Metal.Base);
        }
    });

    public override void Skirt()
    {
        if (Look.Woman)
        {
            Hang("-42,-34 46,-34 62,44 -60,42", 5, Main, new(Accent) { Width = 4 });
        }
        else
        {
            Hips(Main);
        }
        Hang("-32,-38 6,-38 12,122 -50,118", 2, Dark, new(Rarity >= 2 ? Accent : Main, Sign: Rarity >= 3 ? Look.Motif : null));
    }

    public override void Belt()
    {
        Ink.Solid("-43,-70! 0,-62 46,-72! 48,-36! 2,-26 -44,-34!", Dark == Main ? Second : Dark);
        Ink.Strip("-44,-53 2,-45 47,-55", Accent, 3);
        Ink.Strip("-16,-46 -40,-24 -46,12", Accent, 5, 8, 7);
        Ink.Strip("-16,-46 -14,-18 -8,6", Accent, 5, 8, 7);
        Ink.Solid(Shape.Oval(-16, -46, 9, 8), Accent);
    }

    public override void Collar()
    {
        Ink.Solid("-44,-160 -48,-178 -30,-194 0,-198 32,-194 50,-178 46,-158 16,-142 -18,-142", Accent);
        Ink.Crease("-42,-174 -10,-158 38,-168", 3.2f, Accent.Deep, fromEdge: true);
        Ink.Crease("-30,-162 0,-150 36,-158", 3.2f, Accent.Deep);
        if (Rarity >= 4)
        {
            Sign(-26, -156, 9, Metal);
        }
    }
}
