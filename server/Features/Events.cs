using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Quests that are only open for a time.</summary>
internal sealed class Events : Feature
{
    /// <summary>Clients show them in one list, not on maps.</summary>
    public override IEnumerable<string> Switches => ["newQuestListEnabled"];

    public override void AddTo(Verbs verbs) => verbs.Ask("get_event_info", GetQuests);

    private static void GetQuests(Call call)
    {
        call.Reply["event"] = new JsonArray([.. call.Tables.EventQuests.Select(quest => Tell(call, quest)).OfType<JsonObject>()]);
        Login.AddStamps(call);
    }

    /// <summary>
    /// The quest's record as it is in the table, except for its times and texts, which depend on the player and the
    /// moment.
    /// </summary>
    private static JsonObject? Tell(Call call, (QuestRow Row, string Written) quest)
    {
        (PassRow Row, Pass Pass)? bought = quest.Row.IsOn(call.Now) ? null : call.Player.PassFor(quest.Row.Id, call);
        if (bought == null && !quest.Row.IsOn(call.Now))
        {
            return null;
        }
        JsonObject json = JsonNode.Parse(quest.Written, documentOptions: Json.Written)!.AsObject();
        _ = (json.Remove("runs"), json.Remove("up"), json.Remove("hints"));
        json["Hints"] = quest.Row.Hints?.In(call.Request.Language) ?? "";
        if (bought is { } pass)
        {
            json["buyQuestID"] = pass.Row.Id;
            json["singleEnter"] = pass.Row.Hours == 0 ? 1 : 0;
            json["timeLeft"] = pass.Row.Hours == 0 ? -1 : (int)(pass.Pass.End - call.Seconds);
        }
        if (quest.Row.Runs?.At(call.Now) is { } run)
        {
            json["timeLeft"] = (int)(run.End - call.Now.UtcDateTime).TotalSeconds;
        }
        if (quest.Row.Up?.At(call.Now) is { } boost)
        {
            (json["upStartTime"], json["upEndTime"]) = (TableTime.Write(boost.Start), TableTime.Write(boost.End));
        }
        return json;
    }
}
