using System.Globalization;
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>For machines at a festival, where visitors play: see <see cref="ServerOptions.IsFestival"/>.</summary>
internal sealed class Festival : Feature
{
    /// <summary>The quest that is played there: a short one that nobody loses.</summary>
    private const int Quest = 10111;

    private static readonly Text Subject = new("祭典的紀錄", "お祭りの記録", "庆典的记录", "Your time at the festival");

    private static readonly Text Content = new(
        "{0}秒！燈籠們都看呆了。\n\n紀錄已經替你收好了。", "{0}秒！ 灯籠たちも見とれていました。\n\n記録は、大切に預かっています。",
        "{0}秒！灯笼们都看呆了。\n\n记录已经替你收好了。", "{0} seconds! Even the lanterns held still to watch.\n\nWe have written it down for you.");

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("live_get_quest_id", static call => call.Reply["questID"] = Quest);
        verbs.Ask("live_get_valid_char_list", static call => call.Reply["charList"] = Json.Numbers(call.Player.Gained));
    }

    /// <summary>Sends visitors a letter with their time, whenever they were faster than before.</summary>
    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        if (!call.IsFestival || call.Transaction.Find(call.Request.Int("recordPlayerUID")) is not { } visitor
            || call.Request.Value("battleTime") is not { ValueKind: JsonValueKind.Number } time)
        {
            return;
        }
        double seconds = time.GetDouble();
        if (seconds < visitor.FestivalTimes.GetValueOrDefault(quest.Id, double.MaxValue) && visitor.Letters.Count < Letters.Most)
        {
            visitor.FestivalTimes[quest.Id] = seconds;
            visitor.AddLetter(0, call.Player.Name, Subject, Content.With(Text.Same(seconds.ToString("0.0", CultureInfo.InvariantCulture))), call.Seconds);
        }
    }
}

internal sealed partial class Account
{
    /// <summary>The shortest fights at a festival, in seconds, by quest.</summary>
    public Dictionary<int, double> FestivalTimes { get; set; } = [];
}
