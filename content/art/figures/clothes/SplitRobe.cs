/*
 * Paints a mage's split robe by overriding Outfit's region methods. Short picks the Length, from
 * which Skirt and SkirtInside both derive their hems, so the front and the inside agree; Stride
 * depends on Short as well. Even switches the second tone of skirt, boots and collar. Rarity adds
 * metal edging from 2 and a motif from 4.
 */
namespace Lanterns.Content.Figures;

/// <summary>Mage: a robe split over a second skirt, trumpet sleeves, a shoulder cape with a bow.</summary>
public sealed class SplitRobe(Subject subject) : Outfit(subject)
{
    private bool Even => Look.Variant % 2 == 0;

    /// <summary>Some robes only reach the knee.</summary>
    private bool Short => Look.Variant == 1 && Look.Woman;

    public override float Stride => Short ? 1 : .5f;

    private float Length => Short ? 92 : 190;

    public override void Cape() => LongCape(Second);

    /// <summary>
    /// The oval is centred 2 below the lowered hem, which shows the robe's inside as a dark opening
    /// under it.
    /// </summary>
    public override void SkirtInside() => Ink.Solid(Shape.Oval(6, Lowered(Length) + 2, 90, 15), Main.InShade());

    public override void Sleeve(Limb arm) => WideSleeve(arm, Main, Dark, 31, Trim);

    public override void Trousers(Leg leg)
    {
        leg.Whole(Dark);
        leg.Boot(.74f, 16, Even ? Dark : Second);
        leg.Cuff(.74f, 17, 3.6f, Metal);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Solid("-26,-184! 18,-184! 10,-110 6,-40! -20,-40! -22,-110", Second);
        Buttons(-7, -128, 20, 4);
        if (Rarity >= 2)
        {
            Ink.Cord("-25,-170 -22,-110 -20,-40", 3, Metal.Base);
            Ink.Cord("17,-170 10,-110 6,-40", 3, Metal.Base);
        }
    });

    public override void Skirt()
    {
        // A long robe has low 190 and high 159.6; a short one has 92 and 77.3.
        float low = Length, high = Length * .84f;
        Hang($"-38,-46 42,-46 94,{low} -84,{low - 4}", 7, Even ? Second : Dark, Rarity >= 2 ? new(Metal) : null, 14, 10, true);
        // The outer halves end above the underskirt and rise towards the sides, from .92 or .94 of
        // the length in front to .84, so the lower skirt shows.
        Hang($"-38,-46 -8,-44 -36,{low * .92f} -92,{high}", 3, Main, Edge(3), 8, 10, true);
        Hang($"4,-44 42,-46 104,{high} 30,{low * .94f}", 3, Main, Edge(3), 8, 10, true);
    }

    public override void Belt()
    {
        Ink.Strip("-39,-54 0,-46 43,-56", Dark, 8);
        // The thinner cord repeats the sash's points, so both must be changed alike.
        Ink.Cord("-39,-54 0,-46 43,-56", 4, Metal.Base);
        Sign(-8, -48, 12, Metal);
    }

    public override void Collar()
    {
        new Drape([new(-26, -180), new(26, -182), new(82, -104), new(-78, -102)], 6, 14, -10)
            .Paint(Ink, Even ? Dark : Second, new(Trim, Sign: Rarity >= 4 ? Look.Motif : null));
        Ink.Solid("-34,-170 -30,-192 0,-186 30,-194 36,-170 0,-156", Main);
        Bow(-4, -156, 1.15f, Accent);
        // The gem comes after the bow, nearly at its centre, to cover the knot.
        Gem(-4, -155, 7);
    }
}
