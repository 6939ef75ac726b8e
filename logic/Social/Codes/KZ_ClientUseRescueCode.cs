namespace Lanterns.Logic;

/// <summary>Redeems a code from the support team, which repairs something on this device.</summary>
public sealed class KZ_ClientUseRescueCode() : TakeOverClient("use_rescue_code")
{
    public int origUID;
    public bool isBackToTitle;
    public bool refreshPlayerUID;
    public bool isRecoverSavePath;
    public int RecoverSaveUID;
    public string RecoverSavePlayerName = "";

    /// <summary>Looks for an older account in another folder, if the reply asked for it.</summary>
    public void ParseRecoverSavePath(string dir)
    {
        if (isRecoverSavePath)
        {
            RecoverSaveUID = Data.FindAndroidInternalPathSaveDataUID(dir);
            RecoverSavePlayerName = Data.FindAndroidInternalPathSaveDataPlayerName(dir);
        }
    }

    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        if (!result)
        {
            return;
        }
        origUID = Data.playerData.UID;
        isBackToTitle = SupportKeys.Apply(reply);
        isRecoverSavePath = reply["RecoverSavePath"].Exists;
        refreshPlayerUID = Data.playerData.UID != origUID;
        if (refreshPlayerUID)
        {
            Data.ChangeAccount();
        }
    }
}
