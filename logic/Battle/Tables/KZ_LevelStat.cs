/*
 * Bundles HP, ATK, DEF and HEL so that they can be added and read together. It is a struct, so
 * ParseJSONObject has to be called on the variable itself; on a copy, the values read would be
 * lost.
 */
namespace Lanterns.Logic;

/// <summary>The four values of a character.</summary>
public struct KZ_LevelStat
{
    public int HP;
    public int ATK;
    public int DEF;
    public int HEL;

    public static KZ_LevelStat operator +(KZ_LevelStat one, KZ_LevelStat other) => new()
    {
        HP = one.HP + other.HP,
        ATK = one.ATK + other.ATK,
        DEF = one.DEF + other.DEF,
        HEL = one.HEL + other.HEL,
    };

    /// <summary>Values that are missing in the data stay as they are.</summary>
    public void ParseJSONObject(Json json)
    {
        foreach ((string name, Json value) in json.Members)
        {
            // Upper and lower case don't matter: "HP" and "hp" both set HP, and the later one
            // wins. Other names are ignored.
            switch (name.ToLowerInvariant())
            {
                case "hp":
                    HP = value.Int;
                    break;
                case "atk":
                    ATK = value.Int;
                    break;
                case "def":
                    DEF = value.Int;
                    break;
                case "hel":
                    HEL = value.Int;
                    break;
            }
        }
    }
}
