namespace Lanterns.Server;

/// <summary>Draws candidates at random by their weights, each no more often than its limit.</summary>
internal sealed class Urn<T>(IReadOnlyList<T> candidates, Func<double> chance)
    where T : Drawn
{
    private readonly int[] drawn = new int[candidates.Count];

    /// <summary>Weights are percentages: if they add up to less than 100, the result may be null.</summary>
    public T? Draw() => Draw(chance() * 100);

    /// <summary>Weights are relative: always draws one if there is any.</summary>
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
