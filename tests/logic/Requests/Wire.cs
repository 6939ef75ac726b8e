using System.Collections.Concurrent;
using System.Net;

namespace Lanterns.Tests.Logic;

/// <summary>Replaces the network, and records all requests.</summary>
internal sealed class Wire : HttpMessageHandler
{
    private readonly BlockingCollection<string> sent = [];

    /// <summary>Waits for the next request.</summary>
    /// <returns>its encrypted text</returns>
    public string Take() => sent.Take();

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
    {
        string form = await request.Content!.ReadAsStringAsync(end);
        sent.Add(WebUtility.UrlDecode(form.Split('&')[0]["data1=".Length..]), end);
        return new();
    }
}
