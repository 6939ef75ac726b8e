namespace Lanterns.Content.Figures;

/// <summary>Ranger: a shoulder cape, a laced vest, a belt bag, and a quiver for those with a bow.</summary>
public sealed class ForestCape(Subject subject) : Outfit(subject)
{
    private bool Short => Look.Variant % 2 == 0;

    public override Tones Glove => Short ? Skin : Materials.Leather;

    public override void Cape()
    {
        if (RangerArms.HasBow(Look))
        {
            Ink.At(46, -96, 24, Quiver);
        }
    }

    public override void Sleeve(Limb arm)
    {
        if (Short)
        {
            BareArm(arm);
            arm.Tube(0, .48f, Second, 19, 23, 19);
            arm.Cuff(.46f, 17, 3.6f, Main);
        }
        else
        {
            arm.Tube(0, .96f, Second, 18, 18, 16, 14);
        }
        arm.Tube(.64f, .98f, Materials.Leather, 14, 14.5f);
        arm.Cuff(.68f, 14, 2.4f, Accent);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Look.Woman ? Skin : Dark);
        leg.Boot(.56f, 20, Materials.Leather);
        leg.FoldedTop(.56f, 20, Main);
        leg.Straps(Rarity >= 3 ? 2 : 1, Dark, Metal);
    }

    public override void Bodice()
    {
        Top(Second, () =>
        {
            Ink.Solid("-70,-190! -30,-184! -16,-120 -18,20! -70,20!", Main);
            Ink.Solid("76,-190! 24,-184! 4,-120 4,20! 76,20!", Main);
            for (int i = 0; i < 4; i++)
            {
                Ink.At(0, i * 17, () =>
                {
                    Ink.Cord("-17,-112 5,-103", 2.6f, Materials.Leather.Deep);
                    Ink.Cord("5,-112 -17,-103", 2.6f, Materials.Leather.Deep);
                });
            }
        });
        Ink.Strip("44,-160 4,-104 -42,-56", Materials.Leather, 6);
        Gem(2, -102, 4.6f, Metal);
    }

    public override void Skirt()
    {
        if (Look.Woman)
        {
            Hang("-42,-36 46,-36 64,46 -62,44", 5, Short ? Main : Dark, new(Second));
        }
        else
        {
            Shorts(Short ? Dark : Materials.Leather);
        }
        Hang("-40,-40 -18,-38 -34,52 -72,46", 2, Main, new(Trim) { Width = 4 }, 6);
        Hang("16,-38 48,-40 84,52 36,60", 2, Main, new(Trim) { Width = 4 }, 6);
    }

    public override void Belt()
    {
        Belt(-46, 7.5f, Materials.Leather);
        Sign(-8, -40, 10, Metal);
        Ink.Solid("24,-44! 44,-48! 48,-22 36,-14 26,-20", Materials.Leather);
        Ink.Cord("25,-36 36,-32 46,-38", 2, Materials.Leather.Line);
    }

    public override void Collar()
    {
        Ink.Solid("-22,-184 -58,-172 -74,-146 -78,-122! -40,-112 -8,-132! 30,-110 82,-120! 78,-148 60,-174 20,-186", Main);
        Ink.Crease("-44,-166 -54,-140 -52,-118", 3, Main.Deep);
        Ink.Crease("46,-166 56,-140 52,-116", 3, Main.Deep);
        Ink.Band("-76,-126 -40,-116 -8,-136", Trim, 3.2f);
        Ink.Band("-8,-136 30,-114 80,-124", Trim, 3.2f);
        Ink.Solid("-40,-172 -34,-188 0,-192 36,-190 44,-172 20,-156 -4,-150 -24,-156", Second);
        Sign(-6, -152, 10, Metal);
    }

    private void Quiver()
    {
        Arrow(-8, Element);
        Arrow(2, Materials.White);
        Arrow(11, Accent);
        Ink.Solid("-16,-62! 16,-62! 13,40 0,46 -13,40", Materials.Leather);
        Ink.Band("-17,-58 17,-58", Metal, 5);
    }

    private void Arrow(float x, Tones feather)
    {
        Ink.Band(new Curve(new(x, -60), new(x * 1.5f, -98)), Materials.Wood, 1.6f);
        Ink.Solid(Shape.Closed("0,-20! 8,-10 7,10 0,16! -7,10 -8,-10").At(x * 1.6f, -98, 6), feather);
    }
}
