namespace Lanterns.Content.Figures;

/// <summary>
/// One seed, many dice, each with its own name. A new choice brings a new die, so it never changes what the old ones rolled.
/// For the same reason a die keeps its name forever, even a short one: renamed, it rolls again, and everyone looks different.
/// </summary>
public readonly struct Dice(int seed)
{
    public int Roll(string die, int sides) => (int)(Hash(die) % (uint)sides);

    public float Between(string die, float low, float high) => float.Lerp(low, high, (Hash(die) & 0xFFFFFF) / 16777215f);

    public bool Chance(string die, float chance) => Between(die, 0, 1) < chance;

    public T Pick<T>(string die, params ReadOnlySpan<T> choices) => choices[Roll(die, choices.Length)];

    /// <summary>FNV-1a over the name, then a mixer: neighbouring seeds must not look alike.</summary>
    private uint Hash(string die)
    {
        uint hash = 2166136261u ^ (uint)seed * 2654435761u;
        foreach (char letter in die)
        {
            hash = (hash ^ letter) * 16777619u;
        }
        hash = (hash ^ hash >> 15) * 2246822519u;
        hash = (hash ^ hash >> 13) * 3266489917u;
        return hash ^ hash >> 16;
    }
}
