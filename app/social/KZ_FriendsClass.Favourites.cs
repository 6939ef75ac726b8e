namespace Lanterns.App;

/// <content>Choosing favourites: each gets a heart, up to a limit.</content>
public sealed partial class KZ_FriendsClass
{
    private const int Changed = 597, InfoFormat = 598, MostHearts = 10;

    private static readonly Color Empty = Color.Parse("5A5AA0CC"), Grey = new(0.5f, 0.5f, 0.5f);

    [Child("FavFriend/ModeButton")] private readonly Button favModeButton = null!;
    [Child("FavFriend/ModeButton/ButtonGraphic/Text/ButtonStar")] private readonly Sprite favModeButtonStar = null!;
    [Child("FavFriend/InfoPanel")] private readonly UIFadeInOut favInfoPanel = null!;
    [Child("FavFriend/InfoPanel/InfoText")] private readonly Text favInfoText = null!;
    [Child("FavFriend/InfoPanel/Hearts")] private readonly Node hearts = null!;

    private ListActionModeEnum listActionMode;
    private List<int> origFavList = [];

    public enum ListActionModeEnum
    {
        MANAGEMENT = 0,
        FAVOURITE = 1,
    }

    public void FavSelectModeButtonClick()
    {
        listActionMode = ListActionModeEnum.FAVOURITE;
        origFavList = [.. Data.favFriendIdList];
        favInfoPanel.Node.Active = true;
        favInfoPanel.MoveEffectV(-500, 250, UIFadeInOut.DefSpeed, false);
        (favModeButton.Enabled, favModeButtonStar.Color) = (false, Grey);
        FriendsList.Refresh();
    }

    public void FavSelectCompleteButtonClick() => StartTask(Complete());

    /// <summary>Leaving the screen also confirms the choice.</summary>
    protected override IEnumerator Leave()
    {
        if (listActionMode == ListActionModeEnum.FAVOURITE)
        {
            yield return Complete();
        }
        yield return base.Leave();
    }

    private IEnumerator Complete()
    {
        listActionMode = ListActionModeEnum.MANAGEMENT;
        (favModeButton.Enabled, favModeButtonStar.Color) = (true, Color.White);
        favInfoPanel.Node.Active = false;
        Data.favFriendIdList.Sort();
        FriendsList.Refresh();
        if (!Data.favFriendIdList.SequenceEqual(origFavList))
        {
            yield return ClientUpdateFavFriendList();
        }
    }

    /// <summary>If the limit is reached, the hearts shake.</summary>
    private void Mark(KZ_FriendData friend)
    {
        if (friend.isFavourite)
        {
            Data.favFriendIdList.Remove(friend.UID);
        }
        else if (Data.favFriendIdList.Count >= Data.favFriendLimit)
        {
            Game.Tweens.Add(hearts, 0.3f, part => hearts.X = part < 1 ? 14 * MathF.Sin(part * MathF.Tau * 3) * (1 - part) : 0);
            return;
        }
        else
        {
            Data.favFriendIdList.Add(friend.UID);
        }
        friend.isFavourite = !friend.isFavourite;
        FriendsList.Refresh();
        RefreshFavInfoText();
    }

    private void RefreshFavInfoText()
    {
        favInfoText.Words = string.Format(ST.sys(InfoFormat), Data.favFriendIdList.Count, Data.favFriendLimit);
        for (int i = 0; i < MostHearts; i++)
        {
            Sprite heart = hearts.Children[i].Get<Sprite>()!;
            heart.Node.Active = i < Data.favFriendLimit;
            heart.Color = i < Data.favFriendIdList.Count ? Color.White : Empty;
        }
    }

    private IEnumerator ClientUpdateFavFriendList()
    {
        var ask = new Ask<KZ_ClientUpdateFavFriends>(static request => request.Execute(Data.favFriendIdList))
        {
            Refused = request => KZ_MessageDialogClass.Show(request.promptMsg, null, RestoreFavourites, true),
            Cancelled = RestoreFavourites,
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Changed);
        }
    }

    private void RestoreFavourites()
    {
        Data.favFriendIdList = [.. origFavList];
        Data.friendData.ForEach(friend => friend.isFavourite = origFavList.Contains(friend.UID));
        FriendsList.Refresh();
        RefreshFavInfoText();
    }
}
