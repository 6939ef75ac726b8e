namespace Lanterns.Platform;

/// <summary>Looks for what a layout promises and nobody keeps: handlers, texts and their languages.</summary>
internal static class LayoutCheck
{
    private static readonly string[] Languages = ["en", "tc", "jp", "sc"];

    public static IEnumerable<string> Run(Game game, string file, Node root)
    {
        foreach (TouchArea area in root.GetAll<TouchArea>())
        {
            foreach (Handler handler in area.Handlers.Where(handler => handler.TargetFor(area) == null))
            {
                yield return $"{file}: {area.Node.Path}: no component here or above has a method \"{handler.Name}\"";
            }
        }
        foreach (ClipPlayer player in root.GetAll<ClipPlayer>().Where(static player => player.Names.Count == 0))
        {
            yield return $"{file}: {player.Node.Path}: there are no clips in \"{player.File}\"";
        }
        foreach (Text text in root.GetAll<Text>())
        {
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

    private static string? Missing(string what, Func<string, string?> find)
    {
        string[] missing = [.. Languages.Where(language => string.IsNullOrEmpty(find(language)))];
        return missing.Length == 0 ? null : $"{what} is missing in {string.Join(", ", missing)}";
    }
}
