using System.Globalization;

namespace Lanterns.App;

/// <summary>
/// Asks for a visitor's ID. They play with their own account, or with the festival's, where their time can still be recorded for
/// them.
/// </summary>
public sealed class KZ_LiveEventDialogClass : Window<KZ_LiveEventDialogClass>, IWindow
{
    private const int NoID = 1303330, NotRecorded = 1303331, NoPlayer = 504;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("InputID")] private readonly TextField InputCode = null!;

    public static string Layout => "LiveEventLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The ID in the text field; 0 if it isn't a number.</summary>
    private int Typed => int.TryParse(InputCode.Words, NumberStyles.None, CultureInfo.InvariantCulture, out int uid) ? uid : 0;

    public void Show()
    {
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        InputCode.Words = "";
        ResetForLiveEvent();
    }

    /// <summary>Removes the items that the last visitor had packed.</summary>
    public static void ResetForLiveEvent() => Array.Clear(Data.itemCarryID, 0, KZ_Define.MAX_BATTLE_ITEM_LIST);

    public void UseSelfAccountClick()
    {
        if (Typed is var uid and > 0)
        {
            StartTask(SendClientVerify(uid, uid));
        }
        else
        {
            KZ_MessageClass.Show(ST.s(NoID));
        }
    }

    public void UseDefalutAccountClick()
    {
        if (Typed is var uid and > 0)
        {
            StartTask(SendClientVerify(uid, DefaultUID()));
        }
        else
        {
            KZ_MessageDialogClass.Show(ST.s(NotRecorded), static () => StartEnterGame(0, DefaultUID()));
        }
    }

    private static int DefaultUID() =>
        Data.liveDefaultPlayerUID != 0 ? Data.liveDefaultPlayerUID : KZ_ProjectSetting.Instance.liveEventUID;

    /// <summary>
    /// Changes the account. The festival's server needs no proof, as the machine doesn't know its visitors' secrets.
    /// </summary>
    private static void BecomePlayer(int uid)
    {
        if (Data.playerData.UID != uid)
        {
            (Data.playerData.UID, Data.playerData.checksum) = (uid, 0);
            Data.ChangeAccount();
        }
    }

    private static void StartEnterGame(int recorded, int player)
    {
        BecomePlayer(player);
        Data.recordPlayerUID = recorded;
        Data.nextScene = KZ_NextScene.ENTER_GAME;
        Game.Current.World.LoadScene(Scenes.Loading);
    }

    /// <summary>Checks that the visitor's account exists before changing to it.</summary>
    private IEnumerator SendClientVerify(int visitor, int player)
    {
        InputCode.HasFocus = false;
        BecomePlayer(DefaultUID());
        var ask = new Ask<KZ_ClientFindPlayerByID>(request => request.Execute(visitor)) { Refused = static _ => KZ_MessageClass.ShowSys(NoPlayer) };
        yield return ask.Run();
        if (ask.Reply is { playerData.UID: not 0 })
        {
            StartEnterGame(visitor, player);
        }
        else if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(NoPlayer);
        }
    }
}
