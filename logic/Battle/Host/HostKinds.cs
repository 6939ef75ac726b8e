namespace Lanterns.Logic;

public enum KZ_Side
{
    PLAYER_SIDE = 0,
    ENEMY_SIDE = 1,
    TOTAL_SIDE = 2,
}

/// <summary>Texts that appear above a combatant.</summary>
public enum KZ_HitTextType
{
    FUSION = 0,
    CRITICAL = 1,
    OVERKILL = 2,
    CHARGE = 3,
    RESIST = 4,
}

public enum KZ_VoiceType
{
    APPEAR = 0,
    ATTACK = 1,
    SKILL = 2,
    WIN = 3,
}
