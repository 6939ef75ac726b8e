/*
 * Keeps the hit and spark drops to which enemies refer by number. KZ_EnemyDefine asks for them
 * while it is parsed and holds on to the object it gets, so enemies with the same number share one
 * drop.
 */
namespace Lanterns.Logic;

/// <summary>Drops that several enemies share.</summary>
public sealed class KZ_HitDropTable : MasterTable<KZ_HitDropTable>
{
    public Dictionary<int, KZ_HitDropDefine> hitDropMap { get; } = [];

    public Dictionary<int, KZ_SparkDropDefine> sparkDropMap { get; } = [];

    public KZ_HitDropDefine emptyHitDrop { get; } = new();

    public KZ_SparkDropDefine emptySparkDrop { get; } = new();

    public override string NAME => "KZ_HitDropDefine";

    /// <summary>
    /// Doesn't return null: an unknown ID gives the shared empty drop, whose weights were not read
    /// from data.
    /// </summary>
    public KZ_HitDropDefine GetHitDropDefine(int id) => Found(hitDropMap, id, "HitDrop {0} not find !") ?? emptyHitDrop;

    public KZ_SparkDropDefine GetSparkDropDefine(int id) => Found(sparkDropMap, id, "SparkDrop {0} not find !") ?? emptySparkDrop;

    protected override void Clear()
    {
        hitDropMap.Clear();
        sparkDropMap.Clear();
    }

    protected override void Parse(Json document)
    {
        foreach ((int id, Json drop) in Numbered(document, "hitDrop"))
        {
            // Add throws if an ID comes twice. Hit and spark drops are numbered separately, so
            // both can have an ID 3.
            hitDropMap.Add(id, KZ_HitDropDefine.ParseJSONObject(drop));
        }
        foreach ((int id, Json drop) in Numbered(document, "sparkDrop"))
        {
            sparkDropMap.Add(id, KZ_SparkDropDefine.ParseJSONObject(drop));
        }
    }
}
