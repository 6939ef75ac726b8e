namespace Lanterns.Logic;

/// <content>How the files on the device, and an account that is taken over, are read.</content>
public sealed partial class KZ_GlobalData
{
    private static readonly JsonFields<KZ_GlobalData> SaveFields = new()
    {
        { "saveVersion", static (data, value) => data.lastSaveVersion = value.Float },
        { "clientVersion", static (data, value) => data.lastClientVersion = value.Float },
        { "bindingCode", static (data, value) => data.bindingCode = value.Word },
        { "bindingTime", static (data, value) => data.bindingTime = value.Long },
        { "bindingExpiryTime", static (data, value) => data.bindingExpiryTime = value.Long },
        { "curParty", static (data, value) => data.curParty = value.Int },
        { "SelectQuest", static (data, value) => data.SelectQuest = value.Int },
        { "buyQuestID", static (data, value) => data.buyQuestID = value.Int },
        { "LastQuest", static (data, value) => data.LastQuest = value.Int },
        { "ownerUID", static (data, value) => data.ownerUID = value.Int },
        { "raidUID", static (data, value) => data.raidUID = value.Int },
        { "energyUse", static (data, value) => data.energyUse = value.Int },
        { "liveDefaultPlayerUID", static (data, value) => data.liveDefaultPlayerUID = value.Int },
        { "dailyFirstGacha", static (data, value) => data.dailyFirstGacha = value.Flag },
        { "freeGacha", static (data, value) => data.freeGacha = value.Int },
        { "curAssist", static (data, value) => (data.curAssist = new()).ParseJSONObject(value) },
        { "assistLeaderSelect", static (data, value) => data.assistLeaderSelect = value.Int },
        { "party", static (data, value) => data.ParsePartyList(value) },
        { "partyUploaded", static (data, value) => data.partyUploaded = value.Int },
        { "partyChanges", static (data, value) => data.partyChanges = value.Int },
        { "char", static (data, value) => data.ReadCharacters(value) },
        { "item", static (data, value) => data.itemData = Objects(value, data.ParseItemDataJSONObject) },
        { "itemCarry", static (data, value) => Fill(data.itemCarryID, value.Ints(), 0) },
        {
            "friend", static (data, value) =>
                data.friendData = Objects(value, json => data.ParseFriendDataJSONObject(json, new()))
        },
        { "systemItem", static (data, value) => data.ParseSystemItem(value) },
        { "questClear", static (data, value) => ReadQuests(value, data.questClearData) },
        { "charDataTS", static (data, value) => data.charDataTS = value.Long },
        { "itemDataTS", static (data, value) => data.itemDataTS = value.Long },
        { "giftCount", static (data, value) => data.giftCount = value.Int },
        { "newMailcount", static (data, value) => data.newMailCount = value.Int },
        { "friendRequest", static (data, value) => data.friendRequest = value.Int },
        { "questNew", static (data, value) => ReadQuests(value, data.questNewData) },
        { "monthLoginCount", static (data, value) => data.monthLoginCount = value.Int },
        { "welcomeBackDayCount", static (data, value) => data.welcomeBackDayCount = value.Int },
        { "eventLoginCount", static (data, value) => data.eventLoginCount = value.Int },
        { "serverTSOffset", static (data, value) => data.serverTSOffset = value.Int },
        { "enterYear", static (data, value) => data.enterYear = value.Int },
        { "enterMonth", static (data, value) => data.enterMonth = value.Int },
        { "enterDay", static (data, value) => data.enterDay = value.Int },
        { "UIhimts", static (data, value) => data.UIHimts = value.Ints() },
        {
            "present", static (data, value) =>
                data.giftList = Objects(value, json => data.ParseGiftJSONObject(json, new()))
        },
        { "CharSorting", static (data, value) => data.charSortType = value.Int },
        { "charFilterType", static (data, value) => Fill(data.charFilterType, value) },
        { "charFilterElement", static (data, value) => Fill(data.charFilterElement, value) },
        { "charFilterRace", static (data, value) => data.ReadRaces(value) },
        { "mainVolume", static (data, value) => data.mainVolume = value.Float },
        { "bgmVolume", static (data, value) => data.bgmVolume = value.Float },
        { "sfxVolume", static (data, value) => data.sfxVolume = value.Float },
        { "voiceVolume", static (data, value) => data.voiceVolume = value.Float },
        { "CharMoveSlotTime", static (data, value) => data.CharMoveSlotTime = value.Float },
        { "pushNotificationEnabled", static (data, value) => data.pushNotificationEnabled = value.Flag },
        { "dramaTextSpeed", static (data, value) => data.dramaTextSpeed = value.Float },
        { "dramaAutoTime", static (data, value) => data.dramaAutoTime = value.Float },
        { "dramaAlpha", static (data, value) => data.dramaAlpha = value.Float },
        { "dramaRead", static (data, value) => data.dramaRead = [.. value.Ints()] },
        { "hintsFollowed", static (data, value) => data.hintsFollowed = [.. value.Ints()] },
        { "charGain", static (data, value) => data.ReadGained(value) },
        { "charGainUploaded", static (data, value) => data.charGainUploaded = value.Int },
        { "charLock", static (data, value) => data.charLockData = value.Ints() },
        { "charLockDirty", static (data, value) => data.charLockDirty = value.Ints() },
        { "charUnlockDirty", static (data, value) => data.charUnlockDirty = value.Ints() },
        { "charLockUploaded", static (data, value) => data.charLockUploaded = value.Int },
        {
            "purchaseLog", static (data, value) =>
                data.purchaseLogList = Objects(value, json => data.ParsePurchaseLogJSONObject(json, new()))
        },
        { "FirstBuyGoods", static (data, value) => data.FirstBuyGoods = value.Flag },
        { "buyCount", static (data, value) => ReadCounter(value, data.shopBuyCount) },
        { "buyResetTime", static (data, value) => ReadCounter(value, data.shopBuyResetTime) },
        { "debugServerPath", static (data, value) => data.debugServerPath = value.Word },
        { "debugEventDataPath", static (data, value) => data.debugEventDataPath = value.Word },
        { "debugPatchPath", static (data, value) => data.debugPatchPath = value.Word },
        { "debugNotice", static (data, value) => data.debugNotice = value.Word },
        { "AgeConfirm", static (data, value) => data.AgeConfirm = value.Int },
        { "TotalExpense", static (data, value) => data.TotalExpense = value.Float },
        { "openedRooms", static (data, value) => data.OpenedRooms = [.. value.Items.Select(static room => room.Word)] },
        { "pointEventID", static (data, value) => data.pointEventID = value.Int },
        { "raidEventID", static (data, value) => data.raidEventID = value.Int },
        { "LoadFromCache", static (data, value) => data.LoadFromCache = value.Flag },
        { "IconLoadFromCache", static (data, value) => data.IconLoadFromCache = value.Flag },
        { "firstDownloadPatch", static (data, value) => data.firstDownloadPatch = value.Flag },
        { "haveMiniGameReward", static (data, value) => data.haveMiniGameReward = value.Flag },
        { "firstLoginAfterTutorial", static (data, value) => data.firstLoginAfterTutorial = value.Flag },
        { "raidBossPoint", static (data, value) => data.raidBossPoint = value.Int },
        { "raidKillCount", static (data, value) => data.raidKillCount = value.Int },
        { "raidLevel", static (data, value) => data.raidLevel = value.Int },
        { "pointEventHelp", static (data, value) => data.pointEventHelp = value.Int },
        { "raidEventHelp", static (data, value) => data.raidEventHelp = value.Int },
        { "airship", static (data, value) => data.airshipData.ParseJsonReply(value) },
    };

