using SkiaSharp;

namespace Lanterns.Desktop.Letters;

/// <summary>
/// The fonts on this machine. Windows and macOS can be asked for them. On Linux the drawing library comes without that,
/// so their files are searched.
/// </summary>
internal sealed class InstalledFonts : IDisposable
{
    private const int MostFacesInAFile = 32;

    private readonly Dictionary<string, SKTypeface[]> opened = [];
    private readonly string[] files = OperatingSystem.IsLinux() ? [.. FilesOf(Folders())] : [];

    /// <summary>
    /// The family's face with the nearest weight; 400 is regular, 700 bold. Null when the family isn't installed.
    /// </summary>
    public SKTypeface? Find(string family, int weight)
    {
        if (!OperatingSystem.IsLinux())
        {
            SKTypeface? face = SKFontManager.Default.MatchFamily(family, new SKFontStyle(weight, 5, SKFontStyleSlant.Upright));
            return face?.FamilyName == family ? face : null;
        }
        // "Noto Sans CJK TC" is in "NotoSansCJK-Bold.ttc", together with the other languages.
        string name = family.Replace(" ", "");
        string fileName = name.Length > 2 && family[^3] == ' ' ? name[..^2] : name;
        return files.Where(file => Path.GetFileName(file).StartsWith(fileName, StringComparison.OrdinalIgnoreCase))
            .SelectMany(Open)
            .Where(face => Belongs(face.FamilyName, family) && face.FontSlant == SKFontStyleSlant.Upright)
            .MinBy(face => Math.Abs(face.FontWeight - weight));
    }

    /// <summary>Any font that has this character.</summary>
    public SKTypeface? WithCharacter(int codePoint, int weight)
    {
        if (!OperatingSystem.IsLinux())
        {
            return SKFontManager.Default.MatchCharacter(codePoint);
        }
        return files.SelectMany(Open).Where(face => CanWrite(face, codePoint))
            .MinBy(face => Math.Abs(face.FontWeight - weight));
    }

    public static bool CanWrite(SKTypeface face, int codePoint)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(codePoint);
    }

    public void Dispose()
    {
        foreach (SKTypeface face in opened.Values.SelectMany(static faces => faces))
        {
            face.Dispose();
        }
    }

    /// <summary>
    /// Faces between regular and bold often have their weight in the family's name: "Quicksand Medium".
    /// </summary>
    private static bool Belongs(string name, string family) => name == family || name == family + " Medium";

    private static IEnumerable<string> Folders()
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData);
        return [Path.Combine(data, "fonts"), Path.Combine(home, ".fonts"), "/usr/local/share/fonts", "/usr/share/fonts"];
    }

    private static IEnumerable<string> FilesOf(IEnumerable<string> folders)
    {
        var everywhere = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return folders.Where(Directory.Exists).SelectMany(folder => Directory.EnumerateFiles(folder, "*", everywhere))
            .Where(static file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".otf" or ".ttc")
            .Order(StringComparer.Ordinal);
    }

    private SKTypeface[] Open(string file)
    {
        if (!opened.TryGetValue(file, out SKTypeface[]? faces))
        {
            // A broken file simply has no faces.
            int most = Path.GetExtension(file).Equals(".ttc", StringComparison.OrdinalIgnoreCase) ? MostFacesInAFile : 1;
            faces = [.. Enumerable.Range(0, most).Select(i => SKTypeface.FromFile(file, i)).TakeWhile(static face => face != null)];
            opened.Add(file, faces);
        }
        return faces;
    }
}
