using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <summary>
/// Anything that can be given: as a present, for a login, for a code. Rules use the same short names as clients: {"m":
/// 1000} or {"i": 3, "count": 2}.
/// </summary>
internal record Reward
{
    [JsonPropertyName("m")]
    public int Money { get; init; }

    [JsonPropertyName("s")]
    public int MagicStone { get; init; }

    [JsonPropertyName("f")]
    public int FriendPoint { get; init; }

    [JsonPropertyName("c")]
    public int Char { get; init; }

    [JsonPropertyName("i")]
    public int Item { get; init; }

    [JsonPropertyName("exGacha")]
    public int SpecialTicket { get; init; }

    /// <summary>How many characters, items or special tickets.</summary>
    [JsonPropertyName("count")]
    public int Count { get; init; } = 1;

    [JsonPropertyName("gacha")]
    public int Gacha { get; init; }

    [JsonPropertyName("stamina")]
    public int Stamina { get; init; }

    [JsonPropertyName("continue")]
    public int Continue { get; init; }

    [JsonPropertyName("energy")]
    public int Energy { get; init; }

    [JsonPropertyName("quest")]
    public int Quest { get; init; }

    /// <summary>Without members that are 0: clients only take the last kind of reward that they read.</summary>
    public JsonObject ToShortJson()
    {
        JsonObject reward = JsonSerializer.SerializeToNode(this)!.AsObject();
        bool isCounted = Char + Item + SpecialTicket > 0;
        foreach ((string name, JsonNode? value) in reward.ToList())
        {
            if (name == "count" ? !isCounted : (int)value! == 0)
            {
                reward.Remove(name);
            }
        }
        return reward;
    }
}
