/*
 * Assembles a whole figure in the constructor and hands it over as a puppet. The helpers append to
 * one shared list, so the order of their calls is the paint order, and moving a call changes what
 * covers what. Nothing is painted yet: each part keeps an action for later. OnChest and OnHead let
 * that action draw in the frame of the chest or head, while pivots are mapped out of that frame
 * first.
 */
namespace Lanterns.Content.Figures;

/// <summary>
/// A person as parts, from back to front. For pictures they are posed and their limbs are whole. For battle they stand still with
/// hanging arms, and their limbs are in pieces.
/// </summary>
public sealed class Person
{
    public const string Shadow = "shadow", Root = "body", Torso = "torso", HeadPart = "head";
    private static readonly SKColor ShadowColour = SKColor.Parse("#2A2350").Fade(.22f);
    private readonly Subject subject;
    private readonly Outfit outfit;
    private readonly IReadOnlyList<Folk> folk;
    private readonly List<Part> parts = [];

    public Person(Subject subject, Grip grip, bool inPieces)
    {
        this.subject = subject;
        outfit = Wardrobe.Of(subject);
        folk = Peoples.Of(subject);
        var limbs = new LimbParts(subject, outfit, grip, inPieces);
        if (inPieces)
        {
            parts.Add(new(Shadow, null, Vector2.Zero, _ => Ink.Spot(0, 2, 100, 17, ShadowColour)));
        }
        // Paints nothing, but the parent chain of each part except the shadow ends here. The
        // shadow has no parent, so it is not tied to the body.
        parts.Add(new(Root, null, Vector2.Zero, null));
        Behind(regalia: !inPieces, streamer: !limbs.HasShield);
        // The far arm is added just once: here, behind the legs and torso, or after the near arm
        // if it carries a shield.
        parts.AddRange(limbs.HasShield ? [] : limbs.Arm(near: false));
        parts.AddRange(limbs.Leg(near: false));
        parts.AddRange(limbs.Leg(near: true));
        OnChest(Torso, 0, 0, () =>
        {
            // The neck comes before the bodice, so that clothes cover its lower end.
            Ink.Strip("0,-160 -4,-196", Look.Colours.Skin, 17, 15);
            outfit.Bodice();
        });
        // The chest frame has its zero at the pelvis, so the ground is at -Pelvis.Y there: 200 for
        // a pelvis at -200.
        OnChest("skirt", 0, -44, limbs.Misty(-Body.Pelvis.Y, outfit.Skirt));
        OnChest("belt", 0, -44, outfit.Belt);
        parts.AddRange(limbs.Arm(near: true));
        parts.AddRange(limbs.HasShield ? limbs.Arm(near: false) : []);
        OnChest("collar", 0, -166, outfit.Collar);
        Head();
        if (!inPieces)
        {
            parts.Add(new("wisps", Root, Body.Pelvis, _ => Everyone(people => people.Wisps())));
        }
        Puppet = new Puppet(parts);
    }

    public Puppet Puppet { get; }

    private Ink Ink => subject.Ink;

    private Look Look => subject.Look;

    private Skeleton Body => subject.Body;

    private void Behind(bool regalia, bool streamer)
    {
        var jewels = new Regalia(subject);
        regalia &= jewels.Worn;
        if (regalia)
        {
            OnHead("wheel", 0, 0, jewels.Wheel);
        }
        Wings();
        if (regalia && streamer)
        {
            OnChest("streamer", 0, -100, jewels.Streamer);
        }
        OnChest("cape", 0, -166, outfit.Cape);
        // If both races have a tail, the first one found wins; wings follow the same rule.
        if (folk.Select(people => people.Tail).FirstOrDefault(tail => tail != null) is { } tail)
        {
            OnChest("tail", 14, -4, tail);
        }
        OnChest("skirt-inside", 0, -44, outfit.SkirtInside);
        int number = 0;
        foreach (HairPiece piece in new BackHair(subject).Pieces())
        {
            OnHead($"hair-{++number}", piece.Root.X, piece.Root.Y, piece.Paint);
        }
        if (new Hats(subject).Veil is { } veil)
        {
            OnHead("veil", 10, -96, veil);
        }
    }

    private void Wings()
    {
        Action? wing = folk.Select(people => people.Wing).FirstOrDefault(wing => wing != null);
        // Rarity 6 gives feather wings only to those whose races bring none.
        if (wing == null && Look.Record.Rarity == 6)
        {
            wing = () => FeatherWing.Paint(Ink, Look.Record.Element == Element.Dark ? "#4A3F6B" : "#FAF5EF", Look.Element.Base);
        }
        if (wing != null)
        {
            // Rarity 6 gives .9 + .42 = 1.32. The far wing is mirrored by its negative width and
            // shrunk to .86 of that, about 1.14, to look further away.
            float size = .9f + Look.Record.Rarity * .07f;
            OnChest("far-wing", -16, -134, () => Ink.At(-16, -134, 4, -size * .86f, size * .86f, wing));
            OnChest("near-wing", 16, -134, () => Ink.At(16, -134, -4, size, size, wing));
        }
    }

    private void Head()
    {
        var face = new Face(subject);
        var eyewear = new Eyewear(subject);
        OnHead(HeadPart, 3, 112, () =>
        {
            Everyone(people => people.Ears());
            face.Paint();
            Everyone(people => people.FaceMarks());
        });
        // The beard goes between head and features, so the features stay visible on top of it.
        if (Look.IsBearded)
        {
            OnHead("beard", Beard.Root.X, Beard.Root.Y, new Beard(subject).Paint);
        }
        FaceInMoods("features", face.Features);
        // Eyewear is painted in two steps, because some of it lies under the hair of the fringe
        // and some over it.
        OnHead("fringe", 0, -100, () =>
        {
            eyewear.UnderFringe();
            new Fringe(subject).Paint();
            eyewear.OverFringe();
        });
        // Brows come after the fringe, so hair does not hide them.
        FaceInMoods("brows", face.Brows);
        OnHead("headwear", 0, -80, () =>
        {
            // Racial features come first and the headgear over them; head jewels step in only when
            // there is no hat.
            Everyone(people => people.OnHead());
            (new Hats(subject).Hat ?? new HeadJewels(subject).Paint)();
        });
    }

    /// <summary>
    /// The torso itself hangs on the root, since it would otherwise be its own parent. OnHead makes
    /// the same exception for the head.
    /// </summary>
    private void OnChest(string name, float x, float y, Action paint) =>
        parts.Add(new(name, name == Torso ? Root : Torso, Body.Chest.MapPoint(x, y), _ => Ink.Within(Body.Chest, paint)));

    private void OnHead(string name, float x, float y, Action paint) =>
        parts.Add(new(name, name == HeadPart ? Torso : HeadPart, Body.Head.MapPoint(x, y), _ => Ink.Within(Body.Head, paint)));

    /// <summary>
    /// These parts use the mood they are given, which the others ignore. HasMoods marks them as
    /// such, and the person's own expression decides how each mood looks.
    /// </summary>
    private void FaceInMoods(string name, Action<Expression> paint)
    {
        void Paint(Mood mood) => Ink.Within(Body.Head, () => paint(Look.OwnMood.For(mood)));
        parts.Add(new(name, HeadPart, Body.Neck, Paint) { HasMoods = true });
    }

    /// <summary>Paints the features of both races.</summary>
    private void Everyone(Action<Folk> paint)
    {
        foreach (Folk people in folk)
        {
            paint(people);
        }
    }
}
