namespace Lanterns.App;

/// <summary>The colours and size of a number, by what it means.</summary>
/// <param name="Rim">the outline: dark ones stand out from a bright field, light ones make red readable</param>
/// <param name="EndScale">its final scale</param>
public readonly record struct NumberStyle(Color Ink, Color Rim, float RimWidth, Color Shadow, float EndScale)
{
    private static readonly Color Cream = Color.Parse("#FFF6DC"), Wine = Color.Parse("#4A1030E6");

    public static NumberStyle Hit => Plain(Color.White, "#3A1A4A");

    public static NumberStyle Critical => Red(2);

    public static NumberStyle Heal => Plain(new(0.5f, 1, 0.5f), "#1E5A34");

    public static NumberStyle Reflected => Plain(new(1, 0.5f, 0.5f), "#6A1E3A") with { EndScale = 2 };

    public static NumberStyle Poison(float size) => Plain(new(1, 0.5f, 1), "#5A1E6A") with { EndScale = size };

    public static NumberStyle Bleed(float size) => Red(size);

    /// <summary>Half of a number's final width and height, in metres.</summary>
    public Vector2 HalfOf(int number) =>
        EndScale * new Vector2(0.32f * (number > 9999 ? 4.5f : number > 999 ? 4 : number > 99 ? 3 : 2.2f), 0.5f);

    private static NumberStyle Plain(Color ink, string rim) => new(ink, Color.Parse(rim), 7, Color.Clear, 1);

    private static NumberStyle Red(float size) => new(new(1, 0, 0), Cream, 5, Wine, size);
}
