/*
 * Paints a sailor suit by overriding Outfit's region methods. Look.Woman decides between bare legs
 * with a pleated skirt and wide trousers with plain hips, a choice made in both Trousers and Skirt
 * that has to stay in step. Rarity adds, from 2, metal rings and a side cloth, from 3 a cape, a
 * gem, a second strap and a pauldron, and from 4 a motif on the skirt. No values are kept between
 * calls.
 */
namespace Lanterns.Content.Figures;

/// <summary>Balance: sailor collar and sash, with pleats or wide trousers.</summary>
public sealed class SailorSuit(Subject subject) : Outfit(subject)
{
    public override void Cape()
    {
        if (Rarity >= 3)
        {
            StandardCape(Accent);
        }
    }

    public override void Sleeve(Limb arm)
    {
        BareArm(arm);
        // The sleeve ends at .48 and the leather starts at .66, so the bare arm drawn first stays
        // visible between them.
        arm.Tube(0, .48f, Main, 18, 21, 19);
        arm.Cuff(.46f, 18, 4.6f, Second);
        arm.Tube(.66f, .97f, Materials.Leather, 14, 14);
        if (Rarity >= 2)
        {
            arm.Cuff(.72f, 14, 2.8f, Metal);
            arm.Cuff(.9f, 13.5f, 2.8f, Metal);
        }
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Look.Woman ? Skin : Main);
        if (!Look.Woman)
        {
            leg.Tube(0, .66f, Main, 30, 34, 32, 20);
        }
        // The boot starts at .62, above the end of the wide trousers at .66, and being drawn later
        // it tucks them in.
        leg.Boot(.62f, 19, Materials.Leather);
        leg.FoldedTop(.62f, 19, Accent);
        leg.Straps(Rarity >= 3 ? 2 : 1, Dark, Metal);
    }

    public override void Bodice() => Top(Materials.White, () =>
    {
        // The two fronts leave a strip of the white top open between them, 38 wide at y -130,
        // where the seam and buttons go.
        Ink.Solid("-70,-190! -30,-184! -24,-130 -32,-78! -70,-70!", Main);
        Ink.Solid("76,-190! 26,-184! 14,-130 24,-78! 76,-70!", Main);
        Ink.Cord("-8,-120 -8,-60", 2.6f, Materials.White.Deep);
        Buttons(-13, -104, 18, 2, 2.6f);
    });

    public override void Skirt()
    {
        if (Look.Woman)
        {
            Hang("-42,-36 46,-36 72,54 -68,52", 7, Main, new(Second, Sign: Rarity >= 4 ? Look.Motif : null));
        }
        else
        {
            Hips(Main);
        }
        if (Rarity >= 2)
        {
            // This cloth hangs on one side only and lies over either kind of lower garment.
            Hang("14,-38 46,-40 88,84 34,94", 2, Accent, Edge(3), 6);
        }
    }

    public override void Belt()
    {
        Ink.Solid("-43,-64! 0,-56 45,-66! 47,-40! 2,-31 -44,-38!", Accent);
        Ink.Cord("-42,-51 2,-43 46,-53", 2.2f, Accent.Line);
        Sign(-8, -46, 11, Metal);
    }

    public override void Collar()
    {
        Ink.Patterned("-22,-186 -60,-166 -66,-134! -30,-132! -8,-118! 22,-132! 70,-136! 64,-168 22,-188", Second, () =>
            Ink.Stroke(
                Shape.Closed("-22,-186 -56,-164 -60,-140! -30,-138! -8,-125! 22,-138! 64,-142! 59,-166 22,-188"), 3.4f,
                Main.Base));
        Ink.Solid("-6,-124! -30,-104 -26,-84! -8,-104! 14,-86! 18,-106", Accent);
        // The knot covers the point where the scarf's ends meet, and the gem shares its centre.
        Ink.Solid(Shape.Oval(-6, -122, 9, 8), Accent);
        if (Rarity >= 3)
        {
            Gem(-6, -122, 5);
        }
    }

    public override void Shoulder(bool near)
    {
        if (near && Rarity >= 3)
        {
            Pauldron(near, .92f, Metal, Second);
        }
    }
}
