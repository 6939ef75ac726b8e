using System.Text.RegularExpressions;

namespace Lanterns.Tests.App;

public class PatchTests
{
    [Fact]
    public void Folders_take_turns_and_large_files_share_the_line_with_few()
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 3), ("GameData", 2), ("Sound", 5), ("CharBox", 9));
        (string Folder, int Count)[] groups =
            [("CharBox", 5), ("CharBox", 4), ("BGM", 2), ("BGM", 1), ("GameData", 2), ("Sound", 4), ("Sound", 1)];
        quay.Lookout.Group(groups.Select(static group => group.Count));
        quay.LogIn();

        Assert.Equal((19, 19), (quay.Engine.downLoadCount, quay.Engine.downLoadTotal));
        // The next group starts once the last one has arrived completely.
        Assert.Equal(
            groups.SelectMany(static group => new[] { true, false }.SelectMany(isStart => Enumerable.Repeat((group.Folder, isStart), group.Count))),
            quay.Lookout.Seen.Where(static one => one.File.Contains('/')).Select(static one => (FolderOf(one.File), one.IsStart)));
    }

    [Fact]
    public void Downloaded_files_arent_fetched_again()
    {
        using var quay = new Quay();
        quay.Publish(("CharBox", 40));
        quay.Lookout.Last = 22; // The list, its version, and 20 files.
        quay.FetchList();
        quay.Engine.DownLoadAll();
        quay.Until(() => quay.Engine.downLoadCount == 20);
        quay.Game.Folders.Saved.Write("CharBox/File21.kzb.new", "half a fi");

        quay.Start();
        quay.LogIn();
        Assert.Equal(20, quay.Fetched.Count());
        // A power failure has left nothing of a file.
        quay.Game.Folders.Saved.Write("CharBox/File21.kzb", "");
        quay.Start();
        quay.LogIn();
        Assert.Equal(["CharBox/File21.kzb"], quay.Fetched);
        quay.Start();
        quay.LogIn();
        Assert.Equal(["KZ_PatchTCAndroidVer.txt"], quay.Lookout.Asked);
    }

    [Fact]
    public void A_file_that_is_asked_for_twice_comes_once()
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 2));
        quay.FetchList();
        GameTask download = quay.Engine.DownLoad(["BGM/File1", "BGM/File1.kzb", "BGM/File2", "BGM/Unknown", "File1"]);
        quay.Until(() => download.IsDone);
        Assert.Equal(["BGM/File1.kzb", "BGM/File2.kzb"], quay.Fetched.Order());
    }

    [Fact]
    public void Whoever_stands_on_a_screen_is_downloaded_by_those_who_lack_them_too()
    {
        using var quay = new Quay();
        HashSet<string> everybodys = [.. FileSets.Mini.SelectMany(static folder => folder.Files)];
        string layouts = Path.Combine(Port.Root, "content", "layouts");
        Assert.Empty(Directory.EnumerateFiles(layouts, "*.xml", SearchOption.AllDirectories)
            .Where(static file => !file.Contains("Workbench"))
            .SelectMany(static file => Regex.Matches(File.ReadAllText(file), "CharFull/(Mon_[0-9]{4}_n)"))
            .Select(static found => found.Groups[1].Value).Except(everybodys));
    }

    [Fact]
    public void A_scene_that_was_played_before_is_told_as_it_is_written_now()
    {
        using var quay = new Quay();
        JX_DramaLoaderClass loader = new Node("Screen", quay.Game.World.SceneRoot).Add<JX_DramaLoaderClass>();
        foreach (string words in new[] { "Hello", "Hello again" })
        {
            quay.Publish("Drama/Ann", Baker.Bundle(("main.json", System.Text.Encoding.UTF8.GetBytes($$"""{"drama":[{"content":"{{words}}"}]}"""))));
            quay.FetchList();
            loader.LoadDrama("Ann");
            quay.Until(() => loader.Loaded);
            Assert.Equal(words, Assert.IsType<JX_DramaActStr>(JX_DramaTableClass.Instance.table[0].table[0]).str);
        }
    }

    [Fact]
    public void A_disk_that_refuses_holds_the_download_up_until_it_takes_the_files()
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 2));
        quay.FetchList();
        // A folder of the same name keeps the file from being written.
        string[] inTheWay = [.. new[] { "BGM/File2.kzb", "KZ_PatchTCAndroidLocal.json" }.Select(quay.Game.Folders.Saved.PathOf)!];
        Array.ForEach(inTheWay, static path => Directory.CreateDirectory(path));
        Arrival? failure = null;
        quay.Engine.Failed = found => failure = found;
        GameTask download = quay.Engine.DownLoadAll();
        quay.Until(() => failure != null);
        Assert.True(failure!.HasNoRoom && !download.IsDone);

        Array.ForEach(inTheWay, Directory.Delete);
        failure.Retry();
        quay.Until(() => download.IsDone);
        Assert.Equal(2, quay.Engine.downLoadCount);
    }

    [Fact]
    public void A_damaged_file_is_found_by_the_repair()
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 3));
        quay.LogIn();
        byte[] file = quay.Game.Folders.Saved.Read("BGM/File2.kzb")!;
        file[^1]++;
        quay.Game.Folders.Saved.Write("BGM/File2.kzb", file);
        quay.Start();
        quay.LogIn();
        Assert.Empty(quay.Fetched);

        KZ_PatchListClass.Instance.FileRestore();
        quay.Start();
        quay.LogIn();
        Assert.Equal(["BGM/File2.kzb"], quay.Fetched);
    }

    [Fact]
    public void Half_a_list_is_refused_and_asked_for_again_at_the_next_login()
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 1));
        quay.LogIn();
        quay.Publish(("BGM", 2));
        quay.Server.Mischief.Garble("KZ_PatchTCAndroid.json");
        quay.LogIn();
        Assert.True(KZ_MessageDialogClass.instance!.IsEnable());
        Assert.Single(quay.Fetched);

        quay.Start();
        quay.LogIn();
        Assert.Equal(["BGM/File2.kzb"], quay.Fetched);
    }

    /// <summary>All files are there, so nobody needs the server for them. If it is only slow, the player decides.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Without_the_resource_server_the_list_from_before_counts(bool isSlow)
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 1));
        quay.LogIn();
        quay.PublishList();
        quay.Start();
        if (isSlow)
        {
            quay.Server.Mischief.Delay("KZ_PatchTCAndroid.json", 100);
        }
        else
        {
            quay.Lookout.Last = 0;
        }
        var refresh = new PatchRefresh();
        GameTask task = quay.Engine.StartTask(refresh.Run());
        quay.Until(() => task.IsDone || KZ_ConnectingMsgClass.instance?.Node.Find("FailLayer")!.Active == true);
        Assert.Equal((!isSlow, !isSlow), (task.IsDone, refresh.IsValid));
    }

    [Fact]
    public void Names_that_lead_elsewhere_than_to_downloads_are_refused()
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 1));
        quay.PublishList("""
            "../../outside":{"a":"1"},"CharBox":{"../../../b":"2"},"KZ_SaveData.dat.new":{"c":"3"},
            """);
        quay.LogIn();
        Assert.Equal(["BGM/File1.kzb"], quay.Fetched);
        Assert.Equal(3, quay.Game.Log.Lines.Count(static line => line.Contains("none of the game's")));
    }

    [Theory]
    [InlineData(false, "( 1012 )")]
    [InlineData(true, "( 1011 )")]
    public void A_file_that_fails_waits_for_the_player_and_the_rest_with_it(bool isLate, string code)
    {
        using var quay = new Quay();
        quay.Publish(("BGM", 3));
        if (isLate)
        {
            quay.Server.Mischief.Delay("File1.kzb", 100);
        }
        else
        {
            quay.Server.Mischief.Refuse("File1.kzb", "");
        }
        quay.FetchList();
        GameTask task = quay.Engine.DownLoadAll();
        quay.Until(() => KZ_MessageDialogClass.instance is { Node.Active: true } && quay.Engine.downLoadCount == 1);
        quay.Until(() => KZ_MessageDialogClass.instance!.Node.Find<Text>("Text")!.Words.Contains(code));
        KZ_MessageDialogClass.instance!.CloseButtonClick();
        quay.Until(() => task.IsDone);
        Assert.Equal(3, quay.Engine.downLoadCount);
    }

    [Fact]
    public void A_screen_that_goes_takes_the_overlay_of_its_download_along()
    {
        using var quay = new Quay();
        quay.Publish("CharFull/Mon_0004_n");
        quay.FetchList();
        var screen = new Node("Screen", quay.Game.World.SceneRoot);
        screen.Add<KZ_GachaDownloadClass>().DownloadPatch([4], cutIn: false, battle: false);
        Assert.True(KZ_ConnectingMsgClass.IsConnection());
        screen.Destroy();
        Assert.False(KZ_ConnectingMsgClass.IsConnection());
    }

    /// <summary>Their voice may be missing though the player once had somebody like them; the next evening would begin with a large download.</summary>
    [Fact]
    public void The_files_of_whoever_comes_aboard_at_home_are_fetched_at_once()
    {
        using Port port = Port.At(HomeTarget.Home, "newcomer");
        port.Data.StoreNewCharacter(new() { UID = 4711, ID = port.Data.charData[0].ID });
        port.Until(static () => KZ_HomeMainClass.instance!.Get<JX_DownLoadPatchClass>() is { isBuildList: true });
    }

    private static string FolderOf(string file) => file.Split('/')[0];
}
