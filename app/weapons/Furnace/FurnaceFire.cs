namespace Lanterns.App;

/// <summary>
/// The colours of the fire, by the grade of the weapon that it makes. In lists, weapons change colour at the same grades.
/// </summary>
/// <param name="Shade">the colour of the silhouettes</param>
public sealed record FurnaceFire(int FromGrade, Color Deep, Color Middle, Color Light, Color Shade)
{
    /// <summary>Better weapons have a larger animation from these grades on.</summary>
    public const int Fine = 5, Famed = 8;

    private static readonly IReadOnlyList<FurnaceFire> All =
    [
        Of(0, "F0703A", "FFB04A", "FFF0B0", "4A1838"), Of(3, "3E9A3E", "A4E06A", "F6FFD8", "143C1E"),
        Of(Fine, "2F8FE0", "8AD4FF", "F2FCFF", "12305E"), Of(Famed, "A03AB8", "F08AE8", "FFF2FF", "3E1250"),
    ];

    public static FurnaceFire For(int grade) => All.Last(fire => fire.FromGrade <= Math.Max(0, grade));

    private static FurnaceFire Of(int grade, params string[] colors)
    {
        Color[] all = [.. colors.Select(Color.Parse)];
        return new(grade, all[0], all[1], all[2], all[3]);
    }
}
