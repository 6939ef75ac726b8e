namespace Lanterns.App;

/// <summary>The player's progress to the next rank. A tap switches between what is reached and what is missing.</summary>
public sealed class RankBar : Component
{
    [Child("TextExp")] private readonly Text textExp = null!;
    [Child("BarExp")] private readonly Gauge BarExp = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void OnPlayerExpDispStyleChange()
    {
        Data.NextPlayerExpDisplayStyle();
        Refresh();
    }

    public void Refresh()
    {
        KZ_PlayerRankDefine[] ranks = KZ_PlayerRankTable.Instance.rankTable;
        int rank = Data.playerData.playerRank, need = 1, gained = 0;
        if (rank + 1 < ranks.Length)
        {
            need = Math.Max(1, ranks[rank + 1].exp - ranks[rank].exp);
            gained = Math.Max(0, Data.playerData.playerExp - ranks[rank].exp);
        }
        if (Data.playerExpDispStyle == KZ_ExpDisplayStyle.PORTION)
        {
            textExp.Write($"{gained} / {need}");
        }
        else
        {
            textExp.Write($"Next: {need - gained}");
        }
        BarExp.Value = gained > need ? 0 : gained / (float)need;
    }

    protected override void OnFrame()
    {
        if (KZ_GlobalData.instance != null)
        {
            Refresh();
        }
    }
}
