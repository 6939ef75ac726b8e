using System.IO.Enumeration;

namespace Lanterns.App;

/// <summary>Checks whether the device has the files in the server's list.</summary>
public static class JX_PatchCheckClass
{
    private static Folder Saved => Game.Current.Folders.Saved;

    /// <param name="all">false leaves out the art of characters that the player doesn't have</param>
    public static bool PatchExist(bool all) => !Missing(all ? FileSets.All : FileSets.Mini).Any();

    /// <summary>Whether the device has the files for the first hour of the game.</summary>
    public static bool PatchTutorialExist() => !Missing(FileSets.Tutorial).Any();

    /// <summary>
    /// Finds the files that have to be downloaded, by comparing digests. If a downloaded file's digest isn't known, it is
    /// calculated and remembered.
    /// </summary>
    internal static IEnumerable<(string Folder, List<string> Files)> Missing(
        IEnumerable<(string Folder, IEnumerable<string> Files)> wanted)
    {
        KZ_PatchListClass list = KZ_PatchListClass.Instance;
        foreach ((string folder, IEnumerable<string> files) in wanted)
        {
            if (list.PatchTable.TryGetValue(folder, out Dictionary<string, string>? server))
            {
                List<string> missing = Missing(folder, files, server, list.PatchTableLocal.Of(folder));
                if (missing.Count > 0)
                {
                    yield return (folder, missing);
                }
            }
        }
    }

    private static List<string> Missing(
        string folder, IEnumerable<string> files, Dictionary<string, string> server, Dictionary<string, string> local)
    {
        HashSet<string> there = FilesIn(folder, server);
        List<string> missing = [], absent = [], unknown = [];
        // Several characters may share a picture.
        foreach (string file in files.Distinct())
        {
            // Files without a digest needn't be downloaded.
            if (!server.TryGetValue(file, out string? wanted) || wanted.Length == 0)
            {
                continue;
            }
            if (!there.Contains(file))
            {
                absent.Add(file);
            }
            else if (!local.TryGetValue(file, out string? has) || has.Length == 0)
            {
                unknown.Add(file);
            }
            else if (has != wanted)
            {
                missing.Add(file);
            }
        }
        // Files that came with the program are only missing if they have changed.
        missing.AddRange(Digests(Game.Current.Folders.BuiltIn, folder, absent)
            .Where(one => one.Digest != server[one.File]).Select(static one => one.File));
        foreach ((string file, string digest) in Digests(Saved, folder, unknown))
        {
            local[file] = digest;
            if (digest != server[file])
            {
                missing.Add(file);
            }
        }
        return missing;
    }

    /// <summary>
    /// Lists the folder once, which is faster than checking each file. After a power failure, files that had just arrived can be empty.
    /// </summary>
    /// <param name="server">the files to look for</param>
    private static HashSet<string> FilesIn(string folder, Dictionary<string, string> server)
    {
        string path = Path.Combine(Saved.Root, folder);
        if (!Directory.Exists(path))
        {
            return [];
        }
        var names = server.GetAlternateLookup<ReadOnlySpan<char>>();
        var found = new HashSet<string>(server.Count);
        found.UnionWith(new FileSystemEnumerable<string>(path, (ref FileSystemEntry file) =>
            file.Length > 0 && file.FileName.EndsWith(Bundle.Extension) &&
            names.TryGetValue(file.FileName[..^Bundle.Extension.Length], out string? name, out _) ? name : ""));
        return found;
    }

    /// <summary>The digest is empty for files that don't exist or can't be read.</summary>
    private static IEnumerable<(string File, string Digest)> Digests(Folder from, string folder, List<string> files) =>
        files.Count == 0 ? [] : files.AsParallel().AsOrdered().Select(file =>
            (file, from.Read($"{folder}/{file}{Bundle.Extension}") is { Length: > 0 } bytes ? KZ_Define.CalculateMD5(bytes) : ""));
}
