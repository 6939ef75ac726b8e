using Lanterns.Server;

namespace Lanterns.Tests.App;

/// <summary>A game with the project's own layouts, and a server for it on this machine.</summary>
internal sealed class Port : LocalGame
{
    /// <param name="server">that of another game, for two devices of one player</param>
    public Port(GameServer? server = null)
        : this(server, "content")
    {
    }

    private Port(GameServer? server, string content)
        : base(content, Noon, server: server)
    {
    }

    /// <summary>When the tests' games begin: on no real day, and far from the next.</summary>
    public static DateTimeOffset Noon { get; } = new(2024, 5, 10, 12, 0, 0, TimeSpan.Zero);

    /// <summary>What the server was asked, a line each: "2024-05-10 12:30:00 get_all_friend 100001 #4711 -> ok".</summary>
    public IReadOnlyList<string> Requests
    {
        get
        {
            using var log = new FileStream(
                Path.Combine(OwnFolder, "server", "requests.log"), FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            return new StreamReader(log).ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        }
    }

    /// <summary>A game with all that was baked, and a server that has it for download.</summary>
    /// <param name="server">that of another game</param>
    public static Port Baked(GameServer? server = null) => new(server, "baked");

    /// <summary>The same, logged in with a sample account: home is open at this screen, and nothing moves.</summary>
    /// <param name="account">a file in "content/samples"</param>
    /// <param name="beside">another player's game, on whose server this one plays, too</param>
    public static Port At(HomeTarget screen, string account = "crew", Port? beside = null)
    {
        var port = new Port(beside?.Server, "baked");
        DirectStart.Begin(port.Admit(account) with { Screen = screen });
        port.Until(() => port.Game.World.Scene == Scenes.Home);
        port.Wait(1);
        return port;
    }

    /// <summary>The same, in a quest: the first wave waits for the player.</summary>
    public static Port InBattle(int quest, string account = "crew")
    {
        Port port = Baked();
        DirectStart.Begin(port.Admit(account) with { Quest = quest, Seed = 1 });
        port.Until(() => port.Game.World.FindAny<KZ_BattleMainClass>() is { TakesOrders: true });
        return port;
    }

    /// <summary>Makes Bob's account, with the second of the three to choose from.</summary>
    public void Join()
    {
        var account = new Ask<KZ_ClientNewPlayer>(static request => request.Execute("Bob", 2, ""));
        Data.StartTask(account.Run());
        Until(() => account.Reply != null);
    }

    /// <summary>Goes on until it holds, at most half a minute of the game's time.</summary>
    public void Until(Func<bool> holds)
    {
        for (int frame = 0; !holds(); frame++)
        {
            Assert.True(frame < 600, string.Join('\n', Game.Log.Lines.TakeLast(10)));
            Step();
        }
    }

    public void Wait(double seconds)
    {
        double end = Game.Clock.Time + seconds;
        Until(() => Game.Clock.Time >= end);
    }

    /// <summary>Taps where a player would.</summary>
    public void Tap(TouchArea area)
    {
        System.Numerics.Vector2 pixels = Picker.MiddleOf(area) ?? throw new InvalidOperationException($"{area.Node.Path} can't be seen.");
        Game.Input.Post(new(InputKind.Down, pixels));
        Game.Input.Post(new(InputKind.Up, pixels));
        Step();
        Step();
    }

    /// <summary>Waits until a request has failed, and tries again.</summary>
    public void TryAgain() => WaitForFailure().TryAgainButtonClick();

    /// <summary>Waits until a request has failed, and gives up.</summary>
    public void GiveUp()
    {
        WaitForFailure().CancelButtonClick();
        // Whoever has asked hears of it in the next frame.
        Step();
    }

    public void Step() => Step(0.05f);

    private KZ_ConnectingMsgClass WaitForFailure()
    {
        Until(static () => KZ_ConnectingMsgClass.instance?.Node.Find("FailLayer")!.IsActiveInTree == true);
        return KZ_ConnectingMsgClass.instance!;
    }

    private StartPoint Admit(string account)
    {
        (int uid, uint checksum) = Server.Admit(Path.Combine(Root, "content", "samples", account + ".json"));
        return new(uid, checksum);
    }
}
