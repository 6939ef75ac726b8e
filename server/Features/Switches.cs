using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Tells clients which features to show. They hide the buttons of the others.</summary>
internal static class Switches
{
    /// <summary>
    /// All switches that clients know. Those that are off are sent, too, as clients remember earlier values.
    /// </summary>
    private static readonly string[] Known =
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

    private static readonly string[] AlwaysOn = ["charVoiceEnabled"];

    /// <summary>Opens every feature that the player has earned by now.</summary>
    /// <returns>the switches of those that were closed before</returns>
    public static string[] OpenEarned(Call call) =>
        [.. call.Features.SelectMany(static feature => feature.Unlocks).Where(unlock => unlock.IsEarned(call))
            .Select(static unlock => unlock.Switch).Where(call.Player.Rooms.Add)];

    public static void AddTo(Call call)
    {
        string[] unlocks = [.. call.Features.SelectMany(static feature => feature.Unlocks).Select(static unlock => unlock.Switch)];
        HashSet<string> on = [.. AlwaysOn, .. call.Features.SelectMany(static feature => feature.Switches),
            .. unlocks.Where(call.Player.Rooms.Contains)];
        JsonObject reply = call.Reply;
        foreach (string name in Known.Union(unlocks).Union(on))
        {
            reply[name] = on.Contains(name) ? 1 : 0;
        }
        reply["openMainChapter"] = call.Tables.LastChapter;
        reply["maxRaidBossShare"] = 10;
        reply["expenseWarning1"] = 10_000;
        reply["expenseWarning2"] = 20_000;
        reply["expenseWarning3"] = 0;
    }
}
