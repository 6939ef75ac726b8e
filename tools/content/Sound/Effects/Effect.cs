namespace Lanterns.Content.Sound;

/// <param name="Loudness">of its loudest moment, in LUFS; music has -20</param>
/// <param name="Reverb">how much echo is added, from 0 to 1</param>
internal sealed record Effect(string Name, double Loudness, double Reverb, Action<Sketch> Draw)
{
    public Tape Record()
    {
        var sketch = new Sketch(Dice.For(Name));
        Draw(sketch);
        return OneShot.Finish(sketch.Tape, Reverb, Loudness);
    }
}
