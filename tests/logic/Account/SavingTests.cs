namespace Lanterns.Tests.Logic;

public class SavingTests
{
    [Fact]
    public void Saved_data_survives_a_crash()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.loaded = true;
        (data.playerData.UID, data.playerData.checksum, data.playerData.playerName) = (7, 4000000000, "Ann \"☆\"");
        data.playerData.partyTeamLimit = 6;
        data.ParsePartyList(default);
        (data.partyData[5].charLeader, data.partyData[5].charUID[3], data.curParty) = (3, 11, 5);
        data.StoreNewCharacter(new() { UID = 11, ID = 3, level = 40, addHp = 5, addHp2 = 6, addHel2 = 7, weaponSlot = [55, 0] });
        data.friendData.Add(new() { UID = 99, playerName = "Bo", leaderChar = { ID = 5 } });
        data.giftList.Add(new() { giftUID = 8, charID = 3, charCount = 2, exTicketID = 9 });
        data.curAssist = new() { @friend = true, data = { UID = 98 }, leaderChar2 = { ID = 6 } };
        data.AddPurchaseIAPLog(5, """{"a": 1}""");
        data.AddPurchaseLog(6, "plain");
        data.AddCharGain(3);
        data.LockChar(11);
        (data.charFilterElement[2], data.charFilterRace[25], data.bgmVolume) = (false, false, 0.3f);
        data.UpdateItemCount(101, 3);
        data.AddClearQuest(1000);
        data.shopBuyCount["pack"] = 2;
        data.ParseSystemEnabledFlag(Json.Parse("""{"achievementEnabled":1,"openMainChapter":7}"""));
        data.OpenRooms(["airshipEnabled"]);
        data.Save();

        KZ_GlobalData back = device.Start();

