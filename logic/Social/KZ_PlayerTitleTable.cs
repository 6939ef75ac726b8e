namespace Lanterns.Logic;

/// <summary>All titles, in the order in which players see them.</summary>
public sealed class KZ_PlayerTitleTable : MasterTable<KZ_PlayerTitleTable>
{
    public List<KZ_PlayerTitleDefine> dataList { get; } = [];

    /// <summary>The bonus of an unknown title: none.</summary>
    public KZ_PlayerTitleDefine emptyData { get; } = new();

    public override string NAME => "KZ_PlayerTitleTable";

    public KZ_PlayerTitleDefine Find(int id) => dataList.Find(title => title.id == id) ?? emptyData;

    protected override void Clear() => dataList.Clear();

    protected override void Parse(Json document) =>
        dataList.AddRange(document["playerTitle"].Items.Select(KZ_PlayerTitleDefine.ParseJSONObject));
}
