/*
 * Checks the tables under content/text, by themselves and against the compiled code. The label
 * test reads nothing but the files. The number test lets TextNumbers find the constants that can
 * reach a text lookup, then wants a filled cell for each of them in each language.
 */
namespace Lanterns.Tests.App;

public class TextNumberTests
{
    /// <summary>
    /// The order is that of the columns: cell 0 holds the number, so "tc", at index 1, is read from
    /// cell 2.
    /// </summary>
    private static readonly string[] Languages = ["en", "tc", "jp", "sc"];

    /// <summary>The second one would silently replace the first.</summary>
    [Fact]
    public void No_label_stands_twice_in_its_file() => Assert.Empty(
        from file in Directory.EnumerateFiles(Path.Combine(Port.Root, "content", "text", "labels"), "*.tsv")
        from label in File.ReadLines(file).Where(static line => !line.StartsWith('#')).CountBy(static line => line.Split('\t')[0])
        where label.Value > 1
        select $"{Path.GetFileName(file)}: {label.Key}");

    /// <summary>No screen stays empty because somebody removed a text, or forgot a language.</summary>
    [Fact]
    public void Every_number_that_the_code_names_has_its_text_in_each_language()
    {
        // One text can be that of several numbers: "3102011-3102019".
        Dictionary<int, string[]> texts = (
            from file in Directory.EnumerateFiles(Path.Combine(Port.Root, "content", "text"), "*.tsv")
            from line in File.ReadLines(file).Skip(1)
            let cells = line.Split('\t')
            let ends = cells[0].Split('-').Select(int.Parse).ToArray()
            from id in Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)
            group cells by id).ToDictionary(static rows => rows.Key, static rows => rows.First());
        IReadOnlyDictionary<int, string> numbers = new TextNumbers(
            new[] { typeof(ST), typeof(Ask<>) }.Select(static type => type.Assembly.Location)).Reaching("Lanterns.Logic.ST.s/1#0", "Lanterns.Platform.Text.set_Id/1#0");

        // If the two places above no longer matched a method, no number would be found and the
        // check below would pass on nothing. This known number prevents that.
        Assert.Contains(1300612, numbers.Keys);
        // A number without a row and a row that is too short both give null here, and count as
        // missing like a blank cell.
        string missing = string.Join('\n',
            from number in numbers.Keys.Order()
            from language in Enumerable.Range(1, Languages.Length)
            where string.IsNullOrWhiteSpace(texts.GetValueOrDefault(number)?.ElementAtOrDefault(language))
            select $"{number} in {Languages[language - 1]}, for {numbers[number]}");
        Assert.True(missing.Length == 0, $"No text:\n{missing}");
    }
}
