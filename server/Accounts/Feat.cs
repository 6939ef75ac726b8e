using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>A player's progress with one achievement.</summary>
internal sealed class Feat
{
    public int Id { get; set; }

    public int Version { get; set; }

    public int Count { get; set; }

    /// <summary>The count at the time when the server began to count by itself.</summary>
    public int Before { get; set; }

    /// <summary>0: not yet.</summary>
    public long CompletedAt { get; set; }

    /// <summary>When the reward was taken; 0: not yet.</summary>
    public long GiftedAt { get; set; }

    public JsonObject ToJson()
    {
        JsonObject json = new() { ["id"] = Id, ["v"] = Version, ["count"] = Count, ["completedAt"] = CompletedAt };
        if (GiftedAt > 0)
        {
            json["giftedAt"] = GiftedAt; // If it is there at all, clients take the reward as received.
        }
        return json;
    }
}
