namespace Lanterns.Content.Figures;

/// <summary>Bows are held in the far hand: the near one pulls the string.</summary>
public sealed class RangerArms(Subject subject) : Arms(subject)
{
    public override Action? Weapon => Look.Weapon switch
    {
        2 => Rifle,
        3 => Crossbow,
        4 => Rocket,
        _ => null,
    };

    public override Action? Item => HasBow(Look) ? Bow : null;

    public static bool HasBow(Look look) => look.Record.Type == UnitType.Ranger && look.Weapon < 2;

    private void Rifle()
    {
        Shine(0, -160, 50);
        Ink.Band("0,0 0,-190", Materials.Steel, 6.4f, 5.4f);
        Ink.Solid("-9,-130! 9,-130! 11,-10 14,20 30,74! 4,84! -6,30 -11,-10", Materials.Wood);
        Ink.Band("-10,-90 10,-90", Metal, 4);
        Ink.Band("-9,-186 9,-186", Metal, 5);
        Ink.Band("10,-14 20,0 12,14", Metal, 2.4f);
        SignFrom(3, 1, -50, 9);
        GemFrom(4, 0, -116, 6);
    }

    private void Crossbow()
    {
        Shine(0, -120, 60);
        Ink.Band("-74,-76 -40,-108 0,-118 40,-108 74,-76", Metal, 2.6f, 5.4f, 7, 5.4f, 2.6f);
        Ink.Cord("-72,-76 0,-44", 2.4f, Materials.Paper.Line);
        Ink.Cord("0,-44 72,-76", 2.4f, Materials.Paper.Line);
        Ink.Solid("-8,-134! 8,-134! 9,0 20,58! 0,66! -9,6", Materials.Wood);
        Ink.Solid("0,-164! 8,-146! 2.4,-146! 2.4,-44! -2.4,-44! -2.4,-146! -8,-146!", Steel);
        GemFrom(3, 0, -16, 5.5f);
    }

    /// <summary>A firework on its stick, with a burning fuse.</summary>
    private void Rocket()
    {
        Rod(-60, 96, 4.6f, Materials.Wood);
        Ink.Band("0,-20 22,4 10,30 30,48", Materials.Paper, 2.6f);
        Ink.Glow(30, 50, 34, Materials.Gold.Light, .8f);
        Ink.Sign(Motif.Spark, 30, 50, 15, Materials.Gold);
        Ink.Solid("-25,-20! -25,-142! 25,-142! 25,-20! 0,-13", Element);
        Ink.Band("-23,-48 23,-70", Materials.Paper, 7);
        Ink.Band("-23,-88 23,-110", Materials.Paper, 7);
        Ink.Solid("-36,-138! 0,-206! 36,-138! 0,-128", Accent);
        Sign(0, -160, 12, Metal);
    }

    private void Bow()
    {
        bool fancy = Look.Weapon == 1 || Rarity >= 4;
        Shine(0, 0, 130);
        Ink.Cord("26,-146 28,0 26,146", 2.4f, Materials.Paper.Line);
        foreach (int side in new[] { 1, -1 })
        {
            Ink.At(0, 0, 0, 1, side, () =>
            {
                Ink.Band("0,0 -16,42 -8,96 24,138 44,158", fancy ? Metal : Materials.Wood, 7, 8, 7, 4.6f, .4f);
                if (fancy)
                {
                    Ink.Band("-12,50 -36,84 -30,122", Second, 5, 6.4f, .3f);
                }
                GemFrom(3, -14, 52, 5);
            });
        }
        Ink.Band("2,-16 -2,0 2,16", Materials.Leather, 7.4f);
    }
}
