/*
 * Builds a dragon boss out of separately painted parts. The constructor registers them through Add
 * and AddFace, giving a delegate that paints with Ink, and the private methods hold the longer
 * paintings. Most parts share one set of coordinates, with the feet at y 0 and negative y going
 * up, so neighbouring parts fit only as long as their numbers agree. The wings and claws are drawn
 * around a point of their own and are put in place with Ink.At.
 */
namespace Lanterns.Content.Figures;

/// <summary>A dragon that hammers its own gold, with the hammer on its tail.</summary>
public sealed class ForgeWyrm : Creature
{
    private const string Belly = "-106,-270 -124,-150 -96,-40 -20,-14 40,-40 56,-160 20,-290 -50,-320";
    private static readonly Tones Red = "#C93F3A", Cream = "#FFD79A", Horn = "#4B2A3C", Skin = "#F08A3C", Glow = "#FFB84A";
    private static readonly Tones Iris = "#FFC93C";

    public ForgeWyrm(Ink ink) : base(ink, BodyPlan.Boss, 300)
    {
        Add(Role.Fixed, "aura", 20, -360, () => Ink.Aura(Element.Fire, 20, -360, 430), Root);
        // Both wings come from the same method. This one is mirrored by the negative x scale and
        // shrunk to .82, so the wing's point 190,-250 lands near -216,-605, while on the near wing
        // it lands at 300,-650.
        Add(Role.Wing, "far-wing", -60, -400, () => Ink.At(-60, -400, 0, -.82f, .82f, Wing));
        Add(Role.Wing, "near-wing", 110, -400, () => Ink.At(110, -400, Wing));
        Add(Role.Tail, "tail", 130, -60, Tail);
        Add(Role.Body, Body, 40, -20, Torso);
        // Claws is called after the foot so that the claws lie on top of it. They stand at x 20,
        // 48 and 76.
        Add(Role.Leg, "near-foot", 120, -60, () =>
        {
            Ink.Solid("90,-70 190,-110 210,-30 170,0 20,0! 10,-30 50,-44", Red);
            Claws(20, 28);
        });
        Add(Role.Leg, "far-foot", -90, -40, () =>
        {
            Ink.Solid("-150,-50 -90,-70 -40,-30 -50,0! -180,0! -176,-30", Red);
            Claws(-168, 30);
        });
        Add(Role.Arm, "near-arm", 110, -270, Arm);
        Add(Role.Head, Head, 30, -360, PaintHead);
        // The eyes use the coordinates of PaintHead, so they have to be moved along with the
        // skull. The one on the left is a little smaller.
        AddFace(() =>
        {
            Face.AngryEye(-146, -500, 27, 33, Iris, -1, white: true);
            Face.AngryEye(0, -500, 33, 38, Iris, 1, white: true);
        });
    }

    /// <summary>
    /// Drawn around the joint at 0,0. The skin goes first and the bones over it; three of them fan
    /// out from 190,-246 to corners of the skin's outline, so a changed outline needs changed
    /// bones.
    /// </summary>
    private void Wing()
    {
        Ink.Solid("0,60! 60,-120 190,-250! 300,-210 380,-90! 320,-60 300,20! 236,0 196,80! 130,60 40,130!", Skin);
        Ink.Band("190,-246 299,-174 376,-90", Red, 13, 9, 3);
        Ink.Band("190,-246 260,-121 298,16", Red, 13, 9, 3);
        Ink.Band("190,-246 208,-91 194,76", Red, 13, 9, 3);
        Ink.Band("0,40 70,-130 192,-250", Red, 24, 19, 15);
        Ink.Band("190,-246 196,-286 226,-310", Nature.Bone, 12, 9, .4f);
    }

    private void Tail()
    {
        Ink.Band("120,-60 250,-40 350,-70 370,-160 330,-220", Red, 66, 50, 34, 20, 10);
        // The hammer is drawn around its own middle and turned by -16. It is placed at 326,-244,
        // close to where the tail's curve ends at 330,-220.
        Ink.At(326, -244, -16, () =>
        {
            Ink.Solid("-64,-44! 50,-52! 66,-40! 66,20! 50,30! -64,22! -76,-10", Materials.Steel);
            Ink.Solid("-76,-50! -50,-54! -50,32! -76,28! -84,-10", Horn);
            Ink.Solid("44,-56! 66,-50! 72,-12 66,30! 44,36!", Horn);
            Ink.Glow(-4, -12, 60, Glow.Base, .5f);
            Ink.Print(Motif.Flame, -4, -12, 24, Glow.Base);
        });
    }

