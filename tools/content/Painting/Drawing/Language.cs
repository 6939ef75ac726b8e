namespace Lanterns.Content.Painting;

internal enum Language { English, TraditionalChinese, Japanese, SimplifiedChinese }

internal static class Languages
{
    /// <summary>The letters of a font family differ by country: 直 and 骨 are drawn differently in each.</summary>
    public static string FontSuffix(this Language language) => language switch
    {
        Language.TraditionalChinese => "TC",
        Language.SimplifiedChinese => "SC",
        _ => "JP",
    };
}
