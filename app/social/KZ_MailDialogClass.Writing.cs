namespace Lanterns.App;

/// <content>Writing a letter.</content>
public sealed partial class KZ_MailDialogClass
{
    private const int ShownWidth = 21;

    [Child("Write")] private readonly Node writing = null!;
    [Child("Write/Stamp")] private readonly Stamp addressee = null!;
    [Child("Write/Name")] private readonly Text addresseeName = null!;
    [Child("Write/SubjectButton")] private readonly TextField subjectField = null!;
    [Child("Write/ContentButton")] private readonly TextField contentField = null!;
    [Child("Write/SendButton")] private readonly Button sendButton = null!;

    private KZ_FriendData Friend = new();

    /// <summary>As typed. The field may show less of it.</summary>
    public string Subject => subjectField.Words.Trim();

    public string Content => contentField.Words.Trim();

    public static void Send(KZ_FriendData @friend) => Send(@friend, "", "");

    public static void Send(KZ_FriendData @friend, string subject, string content) => CreateUI()?.Write(@friend, subject, content);

    /// <summary>Enter moves from the subject to the text.</summary>
    public void SubjectDone() => contentField.HasFocus = true;

    public void SendButtonClick()
    {
        if (Subject.Length > 0 && Content.Length > 0)
        {
            subjectField.HasFocus = contentField.HasFocus = false;
            StartTask(ClientSendMail());
        }
    }

    protected override void OnLateFrame()
    {
        bool isReady = Subject.Length > 0 && Content.Length > 0;
        if (writing.Active && sendButton.Enabled != isReady)
        {
            sendButton.Enabled = isReady;
            sendButton.Graphic!.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(isReady ? "button-gold" : "button-disabled");
        }
    }

    private void PrepareFields()
    {
        subjectField.ShortenAtRest = static words => StringCommand.Limit(words, ShownWidth, false)!;
        contentField.BreakLines = words => contentField.Text.Break(words, contentField.Size.X - 2 * TextField.Margin);
    }

    private void Write(KZ_FriendData addressee, string subject, string content)
    {
        Friend = addressee;
        this.addressee.Show(addressee);
        addresseeName.Words = addressee.playerName;
        (subjectField.Words, contentField.Words) = (subject, content);
        Appear(isWriting: true);
    }

    /// <summary>If the letter is refused, it stays open, and the reason is shown.</summary>
    private IEnumerator ClientSendMail()
    {
        (string subject, string content) = (Subject, Content);
        var ask = new Ask<KZ_ClientSendMail>(request => request.Execute(Friend.UID, subject, content));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            LetterFlight.Begin(Friend);
            DestroyUI();
        }
    }
}
