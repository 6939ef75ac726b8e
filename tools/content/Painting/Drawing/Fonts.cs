using System.Collections.Concurrent;

namespace Lanterns.Content.Painting;

/// <summary>Finds fonts by family in the system's font folders. If one is missing, the next best is used.</summary>
internal static class Fonts
{
    private static readonly string[] SansFamilies = ["Noto Sans CJK", "Source Han Sans", "Noto Sans"];
    private static readonly string[] RoundFamilies = ["Nunito", "Quicksand"];
    private static readonly string[] SerifFamilies = ["Noto Serif CJK", "Source Han Serif", "Noto Serif"];
    private static readonly string[] FontFiles = [".ttc", ".otf", ".ttf", ".otc"];
    private const int MostFacesInAFile = 16;

    private static readonly ConcurrentDictionary<(Language, bool Bold, bool Serif), SKTypeface> found = [];
    private static readonly Lazy<List<SKTypeface>> installed = new(() => [.. FilesOfFolders().SelectMany(Faces)]);

    public static SKTypeface Find(Language language, bool bold, bool serif) =>
        found.GetOrAdd((language, bold, serif), key => Search(key.Item1, key.Bold, key.Serif));

    /// <summary>The font that the game itself uses for English, if installed.</summary>
    public static SKTypeface? FindRound(Language language) => language != Language.English ? null :
        RoundFamilies.SelectMany(name => installed.Value.Where(face => face.FamilyName == name && face.IsBold)).FirstOrDefault();

    private static SKTypeface Search(Language language, bool bold, bool serif)
    {
        var families = serif ? SerifFamilies.Concat(SansFamilies) : SansFamilies;
        var faces = families.SelectMany(family => new[] { $"{family} {language.FontSuffix()}", family })
            .SelectMany(name => installed.Value.Where(face => face.FamilyName == name)).ToList();
        return faces.Find(face => face.IsBold == bold) ?? faces.FirstOrDefault() ?? installed.Value.FirstOrDefault()
            ?? SKTypeface.Default;
    }

    private static IEnumerable<SKTypeface> Faces(string file)
    {
        for (int i = 0; i < MostFacesInAFile && SKTypeface.FromFile(file, i) is { } face; i++)
        {
            yield return face;
        }
    }

    private static IEnumerable<string> FilesOfFolders()
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders =
        [
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts),
            "/usr/share/fonts", "/usr/local/share/fonts", "/Library/Fonts", "/System/Library/Fonts",
            Path.Combine(home, ".fonts"), Path.Combine(home, ".local/share/fonts"),
        ];
        return folders.Distinct().Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            .Where(file => FontFiles.Contains(Path.GetExtension(file).ToLowerInvariant()))
            .Order();
    }
}
