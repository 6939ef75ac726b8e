namespace Lanterns.Logic;

/// <summary>What a raid enemy gains with each level of the raid.</summary>
public sealed class KZ_EnemyStatGrowth
{
    private static readonly JsonFields<KZ_EnemyStatGrowth> Fields = new()
    {
        { "hp", static (growth, value) => growth.hp = value.Int },
        { "atk", static (growth, value) => growth.atk = value.Int },
        { "def", static (growth, value) => growth.def = value.Int },
    };

    public int hp;
    public int atk;
    public int def;

    public void Reset() => hp = atk = def = 0;

    /// <summary>What is no object gives no growth.</summary>
    public void ParseJSONObject(Json json)
    {
        Reset();
        Fields.Read(json, this);
    }
}
