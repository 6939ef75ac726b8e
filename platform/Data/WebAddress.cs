namespace Lanterns.Platform;

/// <summary>Addresses that come from a server or a table.</summary>
public static class WebAddress
{
    /// <summary>It leads to a page or file on the web, and nowhere on this device.</summary>
    public static bool IsSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);

    /// <summary>It names whom to write to, and nothing else: a longer one could put a file of the player's into the letter.</summary>
    public static bool IsMail(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && uri.Scheme == Uri.UriSchemeMailto && !address.Contains('?');
}
