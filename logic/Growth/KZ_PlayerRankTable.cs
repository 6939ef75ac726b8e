namespace Lanterns.Logic;

public struct KZ_PlayerRankDefine
{
    public int rank;

    /// <summary>The highest cost of a party.</summary>
    public int cost;
    public int stamina;
    public int @friend;

    /// <summary>The total experience at which the rank starts.</summary>
    public int exp;
}

public sealed class KZ_PlayerRankTable : MasterTable<KZ_PlayerRankTable>
{
    /// <summary>By rank.</summary>
    public KZ_PlayerRankDefine[] rankTable { get; } = new KZ_PlayerRankDefine[KZ_Define.PLAYER_RANK_TABLE_SIZE];

    public override string NAME => "KZ_PlayerRank";

    /// <summary>From the start of this rank to the start of the next.</summary>
    public int GetNextRankExp(int curRank) =>
        curRank is < 0 or >= KZ_Define.MAX_PLAYER_RANK ? 0 : rankTable[curRank + 1].exp - rankTable[curRank].exp;

    /// <summary>Rows that a new document doesn't name keep their values.</summary>
    protected override void Clear()
    {
    }

    protected override void Parse(Json document)
    {
        foreach (Json item in document.ObjectsOf("RankTable"))
        {
            Row.Fields.Read(item, new(rankTable));
        }
    }

    /// <summary>Where the members of an element go: its "rank" chooses the row for those after it.</summary>
    private sealed class Row(KZ_PlayerRankDefine[] table)
    {
        public static readonly JsonFields<Row> Fields = new()
        {
            { "rank", static (row, value) => (row.index, row.At(value.Int).rank) = (value.Int, value.Int) },
            { "cost", static (row, value) => row.At(row.index).cost = value.Int },
            { "stamina", static (row, value) => row.At(row.index).stamina = value.Int },
            { "friend", static (row, value) => row.At(row.index).@friend = value.Int },
            { "exp", static (row, value) => row.At(row.index).exp = value.Int },
        };

        private int index;

        private ref KZ_PlayerRankDefine At(int rank) => ref table[rank];
    }
}
