using System.Buffers;

namespace Lanterns.App;

/// <summary>Files by folder, with the MD5 digests of their contents. An empty digest is unknown.</summary>
public sealed class PatchTable : Dictionary<string, Dictionary<string, string>>
{
    private static readonly SearchValues<char> NoFileNames = SearchValues.Create("/\\:*?\"<>|\0");

    /// <summary>Null if the text isn't a list. Names that lead out of the game's own folder are ignored.</summary>
    public static PatchTable? Read(byte[]? text)
    {
        Json list = Json.Parse(text);
        if (!list.IsObject)
        {
            return null;
        }
        var table = new PatchTable();
        foreach ((string folder, Json files) in list.Members)
        {
            if (Game.Current.Folders.Saved.PathOf(folder + "/file") == null)
            {
                KZ_Log.Error($"The patch list names a folder that is none of the game's: {folder}");
                continue;
            }
            Dictionary<string, string> known = table.Of(folder);
            foreach ((string file, Json digest) in files.Members)
            {
                if (file.AsSpan().ContainsAny(NoFileNames))
                {
                    KZ_Log.Error($"The patch list names a file that is none of the game's: {folder}/{file}");
                    continue;
                }
                known[file] = digest.Word;
            }
        }
        return table;
    }

    /// <summary>A folder's files. A new folder starts empty.</summary>
    public Dictionary<string, string> Of(string folder)
    {
        if (!TryGetValue(folder, out Dictionary<string, string>? files))
        {
            Add(folder, files = []);
        }
        return files;
    }

    public string Write() => JsonWriter.Write(
        list =>
        {
            foreach ((string folder, Dictionary<string, string> files) in this)
            {
                list.Object(folder, members =>
                {
                    foreach ((string file, string digest) in files)
                    {
                        members.Add(file, digest);
                    }
                });
            }
        },
        forPeople: true);
}
