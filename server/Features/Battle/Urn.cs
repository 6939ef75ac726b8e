namespace Lanterns.Server;

/// <summary>Draws from candidates by their weight, each no more often than it allows.</summary>
internal sealed class Urn<T>(IReadOnlyList<T> candidates, Func<double> chance)
    where T : Drawn
{
    private readonly int[] drawn = new int[candidates.Count];

    /// <summary>Weights are percent: where they add up to less than 100, nothing may come.</summary>
    public T? Draw() => Draw(chance() * 100);

    /// <summary>Weights count among themselves: something comes if there is anything.</summary>
    public T? DrawAny() => Draw(chance() * candidates.Sum(static candidate => candidate.Rate));

    private T? Draw(double roll)
    {
        double sum = 0;
        for (int i = 0; i < candidates.Count; i++)
        {
            sum += candidates[i].Rate;
            if (roll <= sum && (candidates[i].Count == 0 || drawn[i] < candidates[i].Count))
            {
                drawn[i]++;
                return candidates[i];
            }
        }
        return null;
    }
}
