using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The news from the folder of event files, and whether it has changed.</summary>
internal sealed class Notices : Feature
{
    private static readonly (string Name, string File)[] Files =
    [
        ("md5Notice", "KZ_NoticeTable.json"),
        ("md5Banner", "KZ_BannerDefine.json"),
        ("md5GachaBanner", "KZ_GachaBannerDefine.json"),
        ("md5ShopBanner", "KZ_ShopBannerDefine.json"),
    ];

    public override void AddTo(Verbs verbs) => verbs.Ask("get_notice", Get);

    public override void TellLogin(Call call)
    {
        foreach ((string name, string file) in Files)
        {
            call.Reply[name] = call.Tables.Digest("event", "Data", file);
        }
    }

    private static void Get(Call call)
    {
        string file = Path.Combine(call.Tables.Content, "event", "Data", "KZ_NoticeTable.json");
        JsonNode? notices = File.Exists(file) ? JsonNode.Parse(File.ReadAllText(file))?["notice"]?.DeepClone() : null;
        call.Reply["update"] = 1;
        call.Reply["notice"] = notices ?? new JsonArray();
    }
}