    private void Torso()
    {
        Ink.Solid("-110,-300 -140,-160 -110,-40 0,-6 130,-10 190,-90 170,-240 110,-340 0,-370", Red);
        Ink.Scales(Shape.Closed("40,-340 110,-330 170,-240 186,-100 120,-60 70,-110 70,-220"), 30, Red.Shade);
        Ink.Patterned(Belly, Cream, () =>
        {
            // Six cords, 44 apart. The first begins at y -258 and the last at -38, still above the
            // belly's lowest point at -14.
            for (int i = 0; i < 6; i++)
            {
                Ink.At(0, i * 44, () => Ink.Cord("-130,-258 -34,-240 60,-262", 6, Cream.Deep));
            }
        });
        // The spikes step down the back from 86,-500 to 164,-302, and turn 6 degrees further at
        // each step, from 0 to 18.
        for (int i = 0; i < 4; i++)
        {
            Ink.At(86 + i * 26, -500 + i * 66, i * 6, () => Ink.Solid("0,0! 64,-40! 28,60!", Skin));
        }
    }

    /// <summary>
    /// Paints three claws standing on y 0. A claw is 28 wide at the ground, so a step of 28 sets
    /// them edge to edge and 30 leaves a gap of 2.
    /// </summary>
    private void Claws(float x, float step)
    {
        for (int i = 0; i < 3; i++)
        {
            Ink.At(x + i * step, 0, () => Ink.Solid("-12,0! -14,-24 12,-24 14,0!", Nature.Bone));
        }
    }

    /// <summary>It holds a ball of molten gold.</summary>
    private void Arm()
    {
        Ink.Band("110,-270 60,-200 -30,-190", Red, 36, 30, 26);
        // The fingers end at x -70 and the ball is centred near -96, painted after them. Arm and
        // ball need to move together.
        Ink.Band("-46,-206 -70,-200", Nature.Bone, 9, .4f);
        Ink.Band("-46,-188 -70,-180", Nature.Bone, 9, .4f);
        Ink.Band("-46,-170 -70,-160", Nature.Bone, 9, .4f);
        Ink.Glow(-100, -200, 70, Glow.Base, .8f);
        Ink.Gem(-96, -196, 34, Glow);
    }

    private void PaintHead()
    {
        // The horns come before the skull so that it covers their feet. Only x is local here: the
        // tips, at 130, end up at -246 and 184.
        foreach (int side in new[] { -1, 1 })
        {
            Ink.At(side < 0 ? -116 : 54, 0, 0, side, 1, () =>
            {
                Ink.Band("0,-590 30,-660 100,-690 130,-760", Horn, 30, 26, 17, .4f);
                Ink.Band("44,-540 104,-550 140,-590", Horn, 20, 15, .4f);
            });
        }
        Ink.Solid("-60,-640! -44,-690! -16,-630!", Skin);
        Ink.Solid("-100,-620! -104,-670! -62,-630!", Skin);
        Ink.Solid(
            "-30,-636 70,-610 118,-530 150,-500! 112,-486! 128,-440! 80,-430 40,-370 -50,-340 -150,-350 -206,-400 " +
            "-200,-460 -170,-500 -150,-590",
            Red);
        Ink.Solid("-206,-420 -160,-452 -90,-448 -20,-420 -6,-376 -60,-346 -150,-352 -200,-386", Cream);
        Ink.Spot(-176, -430, 8, 6, Horn.Deep);
        Ink.Spot(-130, -434, 8, 6, Horn.Deep);
        Face.Grin(-104, -394, 70, 36, 7);
        Ink.Scales(Shape.Closed("20,-620 70,-600 112,-530 110,-450 70,-440 60,-520"), 26, Red.Shade);
        Ink.Print(Motif.Flame, -46, -576, 34, Glow.Base);
        // The string serves as a plain list of places; the coin's outline is shifted to each of
        // them.
        foreach (Knot coin in Knot.Parse("-96,-336 -50,-326 0,-332 46,-350"))
        {
            Ink.Solid(Shape.Closed("0,-22! 18,0 0,24 -18,0").At(coin.At.X, coin.At.Y), Materials.Gold);
            Ink.Spot(coin.At.X, coin.At.Y, 6, 7, Skin.Base);
        }
    }
}
