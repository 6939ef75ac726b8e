namespace Lanterns.App;

/// <summary>The workshop: its smith, who talks to the player, and the buttons to everything about items.</summary>
public sealed class KZ_AlchemyClass : FeatureScreen<KZ_AlchemyClass>, IWindow
{
    /// <summary>Who the player meets here.</summary>
    private const int Smith = 13;

    private const int FirstLine = 1101, LastLine = 1108, FirstAnswer = 1121, LastAnswer = 1130;

    private const float Apart = 0.15f, BeforeSpeech = 0.5f, LineSeconds = 10;

    /// <summary>The number of buttons without the exchange.</summary>
    private const int AlwaysOpen = 2;

    [Child("Floor/NPC")] private readonly UIFadeInOut AlchemyFadeInOut = null!;
    [Child("Floor/NPC/Figure")] private readonly CharacterPicture figure = null!;
    [Child("Speech/Bubble")] private readonly UIFadeInOut bubble = null!;
    [Child("Speech/Bubble/Text")] private readonly Text words = null!;
    [Child("Menu/AlchemyButton0{0}")] private readonly UIFadeInOut[] buttons = null!;
    [Child("Banner")] private readonly OfferBanner banner = null!;

    private float home;
    private int StringID;

    public static string Layout => "AlchemyLayer";

    private static float Outside => ScreenCmd.Outside(800);

    private static bool HasExchange => KZ_GlobalData.Instance.giftExchangeEnabled;

    private IEnumerable<UIFadeInOut> Doors => buttons.Take(HasExchange ? buttons.Length : AlwaysOpen);

    public override void Show()
    {
        base.Show();
        figure.Show(KZ_CharacterTable.Instance.GetCharDefine(Smith));
        if (HasExchange)
        {
            banner.Show(KZ_GiftExchangeTable.Instance.BannerList);
        }
    }

    /// <summary>Called when the smith is tapped. She answers at once.</summary>
    public void NPCButtonClick()
    {
        StopTask(nameof(DramaText));
        StartTask(DramaText(isAnswer: true));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        home = buttons[0].Node.X;
        bubble.Node.Active = false;
        foreach (UIFadeInOut button in buttons)
        {
            button.Node.Active = false;
        }
    }

    protected override void Enter() => StartTask(FadeInEffect());

    protected override IEnumerator Leave()
    {
        StopTask(nameof(FadeInEffect));
        StopTask(nameof(DramaText));
        bubble.ScaleHideEffect(false);
        foreach (UIFadeInOut button in Doors)
        {
            button.MoveEffect(home, Outside, UIFadeInOut.DefSpeed, false);
        }
        AlchemyFadeInOut.MoveEffect(-Outside, false);
        banner.Hide();
        yield return new Func<bool>(AlchemyFadeInOut.IsMoveEnd);
    }

    private IEnumerator FadeInEffect()
    {
        AlchemyFadeInOut.MoveEffect(-Outside, 0, UIFadeInOut.DefSpeed, false);
        foreach (UIFadeInOut button in Doors)
        {
            button.Node.Active = true;
            button.MoveEffect(Outside, home, UIFadeInOut.DefSpeed, false);
            yield return Apart;
        }
        yield return BeforeSpeech;
        // She is already talking if the player has tapped her.
        if (!bubble.Node.Active)
        {
            StartTask(DramaText(isAnswer: false));
        }
    }

    /// <summary>Says a line every ten seconds, but never the same one twice in a row.</summary>
    private IEnumerator DramaText(bool isAnswer)
    {
        while (true)
        {
            int before = StringID;
            do
            {
                StringID = isAnswer
                    ? Game.RandomForShow.Whole(FirstAnswer, LastAnswer + 1)
                    : Game.RandomForShow.Whole(FirstLine, LastLine + 1);
            }
            while (StringID == before);
            isAnswer = false;
            words.Words = ST.sys(StringID);
            bubble.Node.Active = true;
            bubble.ScaleEffect(0.1f, 1.1f, 5);
            yield return LineSeconds;
        }
    }
}
