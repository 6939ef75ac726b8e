namespace Lanterns.Logic;

/// <summary>
/// What an enemy may drop while it is fought. Each kind has a weight; a draw between 0 and <see cref="totalRate"/> takes the
/// first kind whose entry in <see cref="rateTable"/> is not below it.
/// </summary>
public abstract class DropWeights
{
    public const int TABLE_SIZE = 9;

    /// <summary>Which kind each entry stands for.</summary>
    public static readonly IReadOnlyList<KZ_DropType> typeTable =
        [.. Enumerable.Range(0, TABLE_SIZE).Select(static i => (KZ_DropType)i)];

    /// <summary>The weights by kind.</summary>
    public float[] table { get; } = new float[TABLE_SIZE];

    /// <summary>The weights summed up.</summary>
    public float[] rateTable { get; } = new float[TABLE_SIZE];

    public float totalRate { get; private set; }

    public void BuildRateTable() => UpdateRateTable(0, 0, 0, 0);

    /// <summary>Sums up again, with what the attacker adds to the weights of money, souls, skill and healing stones.</summary>
    public abstract void UpdateRateTable(float moneyUp, float soulUp, float ssUp, float rsUp);

    protected void Sum(ReadOnlySpan<(KZ_DropType Kind, float Up)> kinds)
    {
        Array.Clear(rateTable);
        float sum = 0;
        int next = 0;
        foreach ((KZ_DropType kind, float up) in kinds)
        {
            for (; next < (int)kind; next++)
            {
                rateTable[next] = sum;
            }
            sum = sum + table[(int)kind] + up;
        }
        for (; next < TABLE_SIZE; next++)
        {
            rateTable[next] = sum;
        }
        totalRate = sum;
    }
}
