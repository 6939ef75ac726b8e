namespace Lanterns.Logic;

/// <summary>What an enemy gains with each level of a raid.</summary>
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

    /// <summary>All values become 0 if it isn't an object.</summary>
    public void ParseJSONObject(Json json)
    {
        Reset();
        Fields.Read(json, this);
    }
}
