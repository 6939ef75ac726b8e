/*
 * Checks exploration: what a friend earns, when post is waiting and how many parties may be out.
 * The yield is plain arithmetic on numbers, while post and parties depend on the shared game data
 * of a started device, whose server time, rank and bought limit the tests set.
 */
namespace Lanterns.Tests.Logic;

public sealed class ExploreTests : IDisposable
{
    private const long Now = 1_900_000_000;

    private readonly Device device = new();

    public void Dispose() => device.Dispose();

    /// <summary>
    /// The explorer has two stars and level 50, the place yields 600 G, and the leader has six stars and level 75.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 400)]
    [InlineData(0, 2000, 457)]
    [InlineData(25, 2000, 571)]
    [InlineData(40, 2000, 640)]
    public void Skills_and_leaders_add_to_what_a_friend_finds(int rate, int leader, int money)
    {
        Assert.Equal((1200, 2000), (JX_ExplorePowerClass.Power(50, 2), JX_ExplorePowerClass.Power(75, 6)));
        // Without help 1200 against 600 yields 400. A leader of 2000 lifts that by a seventh to
        // about 457.1, and the skill rate multiplies the result: 25 percent gives 571.4, 40
        // percent gives 640.
        Assert.Equal(money, JX_ExplorePowerClass.Yield(1200, 600, rate, leader));
    }

    /// <summary>The device's time zone must not matter.</summary>
    [Theory]
    [InlineData(0, 0, 7200, false)]
    [InlineData(0, 0, 7201, true)]
    [InlineData(9, 0, 7200, false)]
    [InlineData(9, 0, 7201, true)]
    [InlineData(-5, 3600, 3600, false)]
    [InlineData(-5, 3601, 0, true)]
    public void Post_waits_after_two_hours_or_when_there_is_money_after_one(int zone, int money, int item, bool waits)
    {
        KZ_GlobalData data = device.Start(hoursAhead: zone);
        data.UpdateServerTime((uint)Now, true);
        var map = new JX_ExploreData();
        // Both times are seconds before now, and a wait needs more than the limit: 3600 for money
        // and 7200 for items are still too early. The leader's times lie far back and would make
        // post wait in every row if that entry counted.
        map.ParseJSONObject(Json.Parse($$$"""
            {"map":1,"zone":{"leader":{"UID":3,"ID":3,"moneyTime":1,"itemTime":1},"10120":{"UID":1,"ID":1,"moneyTime":{{{Now - money}}},"itemTime":{{{Now - item}}} } } }
            """));
        Assert.Equal(waits, ExploreMaps.Waits(map));
    }

    [Theory]
    [InlineData(49, 0, 1)]
    [InlineData(50, 0, 2)]
    [InlineData(50, 2, 4)]
    public void Captains_of_rank_and_such_as_pay_have_more_parties(int rank, int bought, int parties)
    {
        KZ_GlobalData data = device.Start();
        (data.playerData.playerRank, data.playerData.exploreLimit) = (rank, bought);
        // One party is given, rank 50 adds a second, and each bought one comes on top: 1 + 1 + 2
        // makes 4.
        Assert.Equal(parties, ExploreMaps.Allowed);
    }
}
