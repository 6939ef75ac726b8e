namespace Lanterns.Tests.App;

public class DownloadSceneTests
{
    [Fact]
    public void A_file_that_fails_can_be_tried_again_and_the_way_leads_back_to_the_title()
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 3));
        quay.Server.Mischief.Refuse("File2.kzb", "");
        quay.Game.World.LoadScene(KZ_DownLoadPatchClass.SceneName);
        Node Find(string path) => quay.Game.World.Find("DownloadMainClass")!.Find(path)!;
        quay.Until(() => quay.Game.World.Scene == KZ_DownLoadPatchClass.SceneName && Find("StartLayer").Active);
        quay.Game.World.Find("DownloadMainClass")!.Get<KZ_DownLoadPatchClass>()!.StartButton();
        quay.Until(() => Find("Panel/FailLayer").Active);
        Assert.Contains("BGM/File2", Find("Panel/FailLayer/Reason").Get<Text>()!.Words);

        Find("Panel").Get<DownloadPanel>()!.RetryButton();
        quay.Until(() => Find("CompleteLayer").Active);
        Assert.Equal("3 / 3", Find("Panel/DownLoad/Files").Get<Text>()!.Words);
        quay.Game.World.Find("DownloadMainClass")!.Get<KZ_DownLoadPatchClass>()!.OKButton();
        quay.Until(() => quay.Game.World.Scene == KZ_MessageDialogClass.TitleScene);
    }

    [Fact]
    public void Two_taps_on_the_start_begin_one_download_of_all_that_was_chosen()
    {
        using var quay = new Quay();
        quay.Publish("CharFull/Mon_0004_n", "Sound/Bell");
        KZ_DownLoadPatchClass.downLoadAll = true;
        quay.Game.World.LoadScene(KZ_DownLoadPatchClass.SceneName);
        KZ_DownLoadPatchClass Scene() => quay.Game.World.Find("DownloadMainClass")!.Get<KZ_DownLoadPatchClass>()!;
        quay.Until(() => quay.Game.World.Scene == KZ_DownLoadPatchClass.SceneName && Scene().Node.Find("StartLayer")!.Active);
        quay.Until(Scene().Node.Find<UIFadeInOut>("StartLayer")!.IsScaleEnd);
        Scene().StartButton();
        quay.Game.Step(0.02f);
        Scene().StartButton();
        quay.Until(() => Scene().Node.Find("CompleteLayer")!.Active);
        Assert.Equal("2 / 2", Scene().Node.Find<Text>("Panel/DownLoad/Files")!.Words);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_bell_pays_in_the_first_download(bool isFirst)
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 2));
        KZ_GlobalData.Instance.firstDownloadPatch = isFirst;
        quay.Game.World.LoadScene(KZ_DownLoadPatchClass.SceneName);
        Node Find(string path) => quay.Game.World.Find("DownloadMainClass")!.Find(path)!;
        quay.Until(() => quay.Game.World.Scene == KZ_DownLoadPatchClass.SceneName && Find("StartLayer").Active);
        quay.Until(Find("StartLayer").Get<UIFadeInOut>()!.IsScaleEnd);
        quay.Game.World.Find("DownloadMainClass")!.Get<KZ_DownLoadPatchClass>()!.StartButton();
        quay.Until(() => Find("CompleteLayer").Active);
        Assert.Equal(isFirst, Find("MiniGame/Reward").Active);
    }

    /// <summary>Character 6 announces the raid's boss; character 4 is in the player's crew.</summary>
    [Theory]
    [InlineData(KZ_NextScene.BATTLE, "KZ_BattleScene", "BattleChar/BattleChar0006Prefab CutInNew/Cut-in_Monster0006 Sound/Bell")]
    [InlineData(KZ_NextScene.BACK_HOME, "KZ_HomeScene", "CharFull/Mon_0004_n")]
    public void The_art_of_the_next_scene_is_downloaded_on_the_way(KZ_NextScene way, string scene, string files)
    {
        using var quay = new Quay();
        quay.Publish(
            "BattleChar/BattleChar0006Prefab", "CharFull/Mon_0004_n", "CharFull/Mon_0006_n", "CutInNew/Cut-in_Monster0006", "Sound/Bell");
        KZ_GlobalData data = KZ_GlobalData.Instance;
        (data.nextScene, data.raidEventID, data.serverPath) = (way, 5, quay.Server.Url + "/kzserver");
        data.charData.Add(new() { ID = 4 });
        quay.Game.Folders.Saved.Write(Baker.Bundle(("main.json", """{"event":{"eventID":5}}"""u8.ToArray())), "GameData/KZ_RaidEvent5");
        quay.Game.Layouts.Make("Start/Tables", quay.Game.World.SceneRoot);
        KZ_QuestPrediction.Instance.loaded = true;
        quay.FetchList();

        quay.Game.World.LoadScene(Scenes.Loading);
        quay.Until(() => quay.Game.World.Scene == scene);
        Assert.Equal(files.Split(' ').Select(static file => file + Bundle.Extension), quay.Fetched.Order());
    }

    [Fact]
    public void Testers_may_go_on_without_the_files()
    {
        using var quay = new Quay();
        quay.Publish("Sound/Bell");
        quay.FetchList();
        KZ_GlobalData.Instance.debugNotice = "Test";
        KZ_DownLoadPatch2Class.AddSound();
        quay.Game.World.LoadScene(KZ_DownLoadPatch2Class.SceneName);
        quay.Until(static () => KZ_MessageDialogClass.instance is { Node.Active: true });
        KZ_MessageDialogClass.instance!.OKButtonClick();
        quay.Until(() => quay.Game.World.Scene == Scenes.Home);
        Assert.Empty(quay.Fetched);
        Assert.False(KZ_DownLoadPatch2Class.HaveChar());
    }

    [Fact]
    public void Quick_taps_count_more_and_the_hammer_grows()
    {
        using var quay = new Quay();
        DownloadGame game = quay.Game.Layouts.Make("Download/Bell", quay.Game.World.SceneRoot)!.Get<DownloadGame>()!;
        var points = new List<int>();
        foreach (float pause in new[] { 1.5f, 0, 0.25f, 2, 1 })
        {
            for (float left = pause; left > 0; left -= 0.25f)
            {
                quay.Game.Step(0.25f);
            }
            int before = game.TotalScore;
            game.AttacButton();
            points.Add(game.TotalScore - before);
        }
        Assert.Equal([10, 30, 25, 10, 10], points);

        // 85 points so far. At 205 the hammer is heavier, and counts double.
        for (int i = 0; i < 5; i++)
        {
            game.AttacButton();
        }
        Assert.Equal((85 + 4 * 30 + 60, 1), (game.TotalScore, game.CurScale));
    }
}
