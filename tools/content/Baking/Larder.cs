using System.Text.Json;

namespace Lanterns.Content;

/// <summary>The files of the folder "content", which the recipes use.</summary>
public sealed class Larder(string root)
{
    private static readonly JsonDocumentOptions Relaxed = new()
    {
        CommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <summary>The project's root folder.</summary>
    public string Root { get; } = root;

    /// <summary>The root of the project that contains this folder; null outside of any.</summary>
    public static string? FindRoot(string folder)
    {
        string? root = folder;
        while (root != null && !File.Exists(Path.Combine(root, "Lanterns.slnx")))
        {
            root = Path.GetDirectoryName(root);
        }
        return root;
    }

    public string PathOf(string name) => Path.Combine(Root, "content", name);

    /// <param name="name">such as "data/KZ_CharacterDefine.json"</param>
    public JsonElement Json(string name)
    {
        try
        {
            using JsonDocument document = JsonDocument.Parse(File.ReadAllBytes(PathOf(name)), Relaxed);
            return document.RootElement.Clone();
        }
        catch (JsonException error)
        {
            // The library counts lines from 0.
            string reason = error.Message.Split(" LineNumber:")[0];
            throw new FormatException($"{name}, line {error.LineNumber + 1}: {reason}", error);
        }
    }

    public string Text(string name) => File.ReadAllText(PathOf(name));

    /// <summary>The cells of each row of a tab-separated table, without its first row.</summary>
    public IEnumerable<string[]> Rows(string name) =>
        Text(name).Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(static line => line.TrimEnd('\r').Split('\t'));

    /// <param name="folder">such as "art/scores"</param>
    /// <returns>names for the other members, in a fixed order</returns>
    public IEnumerable<string> Files(string folder, string pattern) =>
        Directory.Exists(PathOf(folder))
            ? Directory.EnumerateFiles(PathOf(folder), pattern, SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(PathOf("."), file).Replace('\\', '/'))
                .Order(StringComparer.Ordinal)
            : [];
}
