using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Server;

namespace Lanterns.Tests.App;

/// <summary>A game without a window, and a server for it in the same process. Both use one clock, which moves with the frames.</summary>
internal abstract class LocalGame : IDisposable
{
    private readonly string? temporary;
    private readonly bool ownsServer;

    /// <param name="content">"content" for the files that people edit, "baked" for everything that players get</param>
    /// <param name="start">when the game begins</param>
    /// <param name="seed">for the server's random numbers</param>
    /// <param name="server">another game's server, if both use the same one</param>
    /// <param name="folder">where the files of the game and the server stay; a temporary one if left out</param>
    protected LocalGame(
        string content, DateTimeOffset start, int seed = 1, KZ_Localization language = KZ_Localization.TraditionalChinese,
        GameServer? server = null, string? folder = null)
    {
        OwnFolder = folder ?? (temporary = Directory.CreateTempSubdirectory("lanterns").FullName);
        var clock = new Clock(start, TimeZoneInfo.Utc);
        content = Path.Combine(Root, content);
        ownsServer = server == null;
        Server = server ?? GameServer.Start(new()
        {
            Data = Path.Combine(OwnFolder, "server"),
            Content = content,
            Now = () => clock.UtcNow,
            Chance = new Random(seed).NextDouble,
        });
        Folder builtIn = new(content, Path.Combine(content, "builtin"), Path.Combine(content, "bundles"), Path.Combine(Root, "content"));
        Game = new(new(new(new(OwnFolder), new(content, Path.Combine(content, "data")), builtIn))
        {
            Clock = clock,
            ComponentAssemblies = [typeof(Ask<>).Assembly, typeof(KZ_GlobalData).Assembly],
        });
        new Node("Anchor (MiddleCenter)", Game.World.SceneRoot);
        KZ_ProjectSetting.Instance.localization = language;
        Data = new Node("GlobalData", Game.World.SceneRoot).Add<KZ_GlobalData>();
        Data.serverPath = Server.Url + "/kzserver";
        Data.patchPath = Server.Url + "/resources";
        Data.eventDataPath = Server.Url + "/kzevent";
    }

    /// <summary>The project's root folder.</summary>
    public static string Root { get; } = FindRoot();

    public Game Game { get; }

    public GameServer Server { get; }

    public KZ_GlobalData Data { get; }

    protected string OwnFolder { get; }

    public virtual void Dispose()
    {
        Game.Dispose();
        if (ownsServer)
        {
            Server.Dispose();
        }
        if (temporary != null)
        {
            Directory.Delete(temporary, recursive: true);
        }
    }

    /// <summary>Plays one frame. All answers arrive before or after it, so the result doesn't depend on the machine's speed.</summary>
    protected void Step(float seconds)
    {
        Game.Web.WaitForAnswers(() => Server.Held);
        Game.Step(seconds);
        Game.Web.WaitForAnswers(() => Server.Held);
    }

    private static string FindRoot()
    {
        string? folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder!, "Lanterns.slnx")))
        {
            folder = Path.GetDirectoryName(folder);
        }
        return folder!;
    }
}
