namespace Lanterns.Content.Figures;

/// <summary>Tank: a breastplate, round shoulders, three hip plates and a cape.</summary>
public sealed class Breastplate(Subject subject) : Outfit(subject)
{
    public override Tones Glove => Dark;

    private Tones Plate => Rarity <= 2 ? Materials.Steel : Look.Variant % 2 == 0 ? Materials.Silver : Main;

    private Tones Rim => Rarity >= 3 ? Metal : Plate;

    public override void Cape() => StandardCape(Main);

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .6f, Dark, 17, 17, 15);
        arm.Tube(.52f, .97f, Plate, 17, 19, 16);
        arm.Cuff(.53f, 18.5f, 4, Rim);
        arm.Cuff(.95f, 16.5f, 3.4f, Rim);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Dark);
        leg.Boot(.52f, 21, Plate);
        leg.Cuff(.9f, 15.5f, 3.2f, Rim);
        leg.Cuff(.54f, 22, 3.6f, Metal);
        leg.On(.5f, at => Ink.At(at.X, at.Y, () =>
        {
            Ink.Solid("-18,-12 0,-20 18,-12 20,6 0,20 -20,6", Plate);
            if (Rarity >= 3)
            {
                Sign(0, 0, 7, Metal);
            }
        }));
    }

    public override void Bodice()
    {
        Top(Dark, () => { });
        Ink.Patterned(
            "-20,-174! -50,-164 -58,-140 -50,-104 -42,-72! 0,-58! 45,-74! 54,-104 62,-140 54,-164 18,-176! 0,-166", Plate, () =>
            {
                Ink.Cord("-8,-166 -12,-110 -4,-58", 2.4f, Plate.Deep);
                Ink.Crease("-40,-150 -46,-126 -36,-100", 7, SKColors.White.Fade(.7f));
            });
        Ink.Band("-50,-102 -8,-84 54,-104", Metal, 3.6f);
        if (Rarity >= 2)
        {
            Sign(-8, -124, 17, Metal);
        }
        if (Rarity >= 4)
        {
            Gem(-8, -124, 6);
        }
    }

    public override void Skirt()
    {
        Hang(
            Look.Woman ? "-44,-34 48,-34 72,78 -66,74" : "-46,-34 50,-34 62,60 -58,56", 5, Look.Woman ? Second : Main, new(Trim));
        HipPlate(-40, 14);
        HipPlate(46, -14);
        HipPlate(2, 0);
    }

    public override void Belt()
    {
        Ink.Strip("-42,-58 2,-48 46,-60", Materials.Leather, 8);
        Gem(-6, -49, 6);
    }

    public override void Collar()
    {
        Ink.Solid("-32,-168! -28,-190 0,-180 28,-192 34,-168! 0,-154", Plate);
        Ink.Band("-30,-188 0,-177 30,-190", Metal, 3);
    }

    public override void Shoulder(bool near) => Pauldron(near, 1.2f, Plate, Metal);

    private void HipPlate(float x, float turn) => Ink.At(x, -30, turn, () =>
    {
        Ink.Solid("-24,0! 24,0! 28,34 0,62! -28,34", Plate);
        Ink.Band("-27,32 0,58 27,32", Metal, 3);
        if (Rarity >= 3)
        {
            Sign(0, 22, 9, Metal);
        }
    });
}
