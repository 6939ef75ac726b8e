using System.Globalization;

namespace Lanterns.App;

/// <summary>The shortcuts at both sides of home, with what waits behind them. They fly in and out with it.</summary>
public sealed partial class KZ_ShortCutClass : Window<KZ_ShortCutClass>, IWindow
{
    private const float Place = 480, Highest = -284, Step = 150, Pause = 0.15f, LeaveSpeed = 5000;

    [Child("Notice")] private readonly UIFadeInOut NoticeFadeInOut = null!;
    [Child("Friend")] private readonly UIFadeInOut FriendFadeInOut = null!;
    [Child("Present")] private readonly UIFadeInOut PresentFadeInOut = null!;

    /// <summary>The ones shown now, from top to bottom.</summary>
    private UIFadeInOut[] Left = [], Right = [];

    public static string Layout => "ShortCutLayer";

    public static string Anchor => "Anchor (UpperCenter)";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Show()
    {
        Node.Active = true;
        (Left, Right) = (Hang(-1), Hang(1));
        NoticeFadeInOut.Node.Find("Himts")!.Active = HasFreshNews();
        StartTask(LoadPointEvent());
        StartTask(LoadRaidBoss());
        StartTask(ShortCut());
    }

    /// <summary>Icons that are still flying in turn around.</summary>
    public void Hide()
    {
        StopTask(nameof(ShortCut));
        foreach (UIFadeInOut icon in (UIFadeInOut[])[.. Right, .. Left, PointEventFadeInOut, RaidBossFadeInOut])
        {
            icon.MoveEffect(icon.Node.X, Math.Sign(icon.Node.X) * ScreenCmd.Outside(1000), LeaveSpeed, false);
        }
    }

    public bool IsEffectEnd() => FriendFadeInOut.IsMoveEnd();

    public void NotictClick() => KZ_MainButtonBarClass.instance?.NoticeButtonClick();

    public void LoginBonusClick()
    {
        if (KZ_LoginBonusClass.instance == null)
        {
            KZ_LoginBonusClass.CreateUI()?.Show();
        }
    }

    protected override void OnStart()
    {
        StartTask(SendGetPresentCount());
        StartTask(SendGetAllFriendRequest());
    }

    /// <summary>
    /// Hangs the icons of one side below one another. The pictures of events aren't among them: they have their button inside,
    /// and a place of their own.
    /// </summary>
    private UIFadeInOut[] Hang(int side)
    {
        UIFadeInOut[] all = [.. Node.GetAll<UIFadeInOut>().Where(icon => icon.Get<Button>() != null && icon.Node.X > 0 == side > 0)];
        foreach (UIFadeInOut icon in all)
        {
            icon.Node.Active = ShownBy.Allows(icon.Node);
        }
        UIFadeInOut[] shown = [.. all.Where(static icon => icon.Node.Active)];
        for (int i = 0; i < shown.Length; i++)
        {
            shown[i].Node.Position = new(side * ScreenCmd.Outside(1100), Highest - i * Step, 0);
        }
        return shown;
    }

    private static void ShowCount(UIFadeInOut icon, int count)
    {
        Node badge = icon.Node.Find("CountBG")!;
        badge.Active = count > 0;
        badge.Find<Text>("TextMesh")!.Words = count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Without a count there is no badge. That needs no message: the player hasn't asked for it.</summary>
    private static void Ignore(KZ_Client request) => KZ_Log.Error($"{request.url} was refused: {request.promptMsg}");

    /// <summary>Something that began in the last two days and isn't over.</summary>
    private static bool HasFreshNews()
    {
        DateTime now = ServerTime.Now;
        return KZ_NoticeTable.Instance.noticeMap.Exists(notice => notice.IsNew &&
            Announced.IsOn(notice.startTime, notice.endTime) && ServerTime.Read(notice.startTime) >= now.AddDays(-2));
    }

    private IEnumerator ShortCut()
    {
        for (int i = 0; i < Math.Max(Left.Length, Right.Length); i++)
        {
            foreach (UIFadeInOut icon in Left.Skip(i).Take(1).Concat(Right.Skip(i).Take(1)))
            {
                int side = Math.Sign(icon.Node.X);
                icon.MoveEffect(side * ScreenCmd.Outside(800), side * Place, UIFadeInOut.DefSpeed, true);
            }
            yield return Pause;
        }
    }

    private IEnumerator SendGetPresentCount()
    {
        yield return new Ask<KZ_ClientGetGiftCount>(static request => request.Execute())
        {
            IsStep = true,
            StartsQuietly = true,
            Refused = Ignore,
        }.Run();
        ShowCount(PresentFadeInOut, Data.giftCount);
    }

    private IEnumerator SendGetAllFriendRequest()
    {
        var ask = new Ask<KZ_ClientGetAllFriendRequestCount>(static request => request.Execute()) { StartsQuietly = true, Refused = Ignore };
        yield return ask.Run();
        Data.friendRequest = ask.Reply?.requestCount ?? Data.friendRequest;
        ShowCount(FriendFadeInOut, Data.friendRequest);
    }
}
