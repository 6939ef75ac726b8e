using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// The Mother of Tides is the one long wall of the first week. Whoever has sailed against her twice in vain gets food for somebody
/// whose colour stops her, once.
/// </summary>
internal sealed class SecondHelping : Feature
{
    private const int MotherOfTides = 10135, Tries = 2, MossWickling = 53, Meal = 6;

    public override void AddTo(Verbs verbs) => verbs.Act("get_second_helping", Help);

    /// <summary>Clients don't tell of every defeat, but nobody fights without having entered.</summary>
    public override void EnterQuest(Call call, QuestRow quest) => call.Player.TideVoyages += quest.Id == MotherOfTides ? 1 : 0;

    private static void Help(Call call)
    {
        Account player = call.Player;
        bool isDue = !player.HadSecondHelping && player.TideVoyages >= Tries && !player.QuestClear.Contains(MotherOfTides);
        player.HadSecondHelping |= isDue;
        call.Reply["newCharacter"] = new JsonArray(
            [.. Enumerable.Range(0, isDue ? Meal : 0).Select(_ => (JsonNode)player.AddChar(MossWickling, call.Now).ToJson())]);
        call.Reply["charDataTS"] = player.CharStamp;
    }
}

internal sealed partial class Account
{
    /// <summary>How often the party has sailed against the Mother of Tides.</summary>
    public int TideVoyages { get; set; }

    public bool HadSecondHelping { get; set; }
}
