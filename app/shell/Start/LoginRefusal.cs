namespace Lanterns.App;

/// <summary>Why the server doesn't let a player in. Reading it leads back to the title.</summary>
internal static class LoginRefusal
{
    private const int NoticeTitle = 934;

    public static void Show<T>(T request)
        where T : KZ_Client, IWithNotice
    {
        if (request.showNotice)
        {
            KZ_NoticeMainClass.CreateUI();
            KZ_NoticeMainClass.instance?.ShowSystemNotice(
                request.notice ?? new() { title = ST.sys(NoticeTitle), content = request.promptMsg });
        }
        else
        {
            KZ_MessageDialogClass.Show(request.promptMsg, null, KZ_MessageDialogClass.BackTitleFunc);
        }
    }
}
