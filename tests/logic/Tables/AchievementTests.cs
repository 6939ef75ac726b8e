/*
 * Checks how KZ_AchievementsTable loads its definitions and takes in replies, and which new counts
 * KZ_AchievementsCheck works out from them. Most tests start the device, add definitions by hand
 * and set downLoadState, without which no updates are given. The updates are then compared by ID
 * and count. The loading test writes the files before the start, because the table reads them from
 * the shipped folder.
 */
namespace Lanterns.Tests.Logic;

/// <summary>Today is Friday, the 4th of October 2024.</summary>
public sealed class AchievementTests : IDisposable
{
    private const int N = KZ_AchievementType.GROUP_N, E = KZ_AchievementType.GROUP_E, Quest = KZ_AchievementType.QUEST;

    /// <summary>
    /// xUnit makes a new object of this class for each case, so each has its own device and folder,
    /// which Dispose removes.
    /// </summary>
    private readonly Device device = new();

    public void Dispose() => device.Dispose();

    [Fact]
    public void Achievements_are_there_once_their_time_has_come()
    {
        // One data entry is listed once for each time that is open. The first has no "V" and gives
        // version 0, the second gives version 1, and the third starts in 2030 and gives nothing.
        device.Folders.Shipped.Write("KZ_AchievementsDefine.json", """
            {"time":[{"start":"1-1-2024 0:0:0"},{"V":1,"end":"5-10-2030 0:0:0"},{"start":"5-10-2030 0:0:0"}],"data":[
              {"id":10000001,"txtEN":"late","txt":"first","subject":"一","subjectEN":"one","subjectSC":"壹",
               "cd":{"count":3,"id":[1,2]},"reward":{"m":5,"s":7,"count":2}}]}
            """);
        // Only the first entry of this schedule has both a time and an achievement with an ID, so
        // CharLimit holds one.
        device.Folders.Shipped.Write(
            "KZ_AchievementsTimeLimit.json", """{"schedule":[{"time":{},"data":[{"id":20000001}]},{"data":[{}]},{"time":{}}]}""");
        // The schedule is an object here and not a list, so no event is read from it.
        device.Folders.Shipped.Write("KZ_AchievementsEvent.json", """{"schedule":{"time":{},"data":[{"id":30000001}]}}""");
        device.Folders.Saved.Write("preferences.json", """{"Localization":"3"}""");
        device.Start();
        KZ_AchievementsTable table = KZ_AchievementsTable.Instance;

        Assert.True(table.loaded);
        Assert.Equal([0, 1], table.normal.Select(static define => define.version));
        KZ_AchievementDefine one = table.normal[0];
        // With localization 3 the subject comes from subjectEN, but the text from "txt", although
        // "txtEN" stands before it.
        Assert.Equal(("first", "one", 3, 2), (one.text, one.subject, one.cdCount, one.cdID.Count));
        // The reward names both "m" and "s"; the gift becomes the 7 magic stones of "s".
        Assert.Equal((KZ_LoginGiftType.MAGIC_STONE, 7), (one.gift.type, one.gift.number));
        Assert.Equal((1, 0), (table.CharLimit.Count, table.achEvent.Count));

        // Once this file exists, Reload fills CharLimit from it alone: 20000001 from the time
        // limit file is gone. It has its time and data at the top, without a schedule.
        device.Folders.Shipped.Write("KZ_AchievementsCharLimit.json", """{"time":{},"data":[{"id":20000009}]}""");
        table.Reload();
        Assert.Equal(20000009, Assert.Single(table.CharLimit).id);
    }

