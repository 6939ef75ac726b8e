/*
 * Paints an open long coat by overriding Outfit's region methods, with what lies beneath drawn
 * before the coat itself. Bright, true for even variants, steers the gloves, the trousers and the
 * flat front of the skirt; Look.Woman chooses between that front and a pleated skirt. Rarity adds
 * the cape, gems, chest cords, a second strap and one pauldron. Nothing is stored between calls,
 * so each method works out its choices afresh.
 */
namespace Lanterns.Content.Figures;

/// <summary>Balance: a long coat, open in front, with lapels and two rows of buttons.</summary>
public sealed class LongCoat(Subject subject) : Outfit(subject)
{
    private bool Bright => Look.Variant % 2 == 0;

    public override Tones Glove => Bright ? Materials.White : Dark;

    public override void Cape()
    {
        if (Rarity >= 3)
        {
            StandardCape(Accent);
        }
    }

    public override void SkirtInside() => Hang("-40,-44 44,-44 88,116 -72,108", 5, Main.InShade());

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .97f, Main, 17, 17, 15, 14, 13);
        arm.Tube(.66f, .97f, Second, 15, 17.5f);
        arm.Cuff(.67f, 15.5f, 3.2f, Metal);
        if (Rarity >= 3)
        {
            arm.On(.83f, at => Gem(at.X, at.Y, 3.5f));
        }
    }

    public override void Trousers(Leg leg)
    {
        Tones cloth = Bright && !Look.Woman ? Materials.Paper : Dark;
        leg.Whole(cloth);
        // Variants 0 and 3 have leather boots. The others contrast with the trousers: variant 1
        // has dark cloth and so Main boots, while a man of variant 2 has Paper cloth and Dark
        // boots.
        leg.Boot(.56f, 19, Look.Variant is 0 or 3 ? Materials.Leather : cloth == Dark ? Main : Dark);
        leg.FoldedTop(.56f, 19, Second);
        leg.Straps(Rarity >= 3 ? 2 : 1, Dark, Metal);
    }

    public override void Bodice() => Top(Main, () =>
    {
        Ink.Solid("-24,-180! 16,-180! -7,-118!", Materials.White);
        Ink.Solid("-10,-160! -2,-160! 2,-128 -7,-116! -14,-128", Accent);
        Ink.Solid("-26,-182! -12,-176! -7,-112! -38,-134! -30,-146! -46,-150!", Second);
        Ink.Solid("20,-182! 8,-176! -7,-112! 30,-130! 24,-142! 42,-148!", Second);
        // The front seam starts at -7,-112, the point where both lapels meet; move all three
        // together.
        Ink.Cord("-7,-112 -9,-30", 2.6f, Main.Line);
        // Rarity is tested in the loop condition, so below 3 the body never runs. The step of 19
        // matches the button rows, which are drawn afterwards and must keep the same spacing for
        // each cord to join a pair.
        for (int row = 0; Rarity >= 3 && row < 3; row++)
        {
            Ink.At(0, row * 19, () => Ink.Cord("-17,-98 2,-97", 3, Metal.Base));
        }
        Buttons(-20, -98, 19, 3, 4);
        Buttons(5, -97, 19, 3, 4);
    });

    public override void Skirt()
    {
        if (Look.Woman)
        {
            Hang("-42,-36 46,-36 66,50 -62,48", 7, Second, new(Main), 8);
        }
        else
        {
            Ink.Solid("-46,-40! 50,-40! 54,24 6,34! 0,14 -8,34! -52,22", Bright ? Materials.Paper : Dark);
        }
        // The coat's halves stop at x -16 and start again at 8, which leaves the front visible.
        // They must follow the skirt or front, or they would be covered by it.
        Hang("-45,-44 -16,-42 -32,104 -86,90", 2, Main, Edge(), 6, overKnees: true);
        Hang("8,-42 49,-44 96,96 26,112", 3, Main, Edge(), 6, overKnees: true);
    }

    public override void Belt()
    {
        Belt(-46, 7, Materials.Leather);
        Sign(-8, -40, 11, Metal);
    }

    public override void Collar()
    {
        Ink.Solid("-30,-178! -20,-190 -4,-170! -14,-152! -34,-160!", Second);
        Ink.Solid("26,-180! 14,-192 -4,-170! 10,-150! 32,-160!", Second);
        if (Rarity >= 2)
        {
            SetGem(-4, -162, 5);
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
