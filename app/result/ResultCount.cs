namespace Lanterns.App;

/// <summary>
/// Counts up coins and experience, then counts down to the next rank, again for each rank that was gained, and last shows the
/// exchange points.
/// </summary>
public sealed class ResultCount : Component
{
    private const float PaperWithRoom = 350;

    /// <summary>The second is for those who have more stamina than fits, so that there is nothing to fill.</summary>
    private const int WhatARankBrings = 1303274, WithoutRefill = 1303277;

    [Child("Paper")] private readonly Sprite paper = null!;
    [Child("NewRank")] private readonly Node newRank = null!;
    [Child("NewRank/Text")] private readonly Text brings = null!;
    [Child("Money/Number")] private readonly RunningNumber money = null!;
    [Child("Exp/Number")] private readonly RunningNumber exp = null!;
    [Child("Next/Number")] private readonly RunningNumber missing = null!;
    [Child("Next/Bar")] private readonly Gauge bar = null!;
    [Child("Points/Number")] private readonly RunningNumber points = null!;
    [Child] private readonly ClipPlayer clips = null!;

    /// <summary>The experience from this rank to the next; 0 at the highest one.</summary>
    private int width;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_PlayerRankTable Ranks => KZ_PlayerRankTable.Instance;

    /// <summary>The experience that the player still needs for the next rank.</summary>
    private static int Left => Data.GetNextRankExpNeed(Data.playerData.playerExp);

    private KZ_RankUpLabel RankUp => field ??= Node.Parent!.Find<KZ_RankUpLabel>("RankUp")!;

    public IEnumerator Run(Hurry hurry)
    {
        money.Tick = exp.Tick = missing.Tick = points.Tick = Game.Assets.Sound("Sound/se_Count_digit");
        yield return hurry.Through(Count(money, 0, Data.addMoney));
        yield return hurry.Through(Count(exp, 0, Data.addPlayerExp));
        width = Ranks.GetNextRankExp(Data.lastPlayerRank);
        yield return hurry.Through(Count(missing, Data.GetNextRankExpNeed(Data.lastPlayerExp), Left));
        int rank = Data.lastPlayerRank;
        while (Data.RankUp())
        {
            RankUp.Show(Data.lastPlayerRank);
            // Shows the full bar for a frame.
            yield return null;
            width = Ranks.GetNextRankExp(Data.lastPlayerRank);
            yield return hurry.Through(Count(missing, width, Left));
        }
        if (Data.lastPlayerRank > rank)
        {
            newRank.Active = true;
            KZ_PlayerData player = Data.playerData;
            brings.Words = string.Format(
                ST.s(player.stamina > player.maxStamina ? WithoutRefill : WhatARankBrings), player.playerRank, player.maxStamina, player.maxCost);
        }
        if (Data.addExchangePoint > 0)
        {
            yield return hurry.Through(Count(points, 0, Data.addExchangePoint));
        }
    }

    /// <summary>Waits until the announcement of a new rank has disappeared.</summary>
    public IEnumerator Admire(Hurry hurry)
    {
        yield return hurry.Through(() => !RankUp.Node.Active);
        RankUp.Node.Active = false;
    }

    /// <summary>Shrinks the paper to make room for the items and characters that were found.</summary>
    public IEnumerator MakeRoom(Hurry hurry)
    {
        yield return Admire(hurry);
        clips.Play("Shrink");
        float high = paper.Size.Y;
        yield return Game.Tweens.Add(paper, clips.Length("Shrink"), done =>
            paper.Size = paper.Size with { Y = float.Lerp(high, PaperWithRoom, done) });
    }

    protected override void OnFrame() => bar.Value = width > 0 ? 1 - missing.Value / (float)width : 0;

    private static Tween Count(RunningNumber number, int from, int to)
    {
        number.Node.Parent!.Active = true;
        number.Show(Math.Max(0, from));
        return number.RunTo(Math.Max(0, to));
    }
}
