namespace Lanterns.App;

/// <summary>Shows why the server doesn't let the player in. Closing it leads back to the title.</summary>
internal static class LoginRefusal
{
    private const int NoticeTitle = 934, StartHere = 933;

    /// <summary>Asks whether the server accepts new players.</summary>
    public static Ask<KZ_ClientCheckServer> CheckServer() => new(static request => request.Execute())
    {
        IsStep = true,
        Cancelled = KZ_MessageDialogClass.BackTitleFunc,
        Refused = Show,
    };

    public static void Show<T>(T request)
        where T : KZ_Client, IWithNotice
    {
        if (request.showNotice)
        {
            KZ_NoticeMainClass.CreateUI()?.ShowSystemNotice(
                request.notice ?? new() { title = ST.sys(NoticeTitle), content = request.promptMsg });
        }
        // At a festival the next visitor brings another account, so there is no reason to start anew.
        else if (request is KZ_ClientEnterGame { isUnknown: true } && KZ_ProjectSetting.Instance.liveEventUID == 0)
        {
            KZ_MessageDialogClass.Show($"{request.promptMsg}\n{ST.sys(StartHere)}", AskAgain, KZ_MessageDialogClass.BackTitleFunc);
        }
        else
        {
            KZ_MessageDialogClass.Show(request.promptMsg, null, KZ_MessageDialogClass.BackTitleFunc);
        }
    }

    /// <summary>Starting anew also deletes what could bring a moved account back, so it is asked twice.</summary>
    private static void AskAgain() => KZ_MessageDialogClass.AskLoss(
        ST.sys(KZ_TitleClass.StartAnew),
        static () =>
        {
            KZ_TitleClass.ForgetGame();
            KZ_MessageDialogClass.BackTitleFunc();
        },
        KZ_MessageDialogClass.BackTitleFunc);
}
