namespace Lanterns.Content.Figures;

/// <summary>One lock of the fringe: where its tip lies, its half width, how far the tip curls.</summary>
public readonly record struct Lock(float X, float Y, float Width, float Curl)
{
    private const float Top = -108;
    private const int Knots = 6;

    /// <summary>Round the skull from the parting to the tip.</summary>
    public Curve Spine(float parting)
    {
        var points = new Vector2[Knots + 1];
        for (int i = 0; i <= Knots; i++)
        {
            float way = i / (float)Knots, angle = 90 * MathF.Pow(way, .92f);
            float down = .58f * (1 - Angle.Cos(angle)) + .42f * way;
            points[i] = new(float.Lerp(parting, X, Angle.Sin(angle)) + Curl * MathF.Pow(way, 3), float.Lerp(Top, Y, down));
        }
        return new(points);
    }
}
