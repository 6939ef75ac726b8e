using System.Text;
using System.Text.Json;
using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>
/// Tells players' devices what to download. Each language has a list of folders with their files' digests, and a version text
/// that changes exactly when the list does.
/// </summary>
internal static class PatchLists
{
    private const string Bundles = "bundles/";

    private static readonly string[] Languages = ["TC", "JP", "SC", "EN"];

    /// <param name="files">everything that was baked, with its MD5</param>
    public static void Write(Folder output, IEnumerable<(string File, string Digest)> files)
    {
        var bundles = files.Where(file => file.File.StartsWith(Bundles, StringComparison.Ordinal))
            .Select(file => (Path: file.File[Bundles.Length..^Bundle.Extension.Length], file.Digest))
            .Select(bundle => (Slash: bundle.Path.LastIndexOf('/'), bundle.Path, bundle.Digest))
            .GroupBy(bundle => bundle.Path[..bundle.Slash], bundle => (Name: bundle.Path[(bundle.Slash + 1)..], bundle.Digest))
            .ToList();
        foreach (string language in Languages)
        {
            byte[] list = JsonSerializer.SerializeToUtf8Bytes(bundles.Where(folder => IsFor(language, folder.Key))
                .ToDictionary(folder => folder.Key, folder => folder.ToDictionary(file => file.Name, file => file.Digest)));
            string name = $"{Bundles}KZ_Patch{language}Android";
            Renew(output, $"{name}.json", list);
            Renew(output, $"{name}Ver.txt", Encoding.ASCII.GetBytes(Oven.Digest(list)));
        }
    }

    /// <summary>Only writes what has changed: the server announces a patch when these files get a new date.</summary>
    private static void Renew(Folder output, string name, byte[] bytes)
    {
        if (output.Read(name) is not { } old || !old.AsSpan().SequenceEqual(bytes))
        {
            output.Write(name, bytes);
        }
    }

    /// <summary>Folders whose first part names a language, such as "JP/UI" and "CutInJP", are for that language only.</summary>
    private static bool IsFor(string language, string folder)
    {
        string first = folder.Split('/')[0];
        return !Languages.Any(other => other != language && (first == other || first == $"CutIn{other}"));
    }
}
