namespace Lanterns.Logic;

public sealed class JX_SmeltingItemTable : MasterTable<JX_SmeltingItemTable>
{
    public Dictionary<int, JX_SmeltingItemDefine> itemList { get; } = [];

    public override string NAME => "KZ_SmeltingItem";

    protected override bool IsPacked => true;

    public JX_SmeltingItemDefine? Find(int id) => Found(itemList, id, "item {0} not find !");

    protected override void Clear() => itemList.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string name, Json item) in document["item"].Members)
        {
            int id = Number(name);
            AddOnce(itemList, id, JX_SmeltingItemDefine.ParseJSONObject(id, item));
        }
    }
}
