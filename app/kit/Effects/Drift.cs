namespace Lanterns.App;

/// <summary>Shared by effects that move in a straight line at a constant speed.</summary>
internal static class Drift
{
    public static Vector3 Direction(Vector3 from, Vector3 to) => from == to ? Vector3.Zero : Vector3.Normalize(to - from);

    /// <summary>Whether the rest of the way is longer than this step. Only x and y count.</summary>
    public static bool IsLonger(Vector3 left, Vector3 step) =>
        left.X * left.X + left.Y * left.Y > step.X * step.X + step.Y * step.Y;
}
