namespace Lanterns.App;

/// <summary>
/// The scene between the larger parts of the game. To go on, set <see cref="KZ_GlobalData.nextScene"/> and open this scene: it
/// fetches what the next part needs.
/// </summary>
public sealed partial class KZ_LoadingClass : Component
{
    [Child("LoadingUIPrefab")] private readonly Node loadingUI = null!;
    [Child("TipsLayer")] private readonly KZ_TipsClass tips = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    protected override void OnStart()
    {
        Game.Assets.ReleaseUnused();
        KZ_ConnectingMsgClass.CreateUI();
        KZ_ConnectingMsgClass.AnchorTop();
        if (Data.nextScene == KZ_NextScene.BATTLE)
        {
            LoadBattleTables();
        }
        StartTask(WaitDataAndStart());
    }

    /// <summary>Hidden while the connecting overlay shows its own sign.</summary>
    protected override void OnFrame() => loadingUI.Active = !KZ_ConnectingMsgClass.IsTold();

    protected override void OnDestroyed() => Game.Assets.ReleaseUnused();

    private IEnumerator WaitDataAndStart()
    {
        var news = new LoginStep<KZ_ClientGetTimelyInfo>(static request => request.Execute()) { IsOptional = true };
        yield return news.Run();
        if (!news.IsOver)
        {
            yield break;
        }
        yield return Data.nextScene switch
        {
            KZ_NextScene.NEW_GAME => NewGame(),
            KZ_NextScene.ENTER_GAME => EnterGame(),
            KZ_NextScene.BATTLE => GoToBattle(),
            KZ_NextScene.BACK_HOME or KZ_NextScene.RAID_BOSS => BackHome(),
            _ => BackToTitle(),
        };
    }

    private IEnumerator NewGame()
    {
        Ask<KZ_ClientCheckServer> check = LoginRefusal.CheckServer();
        yield return check.Run();
        if (check.Reply != null)
        {
            Game.World.LoadScene(Downloads.HasFirstSet ? Scenes.NewGame : Downloads.FirstScene);
        }
    }

    private IEnumerator BackHome()
    {
        yield return TipsWait();
        foreach (KZ_CharData character in Data.charData)
        {
            KZ_DownLoadPatch2Class.AddCharAll(character.ID);
        }
        Game.World.LoadScene(KZ_DownLoadPatch2Class.HaveChar() ? KZ_DownLoadPatch2Class.SceneName : Scenes.Home);
    }

    /// <summary>For when nobody has set the next scene.</summary>
    private IEnumerator BackToTitle()
    {
        KZ_MessageDialogClass.BackTitleFunc();
        yield break;
    }

    private IEnumerator TipsWait()
    {
        yield return new Func<bool>(() => !tips.download);
    }
}
