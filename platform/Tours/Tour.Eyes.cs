using System.Text.RegularExpressions;

namespace Lanterns.Platform;

/// <content>What a tour sees.</content>
public sealed partial class Tour
{
    /// <param name="words">a path, and perhaps a text</param>
    private bool Shows(IReadOnlyList<string> words) =>
        TourPath.Find(Game.World, words[0]) is { } node && (words.Count < 2 || TextsIn(node).Any(text => IsSame(text, words[1])));

    private string See(IReadOnlyList<string> words)
    {
        if (TourPath.Find(Game.World, words[0]) is not { } node)
        {
            return TourPath.Explain(Game.World, words[0]);
        }
        return $"{node.Path} shows {Quote(node)}";
    }

    /// <summary>Everything that could be touched now, one line each, with the path that a step can use.</summary>
    private string Touchable()
    {
        IEnumerable<string> lines = Game.Stage.TouchAreas.OrderBy(static area => area.Node.Rank)
            .Where(area => Picker.MiddleOf(area) is { } middle && Picker.At(Game, middle) == area)
            .Select(static area => $"{area.Node.Path} shows {Quote(area.Node)}");
        return string.Join('\n', lines.DefaultIfEmpty("There is nothing to touch."));
    }

    private static string Quote(Node node)
    {
        string texts = string.Join(", ", TextsIn(node).Select(static text => $"\"{text}\""));
        return texts.Length == 0 ? "no text" : texts;
    }

    /// <summary>The visible texts of an object and everything below it, without colour tags.</summary>
    private static IEnumerable<string> TextsIn(Node node) => node.GetAll<Text>()
        .Where(static text => text.IsLive && text.Color.A > 0)
        .Select(static text => ColorTag().Replace(text.Words, ""))
        .Where(static text => text.Length > 0);

    /// <summary>A text that was wrapped to fit is still the same.</summary>
    private static bool IsSame(string text, string wanted) =>
        text == wanted || text.Replace("\n", "") == wanted || text.Replace('\n', ' ') == wanted;

    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex ColorTag();
}
