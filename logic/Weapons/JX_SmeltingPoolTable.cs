namespace Lanterns.Logic;

/// <summary>The weapon that a material leads to.</summary>
public sealed class JX_SmeltingPoolItemDefine
{
    private static readonly JsonFields<JX_SmeltingPoolItemDefine> Fields = new()
    {
        { "weapon", static (item, value) => item.weapon = value.Int },
        { "rate", static (item, value) => item.rate = value.Int },
    };

    public int id;
    public int weapon;
    public int rate;

    public static JX_SmeltingPoolItemDefine ParseJSONObject(int id, Json json) => Fields.Read(json, new() { id = id });
}

public sealed class JX_SmeltingPoolTable : MasterTable<JX_SmeltingPoolTable>
{
    public Dictionary<int, JX_SmeltingPoolItemDefine> itemTable { get; } = [];

    public override string NAME => "KZ_SmeltingPool";

    protected override bool IsPacked => true;

    public JX_SmeltingPoolItemDefine? FindItem(int id) => itemTable.GetValueOrDefault(id);

    protected override void Clear() => itemTable.Clear();

    protected override void Parse(Json document)
    {
        foreach ((int id, Json item) in document["smeltingItem"].ByNumber)
        {
            AddOnce(itemTable, id, JX_SmeltingPoolItemDefine.ParseJSONObject(id, item));
        }
    }
}
