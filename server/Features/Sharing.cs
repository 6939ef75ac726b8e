namespace Lanterns.Server;

/// <summary>
/// Clients report when a player shares a character on a social network. It has to be the player's own.
/// </summary>
internal sealed class Sharing : Feature
{
    public override void AddTo(Verbs verbs) => verbs.Ask("fb_share_char", Share);

    private static void Share(Call call)
    {
        if (call.Player.FindChar(call.Request.Int("charUID"))?.Id != call.Request.Int("charID"))
        {
            throw new RefusedException(Texts.NotYours);
        }
        call.Reply["UID"] = call.Player.Uid;
    }
}
