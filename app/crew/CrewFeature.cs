namespace Lanterns.App;

internal sealed class CrewFeature : Feature
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.CharList, new HomeScreen<KZ_CharacterListMainClass>
        {
            Button = BarButton.Characters, KeepsIcons = true, HasNews = static () => Data.FindHimts(KZ_Define.UI_HIMTS_CHAR),
        }),
        (HomeTarget.CharSell, new HomeScreen<KZ_CharacterListSellClass> { Button = BarButton.Characters, KeepsIcons = true }),
        (HomeTarget.CharOmake, new HomeScreen<KZ_CharacterListOmakeClass> { Button = BarButton.Characters, KeepsIcons = true }),
        (HomeTarget.CharOmakeStory, new HomeScreen<KZ_CharacterListOmakeClass>(static album => album.Show(true))
        {
            Button = BarButton.Characters, KeepsIcons = true,
        }),
    ];

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new LoginStep<KZ_ClientGetAllChar>(LoginTurn.Characters, static request => request.Execute())
        {
            IsDue = static entered => entered.serverCharDataTS != Data.charDataTS,
        },
        new LoginStep<KZ_ClientUpdateCharLockList>(LoginTurn.Locks, SendAllLocks)
        {
            IsDue = static _ => Data.charLockUploaded == 0,
            Done = static () => Data.charLockUploaded = 1,
        },
        new LoginStep<KZ_ClientGetCharLockList>(LoginTurn.Locks, static request => request.Execute())
        {
            // A lock taken off moments ago, of which the server does not know yet, must not come back.
            IsDue = static _ => Data.charLockData.Count == 0 && Data.charUnlockDirty.Count == 0,
        },
        new LoginStep<KZ_ClientSetParty>(LoginTurn.Party, static request =>
        {
            Data.PartyVali();
            request.Execute();
        })
        {
            IsDue = static _ => Data.partyUploaded == 0 || Data.partyChanges > 0,
            Done = static () => Data.partyUploaded = 1,
        },
    ];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Features, TellLocks)];

    private static IEnumerator TellLocks()
    {
        if (Data.charLockDirty.Count > 0 || Data.charUnlockDirty.Count > 0)
        {
            KZ_CharLockUploadClass.UpdateLoad();
        }
        yield break;
    }

    /// <summary>The server gets the whole list, whatever it knows already.</summary>
    private static void SendAllLocks(KZ_ClientUpdateCharLockList request)
    {
        Data.charLockDirty = [.. Data.charLockData];
        Data.charUnlockDirty.Clear();
        request.Execute();
    }
}
