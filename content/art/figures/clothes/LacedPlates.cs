/*
 * Paints a tank's armour of laced plates by overriding Outfit's region methods, with later calls
 * covering earlier ones. Lacquer and Cord turn Rarity into the two tones that the plates and laces
 * share, so a change there reaches the sleeves, legs, chest, skirt and shoulders. Bodice and Panel
 * both get their lacing from Rows, and Skirt builds its three hanging plates with Panel. Higher
 * Rarity also adds a cape and larger or extra signs.
 */
namespace Lanterns.Content.Figures;

/// <summary>Tank: rows of small plates laced with cords, square shoulders, a thick rope belt.</summary>
public sealed class LacedPlates(Subject subject) : Outfit(subject)
{
    public override Tones Glove => Dark;

    /// <summary>
    /// Plates are plain leather up to Rarity 1 and take the main tone from 2, the same step at
    /// which Cord changes from Second to Accent.
    /// </summary>
    private Tones Lacquer => Rarity <= 1 ? Materials.Leather : Main;

    private Tones Cord => Rarity >= 2 ? Accent : Second;

    public override void Cape()
    {
        if (Rarity >= 3)
        {
            StandardCape(Second);
        }
    }

    public override void Sleeve(Limb arm)
    {
        arm.Tube(0, .62f, Second, 18, 23, 20, 15);
        arm.Tube(.54f, .97f, Dark, 15, 17, 15);
        for (int i = 0; i < 3; i++)
        {
            arm.Cuff(.6f + i * .12f, 16.5f, 4.4f, Lacquer);
        }
    }

    public override void Trousers(Leg leg)
    {
        leg.Whole(Dark);
        leg.Tube(0, .62f, Second, 30, 35, 31, 18);
        leg.Boot(.58f, 19, Dark);
        // The rings sit at .62, .73 and .84 and narrow from 18 to 16.8 and 15.6, following the leg
        // as it thins.
        for (int i = 0; i < 3; i++)
        {
            leg.Cuff(.62f + i * .11f, 18 - i * 1.2f, 5, Lacquer);
        }
    }

    public override void Bodice() => Top(Lacquer, () =>
    {
        Ink.Flat("-30,-190! 24,-190! 0,-150!", Skin.Base);
        Ink.Strip("-34,-186 -6,-150 30,-188", Second, 6);
        Rows(-128, 4, 19, 62);
        Sign(-6, -120, Rarity >= 3 ? 17 : 13, Metal);
    });

    public override void Skirt()
    {
        Hang("-46,-36 50,-36 70,66 -66,62", 5, Second, new(Trim));
        Panel(-50, 16);
        Panel(54, -16);
        // The middle panel comes last so that it overlaps the two tilted side panels.
        Panel(2, 0);
    }

    public override void Belt()
    {
        Ink.Band("-46,-46 2,-37 50,-48", Materials.Paper, 7);
        for (int i = 0; i < 8; i++)
        {
            // The short slanted cords give the belt its twist. The Abs term lifts them towards the
            // ends to follow the band's bend: the first lies at y -47.9, the fourth at -43.7.
            Ink.At(i * 12.5f - 42, -43 + MathF.Abs(i - 3.5f) * -1.4f, () => Ink.Cord("-3,5 4,-5", 2.4f, Materials.Paper.Deep));
        }
        Ink.Strip("-12,-38 -22,-14 -18,14", Materials.Paper, 4, 5, 6);
        Ink.Strip("-8,-38 0,-14 -2,8", Materials.Paper, 4, 5, 6);
        Ink.Solid(Shape.Oval(-10, -40, 10, 9), Materials.Paper);
    }

    public override void Collar()
    {
        Ink.Solid("-38,-164! -34,-186 0,-176 32,-188 38,-164! 0,-148", Dark);
        Ink.Band("-36,-182 0,-172 34,-184", Metal, 2.8f);
    }

    /// <summary>A board of four rows that hangs from the shoulder.</summary>
    public override void Shoulder(bool near) => Ink.At(near ? 6 : -6, 4, () =>
    {
        Ink.Solid("-30,-24! 30,-24! 35,42! -35,42!", Lacquer);
        // Cords at y -8, 9 and 26 split the board, which spans -24 to 42, into its four rows.
        for (int row = 0; row < 3; row++)
        {
            Ink.At(0, row * 17 - 8, () => Ink.Cord("-31,0 31,0", 5, Cord.Base));
        }
        Ink.Band("-33,40 33,40", Metal, 3.4f);
        Ink.Band("-30,-24 30,-24", Metal, 3.8f);
        if (Rarity >= 4)
        {
            Sign(0, 8, 13, Metal);
        }
    });

    private void Rows(float top, int count, float step, float half)
    {
        for (int i = 0; i < count; i++)
        {
            // Each lace sags, its middle 10 below the left end and 12 below the right. With top
            // -128 and step 19 the middles lie at -122, -103, -84 and -65.
            var row = new Curve(new(-half, top + i * step - 4), new(0, top + i * step + 6), new(half, top + i * step - 6));
            Ink.Cord(row, 6, Cord.Base);
            Ink.Cord(row, 1.8f, Lacquer.Line);
        }
    }

    private void Panel(float x, float turn) =>
        Ink.At(x, -30, turn, () => Ink.Patterned("-23,0! 23,0! 28,62! -28,62!", Lacquer, () =>
    {
        // The half width of 34 exceeds the panel's widest half of 28, so the laces reach both
        // sides at each height.
        Rows(17, 3, 17, 34);
        Ink.Cord("-30,60 30,60", 6, Metal.Base);
    }));
}
