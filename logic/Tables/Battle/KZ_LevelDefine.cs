namespace Lanterns.Logic;

/// <summary>One character's worth by level, from 0 to 99.</summary>
public sealed class KZ_LevelDefine
{
    public KZ_LevelStat[] stat { get; } = new KZ_LevelStat[KZ_Define.MAX_LEVEL + 1];

    public void ParseJSONArray(Json levels)
    {
        var row = new Row(stat);
        foreach (Json level in levels.Items)
        {
            row.Index = 0;
            Row.Fields.Read(level, row);
        }
    }

    /// <summary>Where the members of an element go: its "level" chooses the row for those after it.</summary>
    private sealed class Row(KZ_LevelStat[] stat)
    {
        public static readonly JsonFields<Row> Fields = new()
        {
            { "level", static (row, value) => row.Index = value.Int },
            { "hp", static (row, value) => row.Stat.HP = value.Int },
            { "atk", static (row, value) => row.Stat.ATK = value.Int },
            { "def", static (row, value) => row.Stat.DEF = value.Int },
            { "hel", static (row, value) => row.Stat.HEL = value.Int },
        };

        public int Index { get; set; }

        private ref KZ_LevelStat Stat => ref stat[Index];
    }
}
