/*
 * Checks that a raid event is read once the login has given its number, in the player's language,
 * and is dropped on a reload. The number in the global data picks the shipped file, so the file
 * and the language are set before the table loads.
 */
namespace Lanterns.Tests.Logic;

public class EventTests
{
    /// <summary>
    /// Holds entries to be passed over: the bare 7 among the gifts, and the characters "abc" and 0.
    /// The Japanese background comes before the plain one, which therefore wins, while the Japanese
    /// name comes after and is kept.
    /// </summary>
    private const string Raid = """
        {"Event":{"eventID":3,"name":"Moth","nameJP":"蛾","bgJP":"b","bg":"a","banner":{"type":10,"value":5,"valueJP":"12"}},
         "gift":[{"kill":5,"m":10,"s":2,"count":3},7],"char":{"12":0.5,"abc":1,"0":1}}
        """;

    [Fact]
    public void The_event_that_the_login_announced_is_read_in_the_players_language()
    {
        using var test = new TestGame();
        KZ_GlobalData data = test.Root.Add<KZ_GlobalData>();
        KZ_ProjectSetting.Instance.localization = KZ_Localization.Japanese;
        test.Game.Folders.Shipped.Write("KZ_RaidEvent3.json", Raid);
        KZ_RaidEventTableClass table = KZ_RaidEventTableClass.Instance;
        table.LoadData();
        // Without an event number the table counts as loaded but nothing runs.
        Assert.Equal((true, false), (table.loaded, table.IsRunning));

        data.raidEventID = 3;
        table.LoadData();
        Assert.True(table.loaded && table.IsRunning);
        Assert.Equal(("蛾", "a", 12), (table.EventName, table.EventBG, table.CharList.Keys.Single()));
        // The Japanese value is text, so it lands in the string and the number is 0, not the plain
        // 5.
        Assert.Equal((KZ_BannerDefine.BANNER_TYPE.RAIDBOSS, 0, "12"),
            (table.EventBanner.Type, table.EventBanner.value, table.EventBanner.valueStr));
        KZ_PointEventGift gift = Assert.Single(table.GiftList);
        Assert.Equal((5, KZ_LoginGiftType.MAGIC_STONE, 2, 3), (gift.Condition, gift.Gift.type, gift.Gift.number, gift.Gift.count));

        // After a patch, the table is read again when it is next needed.
        data.StartTask(GameTables.Reload());
        // No frame is stepped in between: the reload unloads the table as soon as it starts.
        Assert.False(table.loaded || table.IsRunning);
    }
}
