namespace Lanterns.App;

/// <summary>Draws fighters who attack from the same spot beside each other, so that they don't hide one another.</summary>
internal static class Crowd
{
    /// <summary>Fighters who are nearer than this, in metres, hide one another.</summary>
    private const float Wide = 1.4f;

    /// <summary>Each further attacker stands farther back, and nearer to the camera.</summary>
    private static readonly Vector3 Step = new(-1.1f, 0, -0.8f);

    /// <summary>An attacker steps forward if the spot is another fighter's own slot.</summary>
    private static readonly Vector3 Ahead = new(1.2f, 0, -0.5f);

    /// <summary>
    /// Those who attack many at once stand in the middle, one step back from the nearest enemies. Large ones stand three steps
    /// back.
    /// </summary>
    private static readonly Vector3 FromMiddle = new(-0.9f, 0, -0.4f);

    /// <returns>the offset at which to draw the fighter; it grows on the way to the spot</returns>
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

    /// <summary>Whether another fighter's face is right above this one's head: that of the next row in the same column.</summary>
    public static bool HasFaceAbove(KZ_BattleMainClass battle, KZ_BattleCharacterClass one) =>
        KZ_Define.FindRowBySlot(one.selfSlotID) > 0 && battle.At(one.selfSide, one.selfSlotID - 1)?.IsDisappear() == false;

    private static bool IsBefore(KZ_BattleCharacterClass one, KZ_BattleCharacterClass other)
    {
        float lead = Since(one) - Since(other);
        return lead > 0 || (lead == 0 && one.selfSlotID < other.selfSlotID);
    }

    /// <summary>How long the fighter has been attacking. Those who are still on the way come last.</summary>
    private static float Since(KZ_BattleCharacterClass one) => Vector3.DistanceSquared(one.Node.WorldPosition, one.moveTargetPos) < 0.01f
        ? one.curTime
        : -1;

    private static bool IsNear(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < Wide * Wide;
}
