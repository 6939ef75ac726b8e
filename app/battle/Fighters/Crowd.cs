namespace Lanterns.App;

/// <summary>Several who strike from the same place stand beside each other, or nobody would see more than one of them.</summary>
internal static class Crowd
{
    /// <summary>Metres from one to the next, or one hides the other.</summary>
    private const float Wide = 1.4f;

    /// <summary>The next one stands further back, and nearer to the eye.</summary>
    private static readonly Vector3 Step = new(-1.1f, 0, -0.8f);

    /// <summary>Whoever strikes from where somebody is at home steps out before them.</summary>
    private static readonly Vector3 Ahead = new(1.2f, 0, -0.5f);

    /// <summary>
    /// Whoever strikes at many stands in the middle: a step back, for the foremost of the others are near. Large ones need three.
    /// </summary>
    private static readonly Vector3 FromMiddle = new(-0.9f, 0, -0.4f);

    /// <returns>how far this one is drawn from where the rules have it: the more, the nearer it is to where it strikes from</returns>
    public static Vector3 Room(KZ_BattleMainClass battle, KZ_BattleCharacterClass one)
    {
        float near = 1 - (Vector3.Distance(one.Node.WorldPosition, one.moveTargetPos) / 2);
        if (one.state != KZ_CharacterState.CHAR_ACTION || near <= 0 || IsNear(one.moveTargetPos, one.originalPos))
        {
            return default;
        }
        Vector3 toRight = new(one.selfSide == KZ_Side.PLAYER_SIDE ? 1 : -1, 1, 1), room = default;
        KZ_BattleCharacterClass first = one;
        for (int slot = 0; slot < BattleField.Slots; slot++)
        {
            if (slot == one.selfSlotID || battle.At(one.selfSide, slot) is not { } other || other.IsDisappear())
            {
                continue;
            }
            bool isHome = other.state != KZ_CharacterState.CHAR_ACTION;
            if (!IsNear(isHome ? other.originalPos : other.Node.WorldPosition, one.moveTargetPos))
            {
                continue;
            }
            if (isHome)
            {
                room += Ahead;
            }
            else if (IsBefore(other, one))
            {
                room += Step;
                first = IsBefore(other, first) ? other : first;
            }
        }
        room += first.moveTargetPos.X == 0 ? FromMiddle * (first.charDefine.size > 2 ? 3 : 1) : default;
        return near * ((room * toRight) + first.moveTargetPos - one.moveTargetPos);
    }

    /// <summary>Somebody's face is right over its head: who stands in the same column, a row further away.</summary>
    public static bool HasFaceAbove(KZ_BattleMainClass battle, KZ_BattleCharacterClass one) =>
        KZ_Define.FindRowBySlot(one.selfSlotID) > 0 && battle.At(one.selfSide, one.selfSlotID - 1)?.IsDisappear() == false;

    private static bool IsBefore(KZ_BattleCharacterClass one, KZ_BattleCharacterClass other)
    {
        float lead = Since(one) - Since(other);
        return lead > 0 || (lead == 0 && one.selfSlotID < other.selfSlotID);
    }

    /// <summary>How long it has struck; whoever is on the way comes after all others.</summary>
    private static float Since(KZ_BattleCharacterClass one) => Vector3.DistanceSquared(one.Node.WorldPosition, one.moveTargetPos) < 0.01f
        ? one.curTime
        : -1;

    private static bool IsNear(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < Wide * Wide;
}
