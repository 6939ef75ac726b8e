namespace Lanterns.App;

/// <summary>The characters of whom the player may choose one for free.</summary>
public sealed class KZ_GachaExchangeClass : Window<KZ_GachaExchangeClass>, IWindow
{
    private const int Explanation = 617, Welcome = 618, NoneLeft = 619, Question = 1240;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Text")] private readonly Text explanation = null!;
    [Child("Count")] private readonly Text count = null!;
    [Child("Time")] private readonly Node time = null!;
    [Child("Time/Left")] private readonly Countdown left = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;

    private int gachaType;

    public static string Layout => "GachaExchangeLayer";

    protected override bool KeepsBackKey => true;

    private KZ_GachaInfo Info => KZ_GachaList.Instance.Find(gachaType);

    public void Show(KZ_GachaInfo info)
    {
        gachaType = info.type;
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        explanation.Words = ST.sys(Explanation);
        count.Words = $"{Math.Max(0, info.ChoicesLeft)}";
        time.Active = info.endTime.Length > 0;
        if (time.Active)
        {
            left.Until(ServerTime.Read(info.endTime));
        }
        int[] people = [.. info.selectableGiftCharList];
        list.Show(people, static (cell, id) => cell.Get<KZ_GachaExchangeButtonClass>()!.SetInfo(id));
        list.OnTap("SystemButton", i => Ask(people[i]));
        list.OnTap("CharButton", i => Tell(people[i]));
    }

    public void BackButtonClick() => DestroyUI();

    private static void Tell(int id)
    {
        if (KZ_CharStatusClass.instance == null)
        {
            KZ_CharStatusClass.Introduce(id);
        }
    }

    private void Ask(int id)
    {
        if (Info.ChoicesLeft < 1)
        {
            KZ_MessageClass.ShowSys(NoneLeft);
        }
        else
        {
            KZ_MessageDialogClass.Show($"{ST.sys(Question)}\n\n{ST.s(ST.CHAR_NAME + id)}", () => StartTask(Choose(id)));
        }
    }

    private IEnumerator Choose(int id)
    {
        KZ_GachaInfo info = Info;
        var ask = new Ask<KZ_ClientSelectableGachaGift>(request => request.Execute(info.type, info.ID, info.startTime, id))
        {
            Refused = static reply => KZ_MessageClass.Show(reply.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Welcome);
        }
        if (ask.IsAnswered)
        {
            KZ_GachaMainExClass.instance?.RefreshGachaExchange(0);
            DestroyUI();
        }
    }
}
