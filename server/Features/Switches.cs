using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// What the client shows. A switch goes on when its feature works at both ends; until then the client hides its
/// buttons.
/// </summary>
internal static class Switches
{
    private static readonly string[] On = ["charVoiceEnabled"];

    private static readonly string[] Off =
    [
        "exchangeTerrainSkillUIEnabled", "syncRateUIEnabled", "syncRateUI2Enabled", "sectionKeepSkillEnabled",
        "abilityEnabled", "newGachaEnabled", "battleSnapshotEnabled", "newQuestListEnabled", "buyQuestEnabled",
        "partyTeamLimitEnabled", "shopPartyTeamLimitEnabled", "keepLeaderSkillEnabled", "achievementEnabled",
        "inviteCodeEnabled", "rareGachaNoLimit", "giftExchangeEnabled", "giftExchangeEnabled2", "newBindingEnabled",
        "VIPEnabled", "dailyAchievementEnabled", "TicTacToeEnabled", "PlayerTitleEnabled", "dailyFirstGachaEnabled",
        "freeGachaEnabled", "newExploreEnabled", "charHeartEnabled", "charDramaEnabled", "smeltingEnabled",
        "charWeaponEnabled", "airshipEnabled", "gachaProbabilityUp", "writeLogFile", "resetLogFile",
    ];

    public static void AddTo(JsonObject reply)
    {
        foreach (string name in On)
        {
            reply[name] = 1;
        }
        foreach (string name in Off)
        {
            reply[name] = 0;
        }
        reply["openMainChapter"] = 5;
        reply["maxRaidBossShare"] = 10;
        reply["expenseWarning1"] = 0;
        reply["expenseWarning2"] = 0;
        reply["expenseWarning3"] = 0;
    }
}
