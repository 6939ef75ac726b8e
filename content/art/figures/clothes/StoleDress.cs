/*
 * Paints a healer's dress with a stole by overriding Outfit's region methods. Length sets the hem
 * for both Skirt and SkirtInside, while Puffed picks the sleeve and boot tones. The stole is drawn
 * in two parts, one in Bodice and one in Skirt, whose edges nearly line up at the waist so that it
 * reads as one cloth. Rarity enriches the hem step by step and changes the belt and collar sign.
 */
namespace Lanterns.Content.Figures;

/// <summary>Healer: a long dress with two bands of a stole down the front.</summary>
public sealed class StoleDress(Subject subject) : Outfit(subject)
{
    private bool Puffed => Look.Variant % 2 == 0;

    public override float Stride => .5f;

    /// <summary>
    /// Only a woman of variant 1 gets the short dress. Variant 1 is odd, so that dress never has
    /// puffed sleeves.
    /// </summary>
    private float Length => Look.Variant == 1 && Look.Woman ? 116 : 182;

    public override void Cape() => LongCape(Accent);

    public override void SkirtInside() => Ink.Solid(Shape.Oval(6, Lowered(Length) + 2, 80, 15), Main.InShade());

    public override void Sleeve(Limb arm)
    {
        if (Puffed)
        {
            arm.Tube(.3f, .96f, Main, 13, 13, 11.5f);
            arm.Cuff(.93f, 13, 4, Trim);
            // The puff overlaps the narrow sleeve from .3 to .42 and must come after it; the cuff
            // then closes its lower end.
            arm.Tube(0, .42f, Main, 18, 26, 17);
            arm.Cuff(.42f, 16, 3.4f, Second);
        }
        else
        {
            WideSleeve(arm, Main, Second, 27, Trim);
        }
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Materials.White);
        leg.Boot(.76f, 15.5f, Puffed ? Second : Materials.Leather);
        leg.Cuff(.76f, 16.5f, 3.6f, Accent);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Solid("-30,-184! -12,-184! -6,-110 -6,-40! -26,-40! -24,-110", Second);
        Ink.Solid("24,-184! 6,-184! 2,-110 2,-40! 20,-40! 20,-110", Second);
    });

    public override void Skirt()
    {
        // The stole stops at 78 percent of the dress: about 142 for a length of 182, and 90.5 for
        // 116.
        float low = Length, band = Length * .78f;
        // Each null leaves out one part of the hem: metal comes at Rarity 2, the motif at 3 and
        // the Element light at 5.
        Hem edge = new(Second, Rarity >= 2 ? Metal : null, Rarity >= 3 ? Look.Motif : null, Rarity >= 5 ? Element.Light : null);
        // The with expression makes a copy of the hem with its Width set to 8.
        Hang($"-38,-46 42,-46 84,{low} -74,{low - 4}", 7, Main, edge with { Width = 8 }, 13, 9, true);
        // The bands come after the dress and start at x -26 and 2, as they do at the bottom of the
        // bodice; shift both places together.
        Hang($"-26,-46 -8,-46 -14,{band} -48,{band - 3}", 1, Second, Edge(2), 4, 0);
        Hang($"2,-46 20,-46 40,{band - 3} 6,{band}", 1, Second, Edge(2), 4, 0);
    }

    public override void Belt()
    {
        Ink.Strip("-39,-54 0,-46 43,-56", Rarity >= 3 ? Metal : Accent, 7);
        Gem(-4, -48, 7);
    }

    public override void Collar()
    {
        new Drape([new(-26, -180), new(26, -182), new(74, -120), new(-70, -118)], 6, 14, -9).Paint(Ink, Main, new(Second));
        Ink.Solid("-30,-174 -26,-192 0,-188 28,-194 32,-174 0,-162", Second);
        Sign(-4, -158, 12, Metal);
        if (Rarity >= 4)
        {
            // The gem shares the sign's centre and, at size 4 against 12, leaves its outer part
            // visible.
            Gem(-4, -158, 4);
        }
    }
}