    private static readonly JsonFields<KZ_PlayerData> BaseFields = new()
    {
        { "UID", static (player, value) => player.UID = WholeNumber(value) },
        { "creationTime", static (player, value) => player.creationTime = (uint)value.Long },
        { "checksum", static (player, value) => player.checksum = (uint)value.Long },
    };

    private static readonly JsonFields<KZ_GlobalData> Inheritance = new()
    {
        { "newUID", static (data, value) => data.playerData.UID = value.Int },
        { "creationTime", static (data, value) => data.playerData.creationTime = (uint)value.Long },
        { "checksum", static (data, value) => data.playerData.checksum = (uint)value.Long },
        { "player", static (data, value) => data.ParsePlayerJSONObject(value) },
        {
            "questClear", static (data, value) =>
            {
                ReadQuests(value, data.questClearData);
                ReadQuests(value, data.questNewData);
            }
        },
        { "charGain", static (data, value) => data.ReadGained(value) },
        { "charLock", static (data, value) => (data.charLockData, data.charLockUploaded) = (value.Ints(), 1) },
    };

    /// <summary>The versions that wrote the last save.</summary>
    public float lastSaveVersion;
    public float lastClientVersion;

    public void ParseSaveJSONObject(Json json)
    {
        // Who the account is comes from the base file. Should that be lost, the save knows it too.
        BaseFields.Read(json, playerData);
        ParsePlayerJSONObject(json);
        ParseSystemEnabledFlag(json);
        SaveFields.Read(json, this);
        CheckUsingDebugServerPath();
    }

    internal void ReadGained(Json list)
    {
        charGain.Clear();
        foreach (int id in list.Numbers)
        {
            AddCharGain(id);
        }
    }

    private static List<T> Objects<T>(Json list, Func<Json, T> read) => [.. list.Objects.Select(read)];

    private static void Fill(int[] places, List<int> numbers, int otherwise)
    {
        for (int i = 0; i < places.Length; i++)
        {
            places[i] = i < numbers.Count ? numbers[i] : otherwise;
        }
    }

    private static void Fill(bool[] places, Json flags)
    {
        foreach ((Json flag, int i) in flags.Items.Take(places.Length).Select(static (flag, i) => (flag, i)))
        {
            places[i] = flag.IsTrue;
        }
    }

    private void ReadCharacters(Json list)
    {
        charData = Objects(list, json => ParseCharDataJSONObject(json, new()));
        charData.ForEach(character => AddCharGain(character.ID));
    }

    /// <summary>The list of races may have grown since the game was made.</summary>
    private void ReadRaces(Json flags)
    {
        int known = charFilterRace.Length;
        if (flags.Count is > 0 and <= 1000 && flags.Count > known)
        {
            Array.Resize(ref charFilterRace, flags.Count);
        }
        Fill(charFilterRace, flags);
    }
}
