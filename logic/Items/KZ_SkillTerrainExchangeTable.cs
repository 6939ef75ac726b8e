/*
 * Keeps the characters that can be exchanged as the keys of a dictionary: being listed is the
 * whole answer, as a record holds only its own id.
 */
namespace Lanterns.Logic;

public sealed class KZ_SkillTerrainExchangeDefine
{
    public int id;
}

/// <summary>The characters that may be given away for an area skill.</summary>
public sealed class KZ_SkillTerrainExchangeTable : MasterTable<KZ_SkillTerrainExchangeTable>
{
    public Dictionary<int, KZ_SkillTerrainExchangeDefine> dataList { get; } = [];

    public override string NAME => "KZ_SkillTerrainExchange";

    public bool IsTerrainExchangeChar(int id) => dataList.ContainsKey(id);

    protected override void Clear() => dataList.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json item in document["terrainExchange"].Items)
        {
            var define = new KZ_SkillTerrainExchangeDefine { id = item["charID"].Int };
            // Add throws on a repeated charID, so the document must name each character once.
            dataList.Add(define.id, define);
        }
    }
}
