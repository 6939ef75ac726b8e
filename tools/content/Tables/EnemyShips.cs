using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>All enemy ships in one file, and each in its own file, since a voyage only needs a few.</summary>
public sealed class EnemyShips : ITableSource
{
    /// <summary>An enemy's icon on charts and in lists has its id plus this.</summary>
    public const int FirstIcon = 130;

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonObject[] ships = [.. larder.Json("data/enemyShips.json").GetProperty("enemies").EnumerateArray().Select(Ship)];
        yield return new("KZ_AirshipEnemy", new JsonObject
        {
            ["enemy"] = new JsonObject(ships.Select(static ship => KeyValuePair.Create($"{ship["id"]}", (JsonNode?)ship.DeepClone()))),
        });
        foreach (JsonObject ship in ships)
        {
            yield return new($"KZ_AirshipEnemy{ship["id"]}", new JsonObject { ["enemy"] = ship });
        }
    }

    private static JsonObject Ship(JsonElement written)
    {
        JsonObject ship = JsonObject.Create(written)!;
        int id = (int)ship["id"]!;
        ship.Remove("name");
        ship.Remove("does", out JsonNode? does);
        ship.Remove("skills", out JsonNode? skills);
        ship.Remove("own", out JsonNode? own);
        ship.Remove("throws", out JsonNode? throws);
        (ship["icon"], ship["bodyName"]) = (FirstIcon + id, $"Airship/Enemy{id:D2}.png");
        // Flat pictures hang a little higher than ships.
        ship["bodyOffset"] = new JsonArray(0, 1, 0);
        (ship["actionSchedule"], ship["actionReal"]) = (does, skills);
        ship["localSkill"] = new JsonArray([.. own!.AsArray().Select(skill => Skill(skill!.DeepClone().AsObject(), $"Shot{throws}"))]);
        return ship;
    }

    private static JsonObject Skill(JsonObject skill, string shot)
    {
        if ((string)skill["type"]! == "attack")
        {
            skill["hitEffect"] = shot;
        }
        if (skill.Remove("strength", out JsonNode? strength))
        {
            skill["level"] = new JsonArray(strength);
        }
        ShipSkills.AddLook(skill);
        return skill;
    }
}
