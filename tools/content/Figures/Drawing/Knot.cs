using System.Globalization;

namespace Lanterns.Content.Figures;

/// <summary>A point of an outline. A bow bends the side that follows a corner to its left, as a share of its length.</summary>
public readonly record struct Knot(Vector2 At, bool Corner = false, float Bow = 0)
{
    public Knot(float x, float y, bool corner = false, float bow = 0) : this(new Vector2(x, y), corner, bow) { }

    /// <summary>Reads "x,y" (smooth), "x,y!" (corner) and "x,y!0.2" (corner with a bowed side).</summary>
    public static Knot[] Parse(string points) =>
        [.. points.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ParseOne)];

    private static Knot ParseOne(string text)
    {
        string[] halves = text.Split('!');
        string[] numbers = halves[0].Split(',');
        bool corner = halves.Length > 1;
        return new(Number(numbers[0]), Number(numbers[1]), corner, corner && halves[1] != "" ? Number(halves[1]) : 0);
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
