/*
 * Gives each person a grip and a pose for the picture. For picks a table by unit type, rolls one
 * of its entries, then changes the pose for a book or a leap, and last lets Personal shift the
 * angles a little. The tables are shared by everyone and stay as they are, because each change
 * makes a new pose.
 */
namespace Lanterns.Content.Figures;

/// <summary>How people stand in their pictures: three poses for each type, with a small variation for everyone.</summary>
public static class PicturePoses
{
    /// <summary>
    /// The grips are shared between tables: Assassin and Tank use only Hold, Archer only Draw and
    /// Mage only Greet, while the others mix them.
    /// </summary>
    private static readonly Grip Hold = new(Hand.Fist, Hand.Fist), Greet = new(Hand.Open, Hand.Fist);
    private static readonly Grip Rest = new(Hand.Loose, Hand.Fist), Draw = new(Hand.Fist, Hand.Loose);

    /// <summary>
    /// In each pair for an arm or leg the upper part comes first, then the lower. A value left out
    /// keeps the default of Pose, as Item does in this table.
    /// </summary>
    private static readonly (Grip, Pose)[] Balance =
    [
        (Rest, new() // the weapon on the shoulder, a hand on the hip
        {
            Lean = -3, Head = -4, FarArm = (40, -92), NearArm = (-34, -128),
            FarLeg = (9, -4), NearLeg = (-13, 6), Weapon = 52, Sway = 8,
        }),
        (Greet, new() // stepping out
        {
            Lean = 4, Head = 3, FarArm = (34, 24), NearArm = (-34, 8),
            FarLeg = (16, -8), NearLeg = (-20, 10), Weapon = 128, Sway = 16,
        }),
        (Greet, new() // the weapon raised
        {
            Lean = -4, Head = -6, FarArm = (52, 66), NearArm = (-142, -18),
            FarLeg = (20, -12), NearLeg = (-22, 8), Weapon = -16, Sway = 20,
        }),
    ];

    /// <summary>
    /// Weapon and Item are both set in all three poses, with both hands as fists. The legs bend far
    /// more than in the other tables, up to 52 and -66.
    /// </summary>
    private static readonly (Grip, Pose)[] Assassin =
    [
        (Hold, new() // creeping up
        {
            Lean = 10, Head = 4, FarArm = (62, 34), NearArm = (-58, 20),
            FarLeg = (40, -46), NearLeg = (-24, -12), Weapon = 112, Item = -20, Sway = 22,
        }),
        (Hold, new() // waiting
        {
            Lean = -2, Head = -5, FarArm = (24, 92), NearArm = (-44, -100),
            FarLeg = (12, -6), NearLeg = (-18, 8), Weapon = 34, Item = 30, Sway = 14,
        }),
        (Hold, new() // low, ready to spring
        {
            Lean = 14, Head = 8, FarArm = (46, 70), NearArm = (-112, -40),
            FarLeg = (52, -66), NearLeg = (-34, -14), Weapon = -34, Item = 60, Sway = 26,
        }),
    ];

    /// <summary>
    /// These legs stay as written apart from the small personal shift, because For never gives a
    /// tank the leap.
    /// </summary>
    private static readonly (Grip, Pose)[] Tank =
    [
        (Hold, new() // the weapon on the shoulder
        {
            Head = -2, FarArm = (40, 34), NearArm = (-38, -122),
            FarLeg = (15, -7), NearLeg = (-18, 9), Weapon = 46, Item = -4, Sway = 6,
        }),
        (Hold, new() // standing guard
        {
            Lean = 2, Head = 2, FarArm = (30, 30), NearArm = (-40, 24),
            FarLeg = (12, -5), NearLeg = (-18, 9), Weapon = 20, Item = 6, Sway = 8,
        }),
        (Hold, new() // the shield out, a blow to come
        {
            Lean = 8, Head = 4, FarArm = (66, 20), NearArm = (-124, -34),
            FarLeg = (26, -18), NearLeg = (-26, 6), Weapon = 16, Sway = 14,
        }),
    ];

    /// <summary>
    /// Used only for a ranger with a bow. Weapon is left at its default throughout, and the second
    /// pose leaves out Item as well.
    /// </summary>
    private static readonly (Grip, Pose)[] Archer =
    [
        (Draw, new() // at ease
        {
            Lean = -2, Head = -3, FarArm = (44, 18), NearArm = (-46, 100),
            FarLeg = (10, -4), NearLeg = (-15, 8), Item = 12, Sway = 8,
        }),
        (Draw, new() // reaching for an arrow
        {
            Lean = 3, Head = 3, FarArm = (78, 8), NearArm = (-58, -96),
            FarLeg = (18, -8), NearLeg = (-22, 10), Sway = 14,
        }),
        (Draw, new() // aiming high
        {
            Lean = -4, Head = -6, FarArm = (100, 4), NearArm = (-64, -92),
            FarLeg = (30, -40), NearLeg = (-20, 4), Item = 14, Sway = 18,
        }),
    ];