    /// <param name="state">done/needed; ! when the reward was taken</param>
    [Theory]
    [InlineData("9/10", 5, 10, -1)]
    [InlineData("5/10", 3, 8, -1)]
    [InlineData("10/10", 3, 10, 3)]
    [InlineData("10/10!", 3, -1, -1)]
    [InlineData("2/10", int.MaxValue, 10, 10)]
    public void What_is_done_adds_up_and_what_there_is_counts(string state, int figure, int added, int counted)
    {
        device.Start();
        int[] numbers = [.. state.TrimEnd('!').Split('/').Select(int.Parse)];
        int stamp = state.EndsWith('!') ? 1 : 0;
        KZ_AchievementsTable.Instance.normal.Add(
            new() { id = 10000001, type = Quest, curCount = numbers[0], cdCount = numbers[1], completedAt = stamp });
        // Nothing is reported as long as downLoadState is not set, even for an achievement that
        // would match.
        Assert.Empty(KZ_AchievementsCheck.getUpdateByAdd(N, Quest, figure));

        KZ_AchievementsTable.Instance.downLoadState = true;
        // Adding stops at what is needed: 9 + 5 gives 10, and 2 + int.MaxValue gives 10 too,
        // without wrapping round to a negative number.
        Assert.Equal(added, Count(KZ_AchievementsCheck.getUpdateByAdd(N, Quest, figure)));
        // A figure below an open count is no news: 5 against 9 gives nothing. Once the reward was
        // taken, neither way reports anything.
        Assert.Equal(counted, Count(KZ_AchievementsCheck.getUpdate(N, Quest, figure)));

        // An empty list becomes -1, since 0 could be a real count; more than one entry fails the
        // test.
        static int Count(List<KZ_AchievementDefine> news) => news.Count == 0 ? -1 : Assert.Single(news).curCount;
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("week 5", true)]
    [InlineData("week 7", true)]
    [InlineData("week 4", false)]
    [InlineData("drawn", true)]
    [InlineData("not drawn", false)]
    [InlineData("ends now", true)]
    [InlineData("is over", false)]
    [InlineData("after a reached one", true)]
    [InlineData("after an open one", false)]
    public void An_event_counts_when_its_time_has_come(string when, bool counts)
    {
        device.Start();
        KZ_AchievementsTable table = KZ_AchievementsTable.Instance;
        table.downLoadState = true;
        table.DailyList.Add(30000001);
        // The time is read once, so that "ends now" is exactly the moment of the check. An event
        // still counts in that moment and no longer a second later.
        DateTime now = ServerTime.Now;
        table.achEvent.AddRange(
        [
            new()
            {
                // Both "drawn" and "not drawn" set random; they differ in the ID, since only
                // 30000001 is in DailyList. The predecessor 30000008 needs no count and passes as
                // reached, although its version is 5, while 30000009 still lacks one.
                id = when == "not drawn" ? 30000002 : 30000001, type = Quest, cdCount = 2, end = when switch
                {
                    "ends now" => now,
                    "is over" => now.AddSeconds(-1),
                    _ => now.AddDays(1),
                },
                week = when.StartsWith("week", StringComparison.Ordinal) ? when[^1] - '0' : -1,
                random = when.EndsWith("drawn", StringComparison.Ordinal),
                depend = when switch { "after a reached one" => 30000008, "after an open one" => 30000009, _ => 0 },
            },
            new() { id = 30000008, version = 5 }, new() { id = 30000009, cdCount = 1 },
        ]);
        Assert.Equal(counts ? 1 : 0, KZ_AchievementsCheck.getUpdateByAdd(E, Quest).Count);
    }

    [Fact]
    public void Some_count_certain_enemies_quests_or_people()
    {
        KZ_GlobalData data = device.Start();
        KZ_AchievementsTable table = KZ_AchievementsTable.Instance;
        table.downLoadState = true;
        data.charData = [new() { ID = 7, level = 30 }, new() { ID = 7, level = 45 }, new() { ID = 8, level = 50 }];
        data.questClearData = new() { [101] = 1, [103] = 1 };
        table.normal.AddRange(
        [
            new() { id = 10000001, type = KZ_AchievementType.KILL_ID, cdID = [7, 9], cdCount = 20, curCount = 2 },
            new() { id = 10000002, type = KZ_AchievementType.KILL_ID, cdID = [9], cdCount = 3 },
            new() { id = 10000003, type = KZ_AchievementType.QUEST_LIST, cdID = [101, 102, 103], cdCount = 3 },
            new() { id = 10000004, type = KZ_AchievementType.CHAR_LEVEL, cdID = [7, 99], cdCount = 60 },
            new() { id = 10000005, type = KZ_AchievementType.CHAR_LEVEL, cdCount = 60 },
        ]);
        var enemies = new Dictionary<int, int> { [7] = 3, [9] = 4 };
        // The first adds up both enemies, 2 + 3 + 4 = 9. The second counts only enemy 9, and its 4
        // are cut to the 3 needed.
        Assert.Equal("1:9 2:3", Told(KZ_AchievementsCheck.getUpdateByCdID(N, KZ_AchievementType.KILL_ID, enemies)));
        // Of the three quests on the list, 101 and 103 are cleared.
        Assert.Equal("3:2", Told(KZ_AchievementsCheck.getUpdateQuestComplete()));
        // The highest level among the characters on the list counts: 45 of the two with ID 7.
        // Character 8 has level 50 but is not on it, and the achievement without a list is not
        // reported.
        Assert.Equal("4:45", Told(KZ_AchievementsCheck.getUpdateAllCharLevel()));
        // Here 99 is the character and 50 its level, so only the achievement that lists 99 is
        // reported.
        Assert.Equal("4:50", Told(KZ_AchievementsCheck.getUpdate(N, KZ_AchievementType.CHAR_LEVEL, 99, 50)));
    }

