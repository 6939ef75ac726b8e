namespace Lanterns.Content.Figures;

/// <summary>Ranger: an airship crew's jacket with fur, a scarf and a rucksack.</summary>
public sealed class FlyerJacket(Subject subject) : Outfit(subject)
{
    public override Tones Glove => Materials.Leather;

    public override void Cape()
    {
        Ink.Solid("24,-150! 74,-150! 80,-60 70,-30! 28,-34!", Materials.Leather);
        Ink.Band("22,-146 52,-160 82,-146", Second, 10);
    }

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .95f, Main, 20, 22, 19, 17, 15);
        arm.Cuff(.28f, 20.5f, 3.4f, Trim);
        arm.Cuff(.9f, 15, 7, Materials.Fur);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Look.Woman ? Skin : Dark);
        leg.Boot(.54f, 21, Dice.Pick("boots", Dark, Materials.Leather));
        leg.FoldedTop(.54f, 21, Materials.Fur);
        leg.Straps(Rarity >= 3 ? 2 : 1, Accent, Metal);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Solid("-28,-186! 20,-186! 6,-120 2,-20! -12,-20! -14,-120", Second);
        Ink.Cord("-40,-108 -22,-102", 3, Main.Deep);
        Ink.Cord("18,-102 42,-108", 3, Main.Deep);
        Buttons(-17, -112, 17, 4, 2.6f);
        Sign(34, -124, 9, Trim);
    });

    public override void Skirt()
    {
        if (Look.Woman)
        {
            Hang("-42,-36 46,-36 66,46 -62,44", 7, Dark, new(Accent));
        }
        else
        {
            Shorts(Dark);
        }
        Ink.Strip("-44,-22 2,-10 49,-26", Materials.Leather, 4);
        Pouch(-47);
        Pouch(45);
    }

    public override void Belt()
    {
        Belt(-42, 6, Materials.Leather);
        Ink.Solid("-16,-44! 2,-44! 2,-28! -16,-28!", Metal);
    }

    public override void Collar()
    {
        Ink.Strip("-10,-138 -22,-104 -14,-72", Accent, 6, 9, 8);
        Ink.Strip("-4,-138 6,-108 2,-84", Accent, 6, 9, 8);
        FurCollar(Materials.Fur);
        Ink.Solid(Shape.Oval(-7, -136, 9, 8), Accent);
    }

    private void Pouch(float x) => Ink.At(x, -4, () =>
    {
        Ink.Solid("-14,-15! 13,-15! 14,12 0,20 -14,12", Materials.Leather);
        Ink.Solid(Shape.Oval(0, 0, 3.6f, 3.6f), Metal);
    });
}
