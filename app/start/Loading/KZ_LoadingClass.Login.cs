namespace Lanterns.App;

/// <content>The login: what is asked for, and in which order.</content>
public sealed partial class KZ_LoadingClass
{
    private const int AccountHasMoved = 1302000;

    private IEnumerator EnterGame()
    {
        loadingUI.Active = false;
        // Over all that is asked for: it would blink between two questions.
        using Hold overlay = KZ_ConnectingMsgClass.Show(this);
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
        KZ_PushMsgManager.Instance.Initialize();
        KZ_NoticeTable.Instance.Refresh(Data.md5Notice);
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
        overlay.Dispose();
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
}
