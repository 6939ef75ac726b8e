using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>What runs across home: a feast or a hunt that begins tomorrow, also while the door of today's is still in its place.</summary>
internal sealed class Tidings : Feature
{
    public override void AddTo(Verbs verbs) => verbs.AskAsGuest("get_timely_info", Tell);

    /// <summary>Where there is nothing to tell, clients have a greeting of their own.</summary>
    private static void Tell(Call call)
    {
        IEnumerable<Text> news = call.Guest is not { } player ? [] : call.Tables.Feasts.Concat(call.Tables.Hunts)
            .Where(occasion => occasion.IsFor(player) && occasion.IsTomorrow(call.Now)).Select(static occasion => occasion.Eve).OfType<Text>();
        call.Reply["timelyInfo"] = new JsonObject { ["marqueeTexts"] = string.Join("||", news.Select(call.Say)) };
    }
}
