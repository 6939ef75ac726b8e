namespace Lanterns.Logic;

/// <content>What the save file holds, in the order of its members.</content>
public sealed partial class KZ_GlobalData
{
    public const float SAVE_VERSION = 1.3f;

    private void WriteSave(JsonWriter writer)
    {
        bool isJapanese = KZ_ProjectSetting.Instance.buildLocalization == KZ_Localization.Japanese;
        string version = isJapanese ? KZ_Define.CLIENT_VERSION_JP : KZ_Define.CLIENT_VERSION;
        writer
            .Add("saveVersion", SAVE_VERSION)
            .Add("clientVersion", float.Parse(version, System.Globalization.CultureInfo.InvariantCulture));
        WritePlayer(writer);
        WriteParties(writer);
        WriteOwned(writer);
        WriteOptions(writer);
        WriteShop(writer);
        WriteSwitches(writer);
        writer
            .Add("pointEventID", pointEventID).Add("raidEventID", raidEventID)
            .Add("LoadFromCache", LoadFromCache).Add("IconLoadFromCache", IconLoadFromCache)
            .Add("firstDownloadPatch", Number(firstDownloadPatch)).Add("haveMiniGameReward", Number(haveMiniGameReward))
            .Add("firstLoginAfterTutorial", Number(firstLoginAfterTutorial))
            .Add("raidBossPoint", raidBossPoint).Add("raidKillCount", raidKillCount).Add("raidLevel", raidLevel)
            .Add("pointEventHelp", pointEventHelp).Add("raidEventHelp", raidEventHelp);
    }

    private static int Number(bool flag) => flag ? 1 : 0;

    private void WritePlayer(JsonWriter writer)
    {
        KZ_PlayerData player = playerData;
        writer
            .Add("UID", player.UID).Add("creationTime", player.creationTime).Add("checksum", player.checksum)
            .Add("name", player.playerName).Add("rank", player.playerRank).Add("exp", player.playerExp)
            .Add("money", player.playerMoney).Add("soul", player.soul)
            .Add("magicStone", player.magicStone).Add("freeMagicStone", player.freeMagicStone)
            .Add("friendPoint", player.friendPoint).Add("maxStamina", player.maxStamina).Add("maxCost", player.maxCost)
            .Add("charLimit", player.characterListLimit).Add("itemLimit", player.itemListLimit)
            .Add("friendLimit", player.friendListLimit).Add("shopFriendLimit", player.shopFriendLimit)
            .Add("achievementLoginCount", player.achievementLoginCount);
        if (PlayerTitleEnabled)
        {
            writer.Add("playerTitle", player.playerTitle);
        }
        writer
            .Add("bindingCode", bindingCode).Add("bindingTime", bindingTime).Add("bindingExpiryTime", bindingExpiryTime);
    }

    private void WriteParties(JsonWriter writer)
    {
        writer
            .Add("curParty", curParty).Add("partyTeamLimit", playerData.partyTeamLimit)
            .Add("SelectQuest", SelectQuest).Add("buyQuestID", buyQuestID).Add("LastQuest", LastQuest)
            .Add("ownerUID", ownerUID).Add("raidUID", raidUID).Add("energyUse", energyUse)
            .Add("liveDefaultPlayerUID", liveDefaultPlayerUID)
            .Add("dailyFirstGacha", Number(dailyFirstGacha)).Add("freeGacha", freeGacha);
        if (curAssist is { } assist)
        {
            writer.Object("curAssist", assist.Write);
        }
        writer
            .Add("assistLeaderSelect", assistLeaderSelect)
            .Array("party", partyData, static (list, party) => list.Item(party.Write))
            .Add("partyUploaded", partyUploaded).Add("partyChanges", partyChanges);
    }

    private void WriteOwned(JsonWriter writer) => writer
        .Array("char", charData.Where(static one => one.UID > 0), static (list, one) => list.Item(one.Write))
        .Array("item", itemData.Where(static item => item.itemID > 0), static (list, item) =>
            list.Item(one => one.Add("itemID", item.itemID).Add("count", item.count)))
        .Array("itemCarry", itemCarryID)
        .Array("friend", friendData.Where(static one => one.UID != 0), static (list, one) => list.Item(one.Write))
        .Object("systemItem", items => items
            .Add("gacha", systemItem.gachaTicket).Add("stamina", systemItem.staminaTicket)
            .Add("continue", systemItem.continueTicket).Add("energy", systemItem.energyTicket)
            .Add("quest", systemItem.questTicket).Add("exchangePoint", systemItem.exchangePoint))
        .Array("questClear", questClearData.Keys)
        .Add("charDataTS", charDataTS).Add("itemDataTS", itemDataTS)
        .Add("giftCount", giftCount).Add("newMailcount", newMailCount).Add("friendRequest", friendRequest)
        .Array("questNew", questNewData.Keys)
        .Add("monthLoginCount", monthLoginCount).Add("welcomeBackDayCount", welcomeBackDayCount)
        .Add("eventLoginCount", eventLoginCount)
        .Add("serverTSOffset", serverTSOffset)
        .Add("enterYear", enterYear).Add("enterMonth", enterMonth).Add("enterDay", enterDay)
        .Array("UIhimts", UIHimts)
        .Array("present", giftList, static (list, gift) => list.Item(gift.Write));

