namespace Lanterns.App;

/// <summary>An area of the interface that something covers, in units.</summary>
/// <param name="Half">half of its width and height; zero if nothing is visible</param>
internal readonly record struct Patch(Vector2 Middle, Vector2 Half)
{
    /// <summary>How much of the smaller area overlaps the other one, from 0 to 1.</summary>
    public float Shares(in Patch other)
    {
        Vector2 reach = Half + other.Half, common = Vector2.Min(reach - Vector2.Abs(Middle - other.Middle), 2 * Vector2.Min(Half, other.Half));
        return common.X <= 0 || common.Y <= 0
            ? 0
            : common.X * common.Y / (4 * Math.Min(Half.X * Half.Y, other.Half.X * other.Half.Y));
    }
}
