namespace Lanterns.App;

/// <summary>
/// Writes the values that a character has gained by feeding. The colour says in which of two ways, and whether they can gain
/// more.
/// </summary>
internal static class Gained
{
    private static readonly Color
        Nothing = Color.Parse("5E3F38"), Some = Color.Parse("3E8F3A"), All = Color.Parse("B07A00"),
        SomeOfSecond = Color.Parse("2A78C8"), AllOfSecond = Color.Parse("8B3FC4");

    /// <param name="isSecond">some of it was gained in the second way</param>
    public static Color ColorOf(int value, int most, bool isSecond) =>
        value < 1 ? Nothing
        : value == most ? isSecond ? AllOfSecond : All
        : isSecond ? SomeOfSecond : Some;

    /// <summary>Writes the sum of both ways.</summary>
    public static void Write(Text text, int first, int second, int most)
    {
        int sum = first + second;
        text.Words = Written.Gain(sum);
        text.Color = ColorOf(sum, most, second > 0) with { A = text.Color.A };
    }
}
