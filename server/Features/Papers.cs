using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>The player's name and title, which others see.</summary>
internal sealed class Papers : Feature
{
    private static readonly Text NotEarned = new(
        "你還沒有這個稱號。", "この称号は、まだ名乗れません。", "你还没有这个称号。", "You haven't earned this title yet.");

    public override IEnumerable<string> Switches => ["PlayerTitleEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_player_all_title", static call => call.Reply["playerTitle"] = Json.Numbers(call.Player.Titles));
        verbs.Act("set_player_title", Wear, static call => call.Reply["playerTitle"] = call.Player.Title);
        verbs.Act(
            "rename_player",
            static call => call.Player.Name = NewPlayer.CheckName(call.Request.Text("newName", 100)),
            static call => call.Reply["name"] = call.Player.Name);
    }

    public override void Describe(Call call, Account player, JsonObject profile) => profile["playerTitle"] = player.WornTitle;

    private static void Wear(Call call)
    {
        int title = call.Request.Int("id");
        if (title != 0 && !call.Player.Titles.Contains(title))
        {
            throw new RefusedException(NotEarned);
        }
        call.Player.Title = title;
    }
}

internal sealed partial class Account
{
    /// <summary>The titles that the player may wear.</summary>
    public SortedSet<int> Titles { get; set; } = [];

    /// <summary>The last title that was chosen; 0 for none.</summary>
    public int Title { get; set; }

    /// <summary>The title that others see. The chosen one may have expired.</summary>
    public int WornTitle => Titles.Contains(Title) ? Title : 0;
}
