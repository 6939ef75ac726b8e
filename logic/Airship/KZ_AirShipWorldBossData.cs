namespace Lanterns.Logic;

/// <summary>A great beast, which all players fight together.</summary>
public sealed class KZ_AirShipWorldBossData
{
    private static readonly JsonFields<KZ_AirShipWorldBossData> Fields = new()
    {
        { "eventID", static (boss, value) => boss.eventID = value.Int },
        { "bossID", static (boss, value) => boss.bossID = value.Int },
        { "hp", static (boss, value) => boss.hp = value.Long },
        { "damage", static (boss, value) => boss.damage = value.Long },
        { "lifeTime", static (boss, value) => boss.lifeTime = value.Int },
    };

    private DateTime leaves;

    public int eventID;
    public int bossID;
    public long hp;

    /// <summary>The player's own damage.</summary>
    public long damage;

    /// <summary>The seconds until it leaves, counted down by the clock.</summary>
    public int lifeTime
    {
        get => (int)Math.Max(0, Math.Ceiling((leaves - Game.Current.Clock.UtcNow).TotalSeconds));
        set => leaves = Game.Current.Clock.UtcNow.AddSeconds(value);
    }

    public int count;

    /// <summary>Starts with the least damage.</summary>
    public List<KZ_AirShipWorldBossLogDefine> damageList = [];
    public List<KZ_AirShipWorldBossLogDefine> friendDamageList = [];

    public void ParseJSONObject(Json json) => Fields.Read(json, this);
}
