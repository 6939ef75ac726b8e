namespace Lanterns.Logic;

/// <summary>All enemy ships. They are in one file, and each is also in one of its own.</summary>
public sealed class KZ_AirShipEnemyTable : AirshipTable<KZ_AirShipEnemyTable, KZ_AirShipEnemyDefine>
{
    public override string NAME => "KZ_AirshipEnemy";

    protected override string What => "AirShipEnemy";

    protected override string Group => "enemy";

    /// <summary>Loads these enemies, each from its own file.</summary>
    /// <param name="force">even if they are already loaded</param>
    public void LoadData(IEnumerable<int> idList, bool force)
    {
        foreach (int id in idList.Where(id => force || !dataMap.ContainsKey(id)))
        {
            dataMap.Remove(id);
            Read($"{NAME}{id}");
        }
    }

    protected override (int ID, KZ_AirShipEnemyDefine Record) Make(Json json)
    {
        var enemy = new KZ_AirShipEnemyDefine();
        enemy.ParseJSONObject(json);
        return (enemy.id, enemy);
    }

    protected override void Parse(Json document)
    {
        if (Reading == NAME)
        {
            base.Parse(document);
            return;
        }
        (int id, KZ_AirShipEnemyDefine enemy) = Make(document[Group]);
        AddOnce(dataMap, id, enemy);
    }
}
