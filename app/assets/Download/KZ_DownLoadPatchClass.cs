namespace Lanterns.App;

/// <summary>
/// The large download: asks the player, downloads everything that has changed while they play a small game, reads the tables
/// again and returns to the title.
/// </summary>
public sealed class KZ_DownLoadPatchClass : Component
{
    public const string SceneName = "KZ_DownPatchScene";

    private const int StartText = 9, EndText = 11, LoadingText = 13, TablesText = 14;

    [Child("ValiLayer")] private readonly Node ValiLayer = null!;
    [Child("StartLayer")] private readonly UIFadeInOut StartLayer = null!;
    [Child("StartLayer/Text")] private readonly Text startText = null!;
    [Child("CompleteLayer")] private readonly UIFadeInOut CompleteLayer = null!;
    [Child("CompleteLayer/Text")] private readonly Text endText = null!;
    [Child("Panel")] private readonly DownloadPanel panel = null!;
    [Child("MiniGame")] private readonly DownloadGame game = null!;

    /// <summary>The next download fetches everything, also the art of characters that the player doesn't have.</summary>
    public static bool downLoadAll
    {
        get => Game.Own<Choice>().IsAll;
        set => Game.Own<Choice>().IsAll = value;
    }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void StartButton()
    {
        // The button can still be tapped while it shrinks.
        if (!StartLayer.IsScaleHideEnd())
        {
            return;
        }
        if (Data.firstDownloadPatch)
        {
            (Data.firstDownloadPatch, Data.firstLoginAfterTutorial) = (false, true);
            // Only the first download is long enough for a reward.
            Data.haveMiniGameReward = true;
            KZ_Statistics.SendEvent(KZ_StatisticsType.BOTH, "tutorialphase44");
        }
        StartLayer.ScaleHideEffect(false);
        StartTask(ClientLoadPatch());
    }

    public void OKButton()
    {
        CompleteLayer.Node.Active = false;
        StartTask(Leave());
    }

    protected override void OnStart()
    {
        StartLayer.Node.Active = CompleteLayer.Node.Active = game.Node.Active = false;
        startText.Words = ST.sys(StartText);
        endText.Words = ST.sys(EndText);
        Node.GetOrAdd<JX_BGMClass>().Play("BGM/Title");
        StartTask(CheckFile());
    }

    private static void Show(UIFadeInOut layer)
    {
        layer.Node.Active = true;
        layer.ScaleEffect(0.1f, false);
    }

    private IEnumerator CheckFile()
    {
        var refresh = new PatchRefresh();
        yield return refresh.Run();
        if (refresh.IsValid)
        {
            yield return panel.AskToSkip();
            ValiLayer.Active = false;
            Show(StartLayer);
        }
    }

    private IEnumerator ClientLoadPatch()
    {
        yield return new Func<bool>(StartLayer.IsScaleHideEnd);
        panel.Message = ST.sys(LoadingText);
        game.Node.Active = true;
        JX_DownLoadPatchClass engine = Node.GetOrAdd<JX_DownLoadPatchClass>();
        GameTask download = downLoadAll ? engine.DownLoadAll() : engine.DownLoadAllMini();
        downLoadAll = false;
        yield return panel.Follow(engine, download);

        panel.Message = ST.sys(TablesText);
        yield return 0.5f;
        yield return GameTables.Reload();
        panel.Message = "";
        Show(CompleteLayer);
    }

    private IEnumerator Leave()
    {
        yield return game.SendScore();
        KZ_MessageDialogClass.BackTitleFunc();
    }

    private sealed class Choice
    {
        public bool IsAll { get; set; }
    }
}
