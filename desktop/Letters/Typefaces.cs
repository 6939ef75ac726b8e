using SkiaSharp;

namespace Lanterns.Desktop.Letters;

/// <summary>Chooses the font for a character among those on this machine.</summary>
internal sealed class Typefaces : IDisposable
{
    /// <summary>Round, warm letters for languages with an alphabet.</summary>
    private static readonly string[] Round = ["Nunito", "Quicksand", "Arial Rounded MT Bold"];

    private const int FirstSharedSign = 0x2000, FirstOfCJK = 0x2E80;
    private const int Regular = 400, Medium = 500, Bold = 700;

    private readonly InstalledFonts installed = new();
    private readonly Dictionary<(bool Bold, bool Serif, string Language), SKTypeface[]> chosen = [];
    private readonly Dictionary<(int CodePoint, bool Bold, bool Serif, string Language), SKTypeface> known = [];

    public SKTypeface For(int codePoint, LetterStyle style)
    {
        var key = (codePoint, style.Bold, style.Serif, style.Language);
        if (!known.TryGetValue(key, out SKTypeface? face))
        {
            SKTypeface[] choice = Choose(style);
            // Characters that both kinds of writing use, such as "…", are taken from the language's own font.
            bool isLatin = codePoint < (style.Language == "en" ? FirstOfCJK : FirstSharedSign);
            face = choice.Skip(isLatin ? 0 : 1).Append(choice[0]).FirstOrDefault(face => InstalledFonts.CanWrite(face, codePoint))
                ?? installed.WithCharacter(codePoint, style.Bold ? Bold : Regular) ?? choice[^1];
            known.Add(key, face);
        }
        return face;
    }

    public void Dispose() => installed.Dispose();

    /// <summary>The font for the alphabet, then the language's own.</summary>
    private SKTypeface[] Choose(LetterStyle style)
    {
        var key = (style.Bold, style.Serif, style.Language);
        if (!chosen.TryGetValue(key, out SKTypeface[]? faces))
        {
            SKTypeface own = Find(FamiliesOf(style.Language, style.Serif), style.Bold ? Bold : Regular) ?? SKTypeface.Default;
            SKTypeface latin = (style.Serif ? null : Find(Round, style.Bold ? Bold : Medium)) ?? own;
            faces = [latin, own];
            chosen.Add(key, faces);
        }
        return faces;
    }

    private SKTypeface? Find(string[] families, int weight) =>
        families.Select(family => installed.Find(family, weight)).FirstOrDefault(static face => face != null);

    /// <summary>The same character is written differently in Taiwan, Japan and China.</summary>
    private static string[] FamiliesOf(string language, bool serif) => (language, serif) switch
    {
        ("jp", false) => ["Noto Sans CJK JP", "Hiragino Sans", "Yu Gothic UI", "Noto Sans"],
        ("jp", true) => ["Noto Serif CJK JP", "Hiragino Mincho ProN", "Yu Mincho", "Noto Serif"],
        ("sc", false) => ["Noto Sans CJK SC", "PingFang SC", "Microsoft YaHei", "Noto Sans"],
        ("sc", true) => ["Noto Serif CJK SC", "Songti SC", "SimSun", "Noto Serif"],
        (_, false) => ["Noto Sans CJK TC", "PingFang TC", "Microsoft JhengHei", "Noto Sans"],
        (_, true) => ["Noto Serif CJK TC", "Songti TC", "PMingLiU", "Noto Serif"],
    };
}
