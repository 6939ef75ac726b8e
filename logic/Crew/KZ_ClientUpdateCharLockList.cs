namespace Lanterns.Logic;

/// <summary>
/// Tells the server which characters were locked and unlocked on this device. Changes that the player makes meanwhile
/// are sent next time.
/// </summary>
public sealed class KZ_ClientUpdateCharLockList() : SimpleClient("update_char_lock_list")
{
    private HashSet<int> locked = [], unlocked = [];

    public void Execute()
    {
        (locked, unlocked) = ([.. Data.charLockDirty], [.. Data.charUnlockDirty]);
        SendRequest(static body => body
            .Array("lockList", Data.charLockDirty)
            .Array("unlockList", Data.charUnlockDirty));
    }

    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        if (result)
        {
            Data.charLockDirty.RemoveAll(locked.Contains);
            Data.charUnlockDirty.RemoveAll(unlocked.Contains);
        }
    }
}
