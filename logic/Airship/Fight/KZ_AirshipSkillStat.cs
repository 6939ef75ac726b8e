namespace Lanterns.Logic;

/// <summary>Something that a ship can do in this fight.</summary>
public sealed class KZ_AirshipSkillStat
{
    public KZ_AirShipSkillDefine define = null!;

    /// <summary>The row of its strength, from 0 on.</summary>
    public int level;

    /// <summary>Seconds until it is ready.</summary>
    public float cooldown;
}
