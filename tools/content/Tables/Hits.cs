using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>The hits of an action, with their effects and sounds.</summary>
/// <param name="blow">from actions.json</param>
/// <param name="target">whom a skill that isn't an attack is used on</param>
internal sealed class Hits(Cast actor, int action, JsonElement blow, bool strikesMany, string? target)
{
    /// <summary>Kinds of hits in the battle's rules.</summary>
    private const int Direct = 1, Shot = 2, OnSelf = 3, OnTeam = 4;

    /// <summary>Where a blow hits a figure, in metres: on the attacker's side, so that the face stays visible.</summary>
    private const double Chest = 1.5, Side = -1.1;

    private readonly JsonElement frames = blow.GetProperty("hits");

    public JsonArray ToJson() =>
        [.. frames.EnumerateArray().Select((frame, place) => blow.TryGetProperty("plain", out _) ? Help(frame) : Strike(frame, place))];

    private JsonObject Help(JsonElement frame) => new()
    {
        ["type"] = target switch { "self" => OnSelf, "team" or "teamExcludeSelf" => OnTeam, _ => Direct },
        ["frame"] = frame.GetInt32(),
        ["effectType"] = 1,
        ["particleName"] = "EffectParticle_" + Text("effect"),
        ["soundName"] = Text("sound"),
    };

    private JsonObject Strike(JsonElement frame, int place)
    {
        string element = $"{char.ToUpperInvariant(actor.Element[0])}{actor.Element[1..]}";
        var hit = new JsonObject
        {
            ["type"] = Direct,
            ["frame"] = frame.GetInt32(),
            ["effectType"] = 1,
            ["particleName"] = $"EffectParticle_{(strikesMany ? Text("among") : null) ?? Text("effect")}{element}",
            ["soundName"] = Text("sound") ?? (place == 0 ? "Hit" + element : "Hit"),
            ["checkTargetExist"] = 1,
            ["posX"] = Side,
            ["posY"] = Chest,
            ["range"] = 0.35,
            ["shakeID"] = ShakeOf(isFirst: place == 0, isLast: place == frames.GetArrayLength() - 1),
        };
        if (blow.TryGetProperty("flight", out JsonElement flight))
        {
            (hit["type"], hit["duration"], hit["startPosX"], hit["startPosY"]) = (Shot, flight.GetInt32(), 1, Chest);
        }
        return hit;
    }

    /// <summary>
    /// How far the field shakes, in tenths of a metre. Ordinary blows don't shake it, so that strong ones stand out.
    /// </summary>
    private int ShakeOf(bool isFirst, bool isLast) => (action > 1, actor.IsMaster) switch
    {
        (true, true) when isFirst => 3,
        (false, true) when isFirst => 2,
        (true, false) when isLast => 2,
        (true, false) when isFirst => 1,
        _ => 0,
    };

    private string? Text(string name) => blow.TryGetProperty(name, out JsonElement value) ? value.GetString() : null;
}
