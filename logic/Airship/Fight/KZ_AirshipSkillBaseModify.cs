namespace Lanterns.Logic;

/// <summary>A lasting effect of a skill on a ship.</summary>
public abstract class KZ_AirshipSkillBaseModify
{
    public KZ_AirShipSkillDefine define = null!;

    /// <summary>The remaining seconds.</summary>
    public float time;
}

/// <summary>The remaining hits of an attack.</summary>
public sealed class KZ_AirshipSkillAttackModify : KZ_AirshipSkillBaseModify
{
    /// <summary>The damage of each hit.</summary>
    public int value;
}

/// <summary>Changes the ship's stats, or heals it repeatedly.</summary>
public sealed class KZ_AirshipSkillBuffModify : KZ_AirshipSkillBaseModify
{
    public KZ_LevelStat stat;

    /// <summary>What it heals each time.</summary>
    public int value;
}

public sealed class KZ_AirshipSkillBarrierModify : KZ_AirshipSkillBaseModify
{
    /// <summary>The damage that it can still absorb.</summary>
    public int damage;
}

/// <summary>The ship is charging a skill.</summary>
public sealed class KZ_AirshipSkillChargeModify : KZ_AirshipSkillBaseModify
{
    /// <summary>The skill that follows, unless the charge is interrupted.</summary>
    public int skill;
}
