namespace Lanterns.App;

/// <summary>The home scene, where players spend most of their time: waits for the tables and opens the first screen.</summary>
public sealed partial class KZ_HomeMainClass : Single<KZ_HomeMainClass>
{
    private const int QuitText = 8, NewDayText = 918;

    /// <summary>Until this quest is won, the way to the quests is marked.</summary>
    internal const int EndOfFirstChapter = 10175;

    [Child("LoadingUIPrefab")] private readonly Node loadingUI = null!;
    [Child("TopBar/Warning")] private readonly Node Warning = null!;
    [Child] private readonly KZ_BackButtonClass BackButtonChecker = null!;

    /// <summary>The sky behind all screens that have none of their own.</summary>
    [Child("Sky")] public readonly Node Sky = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void ShowLoading(bool isShow) => loadingUI.Active = isShow;

    protected override void OnCreated()
    {
        base.OnCreated();
        Game.FramesPerSecond = 45;
    }

    protected override void OnStart()
    {
        Game.Assets.ReleaseUnused();
        KZ_WWWSchedule.ForceReset();
        if (Data.nextScene == KZ_NextScene.INIT)
        {
            KZ_MessageDialogClass.BackTitleFunc();
            return;
        }
        Data.isDirty = true;
        boardings = Data.Boardings;
        ShowLoading(true);
        JX_BGMClass.instance?.PlayDefaultHome();
        Warning.Active = Game.Own<Features>().FindScreen(HomeTarget.Quest) != null &&
            !KZ_TutorialClass.Quest() && !Data.CheckQuestClear(EndOfFirstChapter);
        StartTask(WaitDataAndStart());
    }

    protected override void OnFrame()
    {
        if (Data.isDirty)
        {
            Data.isDirty = false;
            RefreshDataDisplay();
        }
        FetchArtOfNewcomers();
        if (BackButtonChecker.IsBackButtonClick(false) && KZ_MainInfoClass.instance is { WaitFadeOut: false })
        {
            KZ_MessageDialogClass.Show(ST.sys(QuitText), () => Game.IsOver = true);
        }
    }

    /// <summary>The player comes back to the game, perhaps on another day.</summary>
    protected override void OnPaused(bool paused)
    {
        if (paused)
        {
            return;
        }
        if (Game.SocialNetwork is { IsInitialized: true } network)
        {
            network.ActivateApp();
        }
        // Paying happens in the store's own window. Starting over now would lose what was just bought, or the choice of an area skill.
        bool isBusy = new[] { HomeTarget.ShopGoogle, HomeTarget.CharTerrainSkill }
            .Any(screen => Game.Own<Features>().FindScreen(screen) is { IsOpen: true });
        if (!isBusy && Data.IsClientDayChanged())
        {
            KZ_MessageDialogClass.Show(ST.sys(NewDayText), null, ReEnterGame, true);
        }
        CheckPatchTS();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Game.Assets.ReleaseUnused();
    }

    private IEnumerator WaitDataAndStart()
    {
        yield return new Func<bool>(static () => Data.loaded && KZ_CharacterTable.Instance.loaded &&
            KZ_LevelTable.Instance.loaded && KZ_PlayerRankTable.Instance.loaded && KZ_StringTable.Instance.loaded &&
            Game.Own<Features>().Tables.All(static table => table.loaded));
        (Data.nextScene switch
        {
            KZ_NextScene.RAID_BOSS => (Action)KZ_MainButtonBarClass.ToRaidBoss,
            KZ_NextScene.BACK_HOME => KZ_MainButtonBarClass.ToLastQuest,
            _ => Game.Own<FirstScreen>().Open,
        })();
        ShowLoading(false);
        Data.isDirty = true;
        CheckPatchTS();
    }

    /// <summary>A new day begins with a login.</summary>
    private void ReEnterGame()
    {
        ShowLoading(true);
        Data.nextScene = KZ_NextScene.ENTER_GAME;
        Game.World.LoadScene(Scenes.Loading);
    }
}
