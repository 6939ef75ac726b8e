/*
 * Draws the five weapons of the assassin, with Look.Weapon choosing one. The drawings share an
 * origin at the grip, with the blade towards negative y. Within each, fittings such as guard and
 * gem follow the blade or shaft, because they cover its joints.
 */
namespace Lanterns.Content.Figures;

public sealed class AssassinArms(Subject subject) : Arms(subject)
{
    /// <summary>
    /// Number 3 and any number beyond 4 reach the last arm, the scythe.
    /// </summary>
    public override Action Weapon => Look.Weapon switch
    {
        0 => Dagger,
        1 => LongBlade,
        2 => BladeRing,
        4 => Snuffer,
        _ => Scythe,
    };

    /// <summary>
    /// Numbers 0 and 2 return the same drawing as Weapon, which makes a pair; the other weapons
    /// leave the item empty.
    /// </summary>
    public override Action? Item => Look.Weapon is 0 or 2 ? Weapon : null;

    private void Dagger()
    {
        Ink.Solid("-7,-12! -16,-60 0,-104 20,-126! 10,-90 12,-50 8,-12!", Steel);
        Edge("-6,-26 -9,-60 1,-94");
        Rod(-10, 20, 4.4f, Dark);
        Ink.Band("-15,-14 0,-9 15,-14", Metal, 3.8f);
        GemFrom(3, 0, -10, 4.6f);
    }

    private void LongBlade()
    {
        Shine(0, -130, 80);
        Ink.Solid("-6,-16! -12,-120 4,-216 16,-236! 16,-200 6,-110 7,-16!", Steel);
        Edge("-2,-40 -5,-120 6,-200");
        Rod(-12, 42, 5, Dark);
        for (int i = 0; i < 5; i++)
        {
            // Five studs follow the grip at -2, 7, 16, 25 and 34. Each is 8 long, so neighbours
            // stay 1 apart.
            Ink.Flat(Shape.Closed("0,-4! 3.4,0! 0,4! -3.4,0!").At(0, i * 9 - 2), Metal.Base);
        }
        Ink.Solid(Shape.Oval(0, -14, 15, 5.6f), Metal);
        if (Rarity >= 3)
        {
            Ribbon("0,44 10,66 4,92");
        }
    }

    private void BladeRing()
    {
        SKPath ring = Shape.Ring(0, -46, 50, 17);
        for (int i = 0; i < 4; i++)
        {
            // The tooth is drawn around 0,0, turned, and only then moved to the ring's centre at
            // 0,-46. Its y values are therefore distances from that centre: it starts near 47,
            // inside the ring's radius of 50, and ends near 76.
            ring = ring.And(Shape.Closed("-10,-46! 18,-74! 12,-44!").At(0, -46, 45 + i * 90));
        }
        Ink.Solid(ring, Steel);
        Ink.Band("-20,4 0,6 20,4", Dark, 6.5f);
    }

    /// <summary>A candle snuffer on a long arm, with a sharp rim.</summary>
    private void Snuffer()
    {
        Ink.Band("6,130 0,20 0,-150 -14,-196 -52,-204 -74,-176", Metal, 5, 5, 5, 5, 5, 4);
        Shine(-76, -140, 80);
        // The bell's top, at -76,-186, overlaps the end of the arm, and the steel rim is laid over
        // its lower edge.
        Ink.Solid("-76,-186! -54,-150 -42,-108! -76,-98 -112,-108! -98,-150", Metal);
        Ink.Solid("-116,-112! -76,-100 -38,-112! -44,-92! -76,-84 -110,-92!", Steel);
        Ink.Band("-76,-84 -86,-62 -70,-42 -82,-18", Materials.White, 3, 7, 5, .4f);
        Sign(0, -150, 15, Metal);
        Gem(0, -150, 6);
    }

    private void Scythe()
    {
        Ink.Band("6,150 -4,40 4,-80 -4,-190", Dark, 4.8f);
        Shine(-60, -180, 90);
        Ink.Solid("10,-196! -50,-226 -120,-196 -164,-130! -116,-160 -60,-176 -2,-166!", Steel);
        Ink.Crease("-6,-186 -66,-196 -124,-166", 3, Steel.Shade, fromEdge: true);
        // Sign and gem share one centre over the joint of shaft and blade, so they should move
        // together.
        Sign(-2, -184, 17, Metal);
        Gem(-2, -184, 7);
    }
}