    private void WriteOptions(JsonWriter writer) => writer
        .Add("CharSorting", charSortType)
        .Array("charFilterType", charFilterType).Array("charFilterElement", charFilterElement)
        .Array("charFilterRace", charFilterRace)
        .Add("mainVolume", mainVolume).Add("bgmVolume", bgmVolume).Add("sfxVolume", sfxVolume)
        .Add("voiceVolume", voiceVolume).Add("CharMoveSlotTime", CharMoveSlotTime)
        .Add("pushNotificationEnabled", Number(pushNotificationEnabled))
        .Add("dramaTextSpeed", dramaTextSpeed).Add("dramaAutoTime", dramaAutoTime).Add("dramaAlpha", dramaAlpha)
        .Array("dramaRead", dramaRead).Array("hintsFollowed", hintsFollowed)
        .Array("charGain", charGain.Keys).Add("charGainUploaded", charGainUploaded)
        .Array("charLock", charLockData).Array("charLockDirty", charLockDirty).Array("charUnlockDirty", charUnlockDirty)
        .Add("charLockUploaded", charLockUploaded);

    private void WriteShop(JsonWriter writer)
    {
        writer
            .Array("purchaseLog", purchaseLogList, static (list, log) => list.Item(log.Write))
            .Add("FirstBuyGoods", FirstBuyGoods);
        foreach ((string name, Dictionary<string, int> counter) in new[]
        {
            ("buyCount", shopBuyCount), ("buyResetTime", shopBuyResetTime),
            ("firstBuyGiftCount", shopFirstBuyGiftCount), ("eventOnceGiftCount", shopEventOnceGiftCount),
        })
        {
            writer.Object(name, counts =>
            {
                foreach ((string goods, int count) in counter)
                {
                    counts.Add(goods, count);
                }
            });
        }
        writer
            .Add("debugServerPath", debugServerPath).Add("debugEventDataPath", debugEventDataPath)
            .Add("debugPatchPath", debugPatchPath).Add("debugNotice", debugNotice)
            .Add("AgeConfirm", AgeConfirm).Add("TotalExpense", TotalExpense);
    }

    /// <summary>The others are told again with each login.</summary>
    private void WriteSwitches(JsonWriter writer) => writer
        .Add("syncRateUIEnabled", Number(syncRateUIEnabled)).Add("syncRateUI2Enabled", Number(syncRateUI2Enabled))
        .Add("battleSnapshotEnabled", Number(battleSnapshotEnabled)).Add("newQuestListEnabled", Number(newQuestListEnabled))
        .Add("writeLogFile", Number(writeLogFile)).Add("resetLogFile", Number(resetLogFile))
        .Add("partyTeamLimitEnabled", Number(partyTeamLimitEnabled))
        .Add("shopPartyTeamLimitEnabled", Number(shopPartyTeamLimitEnabled))
        .Add("keepLeaderSkillEnabled", Number(keepLeaderSkillEnabled)).Add("achievementEnabled", Number(achievementEnabled))
        .Add("inviteCodeEnabled", Number(inviteCodeEnabled)).Add("rareGachaNoLimit", Number(rareGachaNoLimit))
        .Add("giftExchangeEnabled", Number(giftExchangeEnabled)).Add("giftExchangeEnabled2", Number(giftExchangeEnabled2))
        .Add("newBindingEnabled", Number(newBindingEnabled)).Add("VIPEnabled", Number(VIPEnabled))
        .Add("dailyAchievementEnabled", Number(dailyAchievementEnabled)).Add("TicTacToeEnabled", Number(TicTacToeEnabled))
        .Add("PlayerTitleEnabled", Number(PlayerTitleEnabled)).Add("dailyFirstGachaEnabled", Number(dailyFirstGachaEnabled))
        .Add("freeGachaEnabled", Number(freeGachaEnabled))
        .Add("maxRaidBossShare", maxRaidBossShare)
        .Add("expenseWarning1", expenseWarning1).Add("expenseWarning2", expenseWarning2)
        .Add("expenseWarning3", expenseWarning3)
        .Array("openedRooms", OpenedRooms);
}
