/*
 * Draws the healer's tools, four on long shafts and a harp, with Look.Weapon choosing one. The
 * origin is where the tool is held, and the heads of the shafts lie at negative y. Glows behind a
 * part are painted before it, ties and gems after it.
 */
namespace Lanterns.Content.Figures;

public sealed class HealerArms(Subject subject) : Arms(subject)
{
    /// <summary>
    /// Light and glass are separate fields because Glow takes a single colour while Solid takes a
    /// set of tones.
    /// </summary>
    private static readonly SKColor LampLight = SKColor.Parse("#FFE38A");
    private static readonly Tones LampGlass = "#FFE9A0";

    /// <summary>
    /// Number 3 and any number beyond 4 reach the last arm, the harp.
    /// </summary>
    public override Action Weapon => Look.Weapon switch
    {
        0 => BellCrook,
        1 => RingStaff,
        2 => Lantern,
        4 => Spade,
        _ => Harp,
    };

    private void BellCrook()
    {
        Ink.Band("0,168 0,-130 6,-190 44,-214 74,-188 62,-160", Rarity >= 3 ? Metal : Materials.Wood, 5, 5, 5, 5.4f, 5, 3);
        Shine(60, -130, 70);
        // The bell's top lies at 58,-160, on the end of the crook at 62,-160, so a change to the
        // curve must carry the bell with it.
        Ink.Solid("58,-160! 40,-140 38,-112 28,-98! 90,-98! 80,-112 78,-140 62,-160!", Materials.Gold);
        Ink.Solid(Shape.Oval(59, -94, 8, 7), Materials.Gold);
        Ink.Strip("0,-128 -24,-110 -18,-78", Second, 4, 7, 6);
        Ink.Strip("0,-128 16,-104 6,-70", Second, 4, 7, 6);
        Gem(0, -130, 7);
    }

    private void RingStaff()
    {
        Rod(-130, 168, 4.8f, Materials.White);
        Shine(0, -186, 100);
        Ink.Solid(Shape.Ring(0, -186, 50, 10), Metal);
        Sign(0, -186, 28, Element);
        for (int i = 0; i < 4; i++)
        {
            // The angles -45, 45, 135 and 225 put the gems on the diagonals. A distance of 46
            // gives offsets of about 32.5, so they stand at y -218.5 and -153.5, around the ring's
            // centre at -186.
            Vector2 at = Angle.Towards(i * 90 - 45) * 46;
            Gem(at.X, at.Y - 186, 6);
        }
        // The two wings are the same points with x negated; change both to keep the staff even.
        Ink.Solid("-44,-146! -70,-170 -78,-206! -54,-186 -38,-164!", Materials.White);
        Ink.Solid("44,-146! 70,-170 78,-206! 54,-186 38,-164!", Materials.White);
        // This short, wide collar covers the shaft's upper end at -130.
        Rod(-134, -126, 8, Metal);
    }

    private void Lantern()
    {
        Ink.Band("0,168 0,-170 10,-206 44,-206 48,-184", Materials.Wood, 4.8f);
        // The wide glow lies behind the glass and the small white one in front, so the lamp seems
        // lit from inside.
        Ink.Glow(48, -138, 90, LampLight, .7f);
        Ink.Solid("28,-168! 68,-168! 74,-120 66,-106! 30,-106! 22,-120", LampGlass);
        Ink.Glow(48, -134, 20, SKColors.White, 1);
        Sign(48, -134, 13, Element);
        Ink.Solid("22,-166! 48,-190! 74,-166!", Metal);
        Ink.Band("24,-104 72,-104", Metal, 4.6f);
    }

    /// <summary>Carried blade up, with a tulip tied to it.</summary>
    private void Spade()
    {
        Rod(-130, 168, 5.4f, Materials.Wood);
        Shine(0, -180, 80);
        Ink.Solid("-38,-136! -42,-190 -26,-226 0,-252! 26,-226 42,-190 38,-136! 0,-126", Materials.Steel);
        Ink.Solid("-9,-120! -7,-196! 0,-206! 7,-196! 9,-120!", Materials.Steel);
        // The stem comes before the bloom, which hides its end, and the strip comes last so that
        // it ties stem and shaft together.
        Ink.Band("4,-70 26,-104 34,-134", Materials.Leaf, 3.4f);
        Ink.Solid("34,-132! 14,-146 16,-180! 27,-166! 36,-186! 45,-166! 56,-178! 56,-146", Accent);
        Ink.Strip("-8,-78 4,-70 12,-80", Second, 7);
        GemFrom(4, 0, -146, 7);
    }

    private void Harp()
    {
        Shine(20, -60, 100);
        for (int i = 0; i < 6; i++)
        {
            // The wires get shorter to the right: the first runs from 18 up to -124, the last from
            // 3 up to -49. The squared term makes each top drop further than the one before. The
            // frame is painted afterwards, over the wires.
            var wire = new Curve(new(-4 + i * 13, 18 - i * 3), new(6 + i * 13, i * 4 + i * i * 2.2f - 124));
            Ink.Cord(wire, 2, Materials.Gold.Deep);
        }
        Ink.Band("-8,30 -18,-50 -2,-130 30,-146 56,-116 90,-104", Metal, 7, 7, 8, 8, 7, 5);
        Ink.Band("-10,28 40,20 92,-100", Materials.Wood, 9, 10, 5);
        Sign(-4, -134, 15, Metal);
        Gem(-4, -134, 5);
    }
}
