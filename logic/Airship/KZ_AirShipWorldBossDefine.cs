namespace Lanterns.Logic;

/// <summary>A great beast.</summary>
public sealed class KZ_AirShipWorldBossDefine
{
    private static readonly JsonFields<KZ_AirShipWorldBossDefine> Fields = new()
    {
        { "id", static (boss, value) => boss.id = value.Int },
        { "questIcon", static (boss, value) => boss.questIcon = value.Int },
        { "cutin", static (boss, value) => boss.cutinIcon = value.Int },
        { "bodyName", static (boss, value) => boss.bodyName = value.Word },
        Translated.Member<KZ_AirShipWorldBossDefine>("name", static (boss, value) => boss.name = value.Word),
        { "level", static (boss, value) => boss.level = value.Int },
        { "hp", static (boss, value) => boss.hp = value.Long },
        { "stamina", static (boss, value) => boss.stamina = value.Int },
        { "ticketID", static (boss, value) => boss.ticketID = value.Int },
        { "ticketCount", static (boss, value) => boss.ticketCount = value.Int },
        { "rate", static (boss, value) => boss.rate = KZ_AirShipQuestPointDefine.Rates(value) ?? boss.rate },
        { "participateGift", static (boss, value) => boss.participateGift.ParseJSONObject(value) },
        {
            "completeGift", static (boss, value) => boss.completeGifttList = value.IsArray
                ? [.. value.Objects.Select(static gift => new KZ_Gift().ParseJSONObject(gift))]
                : boss.completeGifttList
        },
    };

    public int id;
    public int questIcon;
    public int cutinIcon;

    /// <summary>The file of its figure, or of its picture if the name ends with ".png".</summary>
    public string bodyName = "";
    public string name = "";
    public int level;
    public long hp;

    /// <summary>The price of an attack.</summary>
    public int stamina;
    public int ticketID;
    public int ticketCount;
    public float[] rate = new float[4];

    /// <summary>The reward for taking part.</summary>
    public KZ_Gift participateGift { get; } = new();

    /// <summary>The reward when it is defeated.</summary>
    public List<KZ_Gift> completeGifttList = [];

    public static KZ_AirShipWorldBossDefine Parse(Json json) => Fields.Read(json, new());
}
