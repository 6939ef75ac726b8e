namespace Lanterns.App;

/// <summary>Offers to call friends to a boss that isn't defeated: all favourites, and some of the others.</summary>
public sealed class KZ_RaidBossShareListClass : Window<KZ_RaidBossShareListClass>, IWindow
{
    private const int Called = 827;

    private static readonly Vector3 BeforeAll = new(0, 0, -590);

    [Child("Window/FriendList")] private readonly UIFadeInOut popIn = null!;
    [Child("Window/FriendList/TextEmpty")] private readonly Node empty = null!;
    [Child("Window/FriendList/RefButton")] private readonly Node others = null!;
    [Child("Window/FriendList/OKButton")] private readonly Button ok = null!;
    [Child("Window/FriendList/List")] private readonly ListView list = null!;

    private int[] uids = [];

    public static string Layout => "RaidBossShareListLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static void Show()
    {
        if (CreateUI() is { } window)
        {
            // The request may take a while, and a hidden window can't run tasks.
            Data.StartTask(window.Open());
        }
    }

    /// <summary>Makes another random choice of friends.</summary>
    public void RndFriendList()
    {
        ILookup<bool, KZ_FriendData> friends = Data.friendData.ToLookup(static one => Data.favFriendIdList.Contains(one.UID));
        List<KZ_FriendData> pool = [.. friends[false]];
        while (pool.Count > Math.Max(0, Data.maxRaidBossShare))
        {
            pool.RemoveAt(Game.RandomForShow.Whole(0, pool.Count));
        }
        KZ_FriendData[] chosen = [.. friends[true], .. pool];
        uids = [.. chosen.Select(static one => one.UID)];
        list.Show(chosen, static (row, one) =>
        {
            row.Draw("Icon", Data.favFriendIdList.Contains(one.UID) ? "heart" : "friends");
            row.Write("Name", one.playerName);
            row.Write("Rank", one.playerRank);
        });
    }

    public void CallFriendOkButton() => StartTask(Share());

    public void CallFriendCancelButton() => DestroyUI();

    /// <summary>Somebody may have become a friend since the last login. Those who are known can be called meanwhile.</summary>
    private IEnumerator Open()
    {
        int known = Data.friendData.Count;
        if (known > 0)
        {
            ShowFriends();
        }
        var ask = new Ask<KZ_ClientGetAllFriend>(static request => request.Execute()) { At = BeforeAll, IsStep = true, IsQuiet = known > 0 };
        yield return ask.Run();
        if (Node.IsDestroyed)
        {
            yield break;
        }
        if (known == 0 && ask.Reply == null)
        {
            DestroyUI();
        }
        else if (known == 0 || Data.friendData.Count > known)
        {
            ShowFriends();
        }
    }

    private void ShowFriends()
    {
        if (!Node.Active)
        {
            Node.Active = true;
            popIn.ScaleEffect(0.2f, false);
        }
        RndFriendList();
        bool isAlone = Data.friendData.Count == 0;
        empty.Active = isAlone;
        others.Active = Data.friendData.Count > uids.Length;
        ok.Enabled = !isAlone;
        ok.Graphic!.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(isAlone ? "button-disabled" : "button-teal");
    }

    private IEnumerator Share()
    {
        var ask = new Ask<KZ_ClientShareRaidQuest>(request => request.Execute(KZ_QuestPrediction.Instance.raidUID, uids)) { At = BeforeAll };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Called);
        }
        if (ask.IsAnswered)
        {
            DestroyUI();
        }
    }
}
