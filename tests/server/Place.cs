using Lanterns.Server;

namespace Lanterns.Tests.Server;

/// <summary>A server with its own folders, small tables, and a clock that only moves when the test moves it.</summary>
internal sealed class Place : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanterns");
    private GameServer? server;

    public Place()
    {
        Write("content/settings.json", $$"""{ "apiKey": "{{Client.Key}}", "apiVector": "{{Client.Vector}}" }""");
        Write("content/data/KZ_PlayerRank.json", """
            { "RankTable": [
              { "rank": 1, "exp": 0, "cost": 40, "stamina": 20, "friend": 20 },
              { "rank": 2, "exp": 100, "cost": 42, "stamina": 21, "friend": 20 },
              { "rank": 3, "exp": 300, "cost": 44, "stamina": 22, "friend": 21 }
            ] }
            """);
        Write("content/data/KZ_ItemDefine.json", """{ "item": [{ "id": 1, "sellPrice": 10 }, { "id": 2 }] }""");
    }

    public DateTimeOffset Now { get; set; } = new(2031, 3, 30, 12, 0, 0, TimeSpan.Zero);

    public string Content => Path.Combine(folder.FullName, "content");

    public string Data => Path.Combine(folder.FullName, "data");

    /// <summary>A feature made up for a test, in addition to the real ones.</summary>
    public Feature? More { get; init; }

    /// <summary>The random numbers of the server.</summary>
    public Func<double>? Chance { get; set; }

    public bool IsFestival { get; init; }

    public GameServer Server => server ??= Start();

    public Client NewClient() => new(Server.Url);

    /// <summary>Creates an account, changes it, and returns a client for it.</summary>
    public async Task<Client> Admit(Action<Account> change)
    {
        using Client first = NewClient();
        await first.Join();
        Change(first.Uid, change);
        Client client = NewClient();
        (client.Uid, client.Checksum) = (first.Uid, first.Checksum);
        return client;
    }

    /// <summary>A client for the same player after a restart of the server.</summary>
    public Client Again(Client client)
    {
        Client next = NewClient();
        (next.Uid, next.Checksum, next.SeqNo) = (client.Uid, client.Checksum, client.SeqNo + 1);
        return next;
    }

    /// <summary>Stops the server and changes an account. The server starts again when it is next needed.</summary>
    public void Change(int uid, Action<Account> change)
    {
        Stop();
        using var store = new Store(Data);
        using Transaction transaction = store.Begin();
        change(transaction.Find(uid)!);
        transaction.Commit();
    }

    public void Write(string file, string text)
    {
        string path = Path.Combine(folder.FullName, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    public void Stop()
    {
        server?.Dispose();
        server = null;
    }

    public void Dispose()
    {
        Stop();
        folder.Delete(recursive: true);
    }

    private GameServer Start()
    {
        var options = new ServerOptions { Data = Data, Content = Content, Now = () => Now, IsFestival = IsFestival };
        options = Chance == null ? options : options with { Chance = Chance };
        return GameServer.Start(More == null ? options : options with { Features = [.. options.Features, More] });
    }
}
