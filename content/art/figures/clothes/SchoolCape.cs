/*
 * Paints a mage's school gown by overriding Outfit's region methods, leaving the cape and sleeves
 * to the inherited LongCape and WideSleeve. Bodice and Skirt both work from the inside out, with
 * shirt, vest or skirt first and the gown's open fronts last. Look.Woman chooses a pleated skirt
 * or shorts. Rarity only affects a second boot strap and the skirt's motif.
 */
namespace Lanterns.Content.Figures;

/// <summary>Mage: a school cape over white shirt and vest, a gown open in front.</summary>
public sealed class SchoolCape(Subject subject) : Outfit(subject)
{
    public override void Cape() => LongCape(Second);

    /// <summary>
    /// The lining is given points down to 150, lower than the front panels' 130, so it shows
    /// between and below them.
    /// </summary>
    public override void SkirtInside() => Hang("-40,-60 44,-60 98,150 -82,146", 6, Main.InShade());

    public override void Sleeve(Limb arm) => WideSleeve(arm, Main, Dark, 29, Trim);

    public override void Trousers(Leg leg)
    {
        leg.Whole(Dark);
        leg.Boot(.66f, 16.5f, Materials.Leather);
        leg.Straps(Rarity >= 3 ? 2 : 1, Dark, Metal);
        leg.Cuff(.66f, 17.5f, 3.6f, Metal);
    }

    public override void Bodice() => Top(Materials.White, () =>
    {
        Ink.Solid("-70,-150! -32,-150! -10,-112! 22,-150! 70,-150! 70,-20! -70,-20!", Dark);
        Buttons(-9, -98, 18, 3, 3.2f);
        // The gown's fronts come after the vest and cover its sides, leaving it open from x -36 to
        // 28 at y -110.
        Ink.Solid("-80,-190! -40,-184! -36,-110 -38,-20! -80,-20!", Main);
        Ink.Solid("86,-190! 34,-184! 28,-110 32,-20! 86,-20!", Main);
    });

    public override void Skirt()
    {
        if (Look.Woman)
        {
            Hang("-42,-36 46,-36 72,58 -68,56", 7, Dark, new(Accent, Sign: Rarity >= 4 ? Look.Motif : null));
        }
        else
        {
            Shorts(Dark);
        }
        // The opening is 52 wide at the waist, from -26 to 26, and widens to 116 at the hem. These
        // panels must come last to lie over the skirt or shorts.
        Hang("-46,-60 -26,-58 -58,128 -104,112", 2, Main, Edge(3), 6);
        Hang("26,-58 49,-60 114,114 58,130", 2, Main, Edge(3), 6);
    }

    public override void Belt()
    {
        Ink.Strip("-30,-44 -4,-38 24,-44", Materials.Leather, 5);
        Gem(-6, -39, 5);
    }

    public override void Collar()
    {
        Ink.Solid(
            "-24,-184 -62,-166 -76,-136 -72,-112! -40,-122 -14,-146! -4,-156! 10,-146! 38,-122 78,-114! 80,-138 64,-168 22,-186",
            Main);
        Ink.Band("-72,-118 -40,-128 -12,-150", Trim, 3);
        Ink.Band("76,-120 38,-128 8,-150", Trim, 3);
        Ink.Solid("-28,-176! -8,-160! -18,-146! -34,-160!", Materials.White);
        Ink.Solid("24,-178! 2,-160! 10,-146! 28,-160!", Materials.White);
        // The tie goes over the white collar points, and the gem then hides the place where its
        // ends meet.
        Ink.Solid("-4,-156! -26,-134 -18,-116! -3,-136! 14,-116! 20,-136", Accent);
        Gem(-4, -152, 6);
    }
}
