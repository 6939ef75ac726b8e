namespace Lanterns.Logic;

/// <summary>The seven experience curves. Each character has one of them.</summary>
public sealed partial class KZ_CharacterExpTable : MasterTable<KZ_CharacterExpTable>
{
    public const int MAX_TABLE = 7;

    public KZ_ExpTableDefine[] ExpTable { get; } =
        [.. Enumerable.Range(0, MAX_TABLE).Select(static i => new KZ_ExpTableDefine { ID = i })];

    public override string NAME => "KZ_ExpTable{0}";

    protected override IEnumerable<string> Documents => "ABCDEFG".Select(letter => string.Format(NAME, letter));

    /// <summary>The total experience at which a level starts.</summary>
    public int GetExp(int expType, int level) =>
        expType is >= 0 and < MAX_TABLE && level is >= 0 and <= KZ_Define.MAX_LEVEL ? ExpTable[expType].exp[level] : 0;

    public ExpInfo GetExpInfo(int expType, int level, int expFromLevelOne = 0) =>
        new(level, expFromLevelOne, GetExp(expType, level), GetExp(expType, level + 1));

    /// <summary>The level that a total experience leads to.</summary>
    public int FindNextLevel(int expType, int fromLevel, int exp)
    {
        if (expType is < 0 or >= MAX_TABLE || fromLevel > KZ_Define.MAX_LEVEL + 1)
        {
            return fromLevel;
        }
        for (int level = Math.Max(fromLevel, 0); level <= KZ_Define.MAX_LEVEL; level++)
        {
            if (exp < ExpTable[expType].exp[level])
            {
                return level - 1;
            }
        }
        return KZ_Define.MAX_LEVEL;
    }

    protected override void Clear()
    {
    }

    protected override void Parse(Json document)
    {
        var curve = new KZ_ExpTableDefine { ID = Reading[^1] - 'A' };
        ExpTable[curve.ID] = curve;
        foreach (Json item in document["ExpTable"].Items)
        {
            Row row = Row.Fields.Read(item, new());
            if (row.Level >= 0)
            {
                curve.exp[row.Level] = row.Exp;
            }
        }
    }

    private sealed class Row
    {
        public static readonly JsonFields<Row> Fields = new()
        {
            { "level", static (row, value) => row.Level = value.Int },
            { "exp", static (row, value) => row.Exp = value.Int },
        };

        public int Level { get; private set; } = -1;

        public int Exp { get; private set; }
    }
}
