using System.IO.Enumeration;

namespace Lanterns.App;

/// <summary>Tells whether this device holds the files that the server's list names.</summary>
public static class JX_PatchCheckClass
{
    private static Folder Saved => Game.Current.Folders.Saved;

    /// <param name="all">everything; otherwise without the art of characters that the player doesn't have</param>
    public static bool PatchExist(bool all) => !Missing(all ? FileSets.All : FileSets.Mini).Any();

    /// <summary>What the first hour of the game shows is there.</summary>
    public static bool PatchTutorialExist() => !Missing(FileSets.Tutorial).Any();

    /// <summary>
    /// The files that have to be fetched. What was downloaded is known by its digest; where that isn't known, the file itself is
    /// looked into, and the digest remembered.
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
            // The server asks for nothing where it gives no digest.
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
        // What came with the program and is still the same needn't come again.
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

    /// <summary>One look into the folder is quicker than one for each file.</summary>
    /// <param name="server">what is looked for</param>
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
            file.FileName.EndsWith(Bundle.Extension) &&
            names.TryGetValue(file.FileName[..^Bundle.Extension.Length], out string? name, out _) ? name : ""));
        return found;
    }

    /// <summary>An empty one for a file that isn't there or can't be read.</summary>
    private static IEnumerable<(string File, string Digest)> Digests(Folder from, string folder, List<string> files) =>
        files.Count == 0 ? [] : files.AsParallel().AsOrdered().Select(file =>
            (file, from.Read($"{folder}/{file}{Bundle.Extension}") is { Length: > 0 } bytes ? KZ_Define.CalculateMD5(bytes) : ""));
}
