namespace Lanterns.Logic;

public static class KZ_BattleDefine
{
    /// <summary>Slots per side.</summary>
    public const int MAX_BATTLE_SLOT = 9;

    /// <summary>Where loot flies to, relative to whoever gets it.</summary>
    public static readonly Vector3 CHAR_GET_DROP_OFFSET = new(0, 1.5f, 0);
}
