namespace Lanterns.Platform;

/// <summary>
/// Words of buttons and headings. "Common/YES" is the row "YES" of <c>text/labels/Common.tsv</c>, where a column for each
/// language follows the name.
/// </summary>
public sealed class Labels
{
    private readonly Folder folder;

    /// <summary>By the file's name, then by the row's.</summary>
    private readonly Dictionary<string, Dictionary<string, Label>> groups = [];

    internal Labels(Folder folder) => this.folder = folder;

    public Label? this[string name] =>
        name.IndexOf('/') is > 0 and int end ? Group(name[..end]).GetValueOrDefault(name[(end + 1)..]) : null;

    /// <summary>All labels of a file, as pictures in one language. Null when there are none.</summary>
    internal SpriteCollection? Collection(string group, string language)
    {
        var pictures = Group(group).ToDictionary(
            static row => row.Key, row => new Picture(row.Key, null) { Label = row.Value with { Language = language } });
        return pictures.Count == 0 ? null : new(pictures);
    }

    private Dictionary<string, Label> Group(string name)
    {
        if (!groups.TryGetValue(name, out Dictionary<string, Label>? group))
        {
            groups[name] = group = Read(name, folder.ReadText($"text/labels/{name}.tsv") ?? "");
        }
        return group;
    }

    private static Dictionary<string, Label> Read(string group, string text)
    {
        var labels = new Dictionary<string, Label>();
        string[] lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        string[] head = lines.Length == 0 ? [] : lines[0].TrimEnd('\r').Split('\t');
        foreach (string line in lines.Skip(1).Where(static line => !line.StartsWith('#')))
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
            labels[cells[0]] = new($"{group}/{cells[0]}", words);
        }
        return labels;
    }
}
