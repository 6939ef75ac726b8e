namespace Lanterns.Content.Sound;

/// <summary>Vibrato that only begins after a while, so quick notes stay straight.</summary>
internal sealed class Vibrato(Tone tone, double depth, double rate)
{
    private readonly double pace = rate * tone.Dice.Between(.94, 1.06);
    private readonly double start = tone.Dice.Between(.16, .24);
    private readonly double offset = 1 + tone.Dice.Swing() * .0012;

    /// <summary>The factor for the pitch. It is slightly out of tune, like any human player.</summary>
    public double At(double time) => offset * (1 + depth * Swell(time));

    /// <summary>The same movement from -1 to 1, for loudness and colour.</summary>
    public double Swell(double time) =>
        time <= start ? 0 : Math.Sin(2 * Math.PI * pace * (time - start)) * Tone.Round((time - start) / .4);
}
