using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>
/// The states that a fighter can be in, named as the battle asks for them. The plate says whether it is good news:
/// it points up for help, down for harm, and is a shield for "can't happen to me". The sign says what it is about.
/// </summary>
internal static class StateIcons
{
    private enum Plate { Help, Harm, Guard }

    private static readonly SKColor Pale = Rgb(0xFFF8E2);
    private static readonly SKColor Lime = Rgb(0xC4F07A);
    private static readonly SKColor Yellow = Rgb(0xFFE36A);
    private static readonly SKColor Ice = Rgb(0xBFECFF);
    private static readonly SKColor Blood = Rgb(0xFFA4A0);

    public static readonly IconSet Set = new("states", "Battle states",
        State("bufficon_CrtUp", "critical up", Plate.Help, Emblems.Aim),
        State("bufficon_DefUp", "defence up", Plate.Help, Emblems.Shield),
        State("bufficon_HpUp-0", "HP up", Plate.Help, Emblems.Heart, Blood),
        State("bufficon_StrUp", "attack up", Plate.Help, Emblems.Sword),
        State("bufficon_Hpregen", "regrowth", Plate.Help, Emblems.Sprout, Lime),
        State("bufficon_hel-up", "healing up", Plate.Help, Emblems.Cross),
        State("bufficon_damagedown", "less damage", Plate.Help, Emblems.Burst, Yellow),
        State("bufficon_hplimit_up", "HP limit up", Plate.Help, Emblems.HollowHeart, Blood),

        State("bufficon_DefDown", "defence down", Plate.Harm, Emblems.Shield),
        State("bufficon_Move", "can't move", Plate.Harm, Emblems.Boot, Pale, barred: true),
        State("bufficon_Paralysis", "paralysis", Plate.Harm, Emblems.Bolt, Yellow),
        State("bufficon_Poison", "poison", Plate.Harm, Emblems.Skull, Lime),
        State("bufficon_Skill", "no skills", Plate.Harm, Emblems.FiveStar, Pale, barred: true),
        State("bufficon_StrDown", "attack down", Plate.Harm, Emblems.Sword),
        State("bufficon_stun", "stunned", Plate.Harm, Emblems.Spiral, Yellow),
        State("bufficon_hel-down", "healing down", Plate.Harm, Emblems.Cross),
        State("bufficon_sleep", "asleep", Plate.Harm, Emblems.Sleep, Ice),
        State("bufficon_Crtdown", "critical down", Plate.Harm, Emblems.Aim),
        State("bufficon_damageup", "more damage", Plate.Harm, Emblems.Burst, Yellow),
        State("bufficon_hplimit_down", "HP limit down", Plate.Harm, Emblems.HollowHeart, Blood),
        State("bufficon_bleed", "bleeding", Plate.Harm, Emblems.TwoDrops, Blood),
        State("bufficon_Pressure", "pressure", Plate.Harm, Emblems.Weight),
        State("bufficon_freeze", "frozen", Plate.Harm, Emblems.Snowflake, Ice),

        State("bufficon_resist_strdown", "attack holds", Plate.Guard, Emblems.Sword),
        State("bufficon_resist_poison", "no poison", Plate.Guard, Emblems.Skull, Lime),
        State("bufficon_resist_paralysis", "no paralysis", Plate.Guard, Emblems.Bolt, Yellow),
        State("bufficon_resist_heldown", "healing holds", Plate.Guard, Emblems.Cross),
        State("bufficon_resist_defdown", "defence holds", Plate.Guard, Emblems.Shield),
        State("bufficon_resist_bleed", "no bleeding", Plate.Guard, Emblems.TwoDrops, Blood),
        State("bufficon_resist_stun", "no stun", Plate.Guard, Emblems.Spiral, Yellow),
        State("bufficon_resist_sleep", "no sleep", Plate.Guard, Emblems.Sleep, Ice),
        State("bufficon_resist_move", "always moves", Plate.Guard, Emblems.Boot),
        State("bufficon_resist_skill", "skills stay", Plate.Guard, Emblems.FiveStar),
        State("bufficon_resist_pressure", "no pressure", Plate.Guard, Emblems.Weight),
        State("bufficon_resist_freeze", "no frost", Plate.Guard, Emblems.Snowflake, Ice),
        State("bufficon_resist_all", "guards all", Plate.Guard, Emblems.Tick, Yellow));

    private static Icon State(string name, string label, Plate plate, SKPath sign, SKColor? colour = null, bool barred = false) =>
        new(name, p =>
        {
            float middle = DrawPlate(p, plate);
            var placed = sign.Placed(50, middle, plate == Plate.Guard ? .72f : .82f);
            p.Stroke(placed, Night.Fade(.75f), 6);
            p.Fill(placed, colour ?? Pale);
            if (barred)
            {
                p.Rod($"M24 {middle + 24} L76 {middle - 24}", Rgb(0xFF7A62), 8, 3);
            }
        }, label);

    /// <returns>The height of the sign's middle.</returns>
    private static float DrawPlate(Painter p, Plate plate)
    {
        const string up = "M50 3 L94 29 V80 Q94 94 80 94 H20 Q6 94 6 80 V29 Z";
        switch (plate)
        {
            case Plate.Help:
                p.Solid(Shape(up).Softened(5), Rgb(0x2C9A78));
                return 57;
            case Plate.Harm:
                p.Solid(Shape(up).Softened(5).Turned(180), Rgb(0xA8375E));
                return 43;
            default:
                var shield = Emblems.Shield.Placed(50, 49, 1.36f);
                p.Solid(shield, Gold, relief: 3);
                p.Solid(Emblems.Shield.Placed(50, 49, 1.14f), Rgb(0x4A5CC0), 2.5f, 3);
                return 47;
        }
    }
}
