using System.Text.Unicode;

namespace Lanterns.Logic;

/// <summary>Finds the text of a data file: in a downloaded bundle, or among what came with the game.</summary>
internal static class Document
{
    private static readonly string[] Entries = ["main.json", "main.txt"];

    /// <summary>There is a file of this name, downloaded or shipped.</summary>
    public static bool Exists(string name)
    {
        Folders folders = Game.Current.Folders;
        return folders.Shipped.Has($"{name}.json")
            || ReadBundle(folders.Saved, $"GameData/{name}{Bundle.Extension}") != null;
    }

    /// <summary>None when there is no such file; the log says which.</summary>
    /// <param name="isPacked">it comes with the game as a bundle of its own, not as a plain file</param>
    public static byte[]? Read(string name, bool isPacked)
    {
        Folders folders = Game.Current.Folders;
        string bundle = $"GameData/{name}{Bundle.Extension}";
        byte[]? bytes = ReadBundle(folders.Saved, bundle);
        if (bytes != null)
        {
            KZ_Log.Log($">>> {name} load asset bundle");
        }
        bytes ??= isPacked ? ReadBundle(folders.BuiltIn, bundle) : null;
        bytes ??= folders.Shipped.Read($"{name}.json");
        if (bytes == null)
        {
            KZ_Log.Error($"Error or time out : there is no {name}.json");
        }
        else if (!Utf8.IsValid(bytes))
        {
            KZ_Log.Error($"ERROR: Fail to parse JSON file:{name}: it is damaged");
            return null;
        }
        return bytes;
    }

    private static byte[]? ReadBundle(Folder folder, string name)
    {
        if (folder.PathOf(name) is not { } path || KZ_BundleFormatChecker.CheckFile(path))
        {
            return null;
        }
        try
        {
            using Bundle bundle = Bundle.Open(path);
            return Entries.Select(bundle.Read).FirstOrDefault(static bytes => bytes is { Length: > 0 });
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            KZ_Log.Warning($"{name}: {error.Message}");
            return null;
        }
    }
}
