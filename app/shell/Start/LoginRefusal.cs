namespace Lanterns.App;

/// <summary>Why the server doesn't let a player in. Reading it leads back to the title.</summary>
internal static class LoginRefusal
{
    private const int NoticeTitle = 934;

    public static void Show<T>(T request)
        where T : KZ_Client, IWithNotice
    {
        // A notice is longer than the server's message, and has a title.
        string text = !request.showNotice ? request.promptMsg
            : request.notice is { } notice ? $"{notice.title}\n\n{notice.content}"
            : $"{ST.sys(NoticeTitle)}\n\n{request.promptMsg}";
        KZ_MessageDialogClass.Show(text, null, KZ_MessageDialogClass.BackTitleFunc);
    }
}
