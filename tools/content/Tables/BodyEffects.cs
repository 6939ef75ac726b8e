using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>
/// Visual effects on bodies. Everyone has a list, even if it is empty: the game logs an error where it is missing.
/// </summary>
public sealed class BodyEffects : ITableSource
{
    private const int Everyone = 0;

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement book = larder.Json("data/bodyEffects.json");
        IEnumerable<int> bodies = Cast.All(larder).Select(body => body.Id).Prepend(Everyone);
        yield return new("KZ_AllBodyEffect", new JsonObject(bodies.Select(id =>
            KeyValuePair.Create(id.ToString(CultureInfo.InvariantCulture), (JsonNode?)new JsonObject
            {
                ["id"] = id,
                ["effect"] = book.TryGetProperty($"{id}", out JsonElement own) ? Entries(own) : [],
            }))));
    }

    private static JsonArray Entries(JsonElement modes) => [.. modes.EnumerateObject().Select(mode => new JsonObject
    {
        ["mode"] = int.Parse(mode.Name, CultureInfo.InvariantCulture),
        ["effectType"] = 1,
        ["particleName"] = mode.Value.GetString(),
    })];
}
