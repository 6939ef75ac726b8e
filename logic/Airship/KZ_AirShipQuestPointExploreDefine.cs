namespace Lanterns.Logic;

/// <summary>An enemy or a reward that can appear at a random station.</summary>
public sealed class KZ_AirShipQuestPointExploreDefine
{
    private static readonly JsonFields<KZ_AirShipQuestPointExploreDefine> Enemies = new()
    {
        { "bg", static (found, value) => found.BG = value.Word },
        { "bgm", static (found, value) => found.BGM = value.Word },
        { "enemy", static (found, value) => found.enemy = value.Int },
        { "rate", static (found, value) => found.rate = KZ_AirShipQuestPointDefine.Rates(value) ?? found.rate },
    };

    private static readonly JsonFields<KZ_AirShipQuestPointExploreDefine> Fields = new()
    {
        { "reward", static (found, value) => found.gift = new KZ_Gift().ParseJSONObject(value) },
        { "enemy", static (found, value) => Enemies.Read(value, found) },
    };

    public int id;
    public KZ_Gift? gift;
    public string BG = "";
    public string BGM = "";
    public int enemy;
    public float[] rate = [1, 1, 1, 1];

    public static KZ_AirShipQuestPointExploreDefine Parse(Json json) => Fields.Read(json, new());
}
