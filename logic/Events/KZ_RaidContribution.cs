namespace Lanterns.Logic;

/// <summary>What one player did to a raid boss.</summary>
public sealed class KZ_RaidContribution(string playerName, int damage, int battleCount)
{
    private static readonly JsonFields<KZ_RaidContribution> Fields = new()
    {
        { "name", static (row, value) => row.playerName = value.Typed },
        { "damage", static (row, value) => row.damage = value.Int },
        { "battleCount", static (row, value) => row.battleCount = value.Int },
    };

    public int playerUID;
    public string playerName = playerName;
    public int damage = damage;
    public int battleCount = battleCount;

    public static KZ_RaidContribution ParseJSONObject(Json json) => Fields.Read(json, new("", 0, 0));
}
