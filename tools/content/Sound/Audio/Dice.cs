namespace Lanterns.Content.Sound;

/// <summary>
/// Random numbers that are the same on every machine and in every .NET version, so that each build sounds the same.
/// </summary>
internal sealed class Dice(ulong seed)
{
    private ulong state = seed;

    /// <summary>Creates separate dice for each name, so that a new part or effect never changes what the others roll.</summary>
    public static Dice For(string name)
    {
        ulong hash = 14695981039346656037UL;
        foreach (char letter in name)
        {
            hash = (hash ^ letter) * 1099511628211UL;
        }
        return new Dice(hash);
    }

    public Dice Split() => new(Next());

    /// <summary>A random number between -1 and 1.</summary>
    public double Swing() => (Next() >> 11) * (2.0 / (1UL << 53)) - 1;

    public double Between(double low, double high) => low + (high - low) * (Swing() + 1) / 2;

    public int Pick(int count) => (int)(Next() % (ulong)count);

    private ulong Next()
    {
        state += 0x9E3779B97F4A7C15UL;
        ulong z = (state ^ (state >> 30)) * 0xBF58476D1CE4E5B9UL;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EBUL;
        return z ^ (z >> 31);
    }
}