    /// <summary>
    /// Used for a ranger without a bow. Item is never set here; the grip changes with each pose, so
    /// grip and arms must be edited together.
    /// </summary>
    private static readonly (Grip, Pose)[] Gunner =
    [
        (Rest, new() // the gun on the shoulder
        {
            Lean = -2, Head = -3, FarArm = (40, -92), NearArm = (-36, -126),
            FarLeg = (10, -4), NearLeg = (-15, 8), Weapon = 40, Sway = 8,
        }),
        (Greet, new() // lowering it
        {
            Lean = 2, Head = 2, FarArm = (30, 40), NearArm = (-46, 12),
            FarLeg = (14, -6), NearLeg = (-18, 9), Weapon = 148, Sway = 12,
        }),
        (Hold, new() // across the chest
        {
            Lean = 2, Head = 2, FarArm = (58, 92), NearArm = (-30, 92),
            FarLeg = (14, -6), NearLeg = (-20, 9), Weapon = -34, Sway = 12,
        }),
    ];

    /// <summary>
    /// The far arm here counts only for those without a book. With one, For puts (56, 34) in its
    /// place, even over the raised (100, 38) of the last pose.
    /// </summary>
    private static readonly (Grip, Pose)[] Mage =
    [
        (Greet, new() // explaining
        {
            Lean = -2, Head = -3, FarArm = (44, 74), NearArm = (-40, -18),
            FarLeg = (5, -2), NearLeg = (-7, 3), Weapon = 6, Item = -8, Sway = 12,
        }),
        (Greet, new() // rising
        {
            Lean = 3, Head = 4, FarArm = (56, 34), NearArm = (-62, -60),
            FarLeg = (14, -20), NearLeg = (-6, -18), Weapon = 24, Item = 4, Sway = 24,
        }),
        (Greet, new() // calling
        {
            Lean = -4, Head = -6, FarArm = (100, 38), NearArm = (-46, -30),
            FarLeg = (10, -8), NearLeg = (-14, 4), Weapon = -10, Sway = 22,
        }),
    ];

    /// <summary>
    /// Also the table for any type the switch in For does not name. The first and third poses
    /// barely move the legs, so a leap changes them strongly.
    /// </summary>
    private static readonly (Grip, Pose)[] Healer =
    [
        (Greet, new() // blessing
        {
            Head = -5, FarArm = (34, 88), NearArm = (-38, -14),
            FarLeg = (4, -2), NearLeg = (-6, 3), Weapon = 5, Sway = 8,
        }),
        (Greet, new() // a light step
        {
            Lean = -2, Head = 4, FarArm = (50, 58), NearArm = (-54, -44),
            FarLeg = (10, -16), NearLeg = (-6, -12), Weapon = 16, Sway = 18,
        }),
        (Rest, new() // a hand on the heart
        {
            Lean = 2, Head = -8, FarArm = (26, 112), NearArm = (-30, -8),
            FarLeg = (5, -2), NearLeg = (-6, 3), Weapon = 2, Sway = 6,
        }),
    ];

    /// <summary>
    /// The steps build on each other: the leap adds to the rolled pose's lean and sway, and the
    /// personal shift comes after every replacement. The grip is returned just as the table gives
    /// it.
    /// </summary>
    public static (Grip Grip, Pose Pose) For(Look look)
    {
        // The roll takes the table's own length, so a pose can be added to one table without
        // touching this method. The result must lie between 0 and the length less one.
        Dice dice = look.Dice;
        (Grip, Pose)[] poses = look.Record.Type switch
        {
            UnitType.Balance => Balance,
            UnitType.Assassin => Assassin,
            UnitType.Tank => Tank,
            UnitType.Ranger => RangerArms.HasBow(look) ? Archer : Gunner,
            UnitType.Mage => Mage,
            _ => Healer,
        };
        (Grip grip, Pose pose) = poses[dice.Roll("pose", poses.Length)];
        if (MageArms.HasBook(look))
        {
            // Beside the face, which would hide a raised one.
            pose = pose with { FarArm = (56, 34) };
        }
        // Chance is asked last, so its die is rolled only for those who may leap: rarity 5 or more
        // and not a tank.
        if (look.Record.Rarity >= 5 && look.Record.Type != UnitType.Tank && dice.Chance("leap", .6f))
        {
            // Both legs are replaced, but lean and sway are added to. The mage's rising pose goes
            // from lean 3 and sway 24 to 6 and 40, and its arms stay.
            pose = pose with { FarLeg = (34, -30), NearLeg = (-26, -6), Sway = pose.Sway + 16, Lean = pose.Lean + 3 };
        }
        return (grip, Personal(pose, dice));
    }

    /// <summary>
    /// Weapon, Item, Sway, the near forearm and the lower legs keep their exact values; only the
    /// parts named here vary.
    /// </summary>
    private static Pose Personal(Pose pose, Dice dice)
    {
        // Gives a shift between -most and most, each under its own die name, so parts vary apart
        // from one another. A far arm of (56, 34) ends between 47 and 65 above and between 25 and
        // 43 below.
        float By(string die, float most) => dice.Between(die, -most, most);
        return pose with
        {
            Lean = pose.Lean + By("lean", 4),
            Head = pose.Head + By("head", 6),
            FarArm = (pose.FarArm.Upper + By("far arm", 9), pose.FarArm.Lower + By("far forearm", 9)),
            NearArm = (pose.NearArm.Upper + By("near arm", 6), pose.NearArm.Lower),
            FarLeg = (pose.FarLeg.Upper + By("far leg", 4), pose.FarLeg.Lower),
            NearLeg = (pose.NearLeg.Upper + By("near leg", 4), pose.NearLeg.Lower),
        };
    }
}
