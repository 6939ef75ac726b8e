using System.Text.RegularExpressions;

namespace Lanterns.Tests.App;

public class KitFolderTests
{
    /// <summary>What all screens share would else drag one screen into the next.</summary>
    [Fact]
    public void The_kit_names_no_feature()
    {
        string app = Path.Combine(Port.Root, "app");
        string[] shared = [Path.Combine(app, "kit"), Path.Combine(app, "assets"), Path.Combine(app, "obj"), Path.Combine(app, "bin")];
        ILookup<bool, string> files = Directory.EnumerateFiles(app, "*.cs", SearchOption.AllDirectories)
            .ToLookup(file => Array.Exists(shared, folder => file.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal)));
        HashSet<string> features = [.. files[false].Select(static file => Path.GetFileName(file).Split('.')[0])];

        IEnumerable<string> named =
            from file in files[true]
            where file.StartsWith(shared[0], StringComparison.Ordinal)
            from Match word in Regex.Matches(File.ReadAllText(file), @"\b[A-Z]\w+\b")
            where features.Contains(word.Value)
            select $"{Path.GetFileName(file)} names {word.Value}";
        Assert.Empty(named.Distinct());
    }
}
