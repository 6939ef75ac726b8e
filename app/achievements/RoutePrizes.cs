namespace Lanterns.App;

/// <summary>At the end of each line that pays, what it brings: players choose a line by it.</summary>
public sealed class RoutePrizes : Component
{
    /// <summary>From the chart's middle to where its frame has room for them.</summary>
    private const float Edge = 404;

    [Child("Prize")] private readonly Node template = null!;

    private readonly List<Node> prizes = [];

    /// <param name="step">from place to place</param>
    public void Show(KZ_TicTacToeDef page, float step)
    {
        prizes.ForEach(static prize => prize.Destroy());
        prizes.Clear();
        foreach (int[] line in RouteLines.LinesOf(page.line))
        {
            int[] places = [.. line.Select(place => page.achievement.ElementAtOrDefault(place)).Order()];
            if (KZ_AchievementsTable.Instance.normal.Find(feat => feat is { bingo: true, type: KZ_AchievementType.COMPLETE }
                && feat.cdID.Order().SequenceEqual(places)) is { } feat)
            {
                Node prize = template.Copy();
                Node.Add(prize);
                prizes.Add(prize);
                (prize.Active, prize.Position) = (true, EndOf(line, page.line, step));
                prize.Find<RewardIcon>("Reward")!.Show(feat.gift);
                prize.Find<Button>("About")!.Clicked += () => KZ_CharStatusClass.Explain(feat.gift);
                prize.Find("Waits")!.Active = feat is { IsReached: true, gain: false };
                prize.Find("Taken")!.Active = feat.gain;
            }
        }
    }

    /// <summary>Rows end at the right, columns below, diagonals in the lower corners.</summary>
    private static Vector3 EndOf(int[] line, int side, float step)
    {
        int last = line[^1], first = line[0];
        bool isRow = last / side == first / side, isColumn = last % side == first % side;
        return new(
            isColumn ? step * ((last % side) - ((side - 1) / 2f)) : last % side == 0 ? -Edge : Edge,
            isRow ? step * (((side - 1) / 2f) - (last / side)) : -Edge, 0);
    }
}
