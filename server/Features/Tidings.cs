using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// The text that runs across the home screen. It announces a feast or a hunt that begins tomorrow. On other days it is
/// gossip from the harbour ("Gossip.tsv"), which changes daily.
/// </summary>
internal sealed class Tidings : Feature
{
    /// <summary>How many lines of gossip run each day.</summary>
    private const int EachDay = 2;

    private static readonly Text[] Gossip = [.. Rules.Texts("Gossip.tsv", 0).Select(static row => row.Text)];

    public override void AddTo(Verbs verbs) => verbs.AskAsGuest("get_timely_info", Tell);

    /// <summary>Without an account there is no text: the client has its own greeting.</summary>
    private static void Tell(Call call)
    {
        Text[] news = call.Guest is not { } player ? [] : [.. call.Tables.Feasts.Concat(call.Tables.Hunts)
            .Where(occasion => occasion.IsFor(player) && occasion.IsTomorrow(call.Now)).Select(static occasion => occasion.Eve).OfType<Text>()];
        if (call.Guest != null && news.Length == 0)
        {
            long first = call.Seconds / (24 * 3600) * EachDay;
            news = [.. Enumerable.Range(0, EachDay).Select(i => Gossip[(first + i) % Gossip.Length])];
        }
        call.Reply["timelyInfo"] = new JsonObject { ["marqueeTexts"] = string.Join("||", news.Select(call.Say)) };
    }
}
