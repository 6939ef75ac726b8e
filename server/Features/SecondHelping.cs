using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// The Tide Mother is the hardest fight of the first week. After two failed tries the player gets food, once, for a
/// character whose colour is strong against her.
/// </summary>
internal sealed class SecondHelping : Feature
{
    /// <summary>The quest, after how many tries there is help, and which characters come, and how many.</summary>
    private const int TideMother = 10135, Tries = 2, MossWickling = 53, HelpingSize = 6;

    public override void AddTo(Verbs verbs) => verbs.Act("take_second_helping", Help);

    private static void Help(Call call)
    {
        Account player = call.Player;
        bool isDue = !player.HadSecondHelping && player.Wall is { Quest: TideMother, Visits: >= Tries } && !player.QuestClear.Contains(TideMother);
        player.HadSecondHelping |= isDue;
        call.Reply["newCharacter"] = new JsonArray(
            [.. Enumerable.Range(0, isDue ? HelpingSize : 0).Select(_ => (JsonNode)player.AddChar(MossWickling, call.Now).ToJson())]);
        call.Reply["charDataTS"] = player.CharStamp;
    }
}

internal sealed partial class Account
{
    public bool HadSecondHelping { get; set; }
}
