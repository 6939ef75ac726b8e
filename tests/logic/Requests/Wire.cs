using System.Net;
using System.Text;

namespace Lanterns.Tests.Logic;

/// <summary>The far end of one request: tells what arrived.</summary>
internal sealed class Wire : IDisposable
{
    private readonly HttpListener listener = new();
    private readonly Action<string> received;

    /// <param name="received">gets the encrypted text of the request</param>
    public Wire(Action<string> received)
    {
        this.received = received;
        // Any port that is free: the listener can't choose one itself.
        using (var probe = new System.Net.Sockets.TcpListener(IPAddress.Loopback, 0))
        {
            probe.Start();
            Url = $"http://{probe.LocalEndpoint}";
        }
        listener.Prefixes.Add(Url + "/");
        listener.Start();
    }

    public string Url { get; }

    public void Answer()
    {
        HttpListenerContext context = listener.GetContext();
        using var reader = new StreamReader(context.Request.InputStream, Encoding.UTF8);
        string form = reader.ReadToEnd();
        received(WebUtility.UrlDecode(form.Split('&')[0]["data1=".Length..]));
        context.Response.Close();
    }

    public void Dispose() => listener.Close();
}
