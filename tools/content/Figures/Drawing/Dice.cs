namespace Lanterns.Content.Figures;

/// <summary>
/// One seed, many dice, each with its own name. So a new choice gets a new die and doesn't change what the others roll. Never
/// rename a die, even if its name is short: it would roll differently, and everyone would look different.
/// </summary>
public readonly struct Dice(int seed)
{
    public int Roll(string die, int sides) => (int)(Hash(die) % (uint)sides);

    public float Between(string die, float low, float high) => float.Lerp(low, high, (Hash(die) & 0xFFFFFF) / 16777215f);

    public bool Chance(string die, float chance) => Between(die, 0, 1) < chance;

    public T Pick<T>(string die, params ReadOnlySpan<T> choices) => choices[Roll(die, choices.Length)];

    /// <summary>FNV-1a of the name, then mixed further, because neighbouring seeds must not look alike.</summary>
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
