using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Draws the enemies and their drops each time a quest is entered, according to its plan.</summary>
internal sealed class BattleDraw(BattlePlan plan, Func<double> chance, int eggsInWave)
{
    /// <summary>Drops by a number, which the client reports when the player has picked one up.</summary>
    public Dictionary<int, Drop> Drops { get; } = [];

    public JsonArray Sections()
    {
        var pool = new Urn<SectionPlan>(plan.SectionPool, chance);
        return new([.. plan.Section.Select(section => Section((section.Random != 0 ? pool.Draw() : null) ?? section))]);
    }

    private JsonObject Section(SectionPlan section)
    {
        int eggs = 0;
        JsonArray enemies = [];
        foreach (EnemyPlan enemy in Enemies(section))
        {
            JsonObject json = new()
            {
                ["id"] = enemy.Id,
                ["level"] = enemy.Level,
                ["pos"] = enemy.Pos,
                ["motherCharID"] = enemy.MotherCharId,
            };
            Add(json, "deadDrop", "deadDropID", Roll(enemy.DeadDrop, ref eggs));
            Add(json, "overkillDrop", "overkillID", Roll(enemy.OverkillDrop, ref eggs));
            enemies.Add(json);
        }
        return new()
        {
            ["enemy"] = enemies,
            ["terrainState"] = section.TerrainState is { } state ? JsonSerializer.SerializeToNode(state) : new JsonArray(),
        };
    }

    private IEnumerable<EnemyPlan> Enemies(SectionPlan section)
    {
        if (section.Max == 0)
        {
            return section.Enemy;
        }
        int count = section.Min + (int)(chance() * (section.Max - section.Min + 1));
        var candidates = new Urn<EnemyPlan>(section.Enemy, chance);
        var pool = new Urn<EnemyPlan>(plan.EnemyPool, chance);
        return Enumerable.Range(0, count).Select(_ => Enemy(candidates.Draw(), pool)).OfType<EnemyPlan>().ToList();
    }

    /// <summary>A candidate without an id stands for a random enemy from the quest's pool.</summary>
    private static EnemyPlan? Enemy(EnemyPlan? drawn, Urn<EnemyPlan> pool)
    {
        if (drawn is { Id: > 0, Level: > 0 })
        {
            return drawn;
        }
        EnemyPlan? other = pool.DrawAny();
        return other == null ? null : other with { Pos = drawn?.Pos ?? 0, MotherCharId = drawn?.MotherCharId ?? 0 };
    }

    private Drop? Roll(DropPlan? drop, ref int eggs)
    {
        if (drop == null)
        {
            return null;
        }
        double roll = chance() * 100;
        if (roll < drop.ItemRate && drop.ItemId > 0)
        {
            return new(drop.ItemId, drop.ItemCount, 0, 0);
        }
        if (roll < drop.ItemRate + drop.EggRate && drop.EggId > 0 && eggs < eggsInWave)
        {
            eggs++;
            return new(0, 0, drop.EggId, drop.EggLevel);
        }
        return null;
    }

    private void Add(JsonObject enemy, string name, string number, Drop? drop)
    {
        if (drop == null)
        {
            return;
        }
        int id = Drops.Count + 1;
        Drops.Add(id, drop with { ForOverkill = name == "overkillDrop" });
        enemy[name] = new JsonObject
        {
            ["itemID"] = drop.Item,
            ["itemCount"] = drop.ItemCount,
            ["eggID"] = drop.Char,
            ["eggLevel"] = drop.Level,
            [number] = id,
        };
    }
}
