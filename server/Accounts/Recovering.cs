namespace Lanterns.Server;

/// <summary>
/// An amount that grows by itself until it is full, such as stamina. If it is more than full, it stays as it is.
/// </summary>
internal sealed class Recovering
{
    /// <summary>
    /// Clients count in single precision and may show a whole point an instant early. What their screen offers
    /// shouldn't be refused then.
    /// </summary>
    private const double Rounding = 0.01;

    public double Amount { get; set; }

    /// <summary>The time at which there was this <see cref="Amount"/>, in seconds since 1970.</summary>
    public double Since { get; set; }

    public double At(DateTimeOffset now, int full, int secondsPerPoint)
    {
        // If the clock was ahead before, the player shouldn't have to wait until it gets there again.
        Since = Math.Min(Since, Seconds(now));
        return Amount >= full ? Amount : Math.Min(full, Amount + ((Seconds(now) - Since) / secondsPerPoint));
    }

    public void Set(double amount, DateTimeOffset now) => (Amount, Since) = (amount, Seconds(now));

    /// <returns>whether there was enough</returns>
    public bool Take(int cost, DateTimeOffset now, int full, int secondsPerPoint)
    {
        double have = At(now, full, secondsPerPoint);
        if (have + Rounding < cost)
        {
            return false;
        }
        Set(Math.Max(0, have - cost), now);
        return true;
    }

    private static double Seconds(DateTimeOffset time) => time.ToUnixTimeMilliseconds() / 1000.0;
}
