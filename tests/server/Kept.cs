using System.Text.Json;

namespace Lanterns.Tests.Server;

/// <summary>Compares what was stored with what a later game makes of it.</summary>
internal static class Kept
{
    /// <summary>The folder of what was played with an earlier game.</summary>
    public static string Folder { get; } = Find(AppContext.BaseDirectory);

    /// <returns>the members that are gone or say something else; what is new doesn't matter</returns>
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
