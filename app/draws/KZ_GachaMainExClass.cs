namespace Lanterns.App;

/// <summary>
/// The gacha screen. There are several kinds of lanterns, each with a tab, banners of the characters in them, and a price.
/// </summary>
public sealed partial class KZ_GachaMainExClass : FeatureScreen<KZ_GachaMainExClass>, IWindow
{
    [Child("TitleBar")] private readonly KZ_GachaTitleClass titles = null!;
    [Child("InfoLayer")] private readonly KZ_GachaBannerClass banners = null!;
    [Child("GacheExchangeInfo")] private readonly ChoiceBar choice = null!;
    [Child("Button")] private readonly Node buttons = null!;
    [Child("Button/OnceButton")] private readonly DrawButton once = null!;
    [Child("Button/ManyButton")] private readonly DrawButton many = null!;
    [Child("PlayerInfo/Anchor")] private readonly UIFadeInOut playerInfo = null!;
    [Child("PlayerInfo/Anchor/PriceInfo{0}")] private readonly Purse[] purses = null!;
    [Child("Empty")] private readonly Node empty = null!;

    public static string Layout => "GachaExLayer";

    /// <summary>The type of the chosen lanterns.</summary>
    public int GachaType { get; private set; } = 1;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private KZ_GachaInfo Info => KZ_GachaList.Instance.Find(GachaType);

    public void SelectGacha(int gachaType, bool buttonEffect)
    {
        GachaType = gachaType;
        KZ_GachaInfo info = Info;
        bool isForStones = LanternPrice.IsForStones(info);
        int count = LanternPrice.ManyOf(info);
        Currency currency = LanternPrice.CurrencyOf(info, false);
        buttons.Active = true;
        string? cheap = !isForStones ? null
            : Data.freeGacha > 0 ? "Draws/Free"
            : Data.dailyFirstGacha ? "Draws/TodaysFirst"
            : null;
        string? promise = isForStones ? "Draws/Promise" : null;
        once.Show(1, currency, LanternPrice.Today(info, 1, false), cheap, buttonEffect);
        many.Show(LanternPrice.Written(info, count), currency, LanternPrice.Of(info, count, false), promise, buttonEffect);
        RefreshGachaExchange(0);
        LoadPlayerInfo(buttonEffect);
    }

    public void RefreshGachaExchange(int bannerIndex) => choice.Show(Info, bannerIndex);

    /// <summary>Shows the screen again after the drawn characters were revealed.</summary>
    public void ShowFromEffect()
    {
        KZ_TopBarClass.instance?.Hide();
        Node.Active = true;
        SelectGacha(GachaType, false);
    }

    public void GachaExchangeButtonClick() => KZ_GachaExchangeClass.CreateUI()?.Show(Info);

    protected override void Enter()
    {
        KZ_TopBarClass.instance?.Hide();
        titles.Node.Active = banners.Node.Active = buttons.Active = choice.Node.Active = playerInfo.Node.Active = false;
        StartTask(LoadList());
    }

    protected override IEnumerator Leave()
    {
        KZ_GachaExchangeClass.DestroyUI();
        yield break;
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        KZ_TopBarClass.instance?.Show();
    }

    /// <summary>Shows how much the player has of each currency that pays for the chosen lanterns.</summary>
    private void LoadPlayerInfo(bool slides)
    {
        const float Apart = 400, Below = -150;
        KZ_GachaInfo info = Info;
        bool takesTickets = info.useTicket && LanternPrice.IsForStones(info);
        playerInfo.Node.Active = true;
        for (int i = 0; i < purses.Length; i++)
        {
            purses[i].Node.Active = i == 0 || takesTickets;
            purses[i].Node.X = takesTickets ? (i - 0.5f) * Apart : 0;
            purses[i].Show(LanternPrice.CurrencyOf(info, i == 1));
        }
        if (slides)
        {
            playerInfo.MoveEffectV(Below, 0, UIFadeInOut.DefSpeed, true);
        }
    }

    private IEnumerator LoadList()
    {
        uint patch = Data.patchTS;
        var ask = new Ask<KZ_ClientGetGachaList>(static request => request.Execute()) { IsStep = true };
        yield return ask.Run();
        if (Data.patchTS != patch)
        {
            KZ_HomeMainClass.instance?.CheckPatchFileUpdate();
        }
        KZ_GachaInfo[] offered = [.. KZ_GachaList.Instance.infoList.Where(static info => info.IsOffered())];
        yield return FetchPictures(offered);
        Game.Stage.FadeOut(Node);
        empty.Active = offered.Length == 0;
        titles.Node.Active = banners.Node.Active = offered.Length > 0;
        if (offered.Length > 0)
        {
            titles.BuildTitleIcon(offered);
            KZ_TutorialClass.Gacha(0);
        }
        else
        {
            buttons.Active = choice.Node.Active = playerInfo.Node.Active = false;
        }
    }

    /// <summary>Downloads missing pictures. Those that fail are replaced by the game's own.</summary>
    private IEnumerator FetchPictures(KZ_GachaInfo[] offered)
    {
        string[] missing = [.. offered.SelectMany(static info => info.bannerList.Prepend(info.buttonIcon)).Distinct()
            .Where(static name => name.Length > 0 && !KZ_ImageLoader.IsHere(name))];
        if (missing.Length > 0)
        {
            using Hold overlay = KZ_ConnectingMsgClass.Show(this);
            foreach (string name in missing)
            {
                yield return new KZ_ImageLoader().Load(name);
            }
        }
    }
}
