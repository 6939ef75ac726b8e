namespace Lanterns.Logic;

/// <content>Lets members of the party change their positions.</content>
public partial class BattleField
{
    /// <summary>Swaps two slots, of which one may be empty. The battle scene lets the characters walk first.</summary>
    public virtual void DoUpdateChar(int slotID, int nextSlot)
    {
        Node?[] party = charObject[0];
        (party[slotID], party[nextSlot]) = (party[nextSlot], party[slotID]);
        FinalUpdateMoveCharacter(slotID);
        FinalUpdateMoveCharacter(nextSlot);
        RecalculateAttribute(KZ_Side.PLAYER_SIDE);
    }

    /// <summary>Gives whoever has moved to a slot its position and bonus.</summary>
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

    /// <summary>The name of a combatant's node, by which others find it.</summary>
    private static string NameOf(KZ_Side side, int slot) => $"BattleChar{slot + (10 * (int)side) + 1:D2}";
}
