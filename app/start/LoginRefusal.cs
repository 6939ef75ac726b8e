namespace Lanterns.App;

/// <summary>Why the server doesn't let a player in. Reading it leads back to the title.</summary>
internal static class LoginRefusal
{
    private const int NoticeTitle = 934;

    /// <summary>Asks whether new players are let in.</summary>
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
        // At a festival the next one has an account of their own.
        else if (request is KZ_ClientEnterGame { isUnknown: true } && KZ_ProjectSetting.Instance.liveEventUID == 0)
        {
            KZ_MessageDialogClass.Show(ST.sys(KZ_TitleClass.NoSavedGame), AskAgain, KZ_MessageDialogClass.BackTitleFunc);
        }
        else
        {
            KZ_MessageDialogClass.Show(request.promptMsg, null, KZ_MessageDialogClass.BackTitleFunc);
        }
    }

    /// <summary>Whoever lost the account to another device would lose the way back too.</summary>
    private static void AskAgain() => KZ_MessageDialogClass.Show(
        ST.sys(KZ_TitleClass.StartAnew),
        static () =>
        {
            KZ_TitleClass.ForgetGame();
            KZ_MessageDialogClass.BackTitleFunc();
        },
        KZ_MessageDialogClass.BackTitleFunc);
}
