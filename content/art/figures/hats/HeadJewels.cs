/*
 * Paints one ornament on a hatless head, chosen from rarity, the hat number and whether the person
 * is a woman. Paint is the way in: it takes the first branch that fits and calls one drawing
 * method, or draws a small piece itself. The drawing methods share no state beyond what Painter
 * gives them, and within each the later shapes lie over the earlier ones.
 */
namespace Lanterns.Content.Figures;

/// <summary>Hair jewellery for people without a hat; the rarer the person, the richer it is. Head frame.</summary>
public sealed class HeadJewels(Subject subject) : Painter(subject)
{
    /// <summary>
    /// The order of the tests matters, since rarity 3 or 4 with an odd hat number falls through. At
    /// rarity 4, hat 2 gives the band, hat 1 gives a woman the bow, and hat 3 leaves the plain
    /// sign.
    /// </summary>
    public void Paint()
    {
        if (Rarity == 6)
        {
            Crown();
        }
        else if (Rarity == 5)
        {
            // Pick returns one of the four methods and the trailing brackets run it, so the other
            // three draw nothing.
            Dice.Pick<Action>("tiara", Laurel, Tiara, GreatFlower, WingedCirclet)();
        }
        else if (Rarity >= 3 && Look.Hat % 2 == 0)
        {
            Ink.Band("-100,-22 -60,-52 -16,-58 50,-54 112,-16", Metal, 2.6f);
            Sign(-18, -52, 14, Metal);
            Gem(-18, -52, 4.6f);
        }
        else if (Look.Woman && Look.Hat != 3)
        {
            HairBow();
        }
        else
        {
            Sign(78, -40, 17, Trim, 20);
        }
    }

    private void Crown()
    {
        float size = Look.HeadFree ? 1 : .74f;
        Ink.At(Look.HeadFree ? -2 : 2, -112, -6, size, size, () =>
        {
            Ink.Solid("-50,16! -60,-28! -30,-8! -15,-44! 0,-12! 17,-44! 32,-8! 62,-26! 52,16! 0,27", Metal);
            Gem(0, 6, 8);
            Gem(-30, 3, 5, Accent);
            Gem(31, 3, 5, Accent);
            // These four balls sit 2 above the crown's tall points: the point at -15,-44 gets its
            // ball at -15,-46.
            foreach (Knot tip in Knot.Parse("-60,-30 -15,-46 17,-46 62,-28"))
            {
                Ink.Solid(Shape.Oval(tip.At.X, tip.At.Y, 5, 5), Metal);
            }
        });
    }

    private void Laurel()
    {
        for (int i = 0; i < 7; i++)
        {
            foreach (int side in new[] { -1, 1 })
            {
                // Leaves run from 20 to 77 degrees on both sides, which leaves a gap at the top
                // for the gem.
                float angle = side * (20 + i * 9.5f);
                Ink.Sign(Motif.Leaf, 4 + 108 * Angle.Sin(angle), -26 - 76 * Angle.Cos(angle), 14, Metal, angle + side * 50);
            }
        }
        Gem(2, -104, 8);
    }

    private void Tiara()
    {
        Ink.Band("-102,-24 -62,-60 -16,-68 52,-62 114,-18", Metal, 3.4f);
        for (int i = -2; i <= 2; i++)
        {
            // The middle stone is largest at 1.25 and the outer two shrink to .93, while i * i * 3
            // sets those 12 lower.
            float size = 1.25f - .16f * Math.Abs(i);
            Ink.Solid(Shape.Closed("0,-26! 8,0 0,8 -8,0").At(i * 27 - 14, i * i * 3 - 70, i * 9, size), i == 0 ? Element : Metal);
        }
    }

    private void GreatFlower() => Ink.At(80, -62, 14, () =>
    {
        for (int i = 0; i < 5; i++)
        {
            // Five petals stand 72 degrees apart. At distance 22 and radius 17 they leave a hole
            // of 5 in the middle, which the metal oval of radius 10 covers.
            Vector2 petal = Angle.Towards(i * 72 - 90) * 22;
            Ink.Solid(Shape.Oval(petal.X, petal.Y, 17, 17), Accent);
        }
        Ink.Solid(Shape.Oval(0, 0, 10, 10), Metal);
        Ink.Band("10,26 22,52 14,80", Metal, 2);
        Gem(14, 86, 6);
        Ink.Band("-6,28 -4,48 -10,66", Metal, 2);
        Gem(-10, 72, 5);
    });

    private void WingedCirclet()
    {
        const string wing = "0,6! 12,-18 44,-40 70,-38! 48,-14 26,4 4,12!";
        Ink.Band("-100,-22 -60,-54 -16,-62 50,-56 112,-16", Metal, 3);
        // The negative width mirrors the wing, and both roots stand 8 from the gem's middle at
        // -16.
        Ink.Solid(Shape.Closed(wing).Mapped(Shape.Placing(-24, -62, 0, -.72f, .8f)), Metal);
        Ink.Solid(Shape.Closed(wing).Mapped(Shape.Placing(-8, -62, 0, .72f, .8f)), Metal);
        Gem(-16, -64, 9);
    }

    private void HairBow() => Ink.At(86, -58, 24, () =>
    {
        Ink.Solid("0,0! -40,-26 -44,14 -2,4!", Accent);
        Ink.Solid("0,0! 36,-30 44,10 2,4!", Accent);
        Ink.Solid(Shape.Oval(0, 0, 8, 9), Accent);
    });
}
