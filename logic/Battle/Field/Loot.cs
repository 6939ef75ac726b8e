namespace Lanterns.Logic;

/// <summary>Something that an enemy left. It lies there until the party takes it.</summary>
/// <param name="value">how much, or the number of the item or ticket</param>
/// <param name="isOverkill">won by more damage than was needed</param>
public sealed class Loot(KZ_DropType type, int value, bool isOverkill)
{
    public KZ_DropType Type => type;

    public int Value => value;

    public bool IsOverkill => isOverkill;

    /// <summary>Whom a stone goes to; all else goes to the crew.</summary>
    public KZ_BattleCharacterClass? Taker { get; internal set; }
}
