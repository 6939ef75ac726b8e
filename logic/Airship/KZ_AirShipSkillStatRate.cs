namespace Lanterns.Logic;

/// <summary>How strong a ship's skill is at one level.</summary>
public sealed class KZ_AirShipSkillStatRate
{
    private static readonly JsonFields<KZ_AirShipSkillStatRate> Fields = new()
    {
        { "level", static (rate, value) => rate.level = value.Int },
        { "hp", static (rate, value) => rate.HPRate = value.Float },
        { "atk", static (rate, value) => rate.ATKRate = value.Float },
        { "def", static (rate, value) => rate.DEFRate = value.Float },
        { "hel", static (rate, value) => rate.HELRate = value.Float },
    };

    public int level;
    public float HPRate;
    public float ATKRate;
    public float DEFRate;
    public float HELRate;

    public static KZ_AirShipSkillStatRate Parse(Json json) => Fields.Read(json, new());
}
