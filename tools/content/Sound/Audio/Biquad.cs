namespace Lanterns.Content.Sound;

/// <summary>A filter with fixed coefficients, cheaper than <see cref="Filter"/>.</summary>
internal sealed class Biquad
{
    private readonly double b0, b1, b2, a1, a2;
    private double first, second;

    private Biquad(double b0, double b1, double b2, double a0, double a1, double a2) =>
        (this.b0, this.b1, this.b2, this.a1, this.a2) = (b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);

    public static Biquad HighPass(double hz, double narrow)
    {
        double k = Math.Tan(Math.PI * hz / Tape.Rate);
        double a0 = 1 + k / narrow + k * k;
        // BS.1770 leaves the numerator at 1, -2, 1 whatever the sample rate.
        return new Biquad(a0, -2 * a0, a0, a0, 2 * (k * k - 1), 1 - k / narrow + k * k);
    }

    /// <summary>Raises everything above the frequency.</summary>
    public static Biquad Shelf(double hz, double narrow, double decibels)
    {
        double k = Math.Tan(Math.PI * hz / Tape.Rate);
        double high = Math.Pow(10, decibels / 20);
        double band = Math.Pow(high, .4996667741545416);
        return new Biquad(
            high + band * k / narrow + k * k, 2 * (k * k - high), high - band * k / narrow + k * k,
            1 + k / narrow + k * k, 2 * (k * k - 1), 1 - k / narrow + k * k);
    }

    public double Take(double sample)
    {
        double result = b0 * sample + first;
        first = b1 * sample - a1 * result + second;
        second = b2 * sample - a2 * result;
        return result;
    }
}
