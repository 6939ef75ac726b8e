using System.Globalization;

namespace Lanterns.App;

/// <summary>The shortcuts at both sides of home, with what waits behind them. They fly in and out with it.</summary>
public sealed partial class KZ_ShortCutClass : Window<KZ_ShortCutClass>, IWindow
{
    private const float Outside = 1100, Place = 480, Step = 150, Pause = 0.15f, LeaveSpeed = 5000;

    [Child("Notice")] private readonly UIFadeInOut NoticeFadeInOut = null!;
    [Child("Friend")] private readonly UIFadeInOut FriendFadeInOut = null!;
    [Child("Present")] private readonly UIFadeInOut PresentFadeInOut = null!;
    [Child("InGameShop")] private readonly UIFadeInOut InGameShopFadeInOut = null!;
    [Child("LoginBonus")] private readonly UIFadeInOut LoginBonusFadeInOut = null!;
    [Child("Achievement")] private readonly UIFadeInOut AchievementFadeInOut = null!;
    [Child("Airship")] private readonly UIFadeInOut AirshipFadeInOut = null!;
    [Child("TicTacToa")] private readonly UIFadeInOut TicTacToaFadeInOut = null!;

    public static string Layout => "ShortCutLayer";

    public static string Anchor => "Anchor (UpperCenter)";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private UIFadeInOut[] Right =>
        [NoticeFadeInOut, FriendFadeInOut, PresentFadeInOut, InGameShopFadeInOut];

    private UIFadeInOut[] Left => [AchievementFadeInOut, LoginBonusFadeInOut, AirshipFadeInOut, TicTacToaFadeInOut];

    public void Show()
    {
        Node.Active = true;
        AchievementFadeInOut.Node.Active = Data.achievementEnabled;
        AirshipFadeInOut.Node.Active = Data.airshipEnabled;
        TicTacToaFadeInOut.Node.Active = KZ_TicTacToaClass.HasPage;
        for (int i = 0; i < Right.Length; i++)
        {
            Right[i].Node.Position = new(Outside, NoticeFadeInOut.Node.Y - i * Step, 0);
        }
        float top = AchievementFadeInOut.Node.Y;
        foreach (UIFadeInOut icon in Left.Where(static icon => icon.Node.Active))
        {
            icon.Node.Position = new(-Outside, top, 0);
            top -= Step;
        }
        NoticeFadeInOut.Node.Find("Himts")!.Active = HasFreshNews();
        StartTask(LoadPointEvent());
        StartTask(LoadRaidBoss());
        StartTask(ShortCut());
    }

    /// <summary>Whatever is still on its way in turns round.</summary>
    public void Hide()
    {
        StopTask(nameof(ShortCut));
        foreach (UIFadeInOut icon in (UIFadeInOut[])[.. Right, .. Left, PointEventFadeInOut, RaidBossFadeInOut])
        {
            icon.MoveEffect(icon.Node.X, Math.Sign(icon.Node.X) * 1000, LeaveSpeed, false);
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

    public void TicTacToaClick() => KZ_TicTacToaClass.CreateUI()?.Show();

    protected override void OnStart()
    {
        StartTask(SendGetPresentCount());
        StartTask(SendGetAllFriendRequest());
    }

    private static void ShowCount(UIFadeInOut icon, int count)
    {
        Node badge = icon.Node.Find("CountBG")!;
        badge.Active = count > 0;
        badge.Find<Text>("TextMesh")!.Words = count.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>Something that began in the last two days and isn't over.</summary>
    private static bool HasFreshNews()
    {
        DateTime now = ServerTime.Now;
        return KZ_NoticeTable.Instance.noticeMap.Exists(notice => notice.IsNew &&
            Announced.IsOn(notice.startTime, notice.endTime) && ServerTime.Read(notice.startTime) >= now.AddDays(-2));
    }

    private IEnumerator ShortCut()
    {
        UIFadeInOut[][] waves =
        [
            [NoticeFadeInOut],
            [FriendFadeInOut, AchievementFadeInOut],
            [PresentFadeInOut, LoginBonusFadeInOut],
            [InGameShopFadeInOut, AirshipFadeInOut, TicTacToaFadeInOut],
        ];
        foreach (UIFadeInOut[] wave in waves)
        {
            foreach (UIFadeInOut icon in wave)
            {
                int side = Math.Sign(icon.Node.X);
                icon.MoveEffect(side * 800, side * Place, UIFadeInOut.DefSpeed, true);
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
        }.Run();
        ShowCount(PresentFadeInOut, Data.giftCount);
    }

    private IEnumerator SendGetAllFriendRequest()
    {
        var ask = new Ask<KZ_ClientGetAllFriendRequestCount>(static request => request.Execute()) { StartsQuietly = true };
        yield return ask.Run();
        Data.friendRequest = ask.Reply?.requestCount ?? Data.friendRequest;
        ShowCount(FriendFadeInOut, Data.friendRequest);
    }
}
