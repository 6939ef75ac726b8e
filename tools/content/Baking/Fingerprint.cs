using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Lanterns.Content;

/// <summary>
/// Tells by a digest whether sources have changed. Comments, READMEs and sheets don't count: improving them bakes nothing again.
/// </summary>
internal sealed partial class Fingerprint(string root)
{
    private readonly ConcurrentDictionary<string, string> known = new();

    public static string Of(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    /// <param name="sources">files and folders below the root; one that is missing counts as empty</param>
    public string Of(IEnumerable<string> sources) =>
        Of(string.Join('\n', sources.Select(source => known.GetOrAdd(source, OfOne))));

    private string OfOne(string source)
    {
        string path = Path.Combine(root, source);
        IEnumerable<string> files = Directory.Exists(path)
            ? Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Where(IsUsed).Order(StringComparer.Ordinal)
            : File.Exists(path) ? [path] : [];
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in files)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, file)));
            hash.AppendData(Path.GetExtension(file) == ".cs"
                ? Encoding.UTF8.GetBytes(Comment().Replace(File.ReadAllText(file), ""))
                : File.ReadAllBytes(file));
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    private static bool IsUsed(string file) =>
        Path.GetExtension(file) != ".md" && Path.GetFileName(Path.GetDirectoryName(file)) != "Sheets";

    /// <summary>A comment behind code only counts if no quotation mark follows: otherwise it could be part of a string.</summary>
    [GeneratedRegex("""^\s*//.*\n|\s+//\s[^"\n]*$""", RegexOptions.Multiline)]
    private static partial Regex Comment();
}
