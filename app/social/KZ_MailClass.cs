namespace Lanterns.App;

/// <summary>The player's letters. As in a chat, the newest is at the bottom, where the list starts.</summary>
public sealed class KZ_MailClass : FeatureScreen<KZ_MailClass>, IWindow
{
    [Child("ScrollableArea")] private readonly ListView MailList = null!;
    [Child("CountBox/TextCount")] private readonly Text TextMeshCount = null!;

    public static string Layout => "MailLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void WriteButtonClick() => KZ_MainButtonBarClass.ToFriend();

    public void BuildList()
    {
        MailList.Show(Data.mailList, static (cell, mail) => cell.Get<KZ_MailButtonClass>()!.SetInfo(mail), stays: true);
        Data.newMailCount = Data.mailList.Count;
        TextMeshCount.Write($"{Data.mailList.Count}");
    }

    protected override void Enter()
    {
        Node.X = Away;
        StartTask(ClientGetAllMail());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        MailList.Tapped = i => KZ_MailDialogClass.Show(Data.mailList[i], BuildList);
    }

    private IEnumerator ClientGetAllMail()
    {
        int last = Data.mailList.LastOrDefault()?.mailUID ?? 0;
        Ask<KZ_ClientGetMailAfterID> ask = ListAsk.For<KZ_ClientGetMailAfterID>(request => request.Execute(last));
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        Data.unreadMail = 0;
        BuildList();
        if (Data.mailList.Count > 0)
        {
            MailList.GoTo(Data.mailList.Count - 1);
        }
        base.Enter();
        if (Data.mailList.Exists(static mail => mail.fromPlayerUID != 0 && !Data.CheckFriend(mail.fromPlayerUID)))
        {
            // If the sender has become a friend in the meantime, this loads their face.
            yield return new Ask<KZ_ClientGetAllFriend>(static request => request.Execute()) { IsStep = true, IsQuiet = true }.Run();
            MailList.Refresh();
        }
    }
}
