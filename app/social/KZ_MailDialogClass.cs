namespace Lanterns.App;

/// <summary>A letter, to be read.</summary>
public sealed class KZ_MailDialogClass : Window<KZ_MailDialogClass>, IWindow
{
    private const int LineWidth = 20, MostLines = 7;

    /// <summary>So much lower stands what it is about when nobody has signed it.</summary>
    private const float WithoutName = 44;

    [Child] private readonly UIFadeInOut popIn = null!;
    [Child("NameBG")] private readonly Node nameBG = null!;
    [Child("Name")] private readonly Text sender = null!;
    [Child("Subject")] private readonly Text subject = null!;
    [Child("Content")] private readonly Text content = null!;

    private float subjectY;

    public static string Layout => "MailDialogLayer";

    protected override bool KeepsBackKey => true;

    public static void Show(KZ_Mail mail)
    {
        if (CreateUI() is not { } dialog)
        {
            return;
        }
        dialog.sender.Words = mail.fromPlayerName;
        dialog.sender.Node.Active = dialog.nameBG.Active = mail.fromPlayerName.Length > 0;
        dialog.subject.Words = mail.subject;
        dialog.subject.Node.Y = dialog.subjectY - (dialog.nameBG.Active ? 0 : WithoutName);
        dialog.content.Words = StringCommand.LimitMultiLine(mail.content, LineWidth, MostLines) ?? "";
        dialog.Node.Active = true;
        dialog.popIn.ScaleEffect(0.2f, true);
    }

    public void CloseButtonClick() => DestroyUI();

    protected override void OnCreated()
    {
        base.OnCreated();
        subjectY = subject.Node.Y;
    }
}
