namespace Lanterns.Platform;

/// <summary>Addresses that come from a server or a table.</summary>
public static class WebAddress
{
    /// <summary>Whether it leads to a page or file on the web, and not to anything on this device.</summary>
    public static bool IsSafe(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);

    /// <summary>
    /// Whether it is only a mail address. With parameters it could attach one of the player's files to the letter.
    /// </summary>
    public static bool IsMail(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && uri.Scheme == Uri.UriSchemeMailto && !address.Contains('?');
}
