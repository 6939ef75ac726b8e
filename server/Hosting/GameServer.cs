using System.Net;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;

namespace Lanterns.Server;

/// <summary>The game's server. It only listens to this machine.</summary>
public sealed class GameServer : IDisposable
{
    private const long LargestRequest = 256 * 1024;

    private readonly WebApplication app;
    private readonly Store store;
    private readonly Realm realm;
    private readonly RequestLog log;
    private readonly Tricks tricks;

    private GameServer(ServerOptions options)
    {
        DateTimeOffset Now() => options.Now() + Mischief.Ahead;

        Settings Shared() => Settings.Read(options.Content);
        Cipher cipher = options.Cipher ?? new(Shared().ApiKey, Shared().ApiVector);
        tricks = new(Mischief, Now);
        store = new(options.Data);
        log = new(options.Data, Now, options.Complain);
        Feature[] features = [.. options.Features.OrderBy(static feature => feature.GetType().Name, StringComparer.Ordinal)];
        realm = new(store, new Tables(options.Content), features, Now, options.Chance, options.IsFestival);
        var api = new Api(realm, cipher, log, tricks);

        // An empty builder ignores environment variables and the like, which could open another port.
        WebApplicationBuilder builder = WebApplication.CreateEmptyBuilder(new());
        builder.Services.AddRoutingCore();
        builder.Services.AddSingleton<IHostLifetime, NoLifetime>();
        builder.WebHost.UseKestrelCore().ConfigureKestrel(kestrel =>
        {
            if (options.Line != null)
            {
                kestrel.ListenHandle((ulong)options.Line.Handle);
            }
            else
            {
                kestrel.Listen(IPAddress.Loopback, options.Port);
            }
            kestrel.Limits.MaxRequestBodySize = LargestRequest;
        });
        app = builder.Build();
        app.Use(RefuseStrangers);
        app.Use(BeGone);
        app.UseRouting();
        app.MapPost("/kzserver/kz_{verb}.php", (HttpContext context, string verb) => api.Answer(context, verb));
        Share("/kzevent", "event");
        Share("/resources", "bundles");
        Share("/KZ/Resources/4.0", "bundles"); // The address that clients use on a host with several games.

        void Share(string address, string folder)
        {
            var shelf = new FileShelf(Path.Combine(options.Content, folder), tricks);
            app.MapGet(address + "/{**path}", (HttpContext context, string path) => shelf.Answer(context, path));
        }
    }

    /// <summary>"http://127.0.0.1:PORT", the base of all addresses.</summary>
    public string Url { get; private set; } = "";

    public Mischief Mischief { get; } = new();

    /// <inheritdoc cref="Verbs.Actions"/>
    public IEnumerable<string> Actions => realm.Actions;

    /// <summary>Whether some feature answers requests with this verb.</summary>
    public bool Answers(string verb) => realm.Answers(verb);

    /// <summary>
    /// How many replies are being delayed on purpose. A game that waits for all replies before each frame mustn't wait
    /// for these, as its clock has to move on first.
    /// </summary>
    public int Held => tricks.Held;

    public static GameServer Start(ServerOptions options)
    {
        var server = new GameServer(options);
        server.app.Start();
        server.Url = options.Line != null
            ? $"http://{options.Line.LocalEndPoint}"
            : server.app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First();
        return server;
    }

    /// <summary>Makes an account from a sample, or finds the one that was made from it before.</summary>
    /// <param name="sample">a file that describes the account, see "content/samples"</param>
    /// <returns>what a client needs to log in</returns>
    public (int Uid, uint Checksum) Admit(string sample)
    {
        Account account = realm.Admit(sample);
        return (account.Uid, account.Checksum);
    }

    public void Dispose()
    {
        // Open requests get one more second.
        app.StopAsync(TimeSpan.FromSeconds(1)).GetAwaiter().GetResult();
        ((IDisposable)app).Dispose();
        log.Dispose();
        store.Dispose();
    }

    /// <summary>
    /// Refuses requests to other host names. Only a malicious web page in a browser would send them, not the game.
    /// </summary>
    private static Task RefuseStrangers(HttpContext context, RequestDelegate next)
    {
        if (context.Request.Host.Host is "127.0.0.1" or "localhost")
        {
            return next(context);
        }
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Task.CompletedTask;
    }

    private Task BeGone(HttpContext context, RequestDelegate next)
    {
        if (!Mischief.IsGone)
        {
            return next(context);
        }
        context.Abort();
        return Task.CompletedTask;
    }
}
