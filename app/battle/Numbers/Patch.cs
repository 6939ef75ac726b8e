namespace Lanterns.App;

/// <summary>What something covers in the interface, in units.</summary>
/// <param name="Half">half as wide and half as high; zero for what isn't seen</param>
internal readonly record struct Patch(Vector2 Middle, Vector2 Half)
{
    /// <summary>How much of the smaller one lies over the other, from 0 to 1.</summary>
    public float Shares(in Patch other)
    {
        Vector2 reach = Half + other.Half, common = Vector2.Min(reach - Vector2.Abs(Middle - other.Middle), 2 * Vector2.Min(Half, other.Half));
        return common.X <= 0 || common.Y <= 0
            ? 0
            : common.X * common.Y / (4 * Math.Min(Half.X * Half.Y, other.Half.X * other.Half.Y));
    }
}
