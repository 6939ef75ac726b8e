using Lanterns.Server;

namespace Lanterns.Tests.App;

/// <summary>A device that can be switched off and on again, and a server whose files the test decides.</summary>
internal sealed class Quay : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns").FullName;
    private readonly Dictionary<string, byte[]> published = [];
    private int edition;

    public Quay()
    {
        Content = new(Path.Combine(folder, "content"));
        Content.Write("settings.json", File.ReadAllText(Path.Combine(Port.Root, "content", "settings.json")));
        Server = GameServer.Start(new()
        {
            Data = Path.Combine(folder, "server"),
            Content = Content.Root,
            Now = () => Game!.Clock.UtcNow,
        });
        Start();
    }

    public Folder Content { get; }

    public GameServer Server { get; }

    public Game Game { get; private set; } = null!;

    /// <summary>Records the requests of the game, and can hold or drop their answers.</summary>
    public Lookout Lookout { get; private set; } = null!;

    public JX_DownLoadPatchClass Engine { get; private set; } = null!;

    /// <summary>The bundles that were downloaded since the last start, without the lists.</summary>
    public IEnumerable<string> Fetched => Lookout.Asked.Where(static file => file.EndsWith(Bundle.Extension, StringComparison.Ordinal));

    /// <summary>Starts the game with the files that the last one left on the device.</summary>
    public void Start()
    {
        var clock = new Clock(Game?.Clock.UtcNow ?? Port.Noon, TimeZoneInfo.Utc);
        Game?.Dispose();
        Lookout = new();
        string content = Path.Combine(Port.Root, "content");
        Game = new(new(new(new(Path.Combine(folder, "saved")), new(content), new(content)))
        {
            Clock = clock,
            ComponentAssemblies = [typeof(Ask<>).Assembly, typeof(KZ_GlobalData).Assembly],
            Http = Lookout,
        });
        new Node("Anchor (MiddleCenter)", Game.World.SceneRoot);
        new Node("GlobalData", Game.World.SceneRoot).Add<KZ_GlobalData>().patchPath = Server.Url + "/resources";
        Engine = Game.World.SceneRoot.Add<JX_DownLoadPatchClass>();
    }

    /// <summary>Publishes this number of files in each folder, each with its own content.</summary>
    public void Publish(params (string Folder, int Count)[] folders) =>
        Publish([.. folders.SelectMany(static one => Enumerable.Range(1, one.Count).Select(i => $"{one.Folder}/File{i}"))]);

    public void Publish(params string[] files)
    {
        foreach (string file in files)
        {
            published[file] = [.. Baker.Picture, .. System.Text.Encoding.UTF8.GetBytes(file)];
        }
        PublishList();
    }

    public void Publish(string file, byte[] bundle)
    {
        published[file] = bundle;
        PublishList();
    }

    /// <summary>Publishes the list of all files under a new version.</summary>
    /// <param name="more">members that no honest server would list</param>
    public void PublishList(string more = "")
    {
        var folders = published.GroupBy(static file => file.Key[..file.Key.IndexOf('/')], static file =>
            $"\"{file.Key[(file.Key.IndexOf('/') + 1)..]}\":\"{KZ_Define.CalculateMD5(file.Value)}\"");
        string list = "{" + more + string.Join(',', folders.Select(static folder => $"\"{folder.Key}\":{{{string.Join(',', folder)}}}")) + "}";
        foreach ((string name, byte[] bytes) in published)
        {
            Content.Write($"bundles/{name}{Bundle.Extension}", bytes);
        }
        Content.Write("bundles/KZ_PatchTCAndroid.json", list);
        Content.Write("bundles/KZ_PatchTCAndroidVer.txt", $"edition {++edition}");
    }

    /// <summary>Downloads the server's list of files.</summary>
    public void FetchList()
    {
        GameTask task = Engine.StartTask(new PatchRefresh().Run());
        Until(() => task.IsDone);
    }

    /// <summary>Does what each login does: downloads the list, then all missing files.</summary>
    public void LogIn()
    {
        GameTask task = Engine.StartTask(Steps());
        Until(() => task.IsDone);

        IEnumerator<object?> Steps()
        {
            yield return new PatchRefresh().Run();
            if (!JX_PatchCheckClass.PatchExist(all: true))
            {
                yield return Engine.DownLoadAll();
            }
        }
    }

    public void Until(Func<bool> holds)
    {
        for (int frame = 0; !holds(); frame++)
        {
            Assert.True(frame < 2000, string.Join('\n', Game.Log.Lines.TakeLast(10)));
            Game.Web.WaitForAnswers(() => Server.Held);
            Game.Step(0.02f);
            Game.Web.WaitForAnswers(() => Server.Held);
        }
    }

    public void Dispose()
    {
        Game.Dispose();
        Server.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
