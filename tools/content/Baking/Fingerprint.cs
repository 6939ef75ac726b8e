using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Lanterns.Content;

/// <summary>Tells by a digest whether sources have changed.</summary>
internal sealed class Fingerprint(string root)
{
    private readonly ConcurrentDictionary<string, string> known = new();

    public static string Of(string text) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text)));

    /// <param name="sources">files and folders below the root; one that is missing counts as empty</param>
    public string Of(IEnumerable<string> sources) =>
        Of(string.Join('\n', sources.Select(source => known.GetOrAdd(source, OfOne))));

    private string OfOne(string source)
    {
        string path = Path.Combine(root, source);
        // A better explanation bakes nothing anew.
        IEnumerable<string> files = Directory.Exists(path)
            ? Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories)
                .Where(static file => !file.EndsWith(".md", StringComparison.Ordinal)).Order(StringComparer.Ordinal)
            : File.Exists(path) ? [path] : [];
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in files)
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(root, file)));
            hash.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }
}