        Assert.NotSame(data, back);
        Assert.Equal((true, true, true, 5, 5), (back.loaded, back.baseLoaded, back.achievementEnabled, back.openMainChapter, back.curParty));
        Assert.Equal((7, 4000000000, "Ann \"☆\""), (back.playerData.UID, back.playerData.checksum, back.playerData.playerName));
        Assert.Equal((6, 3, 11), (back.partyData.Count, back.partyData[5].charLeader, back.partyData[5].charUID[3]));
        KZ_CharData character = Assert.Single(back.charData);
        Assert.Equal((40, 5, 6, 7, 55), (character.level, character.addHp, character.addHp2, character.addHel2, character.weaponSlot[0]));
        Assert.Equal((99, "Bo", 5), (back.friendData[0].UID, back.friendData[0].playerName, back.friendData[0].leaderChar.ID));
        Assert.Equal((8, 3, 2, 9), (back.giftList[0].giftUID, back.giftList[0].charID, back.giftList[0].charCount, back.giftList[0].exTicketID));
        Assert.True(back.curAssist is { @friend: true, data.UID: 98, leaderChar2.ID: 6 });
        Assert.Equal([(true, """{"a": 1}"""), (false, "plain")], back.purchaseLogList.Select(log => (log.isIAP, log.receipt)));
        Assert.True(back.GetLockChar(11) && back.FindCharGain(3) && back.CheckQuestClear(1000));
        Assert.Equal((false, false, true, 0.3f), (back.charFilterElement[2], back.charFilterRace[25], back.charFilterRace[0], back.bgmVolume));
        Assert.Equal(["airshipEnabled"], back.OpenedRooms);
        Assert.Equal((3, 2), (back.GetItemData(101).count, back.shopBuyCount["pack"]));
    }

    [Fact]
    public void A_new_device_keeps_nothing_before_there_is_an_account()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        data.Game.Quit();
        Assert.DoesNotContain(data.Game.Log.Lines, line => line.StartsWith("Error", StringComparison.Ordinal));

        data.Save();
        Assert.False(device.Folders.Saved.Has(KZ_GlobalData.FILENAME) || device.Folders.Saved.Has(KZ_GlobalData.BASE_DATA_FILENAME));
        Assert.Contains(data.Game.Log.Lines, line => line.Contains("Do not save BaseData", StringComparison.Ordinal));
        Assert.Contains(data.Game.Log.Lines, line => line.Contains("do not save now", StringComparison.Ordinal));
        Assert.Equal((5, 20, 22), (data.partyData.Count, data.assistData.Length, data.playerData.maxStamina));
    }

    [Fact]
    public void The_base_file_is_as_older_games_wrote_it()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        (data.playerData.UID, data.playerData.creationTime, data.playerData.checksum) = (123, 1600000000, 42);
        data.SaveBaseData(data.GetBaseDataPath());

        Assert.Equal(
            "dXXoIBumjQaBIw6kgyM/PK9MhcW7HXTv8erE2WBILj194Oyt4RwaD8sZIYsmxLxlCds4IksuukxFunCekfRlDHyrM351d1fj7YFhvzYtTFY=",
            device.Folders.Saved.ReadText(KZ_GlobalData.BASE_DATA_FILENAME));
    }

    [Fact]
    public void Files_that_people_can_read_are_written_beside_the_save_and_taken_back()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        (data.loaded, data.playerData.UID, data.playerData.playerMoney) = (true, 7, 100);
        data.Save();
        data.playerData.playerMoney = 200;
        data.SaveDecodeFile();

        Folder saved = device.Folders.Saved;
        saved.Write(KZ_GlobalData.DEBUG_BASE_FILENAME, saved.ReadText(KZ_GlobalData.DEBUG_BASE_FILENAME)!.Replace("7", "8"));
        data = device.Start();
        Assert.Equal((7, 100), (data.playerData.UID, data.playerData.playerMoney));
        data.LoadDecodeFile();
        data.LoadDecodeBaseFile();
        Assert.Equal((8, 200), (data.playerData.UID, data.playerData.playerMoney));
    }

    [Fact]
    public void A_damaged_save_gives_way_to_its_backup_and_never_replaces_it()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        (data.loaded, data.playerData.UID, data.playerData.playerMoney) = (true, 7, 100);
        data.Save();
        data.playerData.playerMoney = 200;
        data.Game.Pause(true);
        Folder saved = device.Folders.Saved;
        saved.Write(KZ_GlobalData.FILENAME, saved.ReadText(KZ_GlobalData.FILENAME)![..400]);

        data = device.Start();
        Assert.Equal((true, 100), (data.loaded, data.playerData.playerMoney));
        data.BackupSave();
        data = device.Start();
        Assert.Equal(100, data.playerData.playerMoney);
        data.Game.Pause(true);
        Assert.Equal(100, device.Start().playerData.playerMoney);

        // The account is in the save as well, from which the other file is restored.
        saved.Write(KZ_GlobalData.BASE_DATA_FILENAME, "");
        data = device.Start();
        Assert.Equal((true, true, 7), (data.loaded, data.baseLoaded, data.playerData.UID));

        saved.Delete(KZ_GlobalData.BACKUP_FILENAME);
        saved.Write(KZ_GlobalData.FILENAME, "???");
        data = device.Start();
        Assert.Equal((false, true, 7), (data.loaded, data.baseLoaded, data.playerData.UID));
        saved.Write(KZ_GlobalData.FILENAME, """{"money":5}""");
        Assert.Equal(5, device.Start().playerData.playerMoney);
    }

    [Fact]
    public void Another_account_on_the_device_replaces_the_backup_as_well()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        (data.loaded, data.playerData.UID, data.playerData.playerName) = (true, 7, "Ann");
        data.Save();
        data.BackupSave();
        data.ChangeAccount(Json.Parse("""{"newUID":8,"checksum":5,"player":{"name":"Bo"}}"""));
        device.Folders.Saved.Write(KZ_GlobalData.FILENAME, "???");

        data = device.Start();
        Assert.Equal((8, "Bo"), (data.playerData.UID, data.playerData.playerName));
    }

    [Fact]
    public void An_account_that_came_while_the_disk_was_full_is_still_there_at_the_next_start()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        (data.loaded, data.playerData.UID) = (true, 7);
        data.Save();
        string[] full = [.. new[] { KZ_GlobalData.BASE_DATA_FILENAME, KZ_GlobalData.FILENAME, KZ_GlobalData.BACKUP_FILENAME }
            .Select(name => device.Folders.Saved.PathOf(name) + ".new")];
        Array.ForEach(full, static path => Directory.CreateDirectory(path));
        data.ChangeAccount(Json.Parse("""{"newUID":8,"checksum":5}"""));
        Array.ForEach(full, Directory.Delete);
        data.Save();

        Assert.Equal(8, device.Start().playerData.UID);
    }
}
