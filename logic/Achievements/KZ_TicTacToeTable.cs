namespace Lanterns.Logic;

/// <summary>The bingo boards, and which of their places the player has seen stamped.</summary>
public sealed class KZ_TicTacToeTable : MasterTable<KZ_TicTacToeTable>
{
    public const string FILENAME = "KZ_TicTacToeTable";

    public List<KZ_TicTacToeDef> Table { get; } = [];

    /// <summary>Outlives the pages. What stands on two of them may be there twice.</summary>
    public List<int> AchievementClearList { get; } = [];

    public override string NAME => FILENAME;

    /// <summary>Whatever is achieved by now counts as seen.</summary>
    public void AchievementClear()
    {
        KZ_AchievementsTable all = KZ_AchievementsTable.Instance;
        AchievementClearList.Clear();
        AchievementClearList.AddRange(Table.SelectMany(static page => page.achievement).Where(id =>
            (all.normal.Find(one => one.id == id) ?? all.achEvent.Find(one => one.id == id)) is { IsReached: true }));
    }

    protected override void Clear() => Table.Clear();

    protected override void Parse(Json document)
    {
        // The places are achievements: whoever shows the boards needs both.
        _ = KZ_AchievementsTable.Instance;
        Table.AddRange(document["TicTacToe"].Objects.Select(KZ_TicTacToeDef.Parse));
    }
}
