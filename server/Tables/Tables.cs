using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>The game's master tables, read when first needed.</summary>
internal sealed partial class Tables(string content)
{
    private readonly ConcurrentDictionary<string, object> loaded = new();

    public string Content => content;

    /// <summary>
    /// The rows under one name in a file, such as "quest" in "KZ_QuestInfo". Empty if there is no such file.
    /// </summary>
    private IReadOnlyList<T> List<T>(string file, string name) =>
        (IReadOnlyList<T>)loaded.GetOrAdd($"{file} {name} {typeof(T)}", _ =>
        {
            using JsonDocument? document = Read(file);
            return document?.RootElement.EnumerateObject()
                .Where(member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
                .SelectMany(static member => member.Value.EnumerateArray())
                .Select(static row => row.Deserialize<T>(Json.Tables)!).ToList() ?? [];
        });

    private IReadOnlyDictionary<int, T> Map<T>(string file, string name, Func<T, int> id) =>
        (IReadOnlyDictionary<int, T>)loaded.GetOrAdd($"{file} {name} by id", _ =>
            List<T>(file, name).GroupBy(id).ToDictionary(static rows => rows.Key, static rows => rows.First()));

    private JsonDocument? Read(string file)
    {
        string path = Path.Combine(content, "data", file + ".json");
        return File.Exists(path) ? JsonDocument.Parse(File.ReadAllText(path), Json.Written) : null;
    }

    /// <summary>
    /// The MD5 of a file in lower-case digits, as clients compare it. Empty if there is no such file.
    /// </summary>
    public string Digest(params string[] path)
    {
        string file = Path.Combine([content, .. path]);
        return File.Exists(file) ? Convert.ToHexStringLower(MD5.HashData(File.ReadAllBytes(file))) : "";
    }

    /// <summary>A number that changes when files in these folders change. Subfolders don't count.</summary>
    public uint Stamp(params string[] folders)
    {
        IEnumerable<long> times = folders.Select(folder => new DirectoryInfo(Path.Combine(content, folder)))
            .Where(static folder => folder.Exists)
            .SelectMany(static folder => folder.EnumerateFiles())
            .Select(static file => new DateTimeOffset(file.LastWriteTimeUtc).ToUnixTimeSeconds());
        return (uint)times.DefaultIfEmpty(1).Max();
    }
}
