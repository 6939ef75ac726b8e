namespace Lanterns.Logic;

/// <summary>All weapons.</summary>
public sealed class JX_WeaponTable : MasterTable<JX_WeaponTable>
{
    public Dictionary<int, JX_WeaponDefine> dataMap { get; } = [];

    public override string NAME => "KZ_Weapon";

    protected override bool IsPacked => true;

    /// <summary>Null for an unknown id.</summary>
    public JX_WeaponDefine? Find(int id) => Found(dataMap, id, "item {0} not find !");

    protected override void Clear() => dataMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string name, Json item) in document["weapon"].Members)
        {
            int id = Number(name);
            AddOnce(dataMap, id, JX_WeaponDefine.ParseJSONObject(id, item));
        }
    }
}
