namespace Lanterns.Logic;

/// <summary>Tells the server which characters were locked and unlocked on this device.</summary>
public sealed class KZ_ClientUpdateCharLockList() : KZ_SimpleClient("update_char_lock_list")
{
    public void Execute() => SendRequest(static body => body
        .Array("lockList", Data.charLockDirty)
        .Array("unlockList", Data.charUnlockDirty));

    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        if (result)
        {
            Data.charLockDirty.Clear();
            Data.charUnlockDirty.Clear();
        }
    }
}