    [Fact]
    public void An_achievement_of_achievements_counts_those_of_its_own_time()
    {
        device.Start();
        KZ_AchievementsTable table = KZ_AchievementsTable.Instance;
        table.downLoadState = true;
        (DateTime may, DateTime june) = (new(2024, 5, 1), new(2024, 6, 1));
        const int Sum = KZ_AchievementType.COMPLETE;
        List<int> parts = [30000001, 30000002, 30000003];
        table.achEvent.AddRange(
        [
            new() { id = 30000001, start = may, end = may.AddDays(4) },
            new() { id = 30000002, start = may.AddDays(-6), end = may.AddDays(4) },
            new() { id = 30000003, start = may, end = june, cdCount = 1 },
            new() { id = 30000004, type = Sum, start = may, end = june, cdID = parts, cdCount = 3 },
            new() { id = 30000005, type = Sum, week = 7, cdID = parts, cdCount = 3 },
        ]);
        // Achievement 4 runs from May to June and counts only parts that lie within that time:
        // 30000001 does, 30000002 starts six days too early, and 30000003 is not reached.
        // Achievement 5 has no time of its own and counts both reached ones. It does not matter
        // that the parts ended months ago.
        Assert.Equal("4:1 5:2", Told(KZ_AchievementsCheck.getAllUpdateComplete()));
    }

    [Fact]
    public void Replies_tell_the_table_how_far_the_player_is()
    {
        device.Start();
        KZ_AchievementsTable table = KZ_AchievementsTable.Instance;
        table.normal.Add(new() { id = 10000001, cdCount = 3 });
        DateTime past = ServerTime.Now.AddDays(-1);
        table.achEvent.AddRange([new() { id = 30000001, end = past, cdCount = 2 }, new() { id = 30000002, end = past, cdCount = 2 }]);

        // Entries that are no object or have an unknown ID are skipped. The count of 9 is for
        // version 1, so it leaves version 0 at 3.
        Read<KZ_ClientGetAllAchievement>("""
            "achievements":[7,{"id":10000001,"count":3,"completedAt":9,"giftedAt":0},{"id":30000001,"count":2},{"id":30000002,"count":1},
              {"id":10000001,"v":1,"count":9},{"id":40000001},{"id":0}]
            """);
        Assert.Equal((3, 9, true), (table.normal[0].curCount, table.normal[0].completedAt, table.normal[0].gain));
        // Both events are over. The one with 2 of 2 stays, while the one with 1 of 2 can no longer
        // be reached and is removed.
        Assert.Equal(30000001, Assert.Single(table.achEvent).id);
        Assert.True(KZ_AchievementsCheck.checkComplete());

        Read<KZ_ClientGetAchievementReward>(""" "achievement":{"id":10000001,"v":0,"giftedAt":0},"playerTitle":7,"freeGacha":2 """);
        // The list above set gain with completedAt 9 and giftedAt 0. This reply, with the same
        // giftedAt and no completedAt, clears it again.
        Assert.False(table.normal[0].gain);
        Read<KZ_ClientGetAchievementDailyList>(""" "timestamp":1000,"achievements":[[1,2],3,[4]] """);
        // The daily list ends seven days after its time stamp: 1000 + 604800 seconds.
        Assert.Equal((605800, 3), (table.DailyEndTime, table.DailyList.Count));
        Read<KZ_ClientResetDailyAchievement>(""" "achievements":[-1,30000001] """);
        Assert.Equal(0, table.achEvent[0].curCount);

        // Puts the members into a successful reply, so callers pass them without the outer braces.
        static void Read<T>(string members)
            where T : KZ_Client, new()
        {
            var request = new T();
            request.Read($$"""{{KZ_Client.KZ_RESPOND_TAG}}{"result":1,{{members}}}""");
            Assert.True(request.result);
        }
    }

    /// <summary>The last digits of their IDs, and the new counts.</summary>
    private static string Told(IEnumerable<KZ_AchievementDefine> news) =>
        string.Join(' ', news.Select(static one => $"{one.id % 10}:{one.curCount}"));
}
