namespace Lanterns.Platform;

/// <param name="Path">the child that it changes; empty for the object that plays the clip</param>
public sealed record Track(TrackKind Kind, string Path, Ease Ease, Key[] Keys)
{
    /// <summary>Its value at a time.</summary>
    public Vector4 At(float time)
    {
        int next = Next(time);
        if (next == 0 || next == Keys.Length)
        {
            return Keys[next == 0 ? 0 : next - 1].Value;
        }
        Key a = Keys[next - 1], b = Keys[next];
        return Vector4.Lerp(a.Value, b.Value, Ease.Of((time - a.Time) / (b.Time - a.Time)));
    }

    public string? NameAt(float time) => Keys[Math.Max(0, Next(time) - 1)].Name;

    private int Next(float time)
    {
        int next = 0;
        while (next < Keys.Length && Keys[next].Time <= time)
        {
            next++;
        }
        return next;
    }
}
