namespace Lanterns.Logic;

public enum JX_WeaponStatType
{
    NONE = 0,
    HP = 1,
    ATK = 2,
    DEF = 3,
    HEl = 4,
}

/// <summary>A stat that a weapon can have, and its range.</summary>
public sealed class JX_WeaponStatDefine
{
    private static readonly JsonFields<JX_WeaponStatDefine> Fields = new()
    {
        { "id", static (slot, value) => slot.ID = value.Int },
        { "statType", static (slot, value) => slot.type = TypeOf(value) ?? slot.type },
        {
            "value", static (slot, value) =>
                (slot.stat, slot.statMax) = value.Count == 2 ? (value[0].Float, value[1].Float) : (slot.stat, slot.statMax)
        },
        { "ability", static (slot, value) => slot.abilityList = value.Ints(orOne: true) },
    };

    public int ID;
    public JX_WeaponStatType type;

    /// <summary>Its lowest value and its highest.</summary>
    public float stat;
    public float statMax;
    public List<int> abilityList = [];
    public JX_WeaponCondition condition { get; } = new();

    public static JX_WeaponStatDefine ParseJSONObject(Json json)
    {
        JX_WeaponStatDefine slot = Fields.Read(json, new());
        slot.condition.ParseJSONObject(json);
        return slot;
    }

    private static JX_WeaponStatType? TypeOf(Json value) => value.IsNumber
        ? (JX_WeaponStatType)value.Int
        : value.Text?.ToUpperInvariant() switch
        {
            "HP" => JX_WeaponStatType.HP,
            "ATK" => JX_WeaponStatType.ATK,
            "DEF" => JX_WeaponStatType.DEF,
            "HEL" => JX_WeaponStatType.HEl,
            _ => null,
        };
}
