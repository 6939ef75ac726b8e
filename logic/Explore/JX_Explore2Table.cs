namespace Lanterns.Logic;

/// <summary>The maps that can be explored, one for each chapter of the story.</summary>
public sealed class JX_Explore2Table : MasterTable<JX_Explore2Table>
{
    public Dictionary<int, JX_Explore2Define> dataMap { get; } = [];

    /// <summary>The stones that one more team costs.</summary>
    public int TeamLimitPrice { get; private set; } = 10;

    public override string NAME => "KZ_Explore2";

    protected override bool IsPacked => true;

    public JX_Explore2Define? Find(int id) => Found(dataMap, id, "map {0} not find !");

    protected override void Clear() => dataMap.Clear();

    protected override void Parse(Json document)
    {
        foreach ((string name, Json map) in document["explore"].Members)
        {
            int id = Number(name);
            AddOnce(dataMap, id, JX_Explore2Define.ParseJSONObject(id, map));
        }
        TeamLimitPrice = document["teamLimitPrice"] is { Exists: true } price ? price.Int : TeamLimitPrice;
    }
}
