using System.Text.Json;

namespace Lanterns.Tests.Server;

/// <summary>Compares stored data with what a newer version makes of it.</summary>
internal static class Kept
{
    /// <summary>The folder with saves from earlier versions.</summary>
    public static string Folder { get; } = Find(AppContext.BaseDirectory);

    /// <returns>members that are missing or have changed; new ones don't matter</returns>
    public static IEnumerable<string> Losses(JsonElement was, JsonElement isNow, string at = "")
    {
        if (was.ValueKind == JsonValueKind.Object && isNow.ValueKind == JsonValueKind.Object)
        {
            return was.EnumerateObject().SelectMany(member => isNow.TryGetProperty(member.Name, out JsonElement value)
                ? Losses(member.Value, value, $"{at}/{member.Name}")
                : [$"{at}/{member.Name} is gone"]);
        }
        if (was.ValueKind == JsonValueKind.Array && isNow.ValueKind == JsonValueKind.Array && was.GetArrayLength() == isNow.GetArrayLength())
        {
            return was.EnumerateArray().Zip(isNow.EnumerateArray()).SelectMany((pair, i) => Losses(pair.First, pair.Second, $"{at}/{i}"));
        }
        return JsonElement.DeepEquals(was, isNow) ? [] : [$"{at} was {was.GetRawText()} and is {isNow.GetRawText()}"];
    }

    private static string Find(string folder) =>
        Directory.Exists(Path.Combine(folder, "tests", "played")) ? Path.Combine(folder, "tests", "played") : Find(Path.GetDirectoryName(folder)!);
}
