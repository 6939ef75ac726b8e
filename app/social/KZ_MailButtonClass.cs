namespace Lanterns.App;

/// <summary>A letter in the list: its sender, subject and time.</summary>
public sealed class KZ_MailButtonClass : Component
{
    private const float MostWidth = 770;

    [Child("ButtonGraphic/Stamp")] private readonly Stamp stamp = null!;
    [Child("ButtonGraphic/Name")] private readonly Text sender = null!;
    [Child("ButtonGraphic/Subject")] private readonly Text subject = null!;
    [Child("ButtonGraphic/Time")] private readonly Text time = null!;

    public KZ_Mail MailData { get; private set; } = new();

    public void SetInfo(KZ_Mail mail)
    {
        MailData = mail;
        stamp.Show(mail.fromPlayerUID);
        sender.Words = mail.fromPlayerName;
        subject.WriteLine(mail.subject, MostWidth);
        // In the player's time zone.
        DateTime sent = Game.Clock.Now + (DateTime.UnixEpoch.AddSeconds(mail.time) - Game.Clock.UtcNow);
        time.Words = sent.DayAndTime();
    }
}
