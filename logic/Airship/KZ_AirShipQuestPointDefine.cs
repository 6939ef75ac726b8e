namespace Lanterns.Logic;

/// <summary>A station of a voyage.</summary>
public sealed class KZ_AirShipQuestPointDefine
{
    private static readonly JsonFields<KZ_AirShipQuestPointDefine> Fields = new()
    {
        { "id", static (point, value) => point.id = value.Int },
        { "questIcon", static (point, value) => point.questIcon = value.Int },
        { "IconPos", static (point, value) => point.IconPos = Place(value) ?? point.IconPos },
        { "pos", static (point, value) => point.pos = Place(value) ?? point.pos },
        { "exp", static (point, value) => point.exp = value.Int },
        { "bg", static (point, value) => point.BG = value.Word },
        { "bgm", static (point, value) => point.BGM = value.Word },
        { "enemy", static (point, value) => point.enemy = value.Int },
        { "rate", static (point, value) => point.rate = Rates(value) ?? point.rate },
        { "random", static (point, value) => point.random = value.Flag },
        { "nextPoint", static (point, value) => point.nextPoint = value.Ints() },
    };

    public int id;
    public int questIcon;

    /// <summary>The position of its picture, relative to the station.</summary>
    public Vector3 IconPos;

    /// <summary>Its position on the chart.</summary>
    public Vector3 pos;

    /// <summary>The experience for the ship.</summary>
    public int exp;
    public string BG = "";
    public string BGM = "";

    /// <summary>0 for none.</summary>
    public int enemy;

    /// <summary>Factors for the enemy's life, attack, defence and healing.</summary>
    public float[] rate = [1, 1, 1, 1];

    /// <summary>The server draws what is there.</summary>
    public bool random;

    /// <summary>The stations that can be reached from here.</summary>
    public List<int> nextPoint = [];

    public static KZ_AirShipQuestPointDefine Parse(Json json) => Fields.Read(json, new());

    /// <summary>Four factors. Missing ones are 0.</summary>
    internal static float[]? Rates(Json list) =>
        list.IsArray ? [.. list.Items.Select(static rate => rate.Float).Concat([0, 0, 0, 0]).Take(4)] : null;

    private static Vector3? Place(Json list) => list.IsArray ? new(list[0].Float, list[1].Float, 0) : null;
}
