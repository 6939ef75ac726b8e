namespace Lanterns.Server;

/// <summary>An amount that grows by itself until it is full. More than full stays as it is.</summary>
internal sealed class Recovering
{
    /// <summary>
    /// A client counts in single precision and may show a whole point an instant before it is one. It would be
    /// refused what its screen offers.
    /// </summary>
    private const double Rounding = 0.01;

    public double Amount { get; set; }

    /// <summary>When <see cref="Amount"/> was right, in seconds since 1970.</summary>
    public double Since { get; set; }

    public double At(DateTimeOffset now, int full, int secondsPerPoint)
    {
        // The clock may have been ahead. Waiting for it would be a punishment.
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
