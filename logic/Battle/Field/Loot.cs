namespace Lanterns.Logic;

/// <summary>Something that an enemy has dropped. It stays on the ground until the party collects it.</summary>
/// <param name="value">the amount, or the ID of the item or ticket</param>
/// <param name="isOverkill">dropped for an overkill</param>
public sealed class Loot(KZ_DropType type, int value, bool isOverkill)
{
    public KZ_DropType Type => type;

    public int Value => value;

    public bool IsOverkill => isOverkill;

    /// <summary>Who gets it. Only for stones.</summary>
    public KZ_BattleCharacterClass? Taker { get; internal set; }
}
