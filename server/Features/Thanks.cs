using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Players whose character has helped somebody to win get friend points at their next login.</summary>
internal sealed class Thanks : Feature
{
    /// <summary>The friend points for each help, and the most that wait for a login.</summary>
    private const int ForHelp = 5, Most = 200;

    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        if (call.Player.Sortie.Helper is > 0 and int uid && House.Find(uid) == null && call.Transaction.Find(uid) is { } helper)
        {
            helper.Thanks = Math.Min(Most, helper.Thanks + ForHelp);
        }
    }

    public override void Greet(Call call)
    {
        Account player = call.Player;
        player.FriendPoint = Account.Sum(player.FriendPoint, player.Thanks);
        call.Reply["friendPointAdd"] = player.Thanks;
        player.Thanks = 0;
    }
}

internal sealed partial record Sortie
{
    /// <summary>The UID of the captain whose character came along; 0 for none.</summary>
    public int Helper { get; init; }
}

internal sealed partial class Account
{
    /// <summary>Friend points that the player will get at the next login.</summary>
    public int Thanks { get; set; }
}
