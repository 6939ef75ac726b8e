namespace Lanterns.Logic;

/// <content>What the server has switched on.</content>
public sealed partial class KZ_GlobalData
{
    private static readonly JsonFields<KZ_GlobalData> Switches = new()
    {
        { "exchangeTerrainSkillUIEnabled", static (data, value) => data.exchangeTerrainSkillUIEnabled = value.Flag },
        { "syncRateUIEnabled", static (data, value) => data.syncRateUIEnabled = value.Flag },
        { "syncRateUI2Enabled", static (data, value) => data.syncRateUI2Enabled = value.Flag },
        { "sectionKeepSkillEnabled", static (data, value) => data.sectionKeepSkillEnabled = value.Flag },
        { "openMainChapter", static (data, value) => data.openMainChapter = value.Int },
        { "gachaProbabilityUp", static (data, value) => data.GachaProbabilityUp = value.Flag },
        { "charVoiceEnabled", static (data, value) => data.CharVoiceEnabled = value.Flag },
        { "abilityEnabled", static (data, value) => data.abilityEnabled = value.Flag },
        { "newGachaEnabled", static (data, value) => data.newGachaEnabled = value.Flag },
        { "battleSnapshotEnabled", static (data, value) => data.battleSnapshotEnabled = value.Flag },
        { "newQuestListEnabled", static (data, value) => data.newQuestListEnabled = value.Flag },
        { "buyQuestEnabled", static (data, value) => data.buyQuestEnabled = value.Flag },
        { "partyTeamLimitEnabled", static (data, value) => data.partyTeamLimitEnabled = value.Flag },
        { "shopPartyTeamLimitEnabled", static (data, value) => data.shopPartyTeamLimitEnabled = value.Flag },
        { "keepLeaderSkillEnabled", static (data, value) => data.keepLeaderSkillEnabled = value.Flag },
        { "achievementEnabled", static (data, value) => data.achievementEnabled = value.Flag },
        { "inviteCodeEnabled", static (data, value) => data.inviteCodeEnabled = value.Flag },
        { "rareGachaNoLimit", static (data, value) => data.rareGachaNoLimit = value.Flag },
        { "giftExchangeEnabled", static (data, value) => data.giftExchangeEnabled = value.Flag },
        { "giftExchangeEnabled2", static (data, value) => data.giftExchangeEnabled2 = value.Flag },
        { "dailyAchievementEnabled", static (data, value) => data.dailyAchievementEnabled = value.Flag },
        { "TicTacToeEnabled", static (data, value) => data.TicTacToeEnabled = value.Flag },
        { "PlayerTitleEnabled", static (data, value) => data.PlayerTitleEnabled = value.Flag },
        { "dailyFirstGachaEnabled", static (data, value) => data.dailyFirstGachaEnabled = value.Flag },
        { "freeGachaEnabled", static (data, value) => data.freeGachaEnabled = value.Flag },
        { "maxRaidBossShare", static (data, value) => data.maxRaidBossShare = value.Int },
        { "newBindingEnabled", static (data, value) => data.newBindingEnabled = value.Flag },
        { "VIPEnabled", static (data, value) => data.VIPEnabled = value.Flag },
        { "writeLogFile", static (data, value) => data.writeLogFile = KZ_Log.writeFile = value.Flag },
        { "resetLogFile", static (data, value) => data.resetLogFile = value.Flag },
        { "expenseWarning1", static (data, value) => data.expenseWarning1 = value.Int },
        { "expenseWarning2", static (data, value) => data.expenseWarning2 = value.Int },
        { "expenseWarning3", static (data, value) => data.expenseWarning3 = value.Int },
        { "newExploreEnabled", static (data, value) => data.newExploreEnabled = value.ExactFlag },
        { "charHeartEnabled", static (data, value) => data.charHeartEnabled = value.ExactFlag },
        { "charDramaEnabled", static (data, value) => data.charDramaEnabled = value.ExactFlag },
        { "smeltingEnabled", static (data, value) => data.smeltingEnabled = value.ExactFlag },
        { "charWeaponEnabled", static (data, value) => data.charWeaponEnabled = value.ExactFlag },
        { "airshipEnabled", static (data, value) => data.airshipEnabled = value.ExactFlag },
    };

    public bool exchangeTerrainSkillUIEnabled;
    public bool syncRateUIEnabled;
    public bool syncRateUI2Enabled;

    /// <summary>Effects stay from one wave of a quest to the next.</summary>
    public bool sectionKeepSkillEnabled;

    /// <summary>The last chapter of the story that is open.</summary>
    public int openMainChapter = 5;
    public bool GachaProbabilityUp;
    public bool CharVoiceEnabled = true;
    public bool abilityEnabled = true;
    public bool newGachaEnabled = true;

    /// <summary>A battle that was interrupted can be taken up again.</summary>
    public bool battleSnapshotEnabled = true;
    public bool newQuestListEnabled;
    public bool buyQuestEnabled;
    public bool partyTeamLimitEnabled;
    public bool shopPartyTeamLimitEnabled;

    /// <summary>A leader's skill outlives the leader.</summary>
    public bool keepLeaderSkillEnabled;
    public bool achievementEnabled;
    public bool inviteCodeEnabled;
    public bool rareGachaNoLimit;
    public bool giftExchangeEnabled;
    public bool giftExchangeEnabled2;
    public bool dailyAchievementEnabled;
    public bool TicTacToeEnabled;
    public bool PlayerTitleEnabled;
    public bool dailyFirstGachaEnabled;
    public bool freeGachaEnabled;
    public int maxRaidBossShare = 10;
    public bool newBindingEnabled;
    public bool VIPEnabled;
    public bool writeLogFile;
    public bool resetLogFile;

    /// <summary>What the player may spend before the store asks again; 0 asks never.</summary>
    public int expenseWarning1;
    public int expenseWarning2;
    public int expenseWarning3;
    public bool newExploreEnabled;
    public bool charHeartEnabled;
    public bool charDramaEnabled;
    public bool smeltingEnabled;
    public bool charWeaponEnabled;
    public bool airshipEnabled;

    /// <summary>All that are on, by the names that the server has for them.</summary>
    private readonly HashSet<string> on = [];

    /// <summary>The switches of features that quests have opened, and that the player hasn't been told about.</summary>
    public List<string> OpenedRooms { get; private set; } = [];

    /// <summary>For whatever opens to some accounts only: such a switch needs no member here.</summary>
    public bool IsOn(string name) => on.Contains(name);

    public void ParseSystemEnabledFlag(Json json)
    {
        Switches.Read(json, this);
        foreach ((string name, Json value) in json.Members.Where(static member => member.Name.Contains("Enabled")))
        {
            _ = value.ExactFlag ? on.Add(name) : on.Remove(name);
        }
    }

    /// <summary>A won quest has opened them to this account.</summary>
    public void OpenRooms(IEnumerable<string> names)
    {
        string[] opened = [.. names];
        ParseSystemEnabledFlag(Json.Parse(JsonWriter.Write(json => Array.ForEach(opened, name => json.Add(name, 1)))));
        OpenedRooms.AddRange(opened);
    }

    public void ParsePlayerJSONObject(Json json)
    {
        if (!json.IsObject)
        {
            KZ_Log.Error("ParsePlayerJSONObject: jsnObject is null");
        }
        playerData.ParseJSONObject(json);
    }
}
