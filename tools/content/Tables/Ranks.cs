using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>The player's ranks: the experience they need and what they allow.</summary>
public sealed class Ranks : ITableSource
{
    private const int MaxRank = 999;

    public IEnumerable<Document> Documents(Larder larder)
    {
        JsonElement rules = larder.Json("data/curves.json").GetProperty("rank");
        double step = rules.GetProperty("step").GetDouble(), bend = rules.GetProperty("bend").GetDouble();
        var rows = new JsonArray();
        int total = 0;
        for (int rank = 1; rank <= MaxRank; rank++)
        {
            rows.Add(new JsonObject
            {
                ["rank"] = rank,
                ["cost"] = Allowed("cost"),
                ["stamina"] = Allowed("stamina"),
                ["friend"] = Allowed("friend"),
                ["exp"] = total,
            });
            total += (int)Math.Round(step * Math.Pow(rank, bend) / 5) * 5;

            int Allowed(string what)
            {
                JsonElement rule = rules.GetProperty(what);
                double each = rule.GetProperty("each").GetDouble();
                double value = rule.GetProperty("start").GetDouble() + (each * (rank - 1));
                return (int)Math.Min(value, rule.GetProperty("top").GetDouble());
            }
        }
        yield return new("KZ_PlayerRank", new JsonObject { ["RankTable"] = rows });
    }
}
