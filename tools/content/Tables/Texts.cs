using System.Globalization;
using System.Text.Json.Nodes;

namespace Lanterns.Content.Tables;

/// <summary>
/// All texts. They are written in tab-separated files, one text per line with its four languages. The game loads one file per
/// language; texts below "episodes" have separate files. A text that several numbers share is written once: "3102011-3102019".
/// </summary>
public sealed class Texts : ITableSource
{
    private const string Header = "id\ten\ttc\tjp\tsc", Episodes = "text/episodes/";

    /// <summary>In the order of the columns.</summary>
    private static readonly string[]
        Main = ["KZ_StringTableEN", "KZ_StringTableTC", "KZ_StringTable", "KZ_StringTableSC"],
        Episode = ["KZ_CharDramaStringTableEN", "KZ_CharDramaStringTable", "KZ_CharDramaStringTableJP",
            "KZ_CharDramaStringTableSC"];

    public IEnumerable<Document> Documents(Larder larder)
    {
        // Files with other columns, such as the labels, have other uses.
        ILookup<bool, string> files = larder.Files("text", "*.tsv")
            .Where(file => larder.Text(file).StartsWith(Header, StringComparison.Ordinal))
            .ToLookup(file => file.StartsWith(Episodes, StringComparison.Ordinal));
        return [.. Tables(larder, files[false], Main), .. Tables(larder, files[true], Episode)];
    }

    /// <summary>A number and its texts: English, traditional Chinese, Japanese, simplified Chinese.</summary>
    /// <exception cref="FormatException">A line that isn't a row; the message names it.</exception>
    public static IEnumerable<(int Id, string[] Languages)> Rows(Larder larder, string file)
    {
        string[] lines = larder.Text(file).Split('\n');
        for (int i = 0; i < lines.Length; i++)
        {
            string line = lines[i].TrimEnd('\r');
            if (line.Length == 0 || (i == 0 && line == Header))
            {
                continue;
            }
            string[] cells = line.Split('\t');
            int[] ends = [.. cells[0].Split('-').Select(Number)];
            if (cells.Length != 5 || ends.Length > 2 || ends.Contains(-1))
            {
                throw new FormatException($"{file}, line {i + 1}: not a number and four texts between tabs");
            }
            for (int id = ends[0]; id <= ends[^1]; id++)
            {
                yield return (id, [.. cells[1..].Select(cell => cell.Replace("\\n", "\n"))]);
            }
        }

        static int Number(string text) =>
            int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : -1;
    }

    private static IEnumerable<Document> Tables(Larder larder, IEnumerable<string> files, string[] names)
    {
        var tables = names.Select(_ => new JsonObject()).ToArray();
        foreach (string file in files)
        {
            string group = Path.GetFileNameWithoutExtension(file);
            var groups = names.Select(_ => new JsonObject()).ToArray();
            foreach ((int id, string[] languages) in Rows(larder, file))
            {
                for (int i = 0; i < names.Length; i++)
                {
                    if (!groups[i].TryAdd(id.ToString(CultureInfo.InvariantCulture), languages[i]))
                    {
                        throw new FormatException($"{file}: {id} stands there twice");
                    }
                }
            }
            for (int i = 0; i < names.Length; i++)
            {
                tables[i].Add(group, groups[i]);
            }
        }
        return tables[0].Count == 0 ? [] : names.Zip(tables, (name, table) => new Document(name, table));
    }
}
