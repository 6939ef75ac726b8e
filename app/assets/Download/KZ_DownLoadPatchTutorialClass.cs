/*
 * Runs the first download as one task, from the patch list to the next scene. OnStart hides the
 * mini game and starts DownLoadPatchList, which refreshes the list, lets the panel ask about
 * skipping, and only then starts the engine. If there is something to download, miniDrama plays
 * beside the panel's progress; otherwise the next scene is loaded without showing either. An
 * invalid refresh ends the task before the engine is started.
 */
namespace Lanterns.App;

/// <summary>A new player's first download. It is small, starts without a question, and shows a sailor meanwhile.</summary>
public sealed class KZ_DownLoadPatchTutorialClass : Component
{
    public const string SceneName = "KZ_DownPatchTutorialScene";

    private const int LoadingText = 40;

    /// <summary>
    /// Events for the statistics: all of the first ones when this scene opens, all of the others when the download starts.
    /// </summary>
    private static readonly string[]
        Begun = ["2_StartFirstPatch", "2_1_PatchListDownloaded", "2_2_PatchFileChecked", "2_3_CollectionDataLoaded"],
        Loading =
        [
            "2_F_01_UI", "2_F_02_GameData", "2_F_03_CharBox", "2_F_04_QuestLayer", "2_F_05_BattleChar", "2_F_06_ZoneMap",
            "2_F_07_CharFull", "2_F_08_QuestIcon", "2_F_09_CutInNew", "2_F_10_BGM", "2_F_11_BattleBG", "2_F_12_Voice",
            "2_F_13_Event", "2_F_14_Other",
        ];

    [Child("ValiLayer")] private readonly Node ValiLayer = null!;
    [Child("Panel")] private readonly DownloadPanel panel = null!;
    [Child("MiniGame")] private readonly Node MiniGame = null!;
    [Child("MiniGame/Sailor")] private readonly UIFadeInOut sailor = null!;

    protected override void OnStart()
    {
        MiniGame.Active = false;
        Node.GetOrAdd<JX_BGMClass>().Play("BGM/Title");
        Tell(Begun);
        StartTask(DownLoadPatchList());
    }

    private static void Tell(params string[] steps) =>
        Array.ForEach(steps, static step => KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, step));

    private static void Cancel()
    {
        Tell("2_E_TutorPatchCancelled");
        KZ_MessageDialogClass.BackTitleFunc();
    }

    private IEnumerator DownLoadPatchList()
    {
        var refresh = new PatchRefresh { Cancelled = Cancel };
        yield return refresh.Run();
        if (!refresh.IsValid)
        {
            Tell("2_C_TutorPatchSourceInvalid");
            yield break;
        }
        Tell("2_D_TutorPatchEnded");
        yield return panel.AskToSkip();
        JX_DownLoadPatchClass engine = Node.GetOrAdd<JX_DownLoadPatchClass>();
        GameTask download = engine.DownLoadTutorial();
        // The total decides whether anything is shown, so it is read only once the engine reports
        // its list as built.
        yield return new Func<bool>(() => engine.isBuildList);
        if (engine.downLoadTotal > 0)
        {
            ValiLayer.Active = false;
            panel.Message = ST.sys(LoadingText);
            Tell(Loading);
            // Started without waiting for it, so the download and not the animation decides when
            // the scene changes.
            StartTask(miniDrama());
            yield return panel.Follow(engine, download);
            yield return 0.5f;
            Tell("2_F_13_FinishedAll");
        }
        Game.World.LoadScene(DownloadPanel.NextScene);
    }

    /// <summary>The sailor runs in, stops, and watches the cargo being loaded.</summary>
    private IEnumerator miniDrama()
    {
        MiniGame.Active = true;
        IClips figure = sailor.Get<IClips>()!;
        figure.Play("Run");
        // Puts the sailor where the move below begins: he stays at 700 for 0.75 seconds, then
        // covers 475 units to 225.
        sailor.Node.X = 700;
        yield return 0.75f;
        sailor.MoveEffect(700, 225, 2000, false);
        yield return new Func<bool>(sailor.IsMoveEnd);
        yield return 0.5f;
        figure.Play("Stand");
        MiniGame.Get<IClips>()?.Play("Cargo");
    }
}
