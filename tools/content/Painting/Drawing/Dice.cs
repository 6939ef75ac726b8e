namespace Lanterns.Content.Painting;

/// <summary>Random numbers that are always the same, so that a picture looks the same each time.</summary>
internal sealed class Dice(int seed)
{
    private readonly Random random = new(seed);

    public float Next() => (float)random.NextDouble();

    public float Between(float from, float to) => from + (to - from) * Next();

    public int Below(int count) => random.Next(count);

    public T Pick<T>(params T[] choices) => choices[Below(choices.Length)];
}
