namespace Lanterns.Content.Figures;

/// <summary>Tank: a fur collar, leather and a kilt.</summary>
public sealed class FurKilt(Subject subject) : Outfit(subject)
{
    private const string TuftedShoulder =
        "-24,14! -30,-4 -16,-22 4,-24 24,-12 26,12! 16,20! 8,12! -2,24! -10,14! -18,24!";

    public override void Cape() => StandardCape(Main);

    public override void Sleeve(Limb arm)
    {
        BareArm(arm);
        arm.Tube(.52f, .97f, Materials.Leather, 16, 19, 16);
        arm.Cuff(.54f, 16, 8, Materials.Fur);
        arm.Cuff(.74f, 18, 4, Metal);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Skin);
        leg.Boot(.56f, 21, Materials.Leather);
        leg.Wraps(.68f, .08f, 3, 18, Materials.Leather.Line);
        leg.Cuff(.57f, 23, 9, Materials.Fur);
    }

    public override void Bodice()
    {
        Tones shirt = Look.Woman ? Second : Skin;
        Top(shirt, () =>
        {
            if (!Look.Woman)
            {
                Ink.Crease("-46,-124 -28,-112 -8,-118", 3, Skin.Deep);
                Ink.Crease("48,-124 24,-110 0,-118", 3, Skin.Deep);
                Ink.Crease("-5,-104 -4,-62", 2.6f, Skin.Deep);
            }
            Ink.Solid("-70,-104! -20,-92 0,-88 30,-94 70,-106! 70,-20! -70,-20!", Materials.Leather);
            for (int i = 0; i < 4; i++)
            {
                Ink.Solid(Shape.Oval(i * 21 - 32, -82, 3.4f, 3.4f), Metal);
            }
        });
        Ink.Strip("44,-158 4,-110 -42,-66", Materials.Leather, 7);
        Sign(4, -110, 14, Metal);
    }

    public override void Skirt()
    {
        Hang("-45,-38 49,-38 66,66 -62,62", 7, Main, new(Second, Rarity >= 2 ? Metal : null));
        Ink.Solid("-20,-36! 16,-36! 22,40 0,56! -24,40", Materials.Leather);
        Ink.Solid("-26,36! -18,48! -12,40! -4,60! 4,44! 12,54! 24,36! 0,30", Materials.Fur);
        Sign(-2, 6, 14, Metal);
    }

    public override void Belt()
    {
        Belt(-44, 9, Materials.DarkFur);
        Sign(-6, -38, 14, Metal);
    }

    public override void Collar()
    {
        FurCollar(Dice.Pick("fur", Materials.Fur, Materials.DarkFur, Second));
        Gem(-4, -140, 7);
    }

    public override void Shoulder(bool near)
    {
        if (near)
        {
            Pauldron(near, 1.2f, Materials.Steel, Metal);
        }
        else
        {
            Ink.Solid(TuftedShoulder, Materials.Fur);
        }
    }
}
