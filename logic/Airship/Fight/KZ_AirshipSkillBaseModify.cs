namespace Lanterns.Logic;

/// <summary>Something that a skill has left on a ship for some time.</summary>
public abstract class KZ_AirshipSkillBaseModify
{
    public KZ_AirShipSkillDefine define = null!;

    /// <summary>Seconds that are left.</summary>
    public float time;
}

/// <summary>More hits are to come.</summary>
public sealed class KZ_AirshipSkillAttackModify : KZ_AirshipSkillBaseModify
{
    /// <summary>What each of them takes.</summary>
    public int value;
}

/// <summary>The ship is stronger or weaker, or heals.</summary>
public sealed class KZ_AirshipSkillBuffModify : KZ_AirshipSkillBaseModify
{
    public KZ_LevelStat stat;

    /// <summary>What it heals each time.</summary>
    public int value;
}

public sealed class KZ_AirshipSkillBarrierModify : KZ_AirshipSkillBaseModify
{
    /// <summary>What it can still take.</summary>
    public int damage;
}

/// <summary>The ship gathers strength.</summary>
public sealed class KZ_AirshipSkillChargeModify : KZ_AirshipSkillBaseModify
{
    /// <summary>What comes of it when nobody stops it.</summary>
    public int skill;
}
