using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The news, as they lie in the folder of event files.</summary>
internal sealed class Notices : Feature
{
    public override void AddTo(Verbs verbs) => verbs.Ask("get_notice", Get);

    private static void Get(Call call)
    {
        string file = Path.Combine(call.Tables.Content, "event", "Data", "KZ_NoticeTable.json");
        JsonNode? notices = File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file))?["notice"]?.DeepClone() : null;
        call.Reply["update"] = 1;
        call.Reply["notice"] = notices ?? new JsonArray();
    }
}
