namespace Lanterns.App;

/// <summary>Lets the player in: what is asked for, and in which order.</summary>
/// <param name="owner">who waits for it</param>
internal sealed class Login(Component owner)
{
    private const int AccountHasMoved = 1302000;

    /// <summary>Also asks for the list of files: what comes later may need one of them.</summary>
    public bool RefreshesFiles { get; init; }

    /// <summary>The way may go on. It stays false when the player is led back to the title.</summary>
    public bool IsOver { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public IEnumerator Run()
    {
        // Over all that is asked for: it would blink between two questions.
        using Hold overlay = KZ_ConnectingMsgClass.Show(owner);
        var enter = new Ask<KZ_ClientEnterGame>(static request => request.Execute())
        {
            IsStep = true,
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
