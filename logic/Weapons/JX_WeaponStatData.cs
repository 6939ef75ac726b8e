namespace Lanterns.Logic;

/// <summary>One rolled stat of an owned weapon.</summary>
public sealed class JX_WeaponStatData
{
    private static readonly JsonFields<JX_WeaponStatData> Fields = new()
    {
        { "id", static (roll, value) => roll.ID = value.Int },
        { "rate", static (roll, value) => roll.rate = value.Int },
    };

    /// <summary>The stat in the weapon's design.</summary>
    public int ID;

    /// <summary>Where its value lies between the lowest and the highest possible one, in percent.</summary>
    public int rate;

    public static JX_WeaponStatData ParseJSONObject(Json json) => Fields.Read(json, new());

    public void Write(JsonWriter writer) => writer.Add("id", ID).Add("rate", rate);

    public static bool isActive(KZ_CharData charData, KZ_CharacterDefine? charDefine, JX_WeaponCondition condition) =>
        condition.isActive(charData, charDefine);
}
