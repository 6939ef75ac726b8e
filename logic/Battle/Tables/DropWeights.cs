namespace Lanterns.Logic;

/// <summary>
/// What an enemy can drop when it is hit, by weight. To draw a kind, take a random number up to <see cref="totalRate"/>, and find
/// the first entry in <see cref="rateTable"/> that isn't below it.
/// </summary>
public abstract class DropWeights
{
    public const int TABLE_SIZE = 9;

    /// <summary>The kind of each entry.</summary>
    public static readonly IReadOnlyList<KZ_DropType> typeTable =
        [.. Enumerable.Range(0, TABLE_SIZE).Select(static i => (KZ_DropType)i)];

    /// <summary>The weight of each kind.</summary>
    public float[] table { get; } = new float[TABLE_SIZE];

    /// <summary>The sum of the weights up to each kind.</summary>
    public float[] rateTable { get; } = new float[TABLE_SIZE];

    public float totalRate { get; private set; }

    public void BuildRateTable() => UpdateRateTable(0, 0, 0, 0);

    /// <summary>
    /// Calculates the sums again, with the attacker's additions to the weights of money, souls, skill stones and healing stones.
    /// </summary>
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
