namespace Lanterns.Logic;

public sealed class JX_SmeltingLevelDefine
{
    private static readonly JsonFields<JX_SmeltingLevelDefine> Fields = new()
    {
        { "exp", static (level, value) => level.exp = value.Int },
        { "money", static (level, value) => level.money = value.Int },
        { "grade", static (level, value) => level.grade = value.Int },
        { "gradeOver", static (level, value) => level.gradeOver = value.Int },
    };

    public int exp;
    public int money;

    /// <summary>The points that count in full.</summary>
    public int grade;

    /// <summary>The limit that points beyond it approach.</summary>
    public int gradeOver;

    public static JX_SmeltingLevelDefine ParseJSONObject(Json json) => Fields.Read(json, new());
}

public sealed class JX_SmeltingLevelTable : MasterTable<JX_SmeltingLevelTable>
{
    /// <summary>Level 1 comes first.</summary>
    public List<JX_SmeltingLevelDefine> table { get; } = [];

    public override string NAME => "KZ_Smelting";

    protected override bool IsPacked => true;

    protected override void Clear() => table.Clear();

    protected override void Parse(Json document) =>
        table.AddRange(document["smelting"].Items.Select(JX_SmeltingLevelDefine.ParseJSONObject));
}
