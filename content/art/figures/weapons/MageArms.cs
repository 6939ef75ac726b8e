namespace Lanterns.Content.Figures;

public sealed class MageArms(Subject subject) : Arms(subject)
{
    public const int WandAndBook = 2;

    public override Action Weapon => Look.Weapon switch
    {
        0 => OrbStaff,
        1 => SignStaff,
        WandAndBook => Wand,
        _ => CrystalStaff,
    };

    public override Action? Item => HasBook(Look) ? Book : null;

    public static bool HasBook(Look look) => look.Record.Type == UnitType.Mage && look.Weapon == WandAndBook;

    private void OrbStaff()
    {
        Rod(-160, 168, 4.8f, Materials.Wood);
        Shine(0, -196, 90);
        Ink.Band("0,-156 -34,-172 -38,-208 -12,-236", Metal, 6, 7, 5, .4f);
        Ink.Band("0,-156 34,-172 38,-208 12,-236", Metal, 6, 7, 5, .4f);
        Gem(0, -200, 23);
        Rod(-152, -146, 9, Metal);
        if (Rarity >= 3)
        {
            Ribbon("4,-146 26,-126 18,-92");
        }
    }

    private void SignStaff()
    {
        Rod(-150, 168, 4.8f, Dark);
        Shine(0, -196, 90);
        Ink.Solid(Shape.Oval(0, -196, 42, 42).Without(Shape.Oval(6, -202, 31, 31)), Metal);
        Sign(3, -199, 25, Element);
        Rod(-152, -142, 8, Metal);
        GemFrom(4, -42, -196, 6);
        GemFrom(4, 30, -166, 5);
    }

    private void Wand()
    {
        Rod(-70, 26, 4, Materials.Wood);
        Shine(0, -90, 70);
        Sign(0, -92, 26, Metal);
        Gem(0, -92, 7);
    }

    private void CrystalStaff()
    {
        Rod(-150, 168, 4.8f, Materials.Steel);
        Shine(0, -210, 100);
        Ink.Solid("-16,-166! -26,-206! 0,-262! 26,-206! 16,-166!", Element);
        Ink.Flat("-16,-170! -22,-206! 0,-252! -4,-206!", SKColors.White.Fade(.5f));
        Ink.Solid("-22,-160! -48,-186! -44,-214! -24,-196!", Element);
        Ink.Solid("22,-160! 48,-186! 44,-214! 24,-196!", Element);
        Ink.Solid("-26,-152! -20,-172 0,-164 20,-172 26,-152! 0,-142", Metal);
    }

    private void Book() => Ink.At(-4, -58, () =>
    {
        Shine(0, -20, 90);
        Ink.Solid("-62,-44! 0,-30! 62,-44! 62,32! 0,46! -62,32!", Dark);
        Ink.Solid("-56,-50! -30,-54 0,-36! 0,36! -30,20 -56,26!", Materials.Paper);
        Ink.Solid("56,-50! 30,-54 0,-36! 0,36! 30,20 56,26!", Materials.Paper);
        for (int i = 0; i < 4; i++)
        {
            Ink.At(0, i * 13, () => Ink.Cord("-48,-34 -28,-36 -8,-24", 1.8f, Materials.Paper.Deep));
        }
        Ink.Print(Look.Motif, 30, -12, 14, Element.Base);
    });
}
