/*
 * Turns the calls that update a battle's display into lines of its log. While Log is null, nothing
 * is written.
 */
namespace Lanterns.Logic;

/// <content>Writes a log, to compare two battles. Classes that override these methods have to call them.</content>
public partial class BattleField
{
    public FightLog? Log { get; set; }

    /// <summary>
    /// The change in HP and the overkill values aren't logged.
    /// </summary>
    public override void SetTargetHPBar(
        KZ_BattleCharacterClass battleChar, int targetSlot, int lastHP, int HP, int maxHP, int barrier, KZ_Element element,
        int lastOverkill, int curOverkill, int maxOverkill) => Log?.WriteHP(battleChar, HP, maxHP, barrier);

    public override void SetAllyHP(int slot, int HP, int MaxHP, int barrier)
    {
        // An empty slot leaves no line.
        if (Log != null && At(KZ_Side.PLAYER_SIDE, slot) is { } one)
        {
            Log.WriteHP(one, HP, MaxHP, barrier);
        }
    }

    public override void SetAllySP(int slot, int SP, int MaxSP)
    {
        if (Log != null && At(KZ_Side.PLAYER_SIDE, slot) is { } one)
        {
            // WriteSP gets only the combatant, not the SP passed in here.
            Log.WriteSP(one);
        }
    }

    public override void UpdateBuffIcon(KZ_BattleCharacterClass battleChar) => Log?.WriteStates(battleChar);

    public override Node? SpawnHitText(KZ_HitTextType _type, float x, float y, float z, bool isRandomPos)
    {
        // Fusion texts are left out of the log.
        if (_type != KZ_HitTextType.FUSION)
        {
            Log?.Write($"  {_type}");
        }
        return null;
    }
}
