/*
 * Paints an officer's short jacket by overriding Outfit's region methods, with the cloth first and
 * the metal on top. The half cape is drawn at any Rarity, which only decides its hem and, from 3,
 * two loops of braid on the chest. Bodice ties braid and buttons to one spacing, and Shoulder
 * draws a single epaulette that serves both sides. No state is kept between the methods.
 */
namespace Lanterns.Content.Figures;

/// <summary>Balance: an airship officer's short jacket with braid, epaulettes and a half cape over one shoulder.</summary>
public sealed class OfficerJacket(Subject subject) : Outfit(subject)
{
    public override Tones Glove => Materials.White;

    public override void Cape() =>
        Hang("10,-168 60,-168 150,70 44,96", 4, Second.InShade(), Rarity >= 2 ? new(Trim) : null, 12, 10);

    public override void SkirtInside() => Hang("-40,-44 44,-44 66,44 -60,40", 4, Main.InShade());

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .97f, Main, 17, 17, 15, 14, 13);
        arm.Tube(.74f, .97f, Second, 14, 15.5f);
        arm.Cuff(.70f, 15, 2.6f, Trim);
        arm.Cuff(.75f, 15, 2.6f, Trim);
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Materials.White);
        leg.Tube(0, .5f, Materials.White, 29, 32, 24);
        // The boot is drawn after the breeches and starts where they end, at .5; the cuff at .53
        // lies over its upper part.
        leg.Boot(.5f, 18, Dark);
        leg.Cuff(.53f, 19.5f, 5, Trim);
        leg.Straps(1, Materials.Leather, Metal);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Solid("-34,-186! 26,-186! 22,-130 14,-64! -26,-64! -34,-130", Second);
        for (int row = 0; row < 4; row++)
        {
            Ink.At(0, row * 20, () =>
            {
                // The same cord is drawn twice, and the narrower pass leaves a rim of the line
                // colour on both sides.
                Ink.Cord("-32,-138 -6,-132 20,-140", 4.4f, Metal.Line);
                Ink.Cord("-32,-138 -6,-132 20,-140", 2.8f, Metal.Base);
            });
        }
        // Start, step and count repeat those of the braid, so each button sits near a braid's end:
        // the third pair lies at y -98 and -100. Change the loop and both Buttons calls together.
        Buttons(-30, -138, 20, 4, 4);
        Buttons(18, -140, 20, 4, 4);
    });

    public override void Skirt()
    {
        Hips(Materials.White);
        Hang("-45,-50 -2,-46 -14,20 -66,12", 2, Main, Edge(5), 5, 4);
        Hang("4,-46 49,-50 72,14 20,22", 2, Main, Edge(5), 5, 4);
    }

    public override void Belt()
    {
        Ink.Strip("-44,-56 2,-48 48,-58", Accent, 8);
        Ink.Strip("26,-50 40,-20 36,22", Accent, 5, 9, 9);
        Ink.Strip("24,-50 24,-22 18,8", Accent, 5, 9, 9);
        Sign(-8, -50, 10, Metal);
    }

    public override void Collar()
    {
        Ink.Solid("-32,-166! -30,-188 -2,-180 30,-190 34,-166! 0,-152", Second);
        Ink.Band("-30,-184 0,-175 30,-186", Metal, 2.8f);
        SetGem(-2, -160, 5);
        if (Rarity >= 3)
        {
            Ink.Band("-44,-150 -30,-112 -8,-104", Metal, 2.4f);
            Ink.Band("-46,-146 -38,-100 -8,-96", Metal, 2.4f);
        }
    }

    /// <summary>
    /// A horizontal scale of -1 mirrors the far shoulder. The sign is inside the mirrored drawing
    /// too, so its x of 6 lands at -6.
    /// </summary>
    public override void Shoulder(bool near) => Ink.At(0, 0, 0, near ? 1 : -1, 1, () =>
    {
        for (int i = 0; i < 6; i++)
        {
            // The fringe runs from x -12 to 25 and fans from -9 to 6 degrees. It goes before the
            // plate, which hides the upper ends.
            Ink.At(i * 7.4f - 12, 0, i * 3 - 9, () => Ink.Band("0,0 0,17", Metal, 3));
        }
        Ink.Solid("-24,-8 -10,-20 14,-20 32,-8 32,6! 4,0 -20,6!", Metal);
        Sign(6, -8, 7, Second);
    });
}
