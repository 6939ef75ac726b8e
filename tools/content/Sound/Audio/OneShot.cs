namespace Lanterns.Content.Sound;

/// <summary>The last step of an effect or a voice.</summary>
internal static class OneShot
{
    private const double Audible = .0012;
    private const double Fade = .03;

    private static readonly Lazy<Reverb> SmallRoom = new(() => new Reverb(1.1, 1));

    /// <summary>Adds echo to a dry sound, sets its loudness, and cuts it where it is no longer heard.</summary>
    /// <param name="room">how much echo is added, from 0 to 1</param>
    /// <param name="loudness">of its loudest moment, in LUFS</param>
    public static Tape Finish(Tape dry, double room, double loudness)
    {
        dry.Add(SmallRoom.Value.Answer(dry), room);
        Master.Finish(dry, Loudness.OfLoudest(dry), loudness);
        float[] samples = dry.Channels[0];
        int fade = (int)(Fade * Tape.Rate);
        int end = Math.Min(dry.Length, Array.FindLastIndex(samples, sample => Math.Abs(sample) > Audible) + fade);
        var cut = new Tape(1, end, loops: false);
        cut.Add(samples, 0, 0, 1);
        cut.Scale(i => Math.Min(1, (double)(end - i) / fade));
        return cut;
    }
}
