/*
 * Builds a floating boss from loose clothes, two free hands and a masked head. The constructor
 * registers the parts with delegates that paint them, and pairs are made by painting one method a
 * second time with x mirrored. The mask has dark holes, and the glowing eyes are a part of their
 * own, attached to the head, so holes and eyes must be kept in line by hand.
 */
namespace Lanterns.Content.Figures;

/// <summary>The regent of an empty court. Nobody has seen what is under the mask.</summary>
public sealed class NightRegent : Creature
{
    private static readonly Tones Black = "#3E3560", Violet = "#8B54C4", Wine = "#5A2350", Mask = "#EFE6F7", Horn = "#E9DCC8";
    private static readonly Tones Moon = "#F7E4A8";
    private static readonly SKColor Void = SKColor.Parse("#2A1840"), Eye = SKColor.Parse("#F08AD8");
    private static readonly SKColor Pupil = SKColor.Parse("#FFE3F6");

    public NightRegent(Ink ink) : base(ink, BodyPlan.FloatingBoss, 280)
    {
        Add(Role.Fixed, "aura", 0, -420, () => Ink.Aura(Element.Dark, 0, -420, 440), Root);
        // A crescent, made by cutting a circle of radius 250 out of one of radius 300. The smaller
        // centre is moved by 40,-40, about 57 units, which is more than the 50 between the radii,
        // so the cut breaks through at the upper right. A shift below 50 would leave a closed
        // ring.
        Add(Role.Loose, "moon", 0, -470, () =>
            Ink.Solid(Shape.Oval(0, -470, 300, 300).Without(Shape.Oval(40, -510, 250, 250)), Moon), Root);
        // The corners run from top left round to bottom left. The robe below is cut the same way
        // but narrower, 340 against 630 at the hem, so the cape shows on both sides.
        Add(Role.Loose, "cape", 0, -420, () =>
            new Drape([new(-110, -420), new(130, -420), new(330, -10), new(-300, -10)], 11, 26, 30)
                .Paint(Ink, Wine, new(Materials.Gold, Materials.Gold, Motif.Moon, Violet.Base) { Width = 12 }));
        Add(Role.Loose, "robe", 0, -300, () =>
            new Drape([new(-80, -300), new(90, -300), new(180, -30), new(-160, -30)], 7, 20, 16)
                .Paint(Ink, Black, new(Violet, Sign: Motif.Spark) { Width = 10 }));
        Add(Role.Body, Body, 0, -280, Torso);
        // Hand is drawn around 0,0, and both the x scale and the turn change sign here, so the two
        // hands are true mirror images.
        Add(Role.Arm, "far-hand", -200, -430, () => Ink.At(-280, -330, -12, -1, 1, Hand));
        Add(Role.Arm, "near-hand", 200, -430, () => Ink.At(280, -330, 12, Hand));
        Add(Role.Loose, "star", -290, -470, () =>
        {
            Ink.Glow(-290, -470, 70, Violet.Light, .9f);
            Ink.Sign(Motif.Spark, -290, -470, 44, "#E9B8F0");
        });
        Add(Role.Head, Head, 0, -440, PaintHead);
        // Uses Head as its parent so that the eyes go with the mask.
        Add(Role.Fixed, "eyes", 0, -540, Eyes, Head);
    }

    private void Torso()
    {
        Ink.Solid("-110,-430 -90,-280! 0,-250 100,-282! 126,-430 0,-460", Black);
        Ink.Sign(Motif.Moon, 0, -350, 46, Materials.Gold);
        Ink.Gem(18, -350, 14, Violet);
        Ink.Band("-98,-290 0,-258 106,-292", Materials.Gold, 11);
        // Shoulder is painted in body coordinates on the right, x 90 to 240. Mirroring about x 0
        // puts the other at -90 to -240, so the torso has to stay centred on 0.
        Ink.At(0, 0, 0, -1, 1, Shoulder);
        Shoulder();
    }

    private void Shoulder()
    {
        Ink.Solid("170,-512! 210,-580! 232,-490!", Materials.Gold);
        Ink.Solid("90,-470! 150,-520 240,-500! 220,-430 150,-390 96,-410", Black);
        Ink.Band("100,-420 160,-400 216,-430", Materials.Gold, 7);
    }

    /// <summary>
    /// The four fingers start at y -26, below the palm's upper edge at about -40, and the palm is
    /// painted after them to hide their roots. The thumb comes later because it lies across the
    /// palm.
    /// </summary>
    private void Hand()
    {
        Ink.Glow(0, 0, 90, Violet.Light, .6f);
        Ink.Band("-26,-26 -34,-62 -26,-80", Black, 11, 9, 2);
        Ink.Band("-6,-26 -10,-62 -4,-92", Black, 11, 9, 2);
        Ink.Band("14,-26 14,-62 18,-90", Black, 11, 9, 2);
        Ink.Band("34,-20 40,-56 42,-76", Black, 11, 9, 2);
        Ink.Solid("-36,30! -46,-10 -30,-34 10,-40 40,-20 42,20 10,40", Black);
        Ink.Band("34,6 62,-12 66,-40", Black, 11, 9, 2);
        Ink.Band("-40,34 20,42", Materials.Gold, 9);
    }

    private void PaintHead()
    {
        // The horns go first so that the mask covers their feet at 84,-640; the hood, the holes
        // and the crown are then laid over the mask in turn.
        Ink.At(0, 0, 0, -1, 1, PaintHorn);
        PaintHorn();
        Ink.Solid("0,-720 96,-690 134,-600 116,-500 50,-440 0,-424! -50,-440 -116,-500 -134,-600 -96,-690", Mask);
        Ink.Solid("-134,-620! -140,-680 -70,-740 0,-750 70,-740 140,-680 134,-620! 60,-666 0,-650! -60,-666", Black);
        Ink.Flat("-96,-590! -30,-566! -26,-520 -70,-510 -98,-540", Void);
        Ink.Flat("96,-590! 30,-566! 26,-520 70,-510 98,-540", Void);
        Ink.Flat("-8,-520! 0,-536! 8,-520!", Void);
        Ink.Cord("-32,-484 0,-474 32,-484", 5, Void);
        Ink.Crease("66,-506 60,-476 64,-456", 7, Violet.Base, fromEdge: true);
        Ink.Crease("-66,-506 -60,-476 -64,-456", 7, Violet.Base, fromEdge: true);
        Ink.Crown(0, -750, 1.45f, 0, Violet);
    }

    private void PaintHorn()
    {
        // The curve is turned into an outline first, with widths running from 30 to almost nothing
        // at the tip, because Patterned needs a path to put the rings on.
        SKPath horn = Curve.Through("84,-640 170,-690 200,-790 150,-860").Band([30, 27, 17, .4f]);
        Ink.Patterned(horn, Horn, () =>
        {
            Ink.Cord("112,-690 140,-636", 5, Horn.Deep);
            Ink.Cord("134,-730 176,-680", 5, Horn.Deep);
            Ink.Cord("156,-766 214,-736", 5, Horn.Deep);
        });
    }

    private void Eyes()
    {
        // Both places lie inside the holes of the mask, which span -98 to -26 and 26 to 98.
        // Changed holes need changed numbers here. The glow is painted first to leave the pupil
        // bright.
        foreach (float x in new[] { -62f, 58 })
        {
            Ink.Glow(x, -546, 42, Eye, .95f);
            Ink.Spot(x, -546, 13, 17, Pupil);
        }
    }
}
