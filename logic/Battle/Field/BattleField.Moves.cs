namespace Lanterns.Logic;

/// <content>Two of the party change places.</content>
public partial class BattleField
{
    /// <summary>Either place may be empty. The scene lets them walk first.</summary>
    public virtual void DoUpdateChar(int slotID, int nextSlot)
    {
        Node?[] party = charObject[0];
        (party[slotID], party[nextSlot]) = (party[nextSlot], party[slotID]);
        FinalUpdateMoveCharacter(slotID);
        FinalUpdateMoveCharacter(nextSlot);
        RecalculateAttribute(KZ_Side.PLAYER_SIDE);
    }

    /// <summary>Whoever has come to a place takes what belongs to it.</summary>
    private void FinalUpdateMoveCharacter(int slot)
    {
        if (At(KZ_Side.PLAYER_SIDE, slot) is { } one)
        {
            one.selfSlotID = slot;
            one.Node.Name = NameOf(KZ_Side.PLAYER_SIDE, slot);
            one.Node.WorldPosition = charBasePos[0][slot];
            one.UpdateOriginalPos();
            one.SetTerrainModifier(RowBonus(slot));
        }
    }

    /// <summary>Combatants are found again by it.</summary>
    private static string NameOf(KZ_Side side, int slot) => $"BattleChar{slot + (10 * (int)side) + 1:D2}";
}
