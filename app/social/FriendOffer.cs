namespace Lanterns.App;

/// <summary>Offers to send a friend request to the player who helped in a quest.</summary>
internal sealed class FriendOffer
{
    private const int BothAgree = 501, Sent = 503;

    private static readonly Vector3 BeforeAll = new(0, 0, -590);

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The request has been sent.</summary>
    public bool IsSent { get; private set; }

    public IEnumerator Run()
    {
        if (KZ_QuestPrediction.Instance.ID == KZ_Define.TUTORIAL_QUEST_ENTRY)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "tutorialphase20");
            yield return 0.2f;
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "tutorialphase21");
            yield break;
        }
        yield return 0.2f;
        if (Data.curAssist is not { @friend: false, data.UID: > 0 } helper)
        {
            yield break;
        }
        bool? wanted = null;
        FriendDialog.Ask(helper.data.playerName, Data.AssistCharacter, yes => wanted = yes);
        yield return new Func<bool>(() => wanted != null);
        if (wanted == true)
        {
            yield return Send(helper.data.UID);
        }
        yield return 0.2f;
    }

    private IEnumerator Send(int uid)
    {
        var ask = new Ask<KZ_ClientRequestFriend>(request => request.Execute(uid))
        {
            At = BeforeAll,
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        IsSent = ask.Reply != null;
        if (IsSent)
        {
            KZ_MessageClass.ShowSys(Data.CheckFriend(uid) ? BothAgree : Sent);
            // The message would cover the next window's title.
            yield return new Func<bool>(static () => KZ_MessageClass.instance is not { Node.Active: true });
        }
    }
}
