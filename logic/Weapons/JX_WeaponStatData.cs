namespace Lanterns.Logic;

/// <summary>One rolled stat of an owned weapon.</summary>
public sealed class JX_WeaponStatData
{
    private static readonly JsonFields<JX_WeaponStatData> Fields = new()
    {
        { "id", static (roll, value) => roll.ID = value.Int },
        { "rate", static (roll, value) => roll.rate = value.Int },
    };

    /// <summary>The slot of the weapon's design that it belongs to.</summary>
    public int ID;

    /// <summary>Where it fell between the slot's lowest value and its highest, in percent.</summary>
    public int rate;

    public static JX_WeaponStatData ParseJSONObject(Json json) => Fields.Read(json, new());

    public static bool isActive(KZ_CharData charData, KZ_CharacterDefine? charDefine, JX_WeaponCondition condition) =>
        condition.isActive(charData, charDefine);
}
