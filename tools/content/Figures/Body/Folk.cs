namespace Lanterns.Content.Figures;

/// <summary>
/// The marks of one people. Whoever has two races wears the marks of both. Ears and what grows on the head are in the head
/// frame, tails in the chest frame.
/// </summary>
public abstract class Folk(Subject subject) : Painter(subject)
{
    /// <summary>One wing, from its root at 0,0 to the right.</summary>
    public virtual Action? Wing => null;

    public virtual Action? Tail => null;

    /// <summary>Under the front hair, whose cap hides the roots.</summary>
    public virtual void Ears() { }

    public virtual void FaceMarks() { }

    public virtual void OnHead() { }

    /// <summary>Small things that float round the figure in pictures.</summary>
    public virtual void Wisps() { }

    public static IReadOnlyList<Folk> Of(Subject subject)
    {
        CharacterRecord record = subject.Look.Record;
        IEnumerable<Race> races = new[] { record.Race, record.SecondRace }.OfType<Race>().Distinct();
        return [.. races.Select(race => Create(race, subject)).OfType<Folk>()];
    }

    protected Tones Scales => Element.Mix(Hair.Base, .25f);

    /// <summary>
    /// The same on both sides of the head: drawn for the near side, mirrored and a little smaller on the far one.
    /// </summary>
    protected void OnBothSides(
        float farX, float nearX, float y, Action draw, float farTurn = 0, float nearTurn = 0, float farSize = .9f)
    {
        Ink.At(farX, y, farTurn, -farSize, farSize, draw);
        Ink.At(nearX, y, nearTurn, draw);
    }

    /// <summary>Hair parts around the root of a horn.</summary>
    protected void HairAround(float x, float y, float size, float turn) => Ink.At(x, y, turn, size, size, () =>
    {
        Ink.Flat("-27,12! -22,-12! -10,2! -1,-17! 8,2! 20,-12! 28,12! 24,24 0,30 -22,22", Hair.Base.Mix(Hair.Light, .25f));
        Ink.Cord("-22,-12 -10,2", 2.6f, Hair.Line);
        Ink.Cord("-10,2 -1,-17", 2.6f, Hair.Line);
        Ink.Cord("-1,-17 8,2", 2.6f, Hair.Line);
        Ink.Cord("8,2 20,-12", 2.6f, Hair.Line);
    });

    private static Folk? Create(Race race, Subject subject) => race switch
    {
        Race.Elf => new ElfFolk(subject),
        Race.Beast => new BeastFolk(subject),
        Race.Dragon => new DragonFolk(subject),
        Race.Spirit => new SpiritFolk(subject),
        Race.Machine => new MachineFolk(subject),
        Race.Undead => new UndeadFolk(subject),
        Race.Mer => new MerFolk(subject),
        Race.Bird => new BirdFolk(subject),
        Race.Giant => new GiantFolk(subject),
        Race.Fairy => new FairyFolk(subject),
        Race.Slime => new SlimeFolk(subject),
        _ => null,
    };
}
