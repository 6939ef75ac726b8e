namespace Lanterns.App;

/// <summary>Who would like to be the player's friend. Whoever asked last stands on top.</summary>
public sealed class KZ_FriendRequestClass : FeatureScreen<KZ_FriendRequestClass>, IWindow
{
    private const int Accepted = 501, Declined = 505;
    private const float Outside = 1100;

    [Child("ScrollableArea")] private readonly ListView RequestList = null!;
    [Child("CountBox/TextCount")] private readonly Text TextMeshCount = null!;
    [Child("ScrollableArea/Empty/Text")] private readonly Text TextMeshEmptyMsg = null!;
    [Child("RejectAllButton")] private readonly Node rejectAll = null!;
    [Child("Arrival")] private readonly Node arrival = null!;
    [Child("Arrival/Ship")] private readonly Sprite ship = null!;
    [Child("Arrival/Heart")] private readonly Node heart = null!;

    /// <summary>As the server told them: the one who waits longest first.</summary>
    private List<KZ_FriendData> asking = [];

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
        Node.X = Outside;
        StartTask(ClientGetAllFriendRequest());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        RequestList.OnTap("OKButton", i => StartTask(Answer(At(i), 1, RowOf(i))));
        RequestList.OnTap("CancelButton", i => StartTask(Answer(At(i), 0, null)));
    }

    private KZ_FriendData At(int row) => asking[asking.Count - 1 - row];

    private Node? RowOf(int row) => RequestList.Cells.FirstOrDefault(cell => cell.Node.Active && cell.Index == row)?.Node;

    private IEnumerator ClientGetAllFriendRequest()
    {
        var ask = new Ask<KZ_ClientGetAllFriendRequest>(static request => request.Execute())
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
            Cancelled = KZ_MainButtonBarClass.ToHome,
        };
        yield return ask.Run();
        if (ask.IsAnswered)
        {
            asking = ask.Reply?.requestList ?? [];
            TextMeshEmptyMsg.Words = ask.Reply?.promptMsg ?? "";
            BuildList();
            base.Enter();
        }
    }

    private void BuildList()
    {
        RequestList.Show([.. Enumerable.Reverse(asking)], static (cell, captain) => cell.Get<KZ_FriendConfirmButtonClass>()!.SetInfo(captain), stays: true);
        Data.friendRequest = asking.Count;
        TextMeshCount.Write($"{asking.Count}");
        rejectAll.Active = asking.Count > 0;
    }

    private IEnumerator Answer(KZ_FriendData captain, int accept, Node? row)
    {
        var ask = new Ask<KZ_ClientConfirmFriend>(request => request.Execute(captain.UID, accept))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        KZ_MessageClass.ShowSys(accept == 1 ? Accepted : Declined);
        if (row != null)
        {
            StartTask(Arrive(captain, row.WorldPosition));
        }
        asking.Remove(captain);
        BuildList();
    }

    /// <summary>The new friend's ship comes over the horizon to where their row was.</summary>
    private IEnumerator Arrive(KZ_FriendData captain, Vector3 place)
    {
        ship.Picture = Game.Layouts.PictureOf(ShipWindow.NameOf(captain.leaderChar));
        Node sails = ship.Node;
        arrival.WorldPosition = place with { Z = arrival.WorldPosition.Z };
        (arrival.Active, heart.Active) = (true, false);
        (sails.Position, sails.Scale) = (new(420, 60, 0), new(0.15f));
        Game.Tweens.Scale(sails, Vector3.One, 0.7f);
        yield return Game.Tweens.Move(sails, Vector3.Zero, 0.7f);
        heart.Active = true;
        heart.Scale = new(0.2f);
        yield return Game.Tweens.Scale(heart, Vector3.One, 0.2f);
        yield return 0.4f;
        yield return Game.Tweens.Move(sails, new(-1400, 80, 0), 0.6f);
        arrival.Active = false;
    }

    /// <summary>One after another, from the one who waits longest. A refusal ends it, and the others stay.</summary>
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
