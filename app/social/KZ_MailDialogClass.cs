namespace Lanterns.App;

/// <summary>Shows a letter, or lets the player write one: see "KZ_MailDialogClass.Writing.cs".</summary>
public sealed partial class KZ_MailDialogClass : Window<KZ_MailDialogClass>, IWindow
{
    private const int LineWidth = 20, ThrownAway = 509;

    /// <summary>The room below the last line of a letter that is longer than the paper.</summary>
    private const float Margin = 30;

    /// <summary>How much lower the subject is when there is no sender.</summary>
    private const float WithoutName = 34;

    /// <summary>The font size of a subject with several lines.</summary>
    private const float SmallSubject = 36;

    [Child] private readonly UIFadeInOut popIn = null!;
    [Child("Read")] private readonly Node reading = null!;
    [Child("Read/Stamp")] private readonly Stamp stamp = null!;
    [Child("Read/Name")] private readonly Text sender = null!;
    [Child("Read/Subject")] private readonly Text subject = null!;
    [Child("Read/Paper")] private readonly ScrollArea paper = null!;
    [Child("Read/Paper/Content/Words")] private readonly Text content = null!;
    [Child("Read/DeleteButton")] private readonly Node deleteButton = null!;
    [Child("Read/ConfirmFriend")] private readonly Node confirmFriend = null!;

    private KZ_Mail MailData = new();
    private Action? Callback;
    private float subjectY, subjectSize;

    public static string Layout => "MailDialogLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    protected override bool KeepsBackKey => true;

    /// <param name="callback">called when the player deletes the letter</param>
    public static void Show(KZ_Mail mail, Action? callback = null) => CreateUI()?.Open(mail, callback);

    public void CloseButtonClick() => DestroyUI();

    public void DeleteButtonClick() => StartTask(ClientDeleteMail());

    /// <summary>Opens the friend requests, since a stranger who writes has often sent one.</summary>
    public void ConfirmFriendButtonClicked()
    {
        DestroyUI();
        KZ_MainButtonBarClass.ToFriendRequest();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        (subjectY, subjectSize) = (subject.Node.Y, subject.Size);
        PrepareFields();
    }

    private void Open(KZ_Mail mail, Action? callback)
    {
        (MailData, Callback) = (mail, callback);
        bool isSigned = mail.fromPlayerName.Length > 0;
        sender.Words = mail.fromPlayerName;
        sender.Node.Active = stamp.Node.Active = isSigned;
        stamp.Show(mail.fromPlayerUID);
        subject.Words = mail.subject;
        subject.Size = StringCommand.GetLimit(mail.subject) > 2 * LineWidth ? SmallSubject : subjectSize;
        subject.Node.Y = subjectY + (isSigned ? 0 : WithoutName);
        content.Words = StringCommand.Unescape(mail.content);
        paper.ContentLength = (content.Extent.Y + Margin) / 1000;
        paper.Value = 0;
        deleteButton.Active = mail.mailUID > 0;
        confirmFriend.Active = mail.fromPlayerUID > 0 && Data.friendRequest > 0 && !Data.CheckFriend(mail.fromPlayerUID);
        Appear(isWriting: false);
    }

    private void Appear(bool isWriting)
    {
        (reading.Active, writing.Active) = (!isWriting, isWriting);
        Node.Active = true;
        popIn.ScaleEffect(0.2f, true);
    }

    private IEnumerator ClientDeleteMail()
    {
        var ask = new Ask<KZ_ClientDeleteMail>(request => request.Execute(MailData.mailUID)) { IsStep = true };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            Callback?.Invoke();
            KZ_MessageClass.ShowSys(ThrownAway);
            DestroyUI();
        }
    }
}
