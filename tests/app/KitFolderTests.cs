/*
 * Reads the app's source files as text to keep the shared folders independent of the screens.
 * Files outside kit, assets, obj and bin count as features, and the names of these files are
 * searched for in the code of kit and assets.
 */
using System.Text.RegularExpressions;

namespace Lanterns.Tests.App;

public class KitFolderTests
{
    /// <summary>Otherwise the code that all screens share would pull one screen into all others.</summary>
    [Fact]
    public void Shared_code_doesnt_refer_to_features()
    {
        string app = Path.Combine(Port.Root, "app");
        string[] kit = [Path.Combine(app, "kit"), Path.Combine(app, "assets")];
        string[] shared = [.. kit, Path.Combine(app, "obj"), Path.Combine(app, "bin")];
        ILookup<bool, string> files = Directory.EnumerateFiles(app, "*.cs", SearchOption.AllDirectories)
            .ToLookup(file => IsIn(shared, file));
        // The part before the first dot counts, so a class split over "Name.cs" and "Name.Part.cs"
        // gives one name.
        HashSet<string> features = [.. files[false].Select(static file => Path.GetFileName(file).Split('.')[0])];

        // Quoted texts are cut out first, since a name inside a string isn't a reference.
        IEnumerable<string> named =
            from file in files[true]
            where IsIn(kit, file)
            let code = Regex.Replace(File.ReadAllText(file), """ "[^"]*" """.Trim(), "")
            from Match word in Regex.Matches(code, @"\b[A-Z]\w+\b")
            where features.Contains(word.Value)
            select $"{Path.GetFileName(file)} names {word.Value}";
        Assert.Empty(named.Distinct());

        static bool IsIn(string[] folders, string file) =>
            Array.Exists(folders, folder => file.StartsWith(folder + Path.DirectorySeparatorChar, StringComparison.Ordinal));
    }
}
