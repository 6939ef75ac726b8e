using System.Text;

namespace Lanterns.Logic;

/// <summary>Tells whether a downloaded file is of the current format, by the mark within its first bytes.</summary>
public static class KZ_BundleFormatChecker
{
    /// <summary>True when the file must not be used: missing, unreadable or of an older format.</summary>
    public static bool CheckFile(string url)
    {
        try
        {
            if (!File.Exists(url))
            {
                return true;
            }
            Span<byte> head = stackalloc byte[40];
            using FileStream file = File.OpenRead(url);
            head = head[..file.ReadAtLeast(head, head.Length, throwOnEndOfStream: false)];
            // An empty file passes: it holds no text, so the shipped one is read in its place.
            return head.Length > 0 &&
                !Encoding.Latin1.GetString(head).Replace("\0", "").Contains(Bundle.FormatMark, StringComparison.Ordinal);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return true;
        }
    }
}
