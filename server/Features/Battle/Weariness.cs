using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Enemies in the player's next story quest become weaker with each try: so nobody is stuck for long, not even a player
/// who only taps.
/// </summary>
internal sealed class Weariness : Feature
{
    /// <summary>The data has enemies at these levels, too: see "Enemies" among the tables that are baked.</summary>
    private const int LevelsEach = 5, Most = 25;

    public override void EnterQuest(Call call, QuestRow quest)
    {
        Account player = call.Player;
        if (!call.Tables.StoryQuests.Contains(quest.Id) || player.QuestClear.Contains(quest.Id))
        {
            return;
        }
        player.Wall = player.Wall.Quest == quest.Id ? player.Wall with { Visits = player.Wall.Visits + 1 } : new(quest.Id, 1);
        int levels = Math.Min((player.Wall.Visits - 1) * LevelsEach, Most);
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
