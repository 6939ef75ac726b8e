namespace Lanterns.App;

internal sealed class SocialFeature : Feature
{
    private const int HelpedOthers = 1303202;
    private const string Letters = "BGM/Postcards";

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Present, new HomeScreen<KZ_PresentClass>()),
        (HomeTarget.Friend, new HomeScreen<KZ_FriendsClass> { Button = BarButton.Friends, Account = "friendly", Music = Letters }),
        (HomeTarget.FriendFind, new HomeScreen<KZ_FriendFindClass> { Button = BarButton.Friends, Account = "friendly", Music = Letters }),
        (HomeTarget.FriendRequest, new HomeScreen<KZ_FriendRequestClass>
        {
            Button = BarButton.Friends, Account = "friendly", Music = Letters, HasNews = static () => Data.friendRequest > 0,
        }),
        (HomeTarget.Mail, new HomeScreen<KZ_MailClass>
        {
            Button = BarButton.Friends, Account = "friendly", Music = Letters, HasNews = static () => Data.unreadMail > 0,
        }),
        (HomeTarget.PlayerInfo, new HomeScreen<KZ_PlayerInfoClass> { Account = "friendly" }),
        (HomeTarget.ItemCode, new HomeScreen<KZ_ItemCodeClass> { Account = "friendly" }),
        (HomeTarget.Inheritance, new HomeScreen<KZ_InheritanceUIClass> { Account = "friendly" }),
        (HomeTarget.Assist, new HomeScreen<KZ_AssistsClass>
        {
            Button = BarButton.Quest, KeepsIcons = true, ShowsQuest = true, Prepare = QuickEntry.FindHelp,
        }),
    ];

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new LoginStep<KZ_ClientGetAllFriend>(LoginTurn.Friends, static request => request.Execute()),
        new LoginStep<KZ_ClientGetPlayerAllTitle>(LoginTurn.Titles, static request => request.Execute()) { IsDue = static _ => Data.PlayerTitleEnabled },
    ];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Thanks, Thank)];

    public override IEnumerable<(ResultTurn Turn, Func<QuestOutcome, IEnumerator> Tell)> AfterQuest => [(ResultTurn.Friends, OfferFriendship)];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Rewards the player if their character has helped others in the meantime.</summary>
    private static IEnumerator Thank()
    {
        if (Data.friendPointAdd > 0)
        {
            KZ_PresentDialogClass.SetMsg(ST.s(HelpedOthers));
            KZ_PresentDialogClass.Show(new KZ_Gift { friendPoint = Data.friendPointAdd });
            yield return KZ_PresentDialogClass.IsGone;
            Data.friendPointAdd = 0;
        }
    }

    private static IEnumerator OfferFriendship(QuestOutcome outcome)
    {
        var offer = new FriendOffer();
        yield return offer.Run();
        outcome.HasNewFriend = offer.IsSent;
        yield return 0.2f;
    }
}
