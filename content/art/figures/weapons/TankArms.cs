namespace Lanterns.Content.Figures;

public sealed class TankArms(Subject subject) : Arms(subject)
{
    private static readonly SKColor LampLight = SKColor.Parse("#FFE38A");
    private static readonly Tones Glass = "#FFE9A0";

    private const string Heater = "-62,-72! 0,-92 62,-72! 64,0 40,62 0,104! -40,62 -64,0";
    private const string RoundShield = "0,-84 60,-60 84,0 60,60 0,84 -60,60 -84,0 -60,-60";
    private const string Tower = "-58,-88! 0,-100! 58,-88! 62,60! 0,104! -62,60!";
    private const string Winged = "-74,-60! -30,-70 0,-96! 30,-70 74,-60! 58,20 0,104! -58,20";

    public override Action Weapon => Look.Weapon switch
    {
        0 => Mace,
        1 => Axe,
        2 => Lance,
        4 => Nightlight,
        _ => Hammer,
    };

    public override Action Item => Shield;

    public override bool ItemHidesHand => true;

    private void Mace()
    {
        Rod(-110, 34, 5.4f, Materials.Leather);
        Shine(0, -130, 70);
        foreach (int i in new[] { -2, 2, -1, 1, 0 })
        {
            Ink.Solid(Shape.Closed("-7,-32! -12,0 -7,32! 7,32! 12,0 7,-32!").At(i * 13, -130, 0, 1 - Math.Abs(i) * .12f), Steel);
        }
        Ink.Solid(Shape.Oval(0, -166, 8, 8), Metal);
        Rod(-98, -90, 9, Metal);
        Ink.Solid(Shape.Oval(0, 36, 7, 7), Metal);
        GemFrom(3, 0, -130, 8);
    }

    private void Axe()
    {
        Rod(-180, 60, 5.4f, Materials.Wood);
        Shine(0, -140, 80);
        Ink.Solid("-4,-168! -34,-184 -66,-192! -82,-136 -62,-84! -34,-112 -4,-118!", Steel);
        Edge("-62,-178 -72,-136 -60,-98");
        Ink.Solid("4,-162! 30,-172 52,-176! 60,-140 48,-104! 28,-122 4,-126!", Steel);
        Sign(0, -143, 17, Metal);
        GemFrom(4, 0, -143, 6);
    }

    private void Lance()
    {
        Shine(0, -150, 90);
        Ink.Solid("-22,-30! -16,-90 0,-270! 16,-90 22,-30! 0,-20", Look.Variant % 2 == 0 ? Steel : Second);
        Ink.Cord("-13,-44 8,-74", 4.4f, Metal.Base);
        Ink.Cord("-10,-96 6,-122", 4, Metal.Base);
        Ink.Cord("-6,-146 4,-168", 3.6f, Metal.Base);
        Ink.Solid("-34,-16! -28,-34 0,-42 28,-34 34,-16! 0,-4", Metal);
        Rod(-8, 46, 5, Materials.Leather);
    }

    private void Hammer()
    {
        Rod(-150, 60, 5.6f, Materials.Wood);
        Shine(0, -150, 90);
        Ink.Solid("-58,-188! 50,-188! 58,-182 58,-120 50,-112! -58,-112! -68,-126 -68,-176", Materials.Steel);
        Ink.Solid("-68,-186! -48,-190! -48,-110! -68,-114! -76,-150", Metal);
        Ink.Solid("40,-190! 58,-186! 64,-150 58,-114! 40,-110!", Metal);
        Sign(-4, -150, 22, Metal);
        GemFrom(3, -4, -150, 8);
    }

    /// <summary>Somebody's bedside lamp, much loved, on a stout stick.</summary>
    private void Nightlight()
    {
        Rod(-110, 46, 6, Materials.Wood);
        Ink.Glow(0, -146, 110, LampLight, .8f);
        Ink.Solid(Shape.Oval(0, -146, 46, 46), Glass);
        Ink.Sign(Motif.Moon, 0, -146, 28, Materials.Gold);
        Ink.Band("-30,-108 0,-98 30,-108", Metal, 7);
        Ink.Band("-26,-186 0,-196 26,-186", Metal, 6);
        Ink.Solid(Shape.Ring(0, -206, 12, 5), Metal);
    }

    private void Shield()
    {
        int kind = (Look.Variant + Look.Weapon) % 4;
        SKPath rim = Shape.Closed(kind switch { 0 => Heater, 1 => RoundShield, 2 => Tower, _ => Winged });
        Shine(0, 0, 140);
        Ink.Solid(rim, Rarity >= 2 ? Metal : Materials.Steel);
        Ink.Patterned(rim.At(0, 0, 0, .82f), Main, () =>
        {
            if (kind % 2 == 0)
            {
                Ink.Flat("-90,-110! 0,-110! 0,120! -90,120!", Second.Base);
                Ink.Flat("-90,50! 0,100! 0,120! -90,120!", Second.Shade.Fade(.6f));
            }
        });
        for (int i = 0; Rarity >= 4 && i < 8; i++)
        {
            Vector2 at = Angle.Towards(i * 45 + 22) * 70;
            if (rim.Contains(at.X, at.Y))
            {
                Gem(at.X, at.Y, 5);
            }
        }
        Sign(0, -4, Rarity >= 3 ? 38 : 30, Metal);
        GemFrom(3, 0, -4, 10);
    }
}
