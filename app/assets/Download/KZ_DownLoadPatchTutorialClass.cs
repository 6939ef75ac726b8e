namespace Lanterns.App;

/// <summary>A new player's first download: small, without a question, with a sailor for company.</summary>
public sealed class KZ_DownLoadPatchTutorialClass : Component
{
    public const string SceneName = "KZ_DownPatchTutorialScene";

    private const int LoadingText = 40;

    [Child("ValiLayer")] private readonly Node ValiLayer = null!;
    [Child("Panel")] private readonly DownloadPanel panel = null!;
    [Child("MiniGame")] private readonly Node MiniGame = null!;
    [Child("MiniGame/Sailor")] private readonly UIFadeInOut sailor = null!;

    protected override void OnStart()
    {
        MiniGame.Active = false;
        Node.GetOrAdd<JX_BGMClass>().Play("BGM/Title");
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "2_StartFirstPatch");
        StartTask(DownLoadPatchList());
    }

    private IEnumerator DownLoadPatchList()
    {
        var refresh = new PatchRefresh();
        yield return refresh.Run();
        KZ_Statistics.SendEvent(
            KZ_StatisticsType.SOCIAL, refresh.IsValid ? "2_D_TutorPatchEnded" : "2_C_TutorPatchSourceInvalid");
        if (!refresh.IsValid)
        {
            yield break;
        }
        JX_DownLoadPatchClass engine = Node.GetOrAdd<JX_DownLoadPatchClass>();
        GameTask download = engine.DownLoadTutorial();
        yield return new Func<bool>(() => engine.isBuildList);
        if (engine.downLoadTotal > 0)
        {
            ValiLayer.Active = false;
            panel.Message = ST.sys(LoadingText);
            StartTask(miniDrama());
            yield return panel.Follow(engine, download);
            yield return 0.5f;
        }
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "2_F_13_FinishedAll");
        Game.World.LoadScene(KZ_GlobalData.Instance.nextScene switch
        {
            KZ_NextScene.NEW_GAME => "KZ_NewGameScene",
            KZ_NextScene.BATTLE => "KZ_BattleScene",
            _ => "KZ_HomeScene",
        });
    }

    /// <summary>She runs in, stops, and watches the cargo come aboard.</summary>
    private IEnumerator miniDrama()
    {
        MiniGame.Active = true;
        IClips figure = sailor.Get<IClips>()!;
        figure.Play("Run");
        sailor.Node.X = 700;
        yield return 0.75f;
        sailor.MoveEffect(700, 225, 2000, false);
        yield return new Func<bool>(sailor.IsMoveEnd);
        yield return 0.5f;
        figure.Play("Stand");
        MiniGame.Get<IClips>()?.Play("Cargo");
    }
}
