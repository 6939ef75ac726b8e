using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Lists that logins fetch of features that are still to come: nobody owns any of it yet.</summary>
internal sealed class Growing : Feature
{
    public override void AddTo(Verbs verbs) => verbs.Ask("mini_game_score", static _ => { });
}
