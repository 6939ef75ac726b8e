using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Lists that logins fetch of features that are still to come: nobody owns any of it yet.</summary>
internal sealed class Growing : Feature
{
    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_heart_value", static call => call.Reply["heartList"] = new JsonObject());
        verbs.Ask("get_player_all_title", static call => call.Reply["playerTitle"] = new JsonArray());
        verbs.Ask("get_all_weapon", static call => call.Reply["weapon"] = new JsonObject());
        verbs.Ask("get_all_achievements", static call => call.Reply["achievements"] = new JsonArray());
        verbs.Ask("get_daily_achievements_ids", Daily);
        verbs.Ask("reset_daily_achievements", Daily);
        verbs.Ask("mini_game_score", static _ => { });
    }

    private static void Daily(Call call)
    {
        call.Reply["timestamp"] = call.Seconds;
        call.Reply["achievements"] = new JsonArray();
    }
}
