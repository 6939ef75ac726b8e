/*
 * Builds a giant deer with moss on its back and a lantern in each antler. The constructor
 * registers the parts, with AddLeg and Branches used more than once to make legs and antlers that
 * match. Far legs are shaded and registered before the body, near ones after it. The antlers are
 * parts of their own but have Head as their parent, and their feet must meet the skull that
 * PaintHead draws.
 */
namespace Lanterns.Content.Figures;

/// <summary>The oldest deer of the forest; people hang their lanterns in its antlers.</summary>
public sealed class OldAntler : Creature
{
    private static readonly Tones Fur = "#7A5A4A", Cream = "#E9D2A8", Antler = "#A87B52", Young = "#A9CF6A", Pink = "#F59DB4";
    private static readonly Tones Ivory = "#FFF3D6";
    private static readonly Tones Lamp = "#FFE08A", Iris = "#7FC04A", EarSkin = "#F0B9A0";
    private static readonly SKColor Glow = SKColor.Parse("#CFF06A"), Nose = SKColor.Parse("#3B2430");

    public OldAntler(Ink ink) : base(ink, BodyPlan.Boss, 260)
    {
        Add(Role.Fixed, "aura", 0, -400, () => Ink.Aura(Element.Wood, 0, -400, 420), Root);
        Add(Role.Tail, "tail", 160, -290, () => Ink.Band("160,-290 210,-330 250,-310", Cream, 26, 26, 6));
        AddLeg("far-front-leg", -30, 34, Fur.InShade());
        AddLeg("far-hind-leg", 128, 34, Fur.InShade());
        Add(Role.Body, Body, 40, -180, Torso);
        AddLeg("near-front-leg", -90, 40, Fur);
        AddLeg("near-hind-leg", 166, 40, Fur);
        // Mirrored about its own foot at x -160, so a branch tip at 262 ends at -422; on the near
        // antler the same tip is at 252. Branches keeps the common y, which is why the shift in y
        // is 0.
        Add(Role.Loose, "far-antler", -160, -560, () => Ink.At(-160, 0, 0, -1, 1, Branches), Head);
        Add(Role.Loose, "near-antler", -10, -560, () => Ink.At(-10, 0, Branches), Head);
        Add(Role.Head, Head, -20, -310, PaintHead);
        AddFace(() =>
        {
            Face.SleepyEye(-150, -482, 18, 24, Iris);
            Face.SleepyEye(-44, -482, 22, 28, Iris);
        });
    }

    /// <summary>
    /// Registers one leg with its joint at y -200. The leg tapers to about .64 of the given width,
    /// so 40 becomes 25.6 and 34 becomes about 21.8. The hoof does not scale, and starts at y -30
    /// where the leg ends.
    /// </summary>
    private void AddLeg(string name, float x, float width, Tones tones) => Add(Role.Leg, name, x, -200, () => Ink.At(x, 0, () =>
    {
        Ink.Band(new Curve(new(0, -200), new(5, -95), new(-4, -30)), tones, width, width * .65f, width * .64f);
        Ink.Solid("-34,-30! 28,-30! 32,0! -40,0!", Nature.Hoof);
    }));

    private void Torso()
    {
        Ink.Solid("-130,-300 -60,-356 60,-366 170,-340 200,-250 170,-170 40,-140 -90,-160 -140,-220", Fur);
        Ink.Solid("-110,-180 0,-150 120,-160 150,-176 60,-130 -60,-134", Cream);
        // The moss goes over the fur, and the flowers follow because they grow on it. Its lower
        // corners hang down like fringe.
        Ink.Solid(
            "-120,-330! -60,-380 20,-396! 50,-372! 100,-398 160,-364! 206,-340 216,-270! 180,-292! 150,-240! 110,-286! " +
            "70,-230! 30,-284! " +
            "-20,-250! -50,-290! -90,-262!", Nature.Moss);
        Ink.Flower(-40, -344, 24, Pink);
        Ink.Flower(40, -352, 20, Pink);
        Ink.Flower(120, -346, 26, Ivory);
        Ink.Flower(174, -310, 18, Ivory);
        Ink.Flower(80, -316, 16, Pink);
        // A Vector3 is used here as x, y and size. The glow is 1.6 times the size of the leaf, and
        // the last argument follows from x, running from -18 for the first leaf to 33.6 for the
        // last.
        foreach (Vector3 leaf in new Vector3[] { new(-60, -220, 26), new(0, -206, 20), new(56, -204, 24), new(112, -214, 18) })
        {
            Ink.Glow(leaf.X, leaf.Y, leaf.Z * 1.6f, Glow, .45f);
            Ink.Print(Motif.Leaf, leaf.X, leaf.Y, leaf.Z, Glow, leaf.X * .3f);
        }
    }

    private void Branches()
    {
        // The main beam. The three bands after it start close to its curve, at 56,-646, 120,-678
        // and 156,-694, so bending the beam would leave them hanging in the air.
        Ink.Band("0,-560 50,-640 150,-690 200,-790", Antler, 22, 20, 16, 6);
        Ink.Band("56,-646 60,-720 34,-780", Antler, 14, 11, 4);
        Ink.Band("120,-678 136,-740 116,-800", Antler, 13, 10, 4);
        Ink.Band("156,-694 226,-700 260,-740", Antler, 12, 9, 4);
        Ink.Leaf(34, -786, 34, -10);
        Ink.Leaf(110, -806, 32, 10, Young);
        Ink.Leaf(204, -800, 38, 14);
        Ink.Leaf(262, -750, 32, 40, Young);
        Ink.Leaf(86, -700, 24, 60, Young);
        Ink.Leaf(180, -716, 26, -30, Young);
        // The lantern hangs here, so both antlers get one. The cord ends at y -650, exactly the
        // top of the oval: -626 less its radius of 24. The gold cap is painted last and covers the
        // join.
        Ink.Cord("150,-690 152,-650", 4, Nature.Night.Base);
        Ink.Glow(152, -626, 60, Lamp.Base, .8f);
        Ink.Solid(Shape.Oval(152, -626, 20, 24), Lamp);
        Ink.Band("136,-650 168,-650", Materials.Gold, 5);
    }

    private void PaintHead()
    {
        // The neck belongs to the head, not to the torso. It starts at y -300, well inside the
        // torso's outline, so the two overlap where they meet.
        Ink.Band("-30,-300 -70,-390 -80,-460", Fur, 84, 74, 70);
        Ink.Solid("-160,-400! -130,-300! -110,-340! -80,-250! -50,-330! -10,-270! 0,-370 -60,-420", Cream);
        // The ears are drawn around their own root and painted before the skull, which then covers
        // it.
        Ink.At(-176, -520, 0, -1, 1, Ear);
        Ink.At(6, -520, Ear);
        Ink.Solid("-84,-590 -10,-560 20,-490 0,-430 -40,-380 -100,-356 -160,-372 -186,-420 -182,-500 -156,-566", Fur);
        Ink.Solid("-170,-430 -120,-450 -70,-432 -60,-390 -100,-360 -154,-374", Cream);
        Ink.Flat("-158,-428! -130,-436 -104,-426! -130,-406", Nose);
        Ink.Cord("-150,-386 -126,-378 -100,-388", 5, Fur.Line);
        Ink.Print(Motif.Leaf, -84, -544, 30, Glow);
    }

    private void Ear()
    {
        Ink.Solid("0,0! 60,-46 120,-36! 90,20 10,44!", Fur);
        Ink.Solid("24,2! 60,-24 98,-26! 70,12!", EarSkin);
    }
}
