namespace Lanterns.App;

/// <summary>Several who strike from the same place stand beside each other, or nobody would see more than one of them.</summary>
internal static class Crowd
{
    /// <summary>The next one stands half a metre further back, and nearer to the eye.</summary>
    private static readonly Vector3 Step = new(-0.5f, 0, -0.8f);

    /// <returns>how far this one is drawn from where the rules have it</returns>
    public static Vector3 Room(KZ_BattleMainClass battle, KZ_BattleCharacterClass one)
    {
        if (one.state != KZ_CharacterState.CHAR_ACTION || IsNear(one.Node.WorldPosition, one.originalPos))
        {
            return default;
        }
        int before = 0;
        for (int slot = 0; slot < BattleField.Slots; slot++)
        {
            if (slot != one.selfSlotID && battle.At(one.selfSide, slot) is { state: KZ_CharacterState.CHAR_ACTION } other &&
                IsNear(other.Node.WorldPosition, one.Node.WorldPosition) &&
                (other.curTime > one.curTime || (other.curTime == one.curTime && slot < one.selfSlotID)))
            {
                before++;
            }
        }
        return before * Step * new Vector3(one.selfSide == KZ_Side.PLAYER_SIDE ? 1 : -1, 1, 1);
    }

    /// <summary>Somebody stands in the next column of the same row.</summary>
    public static bool HasNeighbour(KZ_BattleMainClass battle, KZ_BattleCharacterClass one)
    {
        const int Column = 3;
        return IsThere(one.selfSlotID - Column) || IsThere(one.selfSlotID + Column);

        bool IsThere(int slot) => battle.At(one.selfSide, slot)?.IsDisappear() == false;
    }

    private static bool IsNear(Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < 0.25f;
}
