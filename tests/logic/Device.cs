namespace Lanterns.Tests.Logic;

/// <summary>A device whose files outlive the games that run on it.</summary>
public sealed class Device : IDisposable
{
    private readonly string root = Directory.CreateTempSubdirectory("lanterns").FullName;
    private readonly List<Game> games = [];

    public Device() => Folders.Shipped.Write("settings.json", """
        {"baseKey":"0123456789abcdef0123456789abcdef","baseVector":"fedcba9876543210",
         "saveKey":"abcdef0123456789abcdef0123456789","saveVector":"0123456789abcdef",
         "mainHost":"http://main","japaneseHost":"http://jp","japaneseTestHost":"http://jptest","resourceHost":"http://files"}
        """);

    public Folders Folders => Folders.Below(root);

    /// <summary>Starts the game again. The last one ends without saving, as in a crash.</summary>
    /// <param name="http">in place of the network</param>
    /// <param name="hoursAhead">the time zone of the device, relative to UTC</param>
    public KZ_GlobalData Start(HttpMessageHandler? http = null, int hoursAhead = 0)
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("Here", TimeSpan.FromHours(hoursAhead), "Here", "Here");
        var game = new Game(new(Folders) { Clock = new(DateTimeOffset.UnixEpoch.AddDays(20000), zone), Http = http });
        games.Add(game);
        return new Node("GlobalData", game.World.SceneRoot).Add<KZ_GlobalData>();
    }

    public void Dispose()
    {
        games.ForEach(game => game.Dispose());
        Directory.Delete(root, recursive: true);
    }
}
