namespace Lanterns.Logic;

/// <summary>A skill of a ship in the current fight.</summary>
public sealed class KZ_AirshipSkillStat
{
    public KZ_AirShipSkillDefine define = null!;

    /// <summary>An index in the skill's table; starts at 0.</summary>
    public int level;

    /// <summary>The seconds until it is ready.</summary>
    public float cooldown;
}
