namespace Lanterns.Platform;

/// <summary>
/// The only source of random numbers. The same seed gives the same game; a test can override the draws.
/// </summary>
public class RandomSource(ulong seed)
{
    /// <summary>The position in the sequence. Set to an earlier value, it repeats what followed.</summary>
    public ulong State { get; set; } = seed;

    /// <summary>A whole number from <paramref name="from"/> up to but not including <paramref name="below"/>.</summary>
    public virtual int Whole(int from, int below) =>
        below <= from ? from : from + (int)(((Next() >> 32) * (ulong)((long)below - from)) >> 32);

    /// <summary>A number between the two, both included.</summary>
    public virtual float Between(float from, float to) => from + (to - from) * ((Next() >> 40) / (float)0xFFFFFF);

    /// <summary>A point inside a ball of radius 1.</summary>
    public Vector3 InsideBall()
    {
        while (true)
        {
            var point = new Vector3(Between(-1, 1), Between(-1, 1), Between(-1, 1));
            if (point.LengthSquared() <= 1)
            {
                return point;
            }
        }
    }

    private ulong Next()
    {
        // One addition and three mixing steps: small, quick, and its whole state is one number that fits in a save
        // file.
        ulong z = State += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return z ^ (z >> 31);
    }
}
