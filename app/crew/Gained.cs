namespace Lanterns.App;

/// <summary>How figures are written that somebody has gained: the colour tells in which way, and whether there is room for more.</summary>
internal static class Gained
{
    private static readonly Color
        Nothing = Color.Parse("5E3F38"), Some = Color.Parse("3E8F3A"), All = Color.Parse("B07A00"),
        SomeOfSecond = Color.Parse("2A78C8"), AllOfSecond = Color.Parse("8B3FC4");

    /// <param name="isSecond">gained in the second way, or in both</param>
    public static Color ColorOf(int value, int most, bool isSecond) =>
        value < 1 ? Nothing
        : value == most ? isSecond ? AllOfSecond : All
        : isSecond ? SomeOfSecond : Some;

    /// <summary>Both ways together.</summary>
    public static void Write(Text text, int first, int second, int most)
    {
        int sum = first + second;
        text.Words = sum > 0 ? $"+{sum:#,0}" : "";
        text.Color = ColorOf(sum, most, second > 0) with { A = text.Color.A };
    }
}
