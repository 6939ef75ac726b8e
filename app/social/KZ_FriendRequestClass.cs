namespace Lanterns.App;

/// <summary>The friend requests, the newest first.</summary>
public sealed class KZ_FriendRequestClass : FeatureScreen<KZ_FriendRequestClass>, IWindow
{
    private const int Accepted = 501, Declined = 505, Nobody = 1303312;

    [Child("ScrollableArea")] private readonly ListView RequestList = null!;
    [Child("CountBox/TextCount")] private readonly Text TextMeshCount = null!;
    [Child("ScrollableArea/Empty/Text")] private readonly Text TextMeshEmptyMsg = null!;
    [Child("RejectAllButton")] private readonly Node rejectAll = null!;
    [Child("Arrival")] private readonly Node arrival = null!;
    [Child("Arrival/Row")] private readonly FriendRow newFriend = null!;

    /// <summary>In the server's order: the oldest first.</summary>
    private List<KZ_FriendData> asking = [];

    /// <summary>In the list's order. Null keeps a row empty while a new friend's ship is shown there.</summary>
    private List<KZ_FriendData?> rows = [];

    public static string Layout => "FriendsInviteLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void RejectAllButtonClick()
    {
        if (asking.Count > 0)
        {
            StartTask(SendRejectAll());
        }
    }

    protected override void Enter()
    {
        Node.X = Away;
        StartTask(Open());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        RequestList.OnTap("Body/OKButton", i => StartTask(Answer(rows[i]!, 1)));
        RequestList.OnTap("Body/CancelButton", i => StartTask(Answer(rows[i]!, 0)));
    }

    private IEnumerator Open()
    {
        yield return ClientGetAllFriendRequest();
        base.Enter();
    }

    private IEnumerator ClientGetAllFriendRequest()
    {
        Ask<KZ_ClientGetAllFriendRequest> ask = ListAsk.For<KZ_ClientGetAllFriendRequest>(static request => request.Execute());
        yield return ask.Run();
        if (ask.Reply is { } reply)
        {
            asking = reply.requestList;
            // The server's message for an empty list, or our own if the player has just emptied it.
            TextMeshEmptyMsg.Words = reply.promptMsg.Length > 0 ? reply.promptMsg : StringCommand.Unescape(ST.s(Nobody));
            BuildList();
        }
    }

    private void BuildList()
    {
        rows = [.. Enumerable.Reverse(asking)];
        RequestList.Show(rows, Fill, stays: true);
        ShowCount();
    }

    private static void Fill(Cell cell, KZ_FriendData? captain)
    {
        cell.Show("Body", captain != null);
        if (captain != null)
        {
            cell.Get<KZ_FriendConfirmButtonClass>()!.SetInfo(captain);
        }
    }

    private void ShowCount()
    {
        Data.friendRequest = asking.Count;
        TextMeshCount.Write($"{asking.Count}");
        rejectAll.Active = asking.Count > 0;
    }

    private IEnumerator Answer(KZ_FriendData captain, int accept)
    {
        var ask = new Ask<KZ_ClientConfirmFriend>(request => request.Execute(captain.UID, accept))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            // The request may have been withdrawn.
            yield return ask.IsAnswered ? ClientGetAllFriendRequest() : null;
            yield break;
        }
        // They may be friends already, although the player wants to decline now: an earlier answer was lost.
        bool isFriend = Data.CheckFriend(captain.UID);
        KZ_MessageClass.ShowSys(isFriend ? Accepted : Declined);
        int row = rows.IndexOf(captain);
        Vector3? place = RequestList.Cells.FirstOrDefault(cell => cell.Node.Active && cell.Index == row)?.Node.WorldPosition;
        asking.Remove(captain);
        StopTask(nameof(Arrive));
        arrival.Active = false;
        if (isFriend && place is { } from)
        {
            StartTask(Arrive(captain, from));
        }
        else
        {
            BuildList();
        }
    }

    /// <summary>The new friend's ship arrives in the row, gets a heart, and leaves.</summary>
    private IEnumerator Arrive(KZ_FriendData captain, Vector3 place)
    {
        BuildListWithout(captain);
        arrival.WorldPosition = place with { Z = arrival.WorldPosition.Z };
        arrival.Active = true;
        newFriend.Node.X = 0;
        newFriend.SetInfo(captain, false);
        yield return newFriend.Arrive();
        yield return 0.3f;
        yield return Game.Tweens.Move(newFriend.Node, newFriend.Node.Position with { X = -Away }, 0.35f);
        arrival.Active = false;
        BuildList();
    }

    private void BuildListWithout(KZ_FriendData captain)
    {
        rows = [.. rows.Where(row => row != null && (row == captain || asking.Contains(row))).Select(row => row == captain ? null : row)];
        RequestList.Show(rows, Fill, stays: true);
        ShowCount();
    }

    /// <summary>Rejects the oldest first, one at a time, and stops if the server refuses.</summary>
    private IEnumerator SendRejectAll()
    {
        while (asking.Count > 0)
        {
            var ask = new Ask<KZ_ClientConfirmFriend>(request => request.Execute(asking[0].UID, 0))
            {
                Refused = static request => KZ_MessageClass.Show(request.promptMsg),
            };
            yield return ask.Run();
            if (ask.Reply == null)
            {
                yield break;
            }
            asking.RemoveAt(0);
            BuildList();
        }
    }
}
