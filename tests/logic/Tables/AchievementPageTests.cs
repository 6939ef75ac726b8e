/*
 * Checks which achievements AchievementPages lists, in what order, and whether it reports a
 * waiting reward. Each test starts the device first and then fills KZ_AchievementsTable by hand,
 * so no files are needed.
 */
namespace Lanterns.Tests.Logic;

/// <summary>Today is Friday, the 4th of October 2024.</summary>
public sealed class AchievementPageTests : IDisposable
{
    private readonly Device device = new();

    public void Dispose() => device.Dispose();

    /// <param name="table">
    /// one word per kind: - for an open step, + reached, x rewarded; ! is always listed, ^ lets its kind start again
    /// </param>
    /// <param name="listed">the listed steps, as positions in the table</param>
    [Theory]
    [InlineData("A- A- B-", "0 2")]
    [InlineData("A+ A- A-", "0 1")]
    [InlineData("B- Ax A+ A-", "2 0 3")]
    [InlineData("A- A-! A-", "0 1")]
    [InlineData("A- A-^ A-", "0 1")]
    public void Each_kind_lists_its_next_step_and_finished_ones_come_first(string table, string listed)
    {
        device.Start();
        // Rewarded steps disappear, and reached ones are all listed, ahead of the first open step
        // of each kind. In "B- Ax A+ A-" that gives 2, then 0 and 3.
        List<KZ_AchievementDefine> all = KZ_AchievementsTable.Instance.normal;
        all.AddRange(table.Split(' ').Select(static one => new KZ_AchievementDefine
        {
            type = one[0],
            cdCount = 1,
            curCount = one[1] == '-' ? 0 : 1,
            gain = one[1] == 'x',
            alwayDisplay = one.EndsWith('!'),
            resetDisplay = one.EndsWith('^'),
        }));
        Assert.Equal(listed, string.Join(' ', AchievementPages.UnderWay(KZ_AchievementType.GROUP_N).Select(define => all.IndexOf(define))));
        // A reward waits only for a step that is reached and not yet rewarded, so x does not
        // count.
        Assert.Equal(table.Contains('+'), AchievementPages.HasReward);
    }

    /// <summary>
    /// Week is a weekday, with 5 for this Friday, 7 for every day and -1 for none. An open event
    /// goes when it ends; a reached one is still listed after 59 days, but not after 61. The wrong
    /// weekday hides even a reached one.
    /// </summary>
    [Theory]
    [InlineData(-1, 1, false, true)]
    [InlineData(-1, -1, false, false)]
    [InlineData(-1, -59, true, true)]
    [InlineData(-1, -61, true, false)]
    [InlineData(5, 1, false, true)]
    [InlineData(4, 1, true, false)]
    [InlineData(7, 1, true, true)]
    public void Events_are_listed_in_their_time_and_pay_for_two_months_more(int week, int endsIn, bool isReached, bool isListed)
    {
        device.Start().dailyAchievementEnabled = true;
        KZ_AchievementsTable.Instance.achEvent.Add(new()
        {
            week = week,
            end = ServerTime.Now.AddDays(endsIn),
            cdCount = 1,
            curCount = isReached ? 1 : 0,
        });
        Assert.Equal(isListed, AchievementPages.UnderWay(KZ_AchievementType.GROUP_E).Count == 1);
    }
}
