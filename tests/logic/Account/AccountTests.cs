namespace Lanterns.Tests.Logic;

public class AccountTests
{
    [Fact]
    public void Stamina_comes_back_with_time_and_no_clock_takes_it_away()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        KZ_PlayerData player = data.playerData;
        player.stamina = 10;
        data.Game.Step(3600);
        Assert.Equal(20, player.stamina);
        data.Game.Clock.SetNow(data.Game.Clock.Now.AddDays(-3));
        Assert.Equal(20, player.stamina);
        data.Game.Step(360);
        Assert.Equal(21, player.stamina);
        data.Game.Step(3600);
        Assert.Equal(22, player.stamina);
        player.stamina = 30;
        data.Game.Step(3600);
        Assert.Equal(30, player.stamina);
    }

    [Fact]
    public void Switches_are_read_by_two_kinds_of_truth_and_the_log_file_starts_at_once()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.ParseSystemEnabledFlag(Json.Parse("""{"ABILITYENABLED":0.5,"airshipEnabled":0.5,"writeLogFile":1}"""));
        KZ_Log.Warning("hello");

        Assert.Equal((false, true, true), (data.abilityEnabled, data.airshipEnabled, data.writeLogFile));
        Assert.Equal("hello\n", device.Folders.Saved.ReadText(KZ_Log.logFilePath));
    }

    [Theory]
    [InlineData(2, "1,2,3,4,5,0,0,0,0")]
    [InlineData(8, "1,2,3,4,0,0,0,0,9")]
    public void A_party_that_is_too_large_keeps_its_leader(int leader, string left)
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.charData = [.. Enumerable.Range(1, 9).Select(uid => new KZ_CharData { UID = uid })];
        data.partyData[1].ParseJSONObject(Json.Parse($$"""{"charleader":{{leader}},"charUID":[1,2,3,4,5,6,7,8,9,10,11]}"""));
        data.PartyVali();
        data.PartyValiTeam();

        Assert.Equal(left, string.Join(',', data.partyData[1].charUID));
        Assert.Equal((1, 5), (data.curParty, data.PartySize(1)));
    }

    [Theory]
    [InlineData(4, "0,11,0,0,0,12,0,0,0", 1)]
    [InlineData(5, "0,11,0,0,0,12,0,0,0", 5)]
    [InlineData(9, "0,11,0,0,0,12,0,0,0", 1)]
    [InlineData(4, "0,0,0,0,0,0,0,0,0", 4)]
    public void A_party_whose_leader_has_gone_is_led_by_the_first_who_is_left(int leader, string members, int next)
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.charData = [new() { UID = 11 }, new() { UID = 12 }];
        data.partyData[0].ParseJSONObject(Json.Parse($$"""{"charLeader":{{leader}},"charUID":[{{members}}]}"""));
        data.partyData[0].charUID[4] = 99;
        data.PartyVali();

        Assert.Equal((next, members), (data.partyData[0].charLeader, string.Join(',', data.partyData[0].charUID)));
    }

    [Fact]
    public void Quests_of_events_are_found_by_their_zone()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.eventList = [new() { ID = 5, chapter = 12, zone = 2, Group = false }, new() { ID = 6, chapter = 60, zone = 3, depend = 5 }];

        Assert.True(data.QuestEventZoneState(3, 2));
        Assert.False(data.QuestEventZoneState(3, 3) || data.QuestEventZoneState(60, 3));
        data.AddClearQuest(5);
        Assert.True(data.QuestEventZoneState(60, 3) && data.CheckEvenrQuestZoneClear(12, 2));
        data.newQuestListEnabled = true;
        Assert.True(data.QuestEventZoneState(3, 3));
        Assert.False(data.QuestEventZoneState(3, 2));
    }

    [Fact]
    public void A_day_ends_by_the_servers_clock()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.UpdateServerTime(86399, isFirstUpdate: true);
        Assert.False(data.IsDayChanged() || data.IsClientDayChanged());
        data.Game.Step(1);
        Assert.True(data.IsClientDayChanged());
        data.UpdateServerTime(86400, isFirstUpdate: false);
        Assert.Equal((2, true), (data.curDay, data.IsDayChanged()));
    }

    /// <summary>Countdowns show the same in every time zone.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    public void The_servers_clock_shows_the_same_wherever_the_player_lives(int hoursAhead)
    {
        using var device = new Device();
        device.Start(hoursAhead: hoursAhead).UpdateServerTime(86400, isFirstUpdate: true);
        Assert.Equal(new DateTime(1970, 1, 2), ServerTime.Now, TimeSpan.FromSeconds(1));
    }

    [Fact]
    public void An_account_that_is_taken_over_replaces_who_the_player_is()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        (data.loaded, data.playerData.UID, data.charDataTS) = (true, 7, 5);
        data.LockChar(1);
        data.mailList.Add(new());
        (data.LastQuest, data.airshipData.party[1]) = (10203, [1]);
        data.Save();
        KZ_GlobalData.ParseInheritanceObject(Json.Parse(
            """{"NEWUID":50,"checksum":3,"player":{"name":"Cy"},"questClear":[1000,1000,5],"charGain":[7],"charLock":[9]}"""));

        Assert.Equal([1000, 5], data.questNewData.Keys);
        Assert.True(data.GetLockChar(9) && !data.GetLockChar(1) && data.mailList.Count == 0 && data.loaded);
        Assert.True(data.LastQuest == 0 && data.airshipData.party.Count == 0);
        KZ_GlobalData back = device.Start();
        Assert.Equal((50, "Cy", 0), (back.playerData.UID, back.playerData.playerName, back.charDataTS));
        Assert.Equal([9], back.charLockData);
        Assert.Equal(50, data.FindAndroidInternalPathSaveDataUID(device.Folders.Saved.Root));
    }
}
