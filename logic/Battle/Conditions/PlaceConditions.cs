/*
 * Tests the slot, column, row or side of a combatant. Slots, and the rows and columns that
 * KZ_Define finds for them, count from 0, so the classes add 1 before they compare with the number
 * from the data.
 */
namespace Lanterns.Logic;

/// <summary>Conditions for where a combatant stands. The data counts positions, rows and columns from 1.</summary>
internal static class PlaceConditions
{
    /// <summary>
    /// The side is the exception: its number is cast straight to KZ_Side, without a shift.
    /// </summary>
    public static readonly DataKeys<KZ_SkillCondition> Keys = new()
    {
        { "pos", static value => new KZ_PosCondition(value.Int) },
        { "col", static value => new KZ_ColCondition(value.Int) },
        { "row", static value => new KZ_RowCondition(value.Int) },
        { "side", static value => new KZ_SideCondition((KZ_Side)value.Int) },
    };
}

public sealed class KZ_PosCondition(int pos) : KZ_SkillCondition
{
    public int pos { get; } = pos;

    /// <summary>
    /// Slot 0 is position 1, so a position of 0 in the data doesn't match the first slot.
    /// </summary>
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.selfSlotID + 1 == pos;
}

public sealed class KZ_ColCondition(int col) : KZ_SkillCondition
{
    public int col { get; } = col;

    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        KZ_Define.FindColBySlot(battleChar.selfSlotID) + 1 == col;
}

public sealed class KZ_RowCondition(int row) : KZ_SkillCondition
{
    public int row { get; } = row;

    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        KZ_Define.FindRowBySlot(battleChar.selfSlotID) + 1 == row;
}

public sealed class KZ_SideCondition(KZ_Side side) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.selfSide == side;
}
