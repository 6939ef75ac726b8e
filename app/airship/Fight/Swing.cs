namespace Lanterns.App;

/// <summary>How something heavy reacts to a push, as a curve over time.</summary>
/// <param name="Keys">seconds, and the share of the push</param>
public sealed record Swing(params (float Time, float Part)[] Keys)
{
    /// <summary>When the shot leaves.</summary>
    public const float ThrowsAt = 0.42f;

    /// <summary>Pushed at once, and slow to return.</summary>
    public static Swing Struck { get; } = new((0, 0), (0.09f, 1), (0.88f, -0.5f), (1.72f, 0.2f), (2.49f, 0));

    /// <summary>Held in place for half a second, as after a heavy hit.</summary>
    public static Swing Swept { get; } = new((0, 0), (0.14f, 0.7f), (0.48f, 1), (1.36f, -0.2f), (2.26f, 0.07f), (3.06f, 0));

    /// <summary>Leans forward before the shot, and recoils.</summary>
    public static Swing Throws { get; } = new((0, 0), (ThrowsAt - 0.08f, -0.4f), (ThrowsAt, 1), (1.06f, -0.35f), (1.86f, 0.15f), (2.75f, 0));

    public float Seconds => Keys[^1].Time;

    public float At(float time)
    {
        int next = 1;
        while (next < Keys.Length - 1 && Keys[next].Time < time)
        {
            next++;
        }
        ((float from, float start), (float to, float end)) = (Keys[next - 1], Keys[next]);
        return float.Lerp(start, end, Ease.SineInOut.Of(Math.Clamp((time - from) / (to - from), 0, 1)));
    }
}
