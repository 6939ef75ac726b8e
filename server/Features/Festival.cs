namespace Lanterns.Server;

/// <summary>What machines at a festival ask for: see <see cref="ServerOptions.IsFestival"/>.</summary>
internal sealed class Festival : Feature
{
    /// <summary>Short, and nobody loses it.</summary>
    private const int Quest = 10111;

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("live_get_quest_id", static call => call.Reply["questID"] = Quest);
        verbs.Ask("live_get_valid_char_list", static call => call.Reply["charList"] = Login.Numbers(call.Player.Gained));
    }
}
