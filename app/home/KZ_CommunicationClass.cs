namespace Lanterns.App;

/// <summary>Links to the game's pages on the web. The player's language decides which ones.</summary>
public sealed class KZ_CommunicationClass : FeatureScreen<KZ_CommunicationClass>, IWindow
{
    private const float Pause = 0.1f, LowerBar = 232;

    [Child("OfficialSiteButton")] private readonly UIFadeInOut official = null!;
    [Child("CommunitySiteButton")] private readonly UIFadeInOut community = null!;
    [Child("WikiButton")] private readonly UIFadeInOut wiki = null!;
    [Child("FbButton")] private readonly UIFadeInOut network = null!;
    [Child("TwtButton")] private readonly UIFadeInOut messages = null!;

    [Child("Ship")] private readonly Node ship = null!;

    private UIFadeInOut[] CommFadeInOut = [];
    private int high;

    public static string Layout => "CommunicationLayer";

    public static string Anchor => "Anchor (UpperCenter)";

    public void HomePageButton() => Ask(931, () => ST.sys(538) + "?id=" + KZ_GlobalData.Instance.playerData.UID);

    public void CommunitySiteClick() => Ask(935, static () => ST.sys(544));

    public void WikiButton() => Ask(936, static () => ST.sys(539));

    public void FbButton() => Ask(932, static () => ST.sys(545));

    public void TwtButton() => Game.OpenPage(ST.sys(540));

    protected override void OnCreated()
    {
        base.OnCreated();
        UIFadeInOut[] all = [official, community, wiki, network, messages];
        CommFadeInOut = KZ_ProjectSetting.Instance.localization switch
        {
            KZ_Localization.TraditionalChinese => [official, community, wiki, network],
            KZ_Localization.Japanese => [official, wiki, messages],
            _ => [official],
        };
        foreach (UIFadeInOut button in all)
        {
            (button.Node.Active, button.Node.X) = (CommFadeInOut.Contains(button), Away);
        }
        // It may have been out of reach when the game was started.
        Game.SocialNetwork?.Initialize(SetInit);
    }

    protected override void OnLateFrame()
    {
        if (high != ScreenCmd.HightUI())
        {
            high = ScreenCmd.HightUI();
            Arrange();
        }
    }

    protected override void Enter() => StartTask(Fly(Away, 0, true));

    protected override IEnumerator Leave()
    {
        yield return Fly(0, -Away, false);
        while (official.IsMove)
        {
            yield return null;
        }
    }

    private static void Ask(int question, Func<string> page) =>
        KZ_MessageDialogClass.Show(ST.sys(question), () => Game.Current.OpenPage(page()));

    private void SetInit()
    {
        KZ_Log.Log("SetInit");
        if (Game.SocialNetwork is { IsInitialized: true, IsLoggedIn: true } network)
        {
            KZ_Log.Log("Already logged in");
            KZ_Log.Log("Logged in. ID: " + network.UserId);
        }
    }

    /// <summary>A lower screen has less room above the links, and perhaps none for the ship.</summary>
    private void Arrange()
    {
        float lower = Platform.Screen.UsualHeight - high, top = 600 - lower * 0.34f, step = 230 - lower * 0.05f;
        for (int i = 0; i < CommFadeInOut.Length; i++)
        {
            CommFadeInOut[i].Node.Y = -top - step * i;
        }
        float end = top + step * (CommFadeInOut.Length - 0.5f), room = high - LowerBar - end;
        ship.Active = room > 300;
        ship.Y = -end - room / 2;
        ship.Scale = new(Math.Min(1.2f, room / 560));
    }

    /// <summary>Moves the buttons one after another.</summary>
    private IEnumerator Fly(float from, float to, bool delay)
    {
        foreach (UIFadeInOut button in CommFadeInOut)
        {
            button.MoveEffect(from, to, UIFadeInOut.DefSpeed, delay);
            yield return Pause;
        }
    }
}
