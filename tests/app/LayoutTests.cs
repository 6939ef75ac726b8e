/*
 * Loads the project's real layouts and scenes with the baked pictures and the texts, and collects
 * what Layouts.Check finds missing. It needs the output of the content tool, so it first makes
 * sure that the baked folder exists. Problems of all files are joined into one message, so a
 * single run shows them all.
 */
using Lanterns.Platform;

namespace Lanterns.Tests.App;

public class LayoutTests
{
    private static readonly string Project = Port.Root;

    /// <summary>Opens every layout and every scene, and lists everything that is missing in them.</summary>
    [Fact]
    public void Every_layout_has_what_it_needs()
    {
        string baked = Path.Combine(Project, "baked", "builtin"), content = Path.Combine(Project, "content");
        string downloaded = Path.Combine(Project, "baked", "bundles");
        Assert.True(Directory.Exists(baked), "The pictures aren't baked yet: run ./test, or dotnet run --project tools/content.");
        string saved = Directory.CreateTempSubdirectory("lanterns").FullName;
        using var game = new Game(new(new(new(saved), new(baked), new(baked, downloaded, content)))
        {
            ComponentAssemblies = [typeof(UIFadeInOut).Assembly, typeof(KZ_GlobalData).Assembly],
        });
        game.Texts.Source = Texts(Path.Combine(content, "text"));
        IEnumerable<string> files = new[] { "layouts", "scenes" }
            .SelectMany(folder => Directory.EnumerateFiles(Path.Combine(content, folder), "*.xml", SearchOption.AllDirectories))
            .Select(file => Path.GetRelativePath(content, file).Replace('\\', '/'))
            .Where(file => file != Layouts.StylesFile)
            .Order(StringComparer.Ordinal);

        string problems = string.Join('\n', files.SelectMany(game.Layouts.Check));
        // Deleted before the assertion, which would otherwise leave the folder behind when it
        // fails.
        Directory.Delete(saved, recursive: true);
        Assert.True(problems.Length == 0, $"{problems}\n(New pictures have to be baked: dotnet run --project tools/content)");
    }

    /// <summary>Reads a table of texts: each line has a number, then a column for each language.</summary>
    private static Func<int, string, string?> Texts(string folder)
    {
        string[] head = ["id", "en", "tc", "jp", "sc"];
        // Where an ID occurs more than once, the first row read is kept; without the grouping,
        // ToDictionary would throw.
        Dictionary<string, string[]> rows = Directory.EnumerateFiles(folder, "*.tsv", SearchOption.AllDirectories)
            .SelectMany(File.ReadLines).Select(line => line.Split('\t'))
            .GroupBy(cells => cells[0]).ToDictionary(rows => rows.Key, rows => rows.First());
        // An unknown ID gives null, and so does an unknown language: IndexOf returns -1, for which
        // ElementAtOrDefault finds nothing.
        return (id, language) => rows.GetValueOrDefault($"{id}")?.ElementAtOrDefault(Array.IndexOf(head, language));
    }
}
