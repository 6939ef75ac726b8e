/*
 * Trigonometry in degrees for a screen whose y axis points down. Of undoes Towards, with results
 * from -180 to 180.
 */
namespace Lanterns.Content.Figures;

/// <summary>Degrees, clockwise on the screen: 0 points right, 90 down.</summary>
public static class Angle
{
    public static float Sin(float degrees) => MathF.Sin(degrees * MathF.PI / 180);

    public static float Cos(float degrees) => MathF.Cos(degrees * MathF.PI / 180);

    public static Vector2 Towards(float degrees) => new(Cos(degrees), Sin(degrees));

    public static float Of(Vector2 direction) => MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI;

    public static Vector2 Turned(this Vector2 point, float degrees)
    {
        // Turning (1, 0) by 90 gives (0, 1): right becomes down.
        float cos = Cos(degrees), sin = Sin(degrees);
        return new(point.X * cos - point.Y * sin, point.X * sin + point.Y * cos);
    }
}
