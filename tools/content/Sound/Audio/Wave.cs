namespace Lanterns.Content.Sound;

/// <summary>
/// One cycle of a tone with given harmonics. For each higher octave there is a version with fewer harmonics: one above half the
/// sample rate would be heard as a wrong note.
/// </summary>
internal sealed class Wave
{
    private const int Size = 2048;
    private const int MostHarmonics = 256;
    private const double HighestCycle = .44;

    private readonly float[][] octaves;

    /// <param name="harmonic">The level of the n-th harmonic.</param>
    /// <param name="scattered">
    /// The harmonics start at different phases, as with many players: all in phase they would buzz.
    /// </param>
    public Wave(Func<int, double> harmonic, bool scattered = false)
    {
        octaves = [.. Enumerable.Range(0, 9).Select(octave => Cycle(harmonic, scattered, MostHarmonics >> octave))];
        float loudest = octaves[0].Max(Math.Abs);
        foreach (float[] cycle in octaves)
        {
            for (int i = 0; i < cycle.Length; i++)
            {
                cycle[i] /= loudest;
            }
        }
    }

    /// <summary>The value at a phase, in cycles. The step is how far the phase moves with each sample.</summary>
    public double At(double phase, double step)
    {
        int octave = 0;
        while (octave < octaves.Length - 1 && (MostHarmonics >> octave) * step > HighestCycle)
        {
            octave++;
        }
        float[] cycle = octaves[octave];
        double place = (phase - Math.Floor(phase)) * Size;
        int left = (int)place;
        return cycle[left] + (cycle[left + 1] - cycle[left]) * (place - left);
    }

    private static float[] Cycle(Func<int, double> harmonic, bool scattered, int count)
    {
        float[] cycle = new float[Size + 1];
        for (int n = 1; n <= count; n++)
        {
            double level = harmonic(n);
            double start = scattered ? 2.4 * n * n : 0;
            for (int i = 0; i <= Size; i++)
            {
                cycle[i] += (float)(level * Math.Sin(2 * Math.PI * ((long)n * i % Size) / Size + start));
            }
        }
        return cycle;
    }
}
