namespace Lanterns.Logic;

/// <summary>The drops that enemies share.</summary>
public sealed class KZ_HitDropTable : MasterTable<KZ_HitDropTable>
{
    public Dictionary<int, KZ_HitDropDefine> hitDropMap { get; } = [];

    public Dictionary<int, KZ_SparkDropDefine> sparkDropMap { get; } = [];

    public KZ_HitDropDefine emptyHitDrop { get; } = new();

    public KZ_SparkDropDefine emptySparkDrop { get; } = new();

    public override string NAME => "KZ_HitDropDefine";

    public KZ_HitDropDefine GetHitDropDefine(int id) => Found(hitDropMap, id, "HitDrop") ?? emptyHitDrop;

    public KZ_SparkDropDefine GetSparkDropDefine(int id) => Found(sparkDropMap, id, "SparkDrop") ?? emptySparkDrop;

    protected override void Clear()
    {
        hitDropMap.Clear();
        sparkDropMap.Clear();
    }

    protected override void Parse(Json document)
    {
        foreach ((string name, Json drop) in document.AllOf("hitDrop").SelectMany(static group => group.Members))
        {
            hitDropMap.Add(Number(name), KZ_HitDropDefine.ParseJSONObject(drop));
        }
        foreach ((string name, Json drop) in document.AllOf("sparkDrop").SelectMany(static group => group.Members))
        {
            sparkDropMap.Add(Number(name), KZ_SparkDropDefine.ParseJSONObject(drop));
        }
    }
}
