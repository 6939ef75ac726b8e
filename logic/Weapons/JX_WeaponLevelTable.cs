namespace Lanterns.Logic;

/// <summary>The price of upgrades, by the weapon's grade.</summary>
public sealed class JX_WeaponLevelTable : MasterTable<JX_WeaponLevelTable>
{
    public Dictionary<int, JX_WeaponLevelDefine> dataMap { get; } = [];

    /// <summary>The price of space for more weapons, in magic stones.</summary>
    public int WeaponLimitPrice { get; private set; } = 1;

    public override string NAME => "KZ_WeaponLevel";

    protected override bool IsPacked => true;

    public JX_WeaponLevelDefine? Find(int grade) => Found(dataMap, grade, "item {0} not find !");

    protected override void Clear() => dataMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string name, Json steps) in document["weaponLevel"].Members)
        {
            var define = new JX_WeaponLevelDefine { grade = int.TryParse(name, out int grade) ? grade : 0 };
            define.ParseJSONObject(steps);
            AddOnce(dataMap, define.grade, define);
        }
        WeaponLimitPrice = document["weaponLimitPrice"] is { IsNumber: true } price ? price.Int : WeaponLimitPrice;
    }
}
