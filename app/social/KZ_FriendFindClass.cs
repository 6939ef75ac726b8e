using System.Globalization;

namespace Lanterns.App;

/// <summary>Finds a player by their number, and shares the player's own.</summary>
public sealed class KZ_FriendFindClass : FeatureScreen<KZ_FriendFindClass>, IWindow
{
    private const int EnterID = 502, BothAgree = 501, Sent = 503, NoPlayer = 504, Hello = 512, NiceToMeetYou = 513, ThatIsYou = 516;
    private const int FriendsAlready = 521;

    [Child("Info")] private readonly UIFadeInOut InfoFadeInOut = null!;
    [Child("Info/PlayerID")] private readonly Text PlayerID = null!;
    [Child("Info/SocialNetwork")] private readonly Node socialNetwork = null!;
    [Child("IDInput")] private readonly UIFadeInOut InputIDFadeInOut = null!;
    [Child("IDInput/InputID")] private readonly TextField InputID = null!;
    [Child("Result")] private readonly UIFadeInOut ResultFadeInOut = null!;
    [Child("Result/Captain")] private readonly CaptainFace captain = null!;
    [Child("Result/ID")] private readonly Text TextMeshID = null!;
    [Child("Result/Glass")] private readonly Node glass = null!;
    [Child("Result/Glass/Ship")] private readonly Sprite ship = null!;

    public static string Layout => "FriendFindLayer";

    /// <summary>The player who was found.</summary>
    public KZ_FriendData FriendData { get; private set; } = new();

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void FindButtonClick()
    {
        // A number that is too large belongs to nobody.
        _ = int.TryParse(InputID.Words, NumberStyles.None, CultureInfo.InvariantCulture, out int id);
        int problem = InputID.Words.Length == 0 ? EnterID
            : id == Data.playerData.UID ? ThatIsYou
            : Data.CheckFriend(id) ? FriendsAlready
            : id == 0 ? NoPlayer
            : 0;
        if (problem != 0)
        {
            KZ_MessageClass.ShowSys(problem);
            return;
        }
        InputID.HasFocus = false;
        StartTask(ClientFriendFind(id));
    }

    public void CancelButtonClick()
    {
        Game.Stage.ShrinkOut(ResultFadeInOut.Node);
        ResultFadeInOut.Node.Active = false;
        InputID.Words = "";
    }

    public void InviteButtonClick() => StartTask(ClientRequestFriend());

    public void MailButtonClick() => KZ_MailDialogClass.Send(FriendData, ST.sys(Hello), ST.sys(NiceToMeetYou));

    public void TwtClick() => Invitation.Share();

    public void FBClick() => SocialLogin.Then(Invitation.Post);

    public void FBInvites() => SocialLogin.Then(Invitation.AskFriends);

    protected override void Enter()
    {
        PlayerID.Write($"{Data.playerData.UID}");
        InputID.Words = "";
        socialNetwork.Active = Game.SocialNetwork != null;
        ResultFadeInOut.Node.Active = false;
        InputIDFadeInOut.MoveEffect(Away, 0, true);
        InfoFadeInOut.MoveEffect(-Away, 0, true);
    }

    protected override IEnumerator Leave()
    {
        ResultFadeInOut.Node.Active = false;
        InputIDFadeInOut.MoveEffect(-Away, false);
        InfoFadeInOut.MoveEffect(Away, false);
        yield return new Func<bool>(() => InputIDFadeInOut.IsMoveEnd() && InfoFadeInOut.IsMoveEnd());
    }

    private IEnumerator ClientFriendFind(int id)
    {
        var ask = new Ask<KZ_ClientFindPlayerByID>(request => request.Execute(id))
        {
            Refused = static _ => KZ_MessageClass.ShowSys(NoPlayer),
        };
        yield return ask.Run();
        if (ask.Reply is not { } reply)
        {
            yield break;
        }
        if (reply.playerData.UID == 0)
        {
            KZ_MessageClass.ShowSys(NoPlayer);
            yield break;
        }
        FriendData = reply.playerData;
        captain.Show(FriendData);
        TextMeshID.Write($"ID {FriendData.UID}");
        TextMeshID.Node.Y = captain.Node.Y + captain.RankY;
        ship.Picture = Game.Layouts.PictureOf(ShipWindow.NameOf(FriendData.leaderChar));
        ResultFadeInOut.Node.Active = true;
        ResultFadeInOut.ScaleEffect(0.2f, false);
        Opens();
        glass.Angles = new(0, 0, -20);
        Game.Tweens.Turn(glass, Vector3.Zero, 0.4f);
    }

    private IEnumerator ClientRequestFriend()
    {
        var ask = new Ask<KZ_ClientRequestFriend>(request => request.Execute(FriendData.UID))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Data.CheckFriend(FriendData.UID) ? BothAgree : Sent);
            CancelButtonClick();
        }
    }
}
