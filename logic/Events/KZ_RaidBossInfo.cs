namespace Lanterns.Logic;

/// <summary>A raid boss that the player found, or that another player shared.</summary>
public sealed class KZ_RaidBossInfo
{
    private static readonly JsonFields<KZ_RaidBossInfo> Fields = new()
    {
        { "ownerUID", static (boss, value) => boss.ownerUID = value.Int },
        { "raidUID", static (boss, value) => boss.raidUID = value.Int },
        { "timestamp", static (boss, value) => boss.timestamp = value.Long },
        { "level", static (boss, value) => boss.level = value.Int },
        { "questID", static (boss, value) => boss.questID = value.Int },
        { "state", static (boss, value) => boss.state = value.Int },
        { "bossHP", static (boss, value) => boss.bossHP = value.Int },
        { "bossMaxHP", static (boss, value) => boss.bossMaxHP = value.Int },
        { "shared", static (boss, value) => boss.shared = value.Flag },
        { "battleCount", static (boss, value) => boss.battleCount = value.Int },
        { "ownerName", static (boss, value) => boss.ownerName = value.Typed },
        { "ownerCharID", static (boss, value) => boss.ownerCharID = value.Int },
        {
            "damageList", static (boss, value) =>
                boss.damageList.AddRange(value.Members.Select(static row => KZ_RaidContribution.ParseJSONObject(row.Value)))
        },
        { "timeLeft", static (boss, value) => boss.timeLeft = value.Int },
    };

    private DateTime leaves;

    public int ownerUID;
    public int raidUID;
    public long timestamp;
    public int level;
    public int questID;
    public int state;

    /// <summary>May be below 0.</summary>
    public int bossHP;
    public int bossMaxHP;
    public bool shared;

    /// <summary>How many fights followed each other; each adds a tenth to the damage.</summary>
    public int battleCount;
    public string ownerName = "";
    public int ownerCharID;

    /// <summary>In seconds from now on, wherever and whenever one looks.</summary>
    public int timeLeft
    {
        get => Math.Max(0, (int)(leaves - Game.Current.Clock.UtcNow).TotalSeconds);
        set => leaves = Game.Current.Clock.UtcNow.AddSeconds(value);
    }

    public List<KZ_RaidContribution> damageList { get; } = [];

    public void Reset()
    {
        timestamp = ownerUID = raidUID = level = questID = state = bossHP = bossMaxHP = 0;
        battleCount = ownerCharID = timeLeft = 0;
        shared = false;
        ownerName = "";
        damageList.Clear();
    }

    public void ParseJSONObject(Json json) => Fields.Read(json, this);
}
