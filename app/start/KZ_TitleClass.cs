namespace Lanterns.App;

/// <summary>The title: waits for the account and the texts, and lets the player in.</summary>
public sealed partial class KZ_TitleClass : Component
{
    private const string Music = "BGM/Title";
    private const int Rings = 3;

    [Child("TitleLayer/Title")] private readonly TextureQuad gameName = null!;
    [Child("TitleLayer/Effect{0}")] private readonly UIFadeInOut[] EffectFadeInOut = null!;
    [Child("TitleLayer/LoadingUIPrefab")] private readonly Node LoadingUIPrefab = null!;
    [Child("TitleLayer/StartButton")] private readonly Node StartButton = null!;
    [Child("LanguageButton")] private readonly Node LanguageButton = null!;
    [Child("KZPlayerID")] private readonly Text PlayerID = null!;
    [Child("KZClientVersion")] private readonly Text version = null!;
    [Child("DebugNotice2")] private readonly DebugNotice debugNotice = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static bool IsJapanese => KZ_ProjectSetting.Instance.localization == KZ_Localization.Japanese;

    /// <summary>Lets the player in, once everything is loaded.</summary>
    public void StarButtonClick()
    {
        if (Data.started && KZ_ProjectSetting.Instance.liveEventUID != 0)
        {
            KZ_LiveEventDialogClass.CreateUI()?.Show();
        }
        else if (Data.started && IsJapanese && Data.playerData.UID == 0)
        {
            KZ_DeclarDialogClass.CreateUI()?.Show(StartGame);
        }
        else if (Data.started)
        {
            StartGame();
        }
    }

    public void StartGame()
    {
        StartButton.Active = false;
        StartTask(StartEffect());
    }

    public void RefreshPlayerUID()
    {
        PlayerID.Words = "ID: " + Data.playerData.UID;
        PlayerID.Node.Active = Data.playerData.UID != 0;
    }

    public void RefreshDebugNotice() => debugNotice.Refresh();

    protected override void OnCreated() => Game.FramesPerSecond = 45;

    protected override void OnStart()
    {
        StartButton.Active = false;
        foreach (UIFadeInOut effect in EffectFadeInOut)
        {
            effect.Node.Active = false;
        }
        version.Words = "Version " + (IsJapanese ? KZ_Define.CLIENT_VERSION_STR_JP : KZ_Define.CLIENT_VERSION_STR);
        LanguageButton.Active = MayChooseLanguage;
        gameName.Texture = Game.Assets.Texture("Place/Logo" + KZ_Define.GetLocalizationPath());
        JX_BGMClass.instance?.Play(Music);
        OpenSocialNetwork();
        StartTask(WaitDataAndStart());
    }

    protected override void OnDestroyed() => Game.Assets.ReleaseUnused();

    private IEnumerator WaitDataAndStart()
    {
        yield return new Func<bool>(static () => Data.started && KZ_StringTable.Instance.loaded);
        Data.purchaseLogChecked = false;
        RefreshPlayerUID();
        RefreshDebugNotice();
        AskToResume();
        yield return 0.2f;
        StartButton.Active = EffectFadeInOut[0].Node.Active = true;
        LoadingUIPrefab.Active = false;
    }

    /// <summary>Shows three rings of light that spread from the ship, then goes on.</summary>
    private IEnumerator StartEffect()
    {
        EffectFadeInOut[0].Node.Active = false;
        UIFadeInOut[] rings = EffectFadeInOut[1..];
        for (int i = 0; i < Rings; i++)
        {
            rings[i].Node.Active = true;
            rings[i].ScaleEffect(0.4f * i, 1.02f, new[] { 1.6f, 1.9f, 2.2f }[i]);
        }
        while (rings.Any(static ring => ring.IsScaleState()))
        {
            yield return null;
            foreach (UIFadeInOut ring in rings)
            {
                ring.Node.Active &= ring.IsScaleState();
            }
        }
        yield return null;
        StartTask(EnterGameOrNewGame());
    }

    private IEnumerator EnterGameOrNewGame()
    {
        yield return null;
        Data.noticeFlag = false;
        if (!Data.loaded && !Data.baseLoaded)
        {
            // The game may be open twice, and the player may have begun in the other window.
            Data.Load();
        }
        if (Data.baseLoaded && Data.playerData.UID != 0)
        {
            GoOn(KZ_NextScene.ENTER_GAME, Scenes.Loading);
            yield break;
        }
        Ask<KZ_ClientCheckServer> check = LoginRefusal.CheckServer();
        yield return check.Run();
        if (check.Reply != null)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "1_StartNewGame");
            GoOn(KZ_NextScene.NEW_GAME, Downloads.FirstScene);
        }
    }

    private void GoOn(KZ_NextScene way, string scene)
    {
        Data.nextScene = way;
        Game.World.LoadScene(scene);
    }
}
