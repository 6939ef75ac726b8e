/*
 * Finds settings.json near the content folder and reads the key and vector, from which GameServer
 * makes its Cipher if the options bring none.
 */
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>The settings that client and server share.</summary>
internal sealed record Settings(string ApiKey, string ApiVector)
{
    /// <param name="content">the baked folder, or "content" itself</param>
    public static Settings Read(string content)
    {
        // The first existing file wins. For "baked" the last place is "content/settings.json"
        // beside that folder.
        string[] places =
        [
            Path.Combine(content, "settings.json"),
            Path.Combine(content, "data", "settings.json"),
            Path.Combine(content, "..", "content", "settings.json"),
        ];
        string file = places.FirstOrDefault(File.Exists)
            ?? throw new FileNotFoundException($"No settings.json in {Path.GetFullPath(content)}");
        return JsonSerializer.Deserialize<Settings>(File.ReadAllText(file), Json.Tables)!;
    }
}
