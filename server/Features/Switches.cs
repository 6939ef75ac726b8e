using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>What the client shows. It hides the buttons of whatever is off.</summary>
internal static class Switches
{
    private static readonly string[] All =
    [
        "charVoiceEnabled",
        "exchangeTerrainSkillUIEnabled", "syncRateUIEnabled", "syncRateUI2Enabled", "sectionKeepSkillEnabled",
        "abilityEnabled", "newGachaEnabled", "battleSnapshotEnabled", "newQuestListEnabled", "buyQuestEnabled",
        "partyTeamLimitEnabled", "shopPartyTeamLimitEnabled", "keepLeaderSkillEnabled", "achievementEnabled",
        "inviteCodeEnabled", "rareGachaNoLimit", "giftExchangeEnabled", "giftExchangeEnabled2", "newBindingEnabled",
        "VIPEnabled", "dailyAchievementEnabled", "TicTacToeEnabled", "PlayerTitleEnabled", "dailyFirstGachaEnabled",
        "freeGachaEnabled", "newExploreEnabled", "charHeartEnabled", "charDramaEnabled", "smeltingEnabled",
        "charWeaponEnabled", "airshipEnabled", "gachaProbabilityUp", "writeLogFile", "resetLogFile",
    ];

    /// <param name="on">those of the features that are there</param>
    public static void AddTo(JsonObject reply, IReadOnlySet<string> on)
    {
        foreach (string name in All)
        {
            reply[name] = on.Contains(name) ? 1 : 0;
        }
        reply["openMainChapter"] = 5;
        reply["maxRaidBossShare"] = 10;
        reply["expenseWarning1"] = 10_000;
        reply["expenseWarning2"] = 20_000;
        reply["expenseWarning3"] = 0;
    }
}
