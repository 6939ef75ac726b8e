/*
 * Draws four swords and a spear, with Look.Weapon choosing one. The origin lies at the grip and
 * the blade points to negative y. Sword, Sabre and Greatsword finish with Hilt, which must come
 * last because its guard covers the foot of the blade; LivingSword and Spear bring their own
 * fittings.
 */
namespace Lanterns.Content.Figures;

public sealed class BalanceArms(Subject subject) : Arms(subject)
{
    /// <summary>
    /// Number 3 and any number beyond 4 reach the last arm, the spear.
    /// </summary>
    public override Action Weapon => Look.Weapon switch
    {
        0 => Sword,
        1 => Sabre,
        2 => Greatsword,
        4 => LivingSword,
        _ => Spear,
    };

    private void Sword()
    {
        Shine(0, -120, 90);
        Ink.Solid("-11,-16! -12,-170 0,-212! 12,-170 11,-16!", Steel);
        // A narrow groove in the shade colour, kept inside the blade's outline: 2.4 to each side
        // against about 12.
        Ink.Flat("-2.4,-22! -2.4,-160! 0,-172! 2.4,-160! 2.4,-22!", Steel.Shade);
        Edge("-7,-40 -7.4,-110 -6,-170");
        Hilt(32);
    }

    private void Sabre()
    {
        Shine(0, -110, 90);
        Ink.Solid("-8,-16! -14,-100 6,-186 40,-222! 26,-160 14,-90 9,-16!", Steel);
        Edge("-4,-40 -6,-104 10,-170");
        Hilt(24);
        Ink.Band("12,-16 24,6 4,32", Metal, 3.4f);
    }

    private void Greatsword()
    {
        Shine(0, -130, 120);
        Ink.Solid("-15,-20! -24,-60 -17,-84! -22,-190 0,-246! 22,-190 17,-84! 24,-60 15,-20!", Steel);
        // The inlay takes the element's tones from rarity 4, the same step at which Hilt changes
        // to the winged guard.
        Ink.Solid("-6,-34! -6,-170 0,-190! 6,-170 6,-34!", Rarity >= 4 ? Element : Materials.Steel);
        Edge("-13,-94 -14,-150 -11,-190");
        Hilt(38);
    }

    /// <summary>A sword that has taken root and grown leaves.</summary>
    private void LivingSword()
    {
        Shine(0, -130, 120);
        Ink.Solid("-17,-16! -20,-90 -14,-190 0,-246! 15,-186 19,-90 17,-16!", Materials.Wood);
        Ink.Solid("-6,-30! -8,-110 0,-208! 8,-110 6,-30!", Steel);
        // Each entry is a place and a turn. Leaves left of the blade have negative turns and those
        // on the right positive ones, so they point away from it.
        foreach ((float x, float y, float turn) in new[] { (-24f, -70f, -60f), (26f, -104f, 60f), (-22f, -146f, -45f), (20f, -184f, 40f) })
        {
            Ink.Sign(Motif.Leaf, x, y, 19, Materials.Leaf, turn);
        }
        Ink.Band("-54,-36 -24,-12 0,-18 24,-12 54,-36", Materials.Wood, 4, 8, 9, 8, 4);
        Rod(-14, 34, 5, Materials.Wood);
        Gem(0, -18, 8);
    }

    private void Spear()
    {
        Rod(-170, 150, 4.6f, Materials.Wood);
        Shine(0, -210, 60);
        // The foot of the head, at -168, overlaps the shaft's end at -170, and the metal band
        // below hides the joint.
        Ink.Solid("-6,-168! -20,-198 0,-262! 20,-198 6,-168!", Steel);
        Ink.Cord("0,-178 0,-246", 2.6f, Steel.Shade);
        Ink.Band("-14,-166 0,-160 14,-166", Metal, 5);
        if (Rarity >= 2)
        {
            Ink.Band("4,-150 34,-146 54,-118 92,-112", Accent, 6, 12, 11, .4f);
        }
        GemFrom(4, 0, -160, 8);
    }

    /// <summary>
    /// Width is the reach of the guard to one side, so 32 gives a guard 64 wide. The blade must end
    /// near y -16, where the guard crosses it.
    /// </summary>
    private void Hilt(float width)
    {
        Rod(-18, 28, 4.6f, Materials.Leather);
        for (int i = 0; i < 3; i++)
        {
            Ink.At(0, i * 10, () => Ink.Cord("-4.5,-6 4.5,-10", 2, Materials.Leather.Line));
        }
        Ink.Solid(Shape.Oval(0, 32, 7, 7), Metal);
        if (Rarity < 4)
        {
            // The plain guard returns early, so it is never combined with the winged one below.
            Ink.Band(new Curve(new(-width, -22), new(0, -15), new(width, -22)), Metal, 4.4f, 5.4f, 4.4f);
            GemFrom(2, 0, -17, 5.5f);
            return;
        }
        foreach (int side in new[] { -1, 1 })
        {
            // The sign of side mirrors the arm. For width 32 the right one runs through 16,-21 and
            // 32,-34 to 35.2,-48, so its tip goes 10% beyond the given width.
            float x = side * width;
            var guard = new Curve(new(0, -18), new(x * .5f, -21), new(x, -34), new(x * 1.1f, -48));
            Ink.Band(guard, Metal, 7, 6, 4.4f, .3f);
        }
        // Covers the point 0,-18, where the two arms meet.
        Sign(0, -18, 14, Metal);
        Gem(0, -18, 6);
    }
}
