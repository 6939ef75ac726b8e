namespace Lanterns.Server;

/// <summary>
/// What belongs to one day, week or event, by its beginning or number. The last few are kept: if the clock was ahead for a while, the
/// player finds everything again as it was before.
/// </summary>
internal sealed class Periods<T> : SortedDictionary<long, T>
{
    private const int Most = 5;

    public void Keep(long period, T value)
    {
        this[period] = value;
        if (Count > Most)
        {
            Remove(Keys.First(other => other != period));
        }
    }

    /// <summary>Puts away what belongs to one period, and takes out what belongs to another.</summary>
    /// <returns>null or 0 if there is nothing yet</returns>
    public T? Turn(T old, long from, long to)
    {
        Keep(from, old);
        T? next = this.GetValueOrDefault(to);
        Remove(to);
        return next;
    }
}
