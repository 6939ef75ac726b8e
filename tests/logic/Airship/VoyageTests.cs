/*
 * Checks what a ship finds at a station when the quest's own point, the server's draw from the
 * pool and a stored reward compete, on a device started for each case and disposed after it.
 */
namespace Lanterns.Tests.Logic;

public sealed class VoyageTests : IDisposable
{
    private readonly Device device = new();

    public VoyageTests() => device.Start();

    public void Dispose() => device.Dispose();

    /// <summary>
    /// If the server drew something for a station, only that counts; a number that it can't have drawn counts as nothing.
    /// </summary>
    [Theory]
    [InlineData(null, 7, 2, 100)]
    [InlineData(0, 9, 3, 0)]
    [InlineData(1, 7, 2, 5)]
    [InlineData(8, 7, 2, 0)]
    public void Chance_may_have_put_something_else_at_a_station(int? drawn, int enemy, float rate, int money)
    {
        KZ_AirShipQuestDefine quest = KZ_AirShipQuestDefine.Parse(Json.Parse("""
            { "id": 1, "point": { "2": { "id": 2, "enemy": 7, "rate": [2, 2, 2, 2], "nextPoint": [2, 3] } },
              "pool": [{ "enemy": { "enemy": 9, "rate": [3, 3, 3, 3] } }, { "reward": { "m": 5 } }] }
            """));
        var ship = new KZ_AirShipData();
        ship.QuestReward[2] = new() { money = 100 };
        if (drawn is { } pick)
        {
            ship.RandomID[2] = pick;
        }
        VoyageStop stop = VoyageStop.At(quest, quest.pointList[2], ship);
        Assert.Equal((enemy, rate, money), (stop.Enemy, stop.Rates[0], stop.Gift?.money ?? 0));
        // Point 2 names 2 and 3 as next, but the quest has no point 3, so only 2 comes back;
        // asking from 3 gives an empty result, not a failure.
        Assert.Equal([2], VoyageStop.Next(quest, 2));
        Assert.Empty(VoyageStop.Next(quest, 3));
    }
}
