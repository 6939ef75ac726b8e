using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>A character's values at each level.</summary>
public sealed class KZ_LevelDefine
{
    public KZ_LevelStat[] stat { get; } = new KZ_LevelStat[KZ_Define.MAX_LEVEL + 1];

    public void ParseJSONArray(ref Utf8JsonReader levels)
    {
        var row = new Row(stat);
        Row.Fields.ReadAll(ref levels, row.Start);
    }

    /// <summary>Reads an element of the array. Its "level" decides to which row the members after it belong.</summary>
    private sealed class Row(KZ_LevelStat[] stat)
    {
        public static readonly JsonRows<Row> Fields = new()
        {
            { "level", static (row, ref value) => row.Index = value.Int() },
            { "hp", static (row, ref value) => row.Stat.HP = value.Int() },
            { "atk", static (row, ref value) => row.Stat.ATK = value.Int() },
            { "def", static (row, ref value) => row.Stat.DEF = value.Int() },
            { "hel", static (row, ref value) => row.Stat.HEL = value.Int() },
        };

        public int Index { get; set; }

        public Row Start()
        {
            Index = 0;
            return this;
        }

        private ref KZ_LevelStat Stat => ref stat[Index];
    }
}
