using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Enemies in the player's next story quest become weaker with each try: so nobody is stuck for long, not even a player
/// who only taps.
/// </summary>
internal sealed class Weariness : Feature
{
    /// <summary>
    /// By how many levels, with each try. The second is still a challenge. The data has enemies at these levels, too: see
    /// "Enemies" among the tables that are baked.
    /// </summary>
    private static readonly int[] Weaker = [0, 8, 24];

    public override void EnterQuest(Call call, QuestRow quest)
    {
        Account player = call.Player;
        if (!call.Tables.StoryQuests.Contains(quest.Id) || player.QuestClear.Contains(quest.Id))
        {
            return;
        }
        player.Wall = player.Wall.Quest == quest.Id ? player.Wall with { Visits = player.Wall.Visits + 1 } : new(quest.Id, 1);
        int levels = Weaker[Math.Min(player.Wall.Visits, Weaker.Length) - 1];
        foreach (JsonObject enemy in call.Reply["section"]!.AsArray().SelectMany(static section => section!["enemy"]!.AsArray()).OfType<JsonObject>())
        {
            enemy["level"] = Math.Max(1, (int)enemy["level"]! - levels);
        }
    }
}

/// <summary>
/// The story quest that the player is stuck at, and how often they have entered it. Entries are counted, as clients
/// don't report every defeat.
/// </summary>
internal sealed record Wall(int Quest = 0, int Visits = 0);

internal sealed partial class Account
{
    public Wall Wall { get; set; } = new();
}
