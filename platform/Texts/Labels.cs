namespace Lanterns.Platform;

/// <summary>The rows of <c>text/labels.tsv</c>: a name such as "Common/YES", then a column for each language.</summary>
public sealed class Labels
{
    public const string File = "text/labels.tsv";

    private readonly Dictionary<string, Label> labels = [];

    internal Labels(Folder folder)
    {
        string[] lines = (folder.ReadText(File) ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries);
        string[] head = lines.Length == 0 ? [] : lines[0].TrimEnd('\r').Split('\t');
        foreach (string line in lines.Skip(1).Where(line => !line.StartsWith('#')))
        {
            string[] cells = line.TrimEnd('\r').Split('\t');
            var words = new Dictionary<string, string>();
            for (int i = 1; i < Math.Min(head.Length, cells.Length); i++)
            {
                if (cells[i].Length > 0)
                {
                    words[head[i]] = cells[i].Replace("\\n", "\n");
                }
            }
            labels[cells[0]] = new(cells[0], words);
        }
    }

    public Label? this[string name] => labels.GetValueOrDefault(name);

    /// <summary>All labels whose name begins with this word, as pictures in one language. Null when there are none.</summary>
    internal SpriteCollection? Collection(string word, string language)
    {
        var pictures = labels.Values.Where(label => label.Name.StartsWith(word + "/", StringComparison.Ordinal))
            .Select(label => new Picture(label.Name[(word.Length + 1)..], null) { Label = label with { Language = language } })
            .ToDictionary(picture => picture.Name);
        return pictures.Count == 0 ? null : new(pictures);
    }
}
