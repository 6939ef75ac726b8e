/*
 * Run walks a finished tree and yields one message per problem, each with the file and the path of
 * the node. It goes through touch handlers, words on buttons, clip players and texts in turn.
 * Covers works out where words land relative to their button, and Missing asks a lookup for each
 * language. Run is an iterator, so nothing is checked until the caller loops over the result.
 */
namespace Lanterns.Platform;

/// <summary>Finds what a layout refers to and isn't there: handlers, texts and their languages.</summary>
internal static class LayoutCheck
{
    private static readonly string[] Languages = ["en", "tc", "jp", "sc"];

    public static IEnumerable<string> Run(Game game, string file, Node root)
    {
        foreach (TouchArea area in root.GetAll<TouchArea>())
        {
            // A handler counts as found when TargetFor gives something for this area.
            foreach (Handler handler in area.Handlers.Where(handler => handler.TargetFor(area) == null))
            {
                yield return $"{file}: {area.Node.Path}: no component here or above has a method \"{handler.Name}\"";
            }
        }
        foreach (Button button in root.GetAll<Button>())
        {
            // Words whose nearest touch area is another one are left out, as they don't belong to
            // this button.
            foreach (Text text in button.Node.GetAll<Text>().Where(text => text.Node.GetAbove<TouchArea>() == button && !Covers(button, text)))
            {
                yield return $"{file}: {text.Node.Path}: a touch on these words misses their button";
            }
        }
        foreach (ClipPlayer player in root.GetAll<ClipPlayer>().Where(static player => player.Names.Count == 0))
        {
            yield return $"{file}: {player.Node.Path}: there are no clips in \"{player.File}\"";
        }
        foreach (Text text in root.GetAll<Text>())
        {
            // The first source that applies decides: a label, then an id, then the words
            // themselves. Literal words are reported only if they contain a letter, so "12:30"
            // passes and "Start" doesn't.
            string? problem = text.Label is { } label
                ? Missing($"label \"{label.Name}\"", label.Words.GetValueOrDefault)
                : text.Id != 0 ? Missing($"text {text.Id}", language => game.Texts.Find(text.Id, language))
                : text.Words.Any(char.IsLetter)
                    ? $"\"{text.Words}\" is the same in every language: give an id or a label, or a sample"
                : null;
            if (problem != null)
            {
                yield return $"{file}: {text.Node.Path}: {problem}";
            }
        }
    }

    /// <summary>Looks at the lowest and at the usual window, as anchored words move.</summary>
    private static bool Covers(Button button, Text text) => Array.TrueForAll([Screen.LowestHeight, Screen.UsualHeight], high =>
    {
        // Starts at the middle of the text and climbs to the button, turning the point into each
        // parent's coordinates. A text at 10,0 in a node at 0,50 with scale 2 ends at 20,50. Only
        // this one point is tested against the box, not the whole width of the words.
        Vector3 place = Vector3.Zero;
        for (Node node = text.Node; node != button.Node; node = node.Parent!)
        {
            place = Vector3.Transform(place * node.Scale, node.Rotation) + node.Position + (node.Get<Anchor>()?.At(high) ?? default);
        }
        Vector4 box = button.Box;
        return place.X >= box.X && place.Y >= box.Y && place.X <= box.Z && place.Y <= box.W;
    });

    private static string? Missing(string what, Func<string, string?> find)
    {
        // An empty translation counts as missing, just like none at all.
        string[] missing = [.. Languages.Where(language => string.IsNullOrEmpty(find(language)))];
        return missing.Length == 0 ? null : $"{what} is missing in {string.Join(", ", missing)}";
    }
}
