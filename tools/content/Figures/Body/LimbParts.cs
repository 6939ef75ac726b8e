/*
 * Builds the parts of one arm or leg at a time, each with a name, a parent, a pivot and a paint
 * action that runs later. The lists come back in paint order, back to front, so a child can stand
 * before its parent. Parent names join the pieces: hand to forearm to arm to torso, foot to shin
 * to leg to root.
 */
namespace Lanterns.Content.Figures;

/// <summary>Arms with what they hold, and legs: whole for pictures, in pieces for battle.</summary>
public sealed class LimbParts(Subject subject, Outfit outfit, Grip grip, bool inPieces)
{
    /// <summary>
    /// Matches, name for name and in order, what Arm(near: true) returns in pieces when the near
    /// hand holds something, so change both together.
    /// </summary>
    public static readonly string[] NearArm = ["near-forearm", "near-arm", "near-held", "near-hand", "near-shoulder"];
    private readonly Arms arms = Armoury.Of(subject);

    /// <summary>An arm with a shield is drawn in front of the body.</summary>
    public bool HasShield => arms.ItemHidesHand;

    private Ink Ink => subject.Ink;

    private Skeleton Body => subject.Body;

    public IEnumerable<Part> Arm(bool near)
    {
        string side = near ? "near" : "far", arm = side + "-arm", forearm = side + "-forearm";
        (Joints joints, Bend bend) = near ? (Body.NearArm, Body.Pose.NearArm) : (Body.FarArm, Body.Pose.FarArm);
        Part Sleeve(string name, string parent, Vector2 pivot, LimbPiece piece) =>
            new(name, parent, pivot, _ => outfit.Sleeve(new Limb(subject, joints, piece, near)));

        List<Part> parts = inPieces
            ? [Sleeve(forearm, arm, joints.Middle, LimbPiece.Lower), Sleeve(arm, Person.Torso, joints.Top, LimbPiece.Upper)]
            : [Sleeve(arm, Person.Torso, joints.Top, LimbPiece.Whole)];
        Hand shape = near ? grip.Near : grip.Far;
        // A whole limb has no forearm part, so there the hand hangs on the arm itself.
        var hand = new Part(side + "-hand", inPieces ? forearm : arm, joints.End,
            _ => Hands.Paint(Ink, joints.End, bend.End, shape, outfit.Glove, near));
        parts.Add(hand);
        if (Held(near, joints, bend, side, hand.Name) is { } held)
        {
            // The hand is the last part at this point. With 3 parts, index 2 puts a held thing
            // behind the hand and index 3 puts a shield in front of it.
            parts.Insert(HasShield && !near ? parts.Count : parts.Count - 1, held);
        }
        parts.Add(new(side + "-shoulder", Person.Torso, joints.Top,
            _ => Ink.At(joints.Top.X, joints.Top.Y - 4, bend.Upper * .55f, () => outfit.Shoulder(near))));
        return parts;
    }

    public IEnumerable<Part> Leg(bool near)
    {
        string side = near ? "near" : "far", leg = side + "-leg", shin = side + "-shin";
        Joints joints = near ? Body.NearLeg : Body.FarLeg;
        Part Piece(string name, string parent, Vector2 pivot, LimbPiece piece)
        {
            Action paint = Misty(0, () => outfit.Trousers(new Leg(subject, piece, near)));
            return new(name, parent, pivot, _ => paint());
        }
        return inPieces
            ?
            [
                Piece(side + "-foot", shin, joints.End, LimbPiece.Foot),
                Piece(shin, leg, joints.Middle, LimbPiece.Lower),
                Piece(leg, Person.Root, joints.Top, LimbPiece.Upper),
            ]
            : [Piece(leg, Person.Root, joints.Top, LimbPiece.Whole)];
    }

    /// <summary>Spirits have no feet: they end in mist.</summary>
    /// <param name="ground">the ground's y in the current frame</param>
    public Action Misty(float ground, Action paint)
    {
        const float clear = 14, misty = .56f;
        var area = new SKRect(-400, -700, 400, 400);
        // Y grows downwards, so the pelvis is negative: with ground 0 and a pelvis at -200 the
        // fade runs between -14 and -112. Only the first race counts here; for others the paint
        // action comes back unchanged.
        return subject.Look.Record.Race == Race.Spirit
            ? () => Ink.Faded(area, ground - clear, ground + Body.Pelvis.Y * misty, paint)
            : paint;
    }

    private Part? Held(bool near, Joints joints, Bend bend, string side, string hand)
    {
        if ((near ? arms.Weapon : arms.Item) is not { } thing)
        {
            return null;
        }
        // The grip lies 11 beyond the wrist, in the direction of the hand.
        Vector2 palm = joints.End + Vector2.UnitY.Turned(bend.End) * 11;
        float turn = near ? Body.Pose.Weapon : Body.Pose.Item;
        return new(side + "-held", hand, palm, _ => Ink.At(palm.X, palm.Y, turn, () => arms.Paint(thing)));
    }
}
