namespace Lanterns.Platform;

/// <summary>
/// Something that several may switch for a time, each without knowing of the others. What the latest of them wants counts, and
/// when the last one has let go all is as usual.
/// </summary>
public sealed class Switch<T>(T usual)
{
    private readonly List<(Hold Hold, T Value)> held = [];

    /// <summary>What counts while nobody holds it.</summary>
    public T Usual { get; set; } = usual;

    public T Value
    {
        get
        {
            Tidy();
            return held.Count > 0 ? held[^1].Value : Usual;
        }
    }

    /// <inheritdoc cref="Hold"/>
    public Hold Set(object owner, T value)
    {
        // Even where nobody asks for the value: owners that are gone would stay in memory.
        Tidy();
        var hold = new Hold(owner);
        held.Add((hold, value));
        return hold;
    }

    private void Tidy() => held.RemoveAll(static one => !one.Hold.IsHeld);
}
