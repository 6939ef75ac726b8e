namespace Lanterns.App;

/// <summary>Logs the player in, and then requests all that the game needs, in its order.</summary>
/// <param name="owner">the component that waits for it</param>
internal sealed class Login(Component owner)
{
    private const int AccountHasMoved = 1302000;

    /// <summary>Also fetches the list of files, since later steps may need a file.</summary>
    public bool RefreshesFiles { get; init; }

    /// <summary>The login has succeeded. Stays false when the player is sent back to the title.</summary>
    public bool IsOver { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public IEnumerator Run()
    {
        // One overlay for all requests, or it would blink between them.
        using Hold overlay = KZ_ConnectingMsgClass.Show(owner);
        var enter = new Ask<KZ_ClientEnterGame>(static request => request.Execute())
        {
            IsStep = true,
            Before = PaidQuest.FindOut,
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
        // From here on the player sees what became of requests that were given up.
        Game.Own<Unanswered>().Clear();
        Game.Own<Features>().ReadLogin(entered.Reply);
        KZ_PushMsgManager.Instance.Initialize();
        KZ_NoticeTable.Instance.Refresh(Data.md5Notice);
        if (RefreshesFiles)
        {
            var refresh = new PatchRefresh();
            yield return refresh.Run();
            if (!refresh.IsValid)
            {
                yield break;
            }
        }
        KZ_BannerTable.Instance.Refresh(Data.md5Banner);
        KZ_GachaBannerDefine.Instance.Refresh(Data.md5GachaBanner);
        KZ_ShopBannerDefine.Instance.Refresh(Data.md5ShopBanner);
        foreach (LoginStep step in Game.Own<Features>().LoginSteps)
        {
            if (step.IsDue(entered))
            {
                yield return step.Run();
                if (!step.IsOver)
                {
                    yield break;
                }
            }
        }
        IsOver = true;
    }
}
