namespace Lanterns.Platform;

/// <summary>
/// A value that several parts of the game can change for a time without knowing of each other. The latest change that
/// is still held counts; without any, the usual value does.
/// </summary>
public sealed class HeldValue<T>(T usual)
{
    private readonly List<(Hold Hold, T Value)> held = [];

    /// <summary>The value while nobody holds another one.</summary>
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
        // Also done here, as nobody may ever read the value: owners that are gone would stay in memory.
        Tidy();
        var hold = new Hold(owner);
        held.Add((hold, value));
        return hold;
    }

    private void Tidy() => held.RemoveAll(static one => !one.Hold.IsHeld);
}
