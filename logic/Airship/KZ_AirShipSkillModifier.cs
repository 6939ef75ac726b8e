namespace Lanterns.Logic;

/// <summary>The factors by which a skill changes a ship.</summary>
public sealed class KZ_AirShipSkillModifier
{
    private static readonly JsonFields<KZ_AirShipSkillModifier> Fields = new()
    {
        { "hp", static (modifier, value) => modifier.HP = value.Float },
        { "atk", static (modifier, value) => modifier.ATK = value.Float },
        { "def", static (modifier, value) => modifier.DEF = value.Float },
        { "hel", static (modifier, value) => modifier.HEL = value.Float },
    };

    public float HP;
    public float ATK;
    public float DEF;
    public float HEL;

    public void ParseJSONObject(Json json) => Fields.Read(json, this);
}
