namespace Lanterns.App;

/// <summary>
/// The player's friends, the most recently active first. The player can write to them, remove them, and choose favourites (see
/// "KZ_FriendsClass.Favourites.cs").
/// </summary>
public sealed partial class KZ_FriendsClass : FeatureScreen<KZ_FriendsClass>, IWindow
{
    private const int Removed = 517, RemoveQuestion = 520;

    [Child("ScrollableArea")] private readonly ListView FriendsList = null!;
    [Child("Fleet")] private readonly Fleet fleet = null!;
    [Child("Rail")] private readonly Node rail = null!;
    [Child("Requests")] private readonly Node requests = null!;
    [Child("Requests/ButtonGraphic/Count/Text")] private readonly Text requestCount = null!;
    [Child("CountBox/TextCount")] private readonly Text TextMeshCount = null!;
    [Child("FindButton")] private readonly Node findButton = null!;
    [Child("Command")] private readonly UIFadeInOut CommandFadeInOut = null!;
    [Child("Command/Name")] private readonly Text commandName = null!;
    [Child("Command/Time")] private readonly Text commandTime = null!;
    [Child("Command/Ship")] private readonly Sprite commandShip = null!;

    public static string Layout => "FriendsLayer";

    /// <summary>The friend in the open window.</summary>
    public KZ_FriendData? SelectData { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Select(KZ_FriendData friend)
    {
        if (listActionMode == ListActionModeEnum.FAVOURITE)
        {
            Mark(friend);
            return;
        }
        SelectData = friend;
        commandName.Words = friend.playerName;
        commandTime.Words = FriendRow.TimeSince(friend.onlineTimeDiff);
        commandShip.Picture = Game.Layouts.PictureOf(ShipWindow.NameOf(friend.leaderChar));
        CommandFadeInOut.Node.Active = true;
        CommandFadeInOut.ScaleEffect(0.2f, false);
        Opens();
    }

    public void MailButtonClick()
    {
        CancelButtonClick();
        KZ_MailDialogClass.Send(SelectData!);
    }

    public void DeleteButtonClick()
    {
        CancelButtonClick();
        KZ_FriendData friend = SelectData!;
        KZ_MessageDialogClass.AskLoss(string.Format(ST.sys(RemoveQuestion), friend.playerName), () => StartTask(ClientDeleteFriend(friend.UID)));
    }

    public void CancelButtonClick()
    {
        Game.Stage.ShrinkOut(CommandFadeInOut.Node);
        CommandFadeInOut.Node.Active = false;
    }

    public void RequestsButtonClick() => KZ_MainButtonBarClass.ToFriendRequest();

    public void FindButtonClick() => KZ_MainButtonBarClass.ToFriendFind();

    /// <summary>The screen appears when the list has been loaded.</summary>
    protected override void Enter()
    {
        Node.X = Away;
        StartTask(ClientGetAllFriend());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        FriendsList.Tapped = i => Select(Data.friendData[i]);
        fleet.List = FriendsList;
    }

    private IEnumerator ClientGetAllFriend()
    {
        Ask<KZ_ClientGetAllFriend> ask = ListAsk.For<KZ_ClientGetAllFriend>(static request => request.Execute(), startsQuietly: true);
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        BuildeList();
        base.Enter();
        var state = new KZ_AchievementState();
        yield return state.ReportTotal(KZ_AchievementType.FRIEND, Data.friendData.Count);
        state.Show();
    }

    private void BuildeList()
    {
        FriendsList.Show(Data.friendData, Fill, stays: true);
        fleet.Show(Data.friendData);
        int count = Data.friendData.Count;
        TextMeshCount.Write($"{count}/{Data.playerData.friendListLimit + Data.playerData.shopFriendLimit}");
        (findButton.Active, rail.Active, favModeButton.Node.Active) = (count == 0, count == 0, count > 0);
        requests.Active = Data.friendRequest > 0;
        requestCount.Write($"{Data.friendRequest}");
        RefreshFavInfoText();
    }

    private void Fill(Cell cell, KZ_FriendData friend) =>
        cell.Get<FriendRow>()!.SetInfo(friend, listActionMode == ListActionModeEnum.FAVOURITE);

    private IEnumerator ClientDeleteFriend(int uid)
    {
        var ask = new Ask<KZ_ClientDeleteFriend>(request => request.Execute(uid));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Removed);
            Data.favFriendIdList.Remove(uid);
            BuildeList();
        }
    }
}
