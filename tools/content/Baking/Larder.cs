using System.Text.Json;

namespace Lanterns.Content;

/// <summary>What the recipes are made from: the files of the folder "content".</summary>
public sealed class Larder(string root)
{
    private static readonly JsonDocumentOptions Relaxed = new()
    {
        CommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <summary>The project's root folder.</summary>
    public string Root { get; } = root;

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

    /// <param name="folder">such as "art/scores"</param>
    /// <returns>names as the other members take them, in a fixed order</returns>
    public IEnumerable<string> Files(string folder, string pattern) =>
        Directory.Exists(PathOf(folder))
            ? Directory.EnumerateFiles(PathOf(folder), pattern, SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(PathOf("."), file).Replace('\\', '/'))
                .Order(StringComparer.Ordinal)
            : [];
}
