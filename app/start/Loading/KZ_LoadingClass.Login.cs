namespace Lanterns.App;

/// <content>The login: what is asked for, and in which order.</content>
public sealed partial class KZ_LoadingClass
{
    private const int AccountHasMoved = 1302000;

    private bool hasCharacters;

    /// <summary>What a login asks for after the player was let in. A new feature adds its line.</summary>
    private LoginStep[] Steps =>
    [
        new LoginStep<KZ_ClientGetLoginGiftTable>(static request => request.Execute())
        {
            IsDue = static () => KZ_LoginGiftTable.Instance is var table &&
                (table.loginGift.month != Data.curMonth || table.md5 != Data.md5LoginGift),
        },
        new LoginStep<KZ_ClientGetWelcomeBackGiftTable>(static request => request.Execute())
        {
            IsDue = static () => Data.md5WelcomeBackGift.Length > 0 &&
                Data.md5WelcomeBackGift != KZ_WelcomeBackGiftTable.Instance.md5,
        },
        new LoginStep<KZ_ClientGetAllFriend>(static request => request.Execute()),
        new LoginStep<KZ_ClientGetAllChar>(static request => request.Execute()) { IsDue = () => !hasCharacters },
        new LoginStep<KZ_ClientUpdateCharLockList>(SendAllLocks)
        {
            IsDue = static () => Data.charLockUploaded == 0,
            Done = static () => Data.charLockUploaded = 1,
        },
        new LoginStep<KZ_ClientGetCharLockList>(static request => request.Execute())
        {
            IsDue = static () => Data.charLockData.Count == 0,
        },
        new LoginStep<KZ_ClientSetParty>(static request => request.Execute())
        {
            IsDue = static () => Data.partyUploaded == 0,
            Done = static () => Data.partyUploaded = 1,
        },
    ];

    private IEnumerator EnterGame()
    {
        loadingUI.Active = false;
        var enter = new Ask<KZ_ClientEnterGame>(static request => request.Execute())
        {
            IsStep = true,
            KeepsOverlay = true,
            Cancelled = KZ_MessageDialogClass.BackTitleFunc,
            Refused = LoginRefusal.Show,
        };
        yield return enter.Run();
        if (enter.Reply is not { } entered)
        {
            yield break;
        }
        if (entered.isBackendInheritance)
        {
            KZ_MessageDialogClass.Show(ST.s(AccountHasMoved), null, KZ_MessageDialogClass.BackTitleFunc, true);
            yield break;
        }
        KZ_PushMsgManager.Instance.Initialize();
        KZ_NoticeTable.Instance.Refresh(Data.md5Notice);
        KZ_BannerTable.Instance.Refresh(Data.md5Banner);
        KZ_GachaBannerDefine.Instance.Refresh(Data.md5GachaBanner);
        KZ_ShopBannerDefine.Instance.Refresh(Data.md5ShopBanner);
        hasCharacters = entered.serverCharDataTS == Data.charDataTS;
        foreach (LoginStep step in Steps)
        {
            if (step.IsDue())
            {
                yield return step.Run();
                if (!step.IsOver)
                {
                    yield break;
                }
            }
        }
        KZ_ConnectingMsgClass.HideImmediately();
        loadingUI.Active = true;
        yield return new Func<bool>(static () =>
            KZ_CharacterTable.Instance.loaded && KZ_LevelTable.Instance.loaded && KZ_PlayerRankTable.Instance.loaded);
        var refresh = new PatchRefresh();
        yield return refresh.Run();
        if (refresh.IsValid)
        {
            yield return TipsWait();
            Game.World.LoadScene(Downloads.HomeScene);
        }
    }

    /// <summary>The server gets the whole list, whatever it knows already.</summary>
    private static void SendAllLocks(KZ_ClientUpdateCharLockList request)
    {
        Data.charLockDirty = [.. Data.charLockData];
        Data.charUnlockDirty.Clear();
        request.Execute();
    }
}
