namespace Lanterns.Content.Sound;

/// <summary>
/// The resonances that a mouth adds to a voice: filters side by side. The first one also lets everything below it pass, as a
/// throat does; otherwise voices would sound as if they came from a telephone.
/// </summary>
internal sealed class Formants(double[] levels, double[] widths)
{
    private readonly Filter[] filters = new Filter[levels.Length];

    public double Take(double sample, double[] hz)
    {
        double sum = 0.0;
        for (int i = 0; i < filters.Length; i++)
        {
            double narrow = hz[i] / widths[i];
            filters[i].Take(sample, hz[i], narrow);
            sum += levels[i] * (i == 0 ? filters[i].Low / narrow : filters[i].Band);
        }
        return sum;
    }
}
